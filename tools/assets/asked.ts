/*
 * Walks a course's book from tables through lessons, chapters and games down to single items, and
 * collects every key met on the way. One Keys object is made per call and handed down; the helpers
 * add to it and return nothing. An item first goes through the steps that games share, then
 * through its game's own entry in a table, if there is one. The books are loaded once, while the
 * module is imported, so the walk itself is synchronous. Keys in the code are found by searching
 * its text instead.
 */
import { allCourses, books } from "#course/books";
import { digitName, letterName } from "#course/glyphs";
import { LGames as G, type GameId } from "#course/LGames";
import { pinyinVoice, pyConfig } from "#course/pinyin";
import { Kind, voiceOf } from "#course/questions/question";
import type { CourseCode, GameRecord, Question } from "#course/records";
import { codeIn } from "./code";

// Which pictures, figures, clips and voices the lessons and the code ask for.

/** Whole keys ("apple_png", "apple_mp3"); figures and clips by name. */
export class Keys {
  /**
   * A set drops repeats and keeps the order of first adding, and the word bundles are laid out in
   * that order.
   */
  readonly pictures = new Set<string>();
  readonly figures = new Set<string>();
  readonly clips = new Set<string>();
  readonly voices = new Set<string>();

  picture(...names: unknown[]): void {
    // Lists are opened one level deep, and undefined, null, 0 and empty names are dropped, so
    // callers may pass optional fields unchecked.
    for (const name of names.flat()) if (name) this.pictures.add(whole(name, "_png"));
  }

  voice(...names: unknown[]): void {
    for (const name of names.flat()) if (name) this.voices.add(whole(name, "_mp3"));
  }
}

/**
 * "apple" becomes "apple_png", while "apple_jpg" stays as it is, whichever ending is wanted.
 */
const whole = (name: unknown, ending: string) =>
  /_(png|jpg|mp3)$/.test(String(name)) ? String(name) : name + ending;

type Fields = Record<string, unknown>;
type Ask = (keys: Keys, item: Fields, course: CourseCode, game: GameRecord) => void;

/** Fields that name pictures and voices wherever they stand. */
const PICTURES = ["img", "imgs", "questionImg", "l_imgs", "r_imgs", "l_imgs_1", "r_imgs_1", "r_imgs_2"];
const VOICES = ["sound", "questionSound"];

/** Numbers that are spoken, and shown as pictures in these forms. */
const numbers =
  (...endings: string[]): Ask =>
  (keys, item) => {
    // Left out are the fields with exactly these names and those that end in "wei" or "Rotation":
    // their numbers ask for nothing.
    const shown = Object.entries(item).filter(
      ([name]) => !/^(id|type|kunGun|danGun|number)$|wei$|Rotation$/.test(name),
    );
    // A field may hold one number or a list: 3 and [3, 5] both work, but lists inside lists are
    // skipped by the type check.
    for (const n of shown.flatMap(([, value]) => value)) {
      if (typeof n !== "number") continue;
      // With the endings "" and "b", 7 asks for number_7_png and number_7b_png, and then for
      // sound_7_mp3. Without endings only the voice is asked for.
      keys.picture(...endings.map((ending) => `number_${n}${ending}`));
      keys.voice(`sound_${n}`);
    }
  };
const choices = numbers("", "b");
const numerals = numbers("_2");
const sums = numbers("_2", "", "b");
const countedThings = numbers();

const props: Ask = (keys, item, course, game) => {
  // The item must have this field, or destructuring throws. Its numbers aren't read below, since
  // only numbers and lists directly on the item count.
  const { img, bg } = item.daoju as { img: string; bg: string };
  keys.picture(img, bg);
  numerals(keys, item, course, game);
};

const glyphs = (keys: Keys, text: string, style: number, course: CourseCode) => {
  for (const char of text) keys.picture(letterName(char, style, course));
};

/** The syllable in each of its tones; in the characters course its own voice is all. */
const inItsTones: Ask = (keys, { id }, course) => {
  if (course !== "py") return;
  // The index starts at 0 and the voices' tones at 1, hence the addition.
  for (const tone of pyConfig.getTone(String(id)).keys()) keys.voice(pinyinVoice(String(id), tone + 1));
};

const spelled: Ask = (keys, { id, text }, course) => {
  if (course === "zm") keys.picture(text);
  keys.voice(text, ...(course === "py" ? [] : [id]));
};

