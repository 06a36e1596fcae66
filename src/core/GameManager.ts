/*
 * Leads a child through the games of one chapter. initGameList sets the chapter and enterGame
 * opens a record; the game hands its result to onEnd, which opens the list or shows the stars,
 * whose buttons call back into next, restart, endGame or the way to the next chapter. All state is
 * static, so one chapter is played at a time, and one Player is reset and used again for each
 * game.
 */
import { DBCenter } from "#course/DBCenter";
import { LessonManager } from "#course/LessonManager";
import { LMsdk } from "#course/LMsdk";
import type { ChapterRecord, CourseCode, GameRecord, LessonRecord } from "#course/records";
import { res } from "#platform/resources/Resources";
import { type GameBase, Result } from "./GameBase";
import { gameTable } from "./gameTable";
import { Player } from "./Player";
import { ResManager } from "./ResManager";
import { SoundManager } from "./SoundManager";
import { type Screen, screens } from "./screens";

const MORE_GAMES = "这一关还没学完,继续过关";
const NEXT_CHAPTER = "这一关已学完,进入下一关";

/** Each course's chapter list, and the field that tells whether its Vireo list is open. */
const lists = {
  sx: ["MathLessonPanel", "MathLessonPanel", "MathVireoLessonPanel"],
  zm: ["LessonPanel", "ZimuLessonPanel", "ZimuVireoLessonPanel"],
  sz: ["LessonPanel", "ShiziLessonPanel", "ShiziVireoLessonPanel"],
  en: [undefined, "EnglishLessonPanel", "EnglishVireoLessonPanel"],
} as const;

/** Plays a chapter game by game: card, game, stars, and on to the next. */
export class GameManager {
  static CurentLesson?: LessonRecord;
  static CurentChapter?: ChapterRecord;
  static CurentGameList: GameRecord[] = [];
  static CurentGameInfo?: GameRecord;
  /**
   * Index of the current game. A win raises it before the stars show, so from then on it points at
   * the game that next will open.
   */
  static #level = 0;
  /**
   * Set only when a game starts; while the next one loads, this is still the one before.
   */
  static #game?: GameBase;
  static #module = "";
  static #player?: Player;
  /**
   * The id entered last. A chapter begins with -1, so its first game gets a card even if the
   * chapter before ended with the same game.
   */
  static #lastGameID = -1;

  static initGameList(_course: CourseCode | "", lesson: LessonRecord, chapter: ChapterRecord): void {
    GameManager.CurentLesson = lesson;
    GameManager.CurentChapter = chapter;
    GameManager.CurentGameList = chapter.games;
    GameManager.#level = 0;
    GameManager.#lastGameID = -1;
    GameManager.CurentGameInfo = chapter.games[0];
    GameManager.#player ??= new Player();
    GameManager.enterGame(GameManager.CurentGameInfo);
  }

