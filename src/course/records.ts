import type { GameId } from "./LGames";

/** English words, pinyin, maths, Chinese characters, English letters, brain training. */
export type CourseCode = "en" | "py" | "sx" | "sz" | "zm" | "nl";

/** A lesson table: a course, or its Vireo edition. The first part of every id in it. */
export type TableName = "zm" | "py" | "sx" | "sz" | "nl" | "zmVireo" | "sxVireo" | "enVireo" | "szVireo";

export interface LessonRecord {
  /** Table name and lesson key, as in "zm_A". */
  lessonID: string;
  /** The lesson key, or "test" for a menu of games, or "unitTest". */
  lessonName: string;
  lessonTitle: string;
  lessonIcon: string;
  lessonChapIcon?: string;
  lessonDesc: string;
  lessonIsUnLock: boolean;
  /** The id of the next lesson, or "". */
  unLockNextLesson: string;
  chaps: ChapterRecord[];
}

export interface ChapterRecord {
  /** Lesson id and chapter kind, as in "zm_A_learn". */
  chapID: string;
  chapName: string;
  chapTitle: string;
  chapIcon: string;
  chapDesc: string;
  chapIsUnLock: boolean;
  unLockNextChap: string;
  games: GameRecord[];
  /** The order of play, set by LessonManager.sortChap. */
  sort?: number;
}

/**
 * What a game plays with. A field that is missing, 0, "" or false leaves the game's own default.
 * The items' form depends on the game: see items.ts.
 */
export interface GameRecord<Item extends object | number = object | number> {
  gameID: GameId;
  time?: number;
  blood?: number;
  /** Layout number. */
  sk?: number;
  bg?: string;
  /** Portrait. */
  vs?: boolean;
  row?: number;
  col?: number;
  score?: number;
  speed?: number;
  type?: number;
  items?: Item[];
  interferenceItems?: WordItem[];
  letter?: string;
  qp?: string;
  text?: string;
  map?: number;
  left?: LineItem[];
  right?: LineItem[];
  bulletCount?: number;
  difficulty?: number;
  tones?: number[];
  unitName?: string;
  unitDesc?: string;
  project?: CourseCode;
  unit?: number;
  timuNum?: number;
  order?: number;
  lesson?: string;
}

/**
 * The item that nearly every word game plays with. Type 0 shows the picture `img`; 1 to 5 draws `id` from
 * glyph pictures of that style. Answers are compared by `id`.
 */
export interface WordItem {
  id: string;
  img: string;
  sound: string;
  type: number;
  /** How many distractors this item brings. */
  interferenceNum?: number;
}

export interface LineItem {
  id: string;
  text: string;
  hz?: string;
  img: string;
  sound: string;
}

/** One multiple-choice question of the tests. */
export interface Question {
  /** The text asked; for type 1 the name of a picture; none for type 2. */
  question?: string;
  questionSound?: string;
  choose: (string | number)[];
  answer: string | number;
  /** None, or 1 picture, 2 voice only, 3 toned final, 4 initial, 5 options without a voice. */
  type?: number;
  /** What the child chose; written by the quiz. */
  chosen?: string | number;
  project?: CourseCode;
}