/** What a game takes from its items beyond those fields. */
const games: Partial<Record<GameId, Ask>> = {
  [G.ZIMULEARN]: (keys, { id, letter1, letter2, diban, word, text }) => {
    keys.picture(letter1, letter2, diban, word);
    keys.voice(id, word, text);
  },
  [G.PINYINLEARN]: (keys, item, course, game) => {
    keys.figures.add(String(item.id));
    keys.voice(`sound_${item.id}_desc`, item.text);
    inItsTones(keys, item, course, game);
  },
  [G.TONE]: inItsTones,
  [G.PYPRACTICE]: spelled,
  [G.TIANKONG]: spelled,
  [G.LINE]: (keys, { text, hz }, course) => {
    if (course === "zm") keys.picture(text);
    keys.voice(course === "py" ? hz : text);
  },
  [G.OPENCLOSE]: (keys, { lables, donghua }, course) => {
    if (course === "zm") keys.picture(lables);
    keys.clips.add(String(donghua));
  },
  [G.TUPIANCHAZHAO]: (keys, { question }) => keys.voice(question),
  [G.TUPIANLIANXIAN]: (keys, { choose }, course) => {
    // The item gives no style here, so all five are asked for: a word of two letters makes ten
    // calls' worth of letter names.
    for (const [word, picture] of choose as string[][]) {
      for (const style of [1, 2, 3, 4, 5]) glyphs(keys, word!, style, course);
      keys.picture(picture);
      keys.voice(word);
    }
  },
  [G.MATHTUPIANLIANXIAN]: (keys, { choose }) => {
    for (const [upper, lower, name] of choose as string[][]) {
      keys.picture(upper, lower);
      keys.voice(name);
    }
  },
  [G.NUMBERDONGHUA]: (keys, { number }) => {
    keys.figures.add(`number${number}`);
    keys.clips.add(`number${number}`);
  },
  [G.SHUYISHUDONGHUA]: numbers("b", "_1"),
  [G.SHUYISHUNAOLI]: numbers("b", "_1"),
  [G.SHUYISHU]: choices,
  [G.XUANDIJI]: choices,
  [G.XUSHUXUANDIJI]: choices,
  [G.YUANJIAO]: choices,
  [G.SHUGUN]: choices,
  [G.GESHIWEIDAOJU]: choices,
  [G.GESHIWEI]: choices,
  [G.COUSHIFA]: sums,
  [G.POSHIFA]: sums,
  [G.PINGSHIFA]: sums,
  [G.FENDAOJU]: countedThings,
  [G.HEDAOJU]: countedThings,
  [G.JIAFADAOJU]: countedThings,
  [G.JIANFADAOJU]: countedThings,
  [G.GESHIBAIWEI]: () => {},
  [G.XUANFUHAO]: numbers("_1"),
  [G.Kantuxuanfuhao]: numbers("_1"),
  [G.FENYUHE]: numerals,
  [G.JIAJIANFA]: numerals,
  [G.LIANJIADAOJU]: props,
  [G.LIANHUNDAOJU]: props,
  [G.LIANJIAJIANFA]: numerals,
  [G.SHUNXULIANXIAN]: numerals,
  // Without a picture name of its own the item falls back on the character itself, and either is
  // asked for only when the type is the number 1.
  [G.LEARNHANZI]: (keys, { zi, tu = zi, type, ci1, ci2 }) => {
    if (type === 1) keys.picture(tu);
    keys.voice(zi, `sz_${zi}_desc`, ci1, ci2);
  },
  [G.WRITEHANZI]: (keys, { zi }) => keys.voice(zi),
  [G.HANZICHAZHAO]: (keys, { question, lables }) => keys.voice(question, lables),
  [G.KANTUPINCI]: (keys, { ci, tu, type }) => {
    if (type === 1) keys.picture(tu);
    keys.voice(ci);
  },
};

/** Numerals side by side, of a style. */
function tiles(keys: Keys, text: string, style: number): void {
  // Added without whole(), so digitName must return the key with its ending. 12 gives two keys,
  // one for each digit.
  for (const char of text) keys.pictures.add(digitName(char, style));
}

