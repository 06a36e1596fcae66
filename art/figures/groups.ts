/*
 * Sorts figures and clips into bundles, and notes which resource groups fetch each bundle. The
 * loop at the end runs on import: for each troupe it picks the data by name, then follows slots
 * and frames to the drawings they need. It relies on `figures` and `parts` having been filled when
 * `./index` was loaded.
 */
import type { ClipData, FigureData } from "#platform/resources/bundle";
import { clips, frames } from "../clips";
import type { Drawing } from "../pictures/drawing";
import { counted } from "./counted";
import { entries, loadings } from "./courses";
import { covers } from "./covers";
import { memorised } from "./creatures";
import { figures, parts } from "./index";
import { numbers } from "./numbers";
import { pinyinFigures } from "./pinyin";
import { scenery } from "./scenery";
import { topics, world } from "./world";

interface Troupe {
  /** The resource groups that fetch it ahead. */
  groups: string[];
  /** Pixels for one unit of the stage. */
  density: number;
  /** A screen shows few of them. */
  shown?: "few";
  figures?: string[];
  clips?: string[];
}

const names = Object.keys;
/** Pinyin figures that brain training counts, too. */
const crowd = "ing ang n j wu ao x e a b ci ong yu".split(" ");
/**
 * Scenery by design, but loaded with the skateboard ride; the scenery troupe filters these out so
 * that they are not packed twice.
 */
const tricks = "tangguo1 tangguo2 tangguo3 tangguo4 tangguo5 tangguo6 yinfu04".split(" ");
/**
 * Serves as figure names and as clip names, so a new number needs an entry in both tables.
 */
const digits = names(numbers);

/** Figures and clips that are loaded together. */
const troupes: Record<string, Troupe> = {
  launchers: { groups: ["loading"], density: 1.25, figures: names(loadings) },
  teachers: {
    groups: ["com"],
    density: 1.5,
    figures: [
      "guoguan",
      "lion",
      "lionJump",
      "cat",
      "tiger",
      "rabbit",
      "speakDog",
      "heibanmeizi",
      "za",
      "paopaoposui",
    ],
  },
  scenery: {
    groups: ["main", "game_com", "englishCategory"],
    density: 1.25,
    figures: names(scenery).filter((name) => !tricks.includes(name)),
  },
  homes: { groups: ["main"], density: 0.9, clips: ["moreLesson", "hd"] },
  hub: { groups: [], density: 0.9, figures: [...names(entries), "tuzi1", "tuzi2"], clips: ["shuxue"] },
  covers: {
    groups: [],
    density: 1,
    clips: ["men", "chuanghu", "hua", "shanzi", "wxMovie"],
  },
  ride: { groups: ["game_tone"], density: 1.25, figures: ["shizihuaban", ...tricks] },
  numerals: { groups: ["lessons_sx"], density: 1.25, shown: "few", figures: digits, clips: digits },
  counted: {
    groups: ["math", "lessons_nl"],
    density: 1,
    figures: names(counted).filter((name) => !(name in scenery)),
  },
  crowd: { groups: ["pinyin", "lessons_nl"], density: 1.25, figures: crowd },
  pinyin: {
    groups: ["pinyin"],
    density: 1.25,
    figures: names(pinyinFigures).filter((name) => !crowd.includes(name) && !(name in scenery)),
  },
  animals: { groups: ["lessons_nl"], density: 1, figures: memorised },
  emblems: { groups: ["englishHome"], density: 1.25, figures: names(topics) },
  world: { groups: ["englishHome"], density: 1, figures: names(world) },
  chapter: { groups: ["englishCategory"], density: 1.25, figures: ["heiban", "star"] },
  speakers: {
    groups: ["lessons_en"],
    density: 1.25,
    figures: ["brother", "sister", "pilot", ...names(covers)],
  },
};

/**
 * A name that `all` lacks still gets its key, with undefined under it, so callers must pass known
 * names.
 */
const pick = <T>(all: Record<string, T>, wanted: string[]): Record<string, T> =>
  Object.fromEntries(wanted.map((name) => [name, all[name]!]));

/** What the packer makes of them: pictures, and the data of the figures and clips that they belong to. */
export const bundles: Record<
  string,
  {
    density: number;
    shown?: "few";
    /**
     * Drawings of parts and frames of clips share this record, so their keys must differ; on a
     * clash the frame wins.
     */
    pictures: Record<string, Drawing>;
    figures: Record<string, FigureData>;
    clips: Record<string, ClipData>;
  }
> = {};
export const groups: Record<string, string[]> = {};

for (const [name, troupe] of Object.entries(troupes)) {
  const cast = pick(figures, troupe.figures ?? []);
  const films = pick(clips, troupe.clips ?? []);
  // Slots without a picture, and pictures that the app has anyway such as `xingHui_png`, are no
  // keys of `parts` and are filtered out below.
  const slots = Object.values(cast).flatMap((figure) => figure.slots.map(({ picture }) => picture ?? ""));
  const shown = Object.values(films).flatMap((film) => film.frames);
  bundles[`figures-${name}`] = {
    density: troupe.density,
    shown: troupe.shown,
    pictures: {
      ...pick(
        parts,
        [...new Set(slots)].filter((key) => key in parts),
      ),
      ...pick(frames, [...new Set(shown)]),
    },
    figures: cast,
    clips: films,
  };
  // Several troupes may serve one group, so names are appended: `lessons_nl` ends with counted,
  // crowd and animals. A troupe with no groups, like the hub, gets a bundle that no group lists.
  for (const group of troupe.groups) groups[group] = [...(groups[group] ?? []), `figures-${name}`];
}
