import { readdirSync } from "node:fs";
import * as troupes from "#art/figures/groups";
import { type Drawing, drawing, icon } from "#art/pictures/drawing";
import { courseLogos, kindTiles, mathsLessons, topicTitles } from "#art/pictures/lessons";
import { marks, pieces } from "#art/pictures/pieces";
import { puzzlePieces } from "#art/pictures/puzzles";
import { backgrounds, grounds, plainGround, uprightGround } from "#art/pictures/scenes";
import { capitals, digits, glyphs, letterCards, numbers, signs } from "#art/pictures/signs";
import { stickScenes } from "#art/pictures/stick/scenes";
import { topics } from "#art/pictures/topics";
import { words as characterWords } from "#art/pictures/words/characters";
import { words as letterWords } from "#art/pictures/words/letters";
import { words as mathsWords } from "#art/pictures/words/maths";
import { words as pinyinWords } from "#art/pictures/words/pinyin";
import { OWN_GROUP } from "#core/modules";
import type { CourseCode } from "#course/records";
import type { Topic } from "#english/topics";
import { wordsOf as wordsTaughtIn } from "#english/words";
import type { Bundle } from "#platform/resources/bundle";
import { askedBy } from "./asked";

/** Pictures that are shown together. Neighbours share a sheet. */
export interface Content {
  /** Pixels for one unit of the stage. */
  density: number;
  /** By whole key. Every key is in one bundle only. */
  pictures: Record<string, Drawing>;
  /** How many of them a screen shows: with one, each has an image of its own, and no other is held in memory. */
  shown?: "together" | "few" | "one";
  figures?: Bundle["figures"];
  clips?: Bundle["clips"];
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
  /** The groups that fetch them ahead: "main" unless it is said, and with none they come when they are shown. */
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

const CODES: CourseCode[] = ["zm", "py", "sx", "sz", "en"];
const asked = Object.fromEntries(CODES.map((code) => [code, askedBy(code).pictures]));

const words = pick(
  png(Object.assign({}, characterWords, pinyinWords, mathsWords, letterWords, ...Object.values(topics))),
  (key) => !(key in things),
);

/** The keys of the words that a course asks for, in the order of its lessons. */
const wordsOf = (code: CourseCode) => [...asked[code]!].filter((key) => key in words);

/** A word lies with its English topic, or else with the first course that asks for it. */
function wordBundles(): Record<string, Pictures> {
  const homes: [string, string[]][] = [
    ...Object.entries(topics).map(([topic, all]): [string, string[]] => [topic, Object.keys(png(all))]),
    ...CODES.map((code): [string, string[]] => [code, wordsOf(code)]),
    ["other", Object.keys(words)],
  ];
  const left = new Set(Object.keys(words));
  return Object.fromEntries(
    homes.map(([home, keys]) => [
      `words-${home}`,
      Object.fromEntries(keys.filter((key) => left.delete(key)).map((key) => [key, words[key]!])),
    ]),
  );
}

/** A touch is answered by these at once. */
const EFFECTS = ["click_mp3", "touch_mp3", "buling_mp3", "coin_mp3", "fail_mp3"];

/** The English scenes name their backgrounds by topic and game. Some want a plain ground, the others their topic's. */
const PLAIN = [
  "SimpleBack_jpg",
  "CleanBg_png",
  "WhackBg_png",
  "FallBg_png",
  "DrumFallBg_png",
  "PuzzleImageBg_png",
];
const UPRIGHT = ["SimpleBackVertical_jpg"];
const SCENIC = ["JumpBg", "DialogueChoiceBg", "DialogueChuanghuBg", "DialogueDoorBg", "DialogueNumbersBg"]
  .concat("DialogueWhatBg", "DialogueTrueBg", "DialogueYesBg", "SentenceBg", "SentenceNumbersBg")
  .map((ending) => `${ending}_png`);

const named = (endings: string[], picture: (topic: string) => Drawing): Pictures =>
  Object.fromEntries(
    Object.keys(topics).flatMap((topic) => endings.map((ending) => [topic + ending, picture(topic)])),
  );

const isTopic = (key: string) => key.replace(/Bg_png$/, "") in topics;

/** The ground of the chapter lists, which are seen before any game. */
const isListGround = (key: string) => key === "dsbg02_png";

/** The other edition's pictures come later, but for its own builds. */
const isVireo = (key: string) => key.endsWith("Vireo_png");

/** The tiles of the maths home; the course's other icons are for its lists. */
const isOnRoad = (key: string) => /^lesson\d/.test(key);

/** The list that shows a maths lesson's chapters has a sheet of its own; the tests and the Vireo lessons share one. */
const listOf = (key: string) => key.match(/^(?:sx|lessonIcon)_(\d+)/)?.[1] ?? "more";
const mathsLists = pick(png(mathsLessons), (key) => !isOnRoad(key));

const numberIn = (key: string) => Number(key.match(/\d+/)![0]);
/** Numbers up to twenty are always there, greater ones where a lesson asks for them. */
const askedNumbers = pick(png(numbers), (key) => numberIn(key) <= 20 || asked.sx!.has(key));

export const bundles: Record<string, Content> = {
  ...troupes.bundles,
  ...Object.fromEntries(screens.map(({ name, pictures }) => [name, { density: 1.25, pictures }])),
  launch: {
    density: 1,
    pictures: {
      launchBg_png: scenery.launchBg_png!,
      ...pick(png(courseLogos), (key) => !isVireo(key)),
      play_icon_png: things.play_icon_png!,
    },
  },
  launchVireo: { density: 1, pictures: pick(png(courseLogos), isVireo) },
  common: {
    density: 1.5,
    pictures: pick(things, (key) => key !== "play_icon_png"),
  },
  // Before what only games show: the lists come first.
  chapters: { density: 1.25, pictures: png(kindTiles) },
  places: {
    density: 0.75,
    shown: "one",
    pictures: {
      ...pick(scenery, (key) => !isTopic(key) && key !== "launchBg_png"),
      ...pick(png(grounds), isListGround),
    },
  },
  grounds: {
    density: 0.75,
    shown: "one",
    pictures: {
      ...pick(png(grounds), (key) => !isListGround(key)),
      ...named(PLAIN, plainGround),
      ...named(UPRIGHT, uprightGround),
    },
  },
  topics: {
    density: 0.75,
    shown: "one",
    pictures: {
      ...pick(scenery, isTopic),
      ...named(SCENIC, (topic) => backgrounds[`${topic}Bg`]!),
    },
  },
  stickScenes: {
    density: 0.9,
    shown: "one",
    pictures: png(Object.assign({}, ...Object.values(stickScenes))),
  },
  glyphs: { density: 1.25, shown: "few", pictures: png(glyphs) },
  capitals: { density: 1.25, pictures: png(capitals) },
  letterCards: { density: 1.25, pictures: png(letterCards) },
  letterGround: { density: 0.75, shown: "one", pictures: { letterPairSimpleBack_jpg: grounds.dsbg02! } },
  numbers: {
    density: 1.25,
    pictures: { ...pick(askedNumbers, (key) => numberIn(key) <= 10), ...png(signs) },
  },
  moreNumbers: {
    density: 0.8,
    shown: "few",
    pictures: { ...pick(askedNumbers, (key) => numberIn(key) > 10), ...digits },
  },
  mathsRoad: { density: 0.8, pictures: pick(png(mathsLessons), isOnRoad) },
  ...Object.fromEntries(
    [...new Set(Object.keys(mathsLists).map(listOf))].map((list) => [
      `maths-${list}`,
      { density: 0.8, pictures: pick(mathsLists, (key) => listOf(key) === list) },
    ]),
  ),
  english: { density: 1.25, pictures: png(topicTitles) },
  ...Object.fromEntries(
    Object.entries(puzzlePieces).map(([topic, all]) => [
      `puzzles-${topic}`,
      { density: 1.1, pictures: png(all) },
    ]),
  ),
  ...Object.fromEntries(
    Object.entries(wordBundles()).map(([name, pictures]) => [
      name,
      // There are so many of the characters' pictures that they must be small.
      { density: name === "words-sz" ? 0.9 : 1.25, shown: "few", pictures },
    ]),
  ),
};

/** What a topic's games show; its chapter has only its place and its buttons. */
const topicLessons = (topic: string) => [
  ...wordsTaughtIn(topic as Topic).map((word) => `${word}_png`),
  ...Object.keys(png({ ...topics[topic], ...puzzlePieces[topic], ...stickScenes[topic] })),
  ...[...PLAIN, ...UPRIGHT].map((ending) => topic + ending),
];

const gameGrounds = Object.keys(png(grounds));

const { clips } = troupes.bundles["figures-covers"]!;
const cover = (clip: string) => [`${clip}Setting_png`, ...clips[clip]!.frames];
const [doors, windows] = [cover("men"), cover("chuanghu")];
const frame = ["kuang04_png"];
const backs = ["back_png", "lionBack_png"];
const recorder = ["voice_horn_png", ...clips.wxMovie!.frames, ...frame];
const burrow = ["hole_png", "dishu_png", "boom_png"];
const counted = ["apple_png"];
const riddle = ["wenhao_png", ...backs];
const niche = ["shanziSetting_png"];

// No record names these, which are to be counted.
const queue = ["rabbit_png", "bear_png", "duck_png", "monkey_png", "pig_png"];
const coins = ["1yuancoin_png", "1jiaocoin_png"];

/** What an English game begins with, beside its topic's pictures: it comes behind the title screen. */
const sceneGroups: Record<string, string[]> = {
  gameArtillery: ["targetBalloon_png", "paotong_png", "ball_png", "y1_png"],
  gameClean: frame,
  gameDialogue: ["xiangzi_png"],
  gameDialogueChuanghu: windows,
  gameDialogueDoor: doors,
  gameDialogueNumbers: counted,
  gameDialogueSee: riddle,
  gameDialogueStick: ["fruitStall_png", "shopCounter_png"],
  gameDialogueWhat: riddle,
  gameDialogueYes: ["yesAnswer_png"],
  gameDrumFall: ["drum_png", "colorsDrumFallBg_png", ...frame],
  gameFall: ["catchBasket_png", ...frame],
  gameJump: ["ui-jump", "jumpBottom_png", ...frame],
  gameLink: ["link_bg_png"],
  gamePair: backs,
  gamePuzzleImage: ["block_png"],
  gameSentenceBox: niche,
  gameSentenceChuanghu: windows,
  gameSentenceCup: niche,
  gameSentenceDoor: doors,
  gameSentenceHua: cover("hua"),
  gameSentenceHuasheng: niche,
  gameSentenceHulu: niche,
  gameSentenceNumbers: counted,
  gameSentenceRotate: ["dizimu_png", ...backs],
  gameSentenceShanzi: cover("shanzi"),
  gameSound: ["shadowTheatre_png"],
  gameSpell: ["kuang03_png"],
  gameVoice: recorder,
  gameVoiceSentence: recorder,
  gameWhack: burrow,
  gameWhackSmash: burrow,
};

const pictureGroups: Record<string, string[]> = {
  loading: ["launch"],
  loadingVireo: ["launchVireo"],
  com: [...Object.keys(png(marks)), ...EFFECTS],
  preload: ["places"],
  // What only games show waits until a chapter is chosen.
  game_com: ["common"],
  ...Object.fromEntries([...OWN_GROUP].map((game) => [`game_${game}`, ["common"]])),
  // A course's words are too many to wait for: those of a game are fetched while its card shows.
  zimu: ["capitals"],
  pinyin: [],
  math: ["mathsRoad", "numbers"],
  shizi: [],
  shiziMore: [],
  english: [],
  englishVireo: ["english"],
  englishCategory: [],
  ...Object.fromEntries(
    Object.keys(topics).flatMap((topic) => [
      [`topic_${topic}`, [`${topic}Bg_png`]],
      [`lessons_${topic}`, topicLessons(topic)],
    ]),
  ),
  ...sceneGroups,
  naoli: ["chapters"],
  // What the lists and only some games show comes while the child looks at the course's home.
  lessons_zm: ["chapters", "glyphs", ...gameGrounds],
  lessons_py: ["chapters", "glyphs", ...gameGrounds],
  lessons_sx: ["chapters", "moreNumbers", ...queue, ...coins, ...gameGrounds],
  lessons_sz: ["chapters", ...gameGrounds],
  lessons_nl: ["numbers", "moreNumbers", ...gameGrounds],
  gameLetterSong: ["abcsong_mp3"],
};

/** What each group fetches ahead: bundles by name, single pictures and sounds by key. */
export const groups: Record<string, string[]> = {};

for (const [group, wanted] of [
  ...Object.entries(pictureGroups),
  ...Object.entries(troupes.groups),
  ...screens.flatMap(({ name, groups }) => groups.map((group): [string, string[]] => [group, [name]])),
]) {
  groups[group] = [...(groups[group] ?? []), ...wanted];
}
