/*
 * Builds the single lesson of brain training from a short table of games. Each row becomes a
 * chapter with one game in it, in the order of the table. The lesson is first made without
 * chapters, and the finished list then replaces the empty one, so it has to come after the spread.
 */
import type { CountFiguresItem } from "../items";
import { type GameId, LGames } from "../LGames";
import type { ChapterRecord, LessonRecord } from "../records";
import { lesson } from "./build";

interface BrainGame {
  /** The chapters are told apart by their place: two share an id. */
  chapID: string;
  name: string;
  gameID: GameId;
  blood: number;
  bg: string;
  /**
   * Becomes the one entry of the game's items. An empty object still gives a list of one, not an
   * empty list.
   */
  item: Partial<CountFiguresItem>;
}

const games: BrainGame[] = [
  {
    chapID: "nl_1",
    name: "数量记忆",
    gameID: LGames.SHUYISHUNAOLI,
    blood: 3,
    bg: "dsbg01_png",
    item: {
      id: "1",
      questionSound: "狮子",
      choose: [4, 3, 2],
      answer: 4,
      anis: ["lion", "lion", "lion", "lion", "cat", "cat", "cat", "rabbit", "rabbit"],
    },
  },
  { chapID: "nl_3", name: "数字顺序", gameID: LGames.SHUZISHUNXU, blood: 1, bg: "dsbg01_png", item: {} },
  { chapID: "nl_4", name: "5秒记忆", gameID: LGames.SHANJI, blood: 1, bg: "", item: {} },
  { chapID: "nl_5", name: "数量练习", gameID: LGames.APPEAR, blood: 1, bg: "", item: {} },
  { chapID: "nl_5", name: "N-BACK", gameID: LGames.BACK, blood: 1, bg: "", item: {} },
  { chapID: "nl_6", name: "Route X", gameID: LGames.ROUTE, blood: 1, bg: "", item: {} },
];

/**
 * Name and title are the same text. The time of 0 and an empty bg leave those settings to the game
 * itself.
 */
const chapter = ({ chapID, name, gameID, blood, bg, item }: BrainGame): ChapterRecord => ({
  chapID,
  chapName: name,
  chapTitle: name,
  chapIcon: "",
  chapDesc: "",
  chapIsUnLock: true,
  unLockNextChap: "",
  games: [{ gameID, blood, time: 0, sk: 1, bg, items: [item] }],
});

/** Brain training: one lesson of six games, always open. */
export const nl: LessonRecord[] = [
  {
    ...lesson("nl", {
      key: "nl",
      lessonTitle: "认识1-5",
      lessonIcon: "lessonIcon_1_png",
      lessonIsUnLock: true,
      chaps: [],
    }),
    chaps: games.map(chapter),
  },
];
