import { LessonManager } from "#course/LessonManager";
import type { Timer } from "#platform/clock";
import { loadLaterFontsNow } from "#platform/fonts";
import { unlessSilent } from "#platform/http";
import { res } from "#platform/resources/Resources";
import { codeOf, modules } from "./modules";
import { screens } from "./screens";

/** Loads and hands back modules, which are lists of resource groups. */
export class ResManager {
  static readonly modules = modules;

  /** Groups that stay; handing back a module ends at the first of them. */
  static readonly notDestroy = ["com"];

  /** Called at every step of a load, until it ends. */
  static OnProgress?: () => void;
  static progress = 0;

  static #loaded = new Set<string>();
  static #coming = new Map<string, Promise<void>>();
  /** What the last caller waits for. */
  static #wanted?: Promise<unknown>;
  static #count = 0;
  static #done = 0;

  /**
   * Loads what the module lacks, then calls back: at once when it lacks nothing. While a load runs, another caller
   * takes the place of the one before.
   */
  static openModule(name: string, onEnd?: () => void, showLoading = true): void {
    ResManager.progress = 0;
    ResManager.#done = 0;
    ResManager.#count = 0;
    if (!Object.hasOwn(ResManager.modules, name)) {
      onEnd?.();
      return;
    }
    const missing = ResManager.modules[name]!.filter((group) => !ResManager.#loaded.has(group));
    for (const group of missing) ResManager.#count += res.groupSize(group);
    if (showLoading) screens.get("LoadingPanel").open();
    const lacking = missing.filter((group) => !ResManager.#coming.has(group));
    res.want(missing.filter((group) => ResManager.#coming.has(group)));
    ResManager.#load(lacking, ResManager.#step).forEach((loading, i) => {
      ResManager.#coming.set(lacking[i]!, loading);
    });
    const wanted = Promise.all(missing.map((group) => ResManager.#coming.get(group)));
    ResManager.#wanted = wanted;
    if (missing.length === 0) ResManager.#finish(onEnd);
    else
      void wanted.then(() => {
        if (ResManager.#wanted === wanted) ResManager.#finish(onEnd);
      });
  }

  /**
   * Fetches groups for this caller alone, whoever else is loading, and calls back when each has come or can't be had
   * now: at once when none is lacking, and not at all once stopped.
   */
  static whenLoaded(groups: string[], onEnd: () => void): Timer {
    const lacking = groups.filter((group) => !ResManager.#loaded.has(group));
    let isWanted = true;
    const end = () => isWanted && onEnd();
    if (lacking.length === 0) end();
    else void Promise.all(ResManager.#load(lacking)).then(end);
    return {
      stop() {
        isWanted = false;
      },
    };
  }

  /** Hands a module back. Games begin with a group that stays, so theirs are kept for the next game. */
  static exitModule(name: string): void {
    for (const group of ResManager.modules[name] ?? []) {
      if (ResManager.notDestroy.includes(group)) return;
      ResManager.#loaded.delete(group);
      res.releaseGroup(group);
    }
  }

  static checkGroupLoaded(group: string): boolean {
    return ResManager.#loaded.has(group);
  }

  /** Each group is done when it has come or can't be had now. All come together: a silent line is waited for only once. */
  static #load(groups: string[], onStep?: () => void): Promise<void>[] {
    res.want(groups, onStep);
    const codes = groups.flatMap((group) => codeOf[group] ?? []);
    const courses = codes.flatMap((code) => code.courses);
    // The first screen of the characters is written in them.
    const fonts = courses.includes("sz") && loadLaterFontsNow();
    // Code is waited for while the line is dead: the time in which pictures must come begins behind it.
    const code = Promise.all([
      screens.load(...codes.flatMap(({ families }) => families)),
      LessonManager.load(...courses),
    ]);
    return groups.map(async (group) => {
      await code;
      const [isThere] = await Promise.all([res.loadGroup(group), fonts && unlessSilent(fonts)]);
      if (isThere) ResManager.#loaded.add(group);
      else console.log(`加载资源${group}出错`);
      ResManager.#coming.delete(group);
    });
  }

  static #step = (): void => {
    ResManager.#done++;
    ResManager.progress = Math.min(1, ResManager.#done / Math.max(1, ResManager.#count));
    ResManager.OnProgress?.();
  };

  static #finish(onEnd?: () => void): void {
    ResManager.OnProgress = undefined;
    const cover = screens.get("LoadingPanel");
    if (cover.IsShow) cover.close();
    onEnd?.();
  }
}