/** The pictures and voices that an item names in so many words. */
function askNamed(keys: Keys, item: Fields): void {
  // "1_" and an entry stand in records whose picture nobody shows.
  for (const field of PICTURES)
    if (!(field === "img" && String(item.img).startsWith("1_"))) keys.picture(item[field]);
  for (const field of VOICES) keys.voice(item[field]);
  for (const figure of (item.anis as string[] | undefined) ?? []) keys.figures.add(figure);
}

/** Games that write an item with letter pictures when it has a style. */
const isWordGame = (gameID: GameId) => gameID < G.UNITTEST || gameID === G.PINYINLEARN;

function askItem(keys: Keys, item: Fields, course: CourseCode, game: GameRecord): void {
  const { id } = item;
  // A missing type becomes NaN, which fails the comparison below, so such an item asks for no
  // letter pictures.
  const type = Number(item.type);
  const { gameID } = game;
  // ZIMULEARN is left out because its entry in the table takes the letter pictures from fields of
  // their own.
  const lettered = ["zm", "py", "en"].includes(course) && isWordGame(gameID) && gameID !== G.ZIMULEARN;
  if (lettered && type > 0 && id) glyphs(keys, String(id), type, course);
  if (gameID === G.MATHARCHERY) tiles(keys, String(id), type);
  // Items of this game must carry a list here, since a missing one can't be looped over.
  if (gameID === G.CHOICE) for (const n of item.ind as number[]) tiles(keys, String(n), type);
  askNamed(keys, item);
  games[gameID]?.(keys, item, course, game);
}

function askGame(keys: Keys, game: GameRecord, course: CourseCode): void {
  keys.picture(game.bg);
  if (game.qp) {
    if (course === "zm") keys.picture(game.qp);
    // In the pinyin course the text is spoken in place of the name that the other courses use.
    keys.voice(course === "py" ? game.text : game.qp);
  }
  // A bare number is wrapped so that it passes for an item: 5 becomes { choose: 5 }, and numbers()
  // then finds it like any other field.
  for (const item of [...(game.items ?? []), ...(game.interferenceItems ?? [])]) {
    askItem(keys, typeof item === "number" ? { choose: item } : (item as Fields), course, game);
  }
  // Halves ask only by the shared field names; the game's own entry isn't run for them.
  for (const half of [...(game.left ?? []), ...(game.right ?? [])]) askNamed(keys, { ...half });
}

function askQuestion(keys: Keys, question: Question): void {
  if (question.type === Kind.PICTURE) keys.picture(question.question);
  keys.voice(question.questionSound);
  // The list goes in as one argument, which voice() opens, dropping choices without a voice.
  keys.voice(question.choose.map((choice) => voiceOf(question, choice)));
}

/**
 * All books load side by side, and importers wait for them. If one fails to load, the import
 * fails.
 */
const lessonBooks = new Map(
  await Promise.all(allCourses.map(async (course) => [course, (await books[course]()).book] as const)),
);

/** What the lessons and questions of a course ask for. */
export function askedBy(course: CourseCode): Keys {
  const keys = new Keys();
  // A course without tests gets empty defaults, but its book must be in the map.
  const { tables, classTest = [], unitTest = {} } = lessonBooks.get(course)!;
  for (const { lessonIcon, lessonChapIcon, chaps } of Object.values(tables).flat()) {
    // The menu of games has a name there that no picture bears, and shows none.
    keys.picture([lessonIcon, lessonChapIcon].filter((key) => key?.endsWith("_png")));
    for (const { chapIcon, games } of chaps) {
      keys.picture(chapIcon);
      for (const game of games) askGame(keys, game, course);
    }
  }
  // Questions come after the lessons, so a picture that both use keeps its place among the
  // lessons.
  for (const question of [...classTest, ...Object.values(unitTest).flat()]) askQuestion(keys, question);
  return keys;
}

/** The keys that the code names outright. */
export function askedByCode(): Keys {
  const keys = new Keys();
  for (const text of codeIn(["src", "resource/eui_skins"])) {
    // Only keys written whole in double quotes are found, such as "apple_png". Excluding $ and <
    // passes over text with placeholders, and a key that is pieced together at run time isn't
    // seen.
    for (const [, key] of text.matchAll(/"([^"\n<$]+_(?:png|jpg))"/g)) keys.pictures.add(key!);
    for (const [, key] of text.matchAll(/"([^"\n<$]+_mp3)"/g)) keys.voices.add(key!);
  }
  // Figures and clips stay empty here, as only pictures and voices are searched for.
  return keys;
}
