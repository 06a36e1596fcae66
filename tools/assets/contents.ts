import { readdirSync } from "node:fs";
import * as troupes from "#art/figures/groups";
import { type Drawing, drawing, icon } from "#art/pictures/drawing";
import { courseLogos, kindTiles, mathsLessons, topicTitles } from "#art/pictures/lessons";
import { marks, pieces } from "#art/pictures/pieces";
import { puzzlePieces } from "#art/pictures/puzzles";
import { backgrounds, grounds, uprightGrounds } from "#art/pictures/scenes";
import { capitals, digits, glyphs, letterCards, numbers, signs } from "#art/pictures/signs";
import { topics } from "#art/pictures/topics";
import { words as characterWords } from "#art/pictures/words/characters";
import { words as letterWords } from "#art/pictures/words/letters";
import { words as mathsWords } from "#art/pictures/words/maths";
import { words as pinyinWords } from "#art/pictures/words/pinyin";
import type { CourseCode } from "#course/records";
import type { Bundle } from "#platform/resources/bundle";
import { askedBy } from "./asked";

/** Pictures that are loaded together. */
export interface Content {
  /** Pixels for one unit of the stage. */
  density: number;
  /** By whole key. Every key is in one bundle only. */
  pictures: Record<string, Drawing>;
  /** Each has an image of its own, so that a screen holds in memory only the one it shows. */
  apart?: true;
  figures?: Bundle["figures"];
  clips?: Bundle["clips"];
  /** Sounds that must not wait, by key. */
  sounds?: string[];
}

type Pictures = Record<string, Drawing>;

const png = (pictures: Record<string, string | Drawing>): Pictures =>
  Object.fromEntries(
    Object.entries(pictures).map(([name, picture]) => [
      `${name}_png`,
      typeof picture === "string" ? drawing(200, 200, icon(picture)) : picture,
    ]),
  );

const pick = (pictures: Pictures, wanted: (key: string) => boolean): Pictures =>
  Object.fromEntries(Object.entries(pictures).filter(([key]) => wanted(key)));

const scenery = png(backgrounds);
const things = png({ ...marks, ...pieces });

interface ScreenPictures {
  /** Where they are needed; absent: with every course. */
  groups?: string[];
  /** Any other export is a table of pictures. */
  [table: string]: Record<string, string | Drawing> | string[] | undefined;
}

/** Screens keep pictures of their own in art/pictures/ui/<name>.ts; each file makes a bundle. */
const screens = await Promise.all(
  readdirSync("art/pictures/ui").map(async (file) => {
    const { groups = ["main"], ...tables }: ScreenPictures = await import(
      /* @vite-ignore */ `../../art/pictures/ui/${file}`
    );
    return {
      name: `ui-${file.replace(/\.ts$/, "")}`,
      groups,
      pictures: png(Object.assign({}, ...Object.values(tables))),
    };
  }),
);

/** Each course's words, and "words" for those that several ask for. */
function words(): Record<string, Pictures> {
  const codes: CourseCode[] = ["zm", "py", "sx", "sz", "en"];
  const asked = codes.map((code) => [code, askedBy(code).pictures] as const);
  const topicWords = png(Object.assign({}, ...Object.values(topics)));
  const all = { ...png({ ...characterWords, ...pinyinWords, ...mathsWords, ...letterWords }), ...topicWords };
  const homes: Record<string, Pictures> = {};
  for (const [key, picture] of Object.entries(all)) {
    if (key in things) continue;
    const by = asked.filter(([, keys]) => keys.has(key)).map(([code]) => code);
    const home =
      by.length > 1 ? (by.join() === "py,sz" ? "words-py" : "words") : `words-${by[0] ?? "topics"}`;
    homes[home] = { ...homes[home], [key]: picture };
  }
  // The characters have two groups, so that neither is long in coming.
  const characters = Object.entries(homes["words-sz"]!);
  const half = Math.ceil(characters.length / 2);
  homes["words-sz"] = Object.fromEntries(characters.slice(0, half));
  homes["words-sz-more"] = Object.fromEntries(characters.slice(half));
  return homes;
}

/** A touch is answered by these at once. */
const EFFECTS = ["click_mp3", "touch_mp3", "buling_mp3", "coin_mp3", "fail_mp3"];

/** The English scenes name their backgrounds by topic and game. Some want a plain ground, the others their topic's. */
const PLAIN = ["SimpleBack_jpg", "CleanBg_png", "WhackBg_png", "FallBg_png", "DrumFallBg_png"];
const UPRIGHT = ["SimpleBackVertical_jpg"];
const SCENIC = [
  "JumpBg",
  "PuzzleImageBg",
  "DialogueChoiceBg",
  "DialogueChuanghuBg",
  "DialogueDoorBg",
  "DialogueNumbersBg",
]
  .concat("DialogueWhatBg", "DialogueTrueBg", "DialogueYesBg", "SentenceBg", "SentenceNumbersBg")
  .map((ending) => `${ending}_png`);

