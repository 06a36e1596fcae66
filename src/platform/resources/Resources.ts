import type { Texture } from "pixi.js";
import { download, unlessSilent } from "../http";
import { turns } from "../turns";
import type { ClipData, FigureData, ResourceConfig } from "./bundle";
import { missing } from "./missing";
import { Sheet } from "./Sheet";

/** The fields in which a record names figures and clips. Elsewhere "b" is a letter, and not the figure of that name. */
const MOVING = new Set(["anis", "donghua"]);

/**
 * Pictures, figures and clips by key. All are known from the configuration on, and their pixels come when they are
 * on the stage; a group only fetches files ahead.
 */
export class Resources {
  #root = "";
  #config: ResourceConfig = { bundles: [], groups: {}, soundFiles: {}, courseSounds: [] };
  #byFile = new Map<string, Sheet>();
  #byKey = new Map<string, Sheet>();
  #loaded = new Set<string>();
  #textures = new Map<string, Texture>();
  #figures = new Map<string, FigureData>();
  #clips = new Map<string, ClipData>();
  /** Hears the keys of the sounds that come with a group. */
  onSounds: (keys: string[]) => void = () => {};

  /** Reads the configuration; fails when it can't be had. */
  async loadConfig(address: string, root: string): Promise<void> {
    this.#config = JSON.parse(await (await download(address)).text());
    this.#root = root;
    for (const { images, figures = {}, clips = {} } of this.#config.bundles) {
      for (const image of images) {
        const sheet = new Sheet(`${root}assets/pack/${image.file}`, image);
        this.#byFile.set(image.file, sheet);
        for (const key in image.frames) this.#byKey.set(key, sheet);
      }
      for (const [name, data] of Object.entries(figures)) this.#figures.set(name, data);
      for (const [name, data] of Object.entries(clips)) this.#clips.set(name, data);
    }
  }

  /** Makes these pictures a group, in place of one of that name. */
  createGroup(group: string, keys: string[]): void {
    const sheets = keys.map((key) => this.#byKey.get(key));
    const files = [...this.#byFile].filter(([, sheet]) => sheets.includes(sheet)).map(([file]) => file);
    this.#config.groups[group] = { files, sounds: [] };
  }

  /** How many steps of progress the group takes. */
  groupSize(group: string): number {
    return this.#sheetsOf(group).length;
  }

  /** Fetches what the group still lacks. False when something of it can't be had now: the rest is there all the same. */
  async loadGroup(group: string, onStep?: () => void): Promise<boolean> {
    this.#loaded.add(group);
    this.onSounds(this.#config.groups[group]?.sounds ?? []);
    const files = await unlessSilent(this.#fetch(this.#sheetsOf(group), onStep));
    return files?.every(Boolean) ?? false;
  }

  /** Somebody waits for these groups now. */
  want(groups: string[], onStep?: () => void): void {
    void this.#fetch(
      groups.flatMap((group) => this.#sheetsOf(group)),
      onStep,
    );
  }

  /** Lets go of the group's files; what another loaded group holds stays. */
  releaseGroup(group: string): void {
    this.#loaded.delete(group);
    const held = new Set([...this.#loaded].flatMap((other) => this.#sheetsOf(other)));
    for (const sheet of this.#sheetsOf(group)) if (!held.has(sheet)) sheet.dropFile();
  }

  /**
   * Fetches ahead the pictures, figures and clips that any text in a record names, with or without "_png", and calls
   * back when each has come or can't be had now.
   */
  fetchNamedIn(record: unknown, onEnd?: () => void): void {
    void unlessSilent(this.#fetch(this.#namedIn(record))).then(onEnd);
  }

  /** Whether there is such a picture. */
  has(key: string): boolean {
    return this.#byKey.has(key);
  }

  texture(key: string): Texture | undefined {
    const texture = this.#textures.get(key) ?? this.#byKey.get(key)?.cut(key);
    if (texture) this.#textures.set(key, texture);
    else missing.report("picture", key);
    return texture;
  }

  figure(name: string): FigureData | undefined {
    if (!this.#figures.has(name)) missing.report("figure", name);
    return this.#figures.get(name);
  }

  clip(name: string): ClipData | undefined {
    if (!this.#clips.has(name)) missing.report("clip", name);
    return this.#clips.get(name);
  }

  /** Whether a course has the sound for itself, under its code. */
  hasCourseSound(name: string): boolean {
    return this.#config.courseSounds.includes(name);
  }

  /** The address of a sound's file, by its name without an ending. */
  soundFile(name: string): string {
    return `${this.#root}assets/allSound/${encodeURIComponent(this.#config.soundFiles[name] ?? name)}.mp3`;
  }

  #fetch(sheets: Sheet[], onStep?: () => void): Promise<(Blob | undefined)[]> {
    const turn = turns.next();
    return Promise.all(sheets.map((sheet) => sheet.fetch(turn).finally(onStep)));
  }

  #namedIn(record: unknown, field = ""): Sheet[] {
    if (typeof record === "object") {
      return Object.entries(record ?? {}).flatMap(([name, value]) =>
        this.#namedIn(value, Array.isArray(record) ? field : name),
      );
    }
    if (typeof record !== "string") return [];
    const keys = [record, `${record}_png`];
    if (MOVING.has(field)) {
      for (const { picture } of this.#figures.get(record)?.slots ?? []) keys.push(picture ?? "");
      keys.push(...(this.#clips.get(record)?.frames ?? []));
    }
    return keys.flatMap((key) => this.#byKey.get(key) ?? []);
  }

  #sheetsOf(group: string): Sheet[] {
    return (this.#config.groups[group]?.files ?? []).map((file) => this.#byFile.get(file)!);
  }
}

export const res = new Resources();
