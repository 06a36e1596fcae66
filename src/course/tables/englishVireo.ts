/*
 * Builds one open lesson a topic by crossing the list of topics with the list of chapter kinds. A
 * topic brings its key, title, noun and words; a kind brings the name, icon, instruction and fixed
 * settings of its game. Each pairing becomes a chapter of two games, so a new kind adds a chapter
 * to every topic. All lessons are made once, when the class is loaded.
 */
import { LGames } from "../LGames";
import type { GameRecord, LessonRecord, WordItem } from "../records";
import { lesson, wordItem } from "./build";

interface Topic {
  key: string;
  title: string;
  /** What the instructions call the pictures, if anything. */
  things: string;
  /** Each game plays with one half, the easier words first. */
  words: [first: string, second: string];
}

const topics: Topic[] = [
  {
    key: "fruit",
    title: "Fruit",
    things: "水果",
    words: ["apple, banana, pear, lemon, grape", "orange, strawberry, watermelon, peach, mango"],
  },
  {
    key: "animal",
    title: "Animal",
    things: "动物",
    words: ["panda, lion, monkey, elephant, bear", "tiger, zebra, giraffe, fox, penguin"],
  },
  {
    key: "food",
    title: "Food",
    things: "食物",
    words: ["milk, bread, cake, rice, carrot", "ice cream, hamburger, corn, potato, cookie"],
  },
  {
    key: "professions",
    title: "Jobs",
    things: "",
    words: ["teacher, doctor, fireman, chef, dancer", "policeman, farmer, singer, pilot, astronaut"],
  },
  {
    key: "sports",
    title: "Sports",
    things: "",
    words: ["basketball, soccer, swimming, tennis, golf", "baseball, running, badminton, boxing, ping-pong"],
  },
  {
    key: "body",
    title: "Body",
    things: "",
    words: ["eyes, nose, mouth, hair, foot", "hand, ear, tooth, leg, arm"],
  },
];

interface Kind {
  name: string;
  icon: string;
  tells(things: string): string;
  /**
   * Settings for both games of the chapter. They are spread into a new object for each game, so
   * this one never holds items.
   */
  game: GameRecord;
  /** Both of its games play with all words. */
  whole?: true;
}

/**
 * The order counts: the position plus one becomes the chapter's `kind`, so Pairing, at index 1, is
 * the 2 in `enVireo_professions_2`. Moving an entry renumbers the chapters.
 */
const kinds: Kind[] = [
  {
    name: "Vocabulary",
    icon: "gameStick_png",
    // An empty noun makes the inner part empty too, so that 将 never stands without its object.
    tells: (things) => `${things && `将${things}`}移动到相应的位置`,
    game: { gameID: LGames.STICK, time: 180 },
  },
  {
    name: "Pairing",
    icon: "gamePair_png",
    tells: (things) => `找出两个相同的${things}`,
    game: { gameID: LGames.PAIR, time: 180, sk: 1 },
  },
  {
    name: "Blocks Game",
    icon: "gameClean_png",
    tells: (things) => `移动${things}两个相同就能消除`,
    game: { gameID: LGames.CLEAN, vs: false, row: 5, col: 4, score: 400, time: 180, sk: 1 },
    whole: true,
  },
  {
    name: "Jumping Game",
    icon: "gameJump_png",
    tells: () => "跳一步两步不要掉下去",
    game: { gameID: LGames.JUMP, score: 200, blood: 3 },
  },
  {
    name: "Listening",
    icon: "gameSound_png",
    tells: (things) => `听声音找到相应的${things}`,
    game: { gameID: LGames.SEARCH },
  },
];

/**
 * Splits at a comma with one space after it: "ice cream" stays whole, but a comma without the
 * space would leave two words in one item. Joining the halves of a whole kind has to use the same
 * separator.
 */
const itemsOf = (words: string): WordItem[] => words.split(", ").map(wordItem);

function topicLesson({ key, title, things, words }: Topic): LessonRecord {
  return lesson("enVireo", {
    key,
    lessonIcon: `${key}Vireo_png`,
    lessonChapIcon: `category${key.charAt(0).toUpperCase()}${key.slice(1)}_png`,
    lessonIsUnLock: true,
    // No such lesson: a topic ends with its last chapter.
    unLockNextLesson: "enVireo_farm",
    chaps: kinds.map(({ name, icon, tells, game, whole }, i) => ({
      kind: String(i + 1),
      chapTitle: `${title} ${name}`,
      chapIcon: icon,
      chapDesc: tells(things),
      chapIsUnLock: true,
      games: words.map((half) => ({ ...game, items: itemsOf(whole ? words.join(", ") : half) })),
    })),
  });
}

/** English words by topic. Every lesson is open from the start. */
export class EnglishVireoLessonConfig {
  static readonly enVireo: LessonRecord[] = topics.map(topicLesson);
}