  static enterGame(record?: GameRecord): void {
    const player = GameManager.#player;
    // The player is shared, so blood, score, result and stars of the last game must go before the
    // next one starts.
    player?.init();
    if (!record?.gameID || !player) return;
    const [name, module] = gameTable[record.gameID];
    const again = record.gameID === GameManager.#lastGameID;
    GameManager.#lastGameID = record.gameID;
    // Kept for onEnd, which leaves this module when the game is over.
    GameManager.#module = module;
    SoundManager.stopMusic();
    res.fetchNamedIn(record);
    // A game's screen is made when its pictures are there.
    const start = () => {
      GameManager.#game = screens.get(name) as GameBase;
      GameManager.#game.start(record, player, GameManager.onEnd);
      res.fetchNamedIn(GameManager.CurentGameList[GameManager.#level + 1]);
    };
    const card = screens.get("TeachingPanel");
    // A game repeated right after itself, also by restart, starts as soon as its module is open.
    // Any other shows its card meanwhile: the module's arrival brings the button, and start is
    // left to the card.
    if (again) {
      ResManager.openModule(module, start);
    } else {
      ResManager.openModule(module, () => card.showBtn());
      card.show(record, start);
    }
    // next and restart come through endGame, which has just opened this screen again, so it is
    // closed here for them too.
    GameManager.#origin()?.close();
    if (screens.get("TestPanel").IsShow) screens.get("TestPanel").close();
  }

  static onEnd(player: Player): void {
    if (player.GameResult === Result.LEFT) GameManager.#openList();
    if (player.GameResult === Result.WON) GameManager.#won(player.StarLevel);
    if (player.GameResult === Result.LOST) {
      // A loss shows 0 stars, whatever the game wrote to StarLevel.
      GameManager.#showStars(0, { restart: GameManager.restart });
    }
    if (GameManager.#module) ResManager.exitModule(GameManager.#module);
  }

  /** Back to the chapter list. */
  static endGame(): void {
    // The game closes before the list opens, so the list is what remains if nothing follows.
    GameManager.#game?.close();
    GameManager.#openList();
  }

  static next(): void {
    GameManager.endGame();
    // The win has already moved the level: after the first of three games it is 1, and this takes
    // the second record.
    const record = GameManager.CurentGameList[GameManager.#level];
    if (!record) return;
    GameManager.CurentGameInfo = record;
    GameManager.enterGame(record);
  }

  static restart(): void {
    GameManager.endGame();
    // A loss leaves the level and CurentGameInfo alone, so the same record is played again,
    // without a card.
    GameManager.enterGame(GameManager.CurentGameInfo);
  }

  static #won(stars: number): void {
    // With three games, the first win gives 1 and more is true; the third gives 3 and the chapter
    // is done.
    GameManager.#level++;
    const more = GameManager.#level < GameManager.CurentGameList.length;
    // The stars come first: the list that tells the next chapter must not have moved on by then.
    if (GameManager.CurentLesson?.lessonName !== "unitTest") {
      if (more) GameManager.#showStars(stars, { ok: GameManager.next, caption: MORE_GAMES });
      else GameManager.#showStars(stars, { ok: GameManager.#toNextChapter(), caption: NEXT_CHAPTER });
    }
    if (!more) GameManager.#advance();
  }

  /** Finishing the furthest chapter opens the one after it. */
  static #advance(): void {
    const { CurentChapID } = LessonManager;
    // Replaying an earlier chapter changes nothing: with sx_3_1 as the furthest, a win in sx_1_1
    // stops here.
    if (GameManager.CurentChapter?.chapID !== CurentChapID) return;
    const next = LessonManager.getNextChapID(CurentChapID);
    if (!next) return;
    LMsdk.unLockChap(next);
    LessonManager.unLockChap(next);
  }

  /** The way into the lesson's next chapter, if there is one. */
  static #toNextChapter(): (() => void) | undefined {
    const course = DBCenter.CurentProject;
    // Brain training and the test lesson have no next chapter to offer, so their last stars get no
    // way on.
    if (course === "nl" || GameManager.CurentLesson?.lessonName === "test") return undefined;
    const list = GameManager.#list();
    // Looked up now and kept for the button, because #advance runs before the child can press it.
    const next = list?.checkHaveNextChap();
    if (!list || !next) return undefined;
    return () => {
      GameManager.endGame();
      list.enterChap(next);
    };
  }

  static #showStars(
    stars: number,
    { ok, restart, caption = "" }: { ok?: () => void; restart?: () => void; caption?: string },
  ): void {
    const screen = screens.get("EndPanel");
    // All three are set each time, undefined included, so no button keeps the callback of an
    // earlier result.
    screen.onClickOkCallback = ok;
    screen.onClickRestartCallback = restart;
    screen.onClickCloseCallback = GameManager.endGame;
    screen.btn_Ok_Label.text = ok ? caption : "";
    screen.show(stars, GameManager.#game?.IsVs ?? false);
  }

  /** Where the child chose the chapter. */
  static #origin(): Screen | undefined {
    return DBCenter.CurentProject === "nl" ? screens.get("NaoliMainPanel") : GameManager.#list();
  }

  static #list() {
    const course = DBCenter.CurentProject;
    const [plain, flag, vireo] =
      course in lists ? lists[course as keyof typeof lists] : (["LessonPanel"] as const);
    // With DBCenter.MathLessonPanel at "vireo", sx gives MathVireoLessonPanel, otherwise
    // MathLessonPanel. English without its Vireo list has no screen here, and a course outside the
    // table gets LessonPanel.
    const name = flag && DBCenter[flag] === "vireo" ? vireo : plain;
    return name && screens.get(name);
  }

  static #openList(): void {
    // The test lesson was not chosen from a chapter list, so it goes back to its own panel.
    if (GameManager.CurentLesson?.lessonName === "test") screens.get("TestPanel").open();
    else GameManager.#origin()?.open();
  }
}