const named = (endings: string[], picture: (topic: string, i: number) => Drawing): Pictures =>
  Object.fromEntries(
    Object.keys(topics).flatMap((topic, i) => endings.map((ending) => [topic + ending, picture(topic, i)])),
  );

const plain = Object.values(grounds);
const isTopic = (key: string) => key.replace(/Bg_png$/, "") in topics;

/** The ground of the chapter lists, which are seen before any game. */
const isListGround = (key: string) => key === "dsbg02_png";

const numberIn = (key: string) => Number(key.match(/\d+/)![0]);
const mathsKeys = askedBy("sx").pictures;
/** Numbers up to twenty are always there, greater ones where a lesson asks for them. */
const askedNumbers = pick(png(numbers), (key) => numberIn(key) <= 20 || mathsKeys.has(key));

export const bundles: Record<string, Content> = {
  ...troupes.bundles,
  ...Object.fromEntries(screens.map(({ name, pictures }) => [name, { density: 1.25, pictures }])),
  launch: {
    density: 1,
    pictures: {
      launchBg_png: scenery.launchBg_png!,
      ...png(courseLogos),
      play_icon_png: things.play_icon_png!,
    },
  },
  common: {
    density: 1.5,
    sounds: EFFECTS,
    pictures: pick(things, (key) => key !== "play_icon_png" && key !== "loadingClassFrontBg_png"),
  },
  places: {
    density: 0.75,
    apart: true,
    pictures: {
      ...pick(scenery, (key) => !isTopic(key) && key !== "launchBg_png"),
      ...pick(png(grounds), isListGround),
    },
  },
  grounds: {
    density: 0.75,
    apart: true,
    pictures: {
      ...pick(png(grounds), (key) => !isListGround(key)),
      ...named(PLAIN, (_, i) => plain[i % plain.length]!),
      ...named(UPRIGHT, (_, i) => uprightGrounds[i % uprightGrounds.length]!),
      letterPairSimpleBack_jpg: plain[1]!,
    },
  },
  topics: {
    density: 0.75,
    apart: true,
    pictures: {
      ...pick(scenery, isTopic),
      loadingClassFrontBg_png: things.loadingClassFrontBg_png!,
      ...named(SCENIC, (topic) => backgrounds[`${topic}Bg`]!),
    },
  },
  letters: { density: 1.25, pictures: png({ ...glyphs, ...capitals }) },
  letterCards: { density: 1, pictures: png(letterCards) },
  numbers: {
    density: 1.25,
    pictures: { ...pick(askedNumbers, (key) => numberIn(key) <= 10), ...png(signs) },
  },
  moreNumbers: { density: 0.8, pictures: { ...pick(askedNumbers, (key) => numberIn(key) > 10), ...digits } },
  chapters: { density: 1.25, pictures: png(kindTiles) },
  maths: { density: 0.8, pictures: png(mathsLessons) },
  english: { density: 1.25, pictures: png(topicTitles) },
  puzzles: { density: 1.1, pictures: png(puzzlePieces) },
  ...Object.fromEntries(
    Object.entries(words()).map(([name, pictures]) => [
      name,
      // There are so many of the characters' pictures that they must be small.
      { density: name.startsWith("words-sz") ? 0.9 : 1.25, pictures },
    ]),
  ),
};

const GAMES =
  "write read spell pair clean stick search select basket hamster jump tone egg cut drum artillery link airplane seek archery find bubble basket2 line pyPractice";

const pictureGroups: Record<string, string[]> = {
  loading: ["launch"],
  com: ["common"],
  preload: ["places"],
  main: ["chapters"],
  // What only games show waits until a chapter is chosen.
  game_com: ["grounds", "moreNumbers"],
  ...Object.fromEntries(GAMES.split(" ").map((game) => [`game_${game}`, ["common"]])),
  zimu: ["letters", "words", "words-zm"],
  pinyin: ["letters", "words-py"],
  math: ["maths", "numbers", "words", "words-sx"],
  shizi: ["words-py", "words-sz"],
  shiziMore: ["words-sz-more"],
  english: ["words", "words-en"],
  englishVireo: ["english"],
  englishCategory: [
    "words",
    "words-zm",
    "words-sx",
    "words-en",
    "words-topics",
    "topics",
    "grounds",
    "puzzles",
    "letterCards",
  ],
  naoli: ["numbers"],
};

/** The groups that the app loads, and their bundles. */
export const groups: Record<string, string[]> = Object.fromEntries(
  Object.entries(pictureGroups).map(([group, names]) => [
    group,
    [
      ...names,
      ...(troupes.groups[group] ?? []),
      ...screens.filter(({ groups }) => groups.includes(group)).map(({ name }) => name),
    ],
  ]),
);
