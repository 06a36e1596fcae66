import { Assets, Rectangle, Texture, type TextureSource } from "pixi.js";
import { warnOnce } from "../log";
import type { Bundle, ClipData, FigureData, ResourceConfig } from "./bundle";

const PACK = "assets/pack/";

interface Loaded {
  bundle: Bundle;
  sources: TextureSource[];
  /** How many loaded groups hold the bundle. */
  groups: number;
}

/** Pictures, figures and clips by key, loaded by group. */
export class Resources {
  #root = "";
  #config: ResourceConfig = { groups: {}, soundFiles: {}, courseSounds: [] };
  #bundles = new Map<string, Loaded>();
  #groups = new Set<string>();
  #textures = new Map<string, Texture>();
  #figures = new Map<string, FigureData>();
  #clips = new Map<string, ClipData>();
  /** Hears the names of the sounds that come with a bundle. */
  onSounds: (keys: string[]) => void = () => {};

  /** Reads the configuration; fails when it can't be had. */
  async loadConfig(address: string, root: string): Promise<void> {
    this.#config = await fetchJson<ResourceConfig>(address);
    this.#root = root;
  }

  get groups(): string[] {
    return Object.keys(this.#config.groups);
  }

  /** How many steps of progress the group takes. */
  groupSize(group: string): number {
    return this.#config.groups[group]?.length ?? 0;
  }

  /** Loads what the group still lacks. False when something of it can't be had: the rest is there all the same. */
  async loadGroup(group: string, onStep: () => void = () => {}): Promise<boolean> {
    const names = this.#config.groups[group];
    if (!names) return false;
    const results = await Promise.all(
      names.map(async (name) => {
        const good = await this.#loadBundle(name).catch(() => false);
        onStep();
        return good;
      }),
    );
    const good = results.every(Boolean);
    if (good && !this.#groups.has(group)) {
      this.#groups.add(group);
      for (const name of names) this.#bundles.get(name)!.groups++;
    }
    return good;
  }

  /** Lets go of the group; what another loaded group holds stays. */
  releaseGroup(group: string): void {
    if (!this.#groups.delete(group)) return;
    for (const name of this.#config.groups[group] ?? []) {
      const loaded = this.#bundles.get(name);
      if (loaded && --loaded.groups === 0) this.#drop(name, loaded);
    }
  }

  texture(key: string): Texture | undefined {
    const texture = this.#textures.get(key);
    if (!texture && key) warnOnce(`The picture ${key} isn't loaded.`);
    return texture;
  }

  has(key: string): boolean {
    return this.#textures.has(key);
  }

  figure(name: string): FigureData | undefined {
    return this.#figures.get(name);
  }

  clip(name: string): ClipData | undefined {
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

  async #loadBundle(name: string): Promise<boolean> {
    if (this.#bundles.has(name)) return true;
    const bundle = await fetchJson<Bundle>(`${this.#root}${PACK}${name}.json`);
    const textures = await Promise.all(
      bundle.images.map(({ file, density }) =>
        Assets.load<Texture>({ src: `${this.#root}${PACK}${file}`, data: { resolution: density } }),
      ),
    );
    if (this.#bundles.has(name)) return true;
    bundle.images.forEach(({ density, frames }, i) => {
      for (const [key, frame] of Object.entries(frames)) {
        this.#textures.set(key, cut(textures[i]!.source, frame, density));
      }
    });
    for (const [key, data] of Object.entries(bundle.figures ?? {})) this.#figures.set(key, data);
    for (const [key, data] of Object.entries(bundle.clips ?? {})) this.#clips.set(key, data);
    this.onSounds(bundle.sounds ?? []);
    this.#bundles.set(name, { bundle, sources: textures.map((texture) => texture.source), groups: 0 });
    return true;
  }

  #drop(name: string, { bundle }: Loaded): void {
    this.#bundles.delete(name);
    for (const { file, frames } of bundle.images) {
      for (const key of Object.keys(frames)) this.#textures.delete(key);
      void Assets.unload(`${this.#root}${PACK}${file}`);
    }
    for (const key of Object.keys(bundle.figures ?? {})) this.#figures.delete(key);
    for (const key of Object.keys(bundle.clips ?? {})) this.#clips.delete(key);
  }
}

function cut(source: TextureSource, frame: number[], density: number): Texture {
  const [x = 0, y = 0, w = 0, h = 0, left, top, fullW, fullH] = frame.map((n) => n / density);
  return new Texture({
    source,
    frame: new Rectangle(x, y, w, h),
    ...(left === undefined
      ? {}
      : { orig: new Rectangle(0, 0, fullW, fullH), trim: new Rectangle(left, top, w, h) }),
  });
}

async function fetchJson<T>(address: string): Promise<T> {
  const reply = await fetch(address);
  if (!reply.ok) throw new Error(`${address}: ${reply.status}`);
  return reply.json();
}

export const res = new Resources();
