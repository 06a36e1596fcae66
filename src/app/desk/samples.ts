/*
 * Builds tables of functions by name, each of which brings a screen, a game or some tiles into a
 * state worth looking at. Most go through one of three helpers: play starts a game with a record,
 * visit opens a screen of a course, and stars shows the end screen. They need the configuration,
 * screens and courses loaded beforehand. What they write to DBCenter, LessonManager, Config or the
 * store isn't undone, so a sample can leave its mark on the next one.
 */
import { PassLevel } from "#core/effects/PassLevel";
import type { GameBase } from "#core/GameBase";
import { gameTable } from "#core/gameTable";
import { Player } from "#core/Player";
import { type Screen, type ScreenName, screens } from "#core/screens";
import { Card } from "#core/tiles/Card";
import { DianduGrid } from "#core/tiles/DianduGrid";
import { HanziGrid } from "#core/tiles/HanziGrid";
import { ItemGrid } from "#core/tiles/ItemGrid";
import { PyGrid } from "#core/tiles/PyGrid";
import { UIManager } from "#core/UIManager";
import { LBlood } from "#core/widgets/LBlood";
import { LProgress } from "#core/widgets/LProgress";
import { LScore } from "#core/widgets/LScore";
import { LTimer } from "#core/widgets/LTimer";
import { DBCenter } from "#course/DBCenter";
import { LessonManager } from "#course/LessonManager";
import { LGames } from "#course/LGames";
import type { GameRecord } from "#course/records";
import { wordImageShowPage } from "#english/pieces/wordImageShowPage";
import { PinyinSpellCard } from "#games/shared/tracing/cards";
import { Config } from "#platform/Config";
import { Scope } from "#platform/Scope";
import { store } from "#platform/store";
import { View } from "#platform/view/View";
import { LoadingClass } from "#screens/LoadingClass";
import { ChallengeGrid } from "#screens/tiles/ChallengeGrid";
import { ChallengePrizeGrid } from "#screens/tiles/ChallengePrizeGrid";
import { EnglishVireoGrid } from "#screens/tiles/EnglishVireoGrid";
import {
  MainGrid,
  MathMainGrid,
  MathTestGrid,
  PinyinMainGrid,
  ShiziMainGrid,
} from "#screens/tiles/lessonTiles";
import { letterSamples } from "./letterSamples";
import { sceneSamples } from "./sceneSamples";

/** Homes and lists, by course, the lesson that is opened, and the furthest chapter that the child has reached. */
const lessonScreens: Record<string, [course: string, lesson?: string, chapter?: string]> = {
  MathLessonPanel: ["sx", "1"],
  MathVireoLessonPanel: ["sx", "2"],
  "LessonPanel-zm": ["zm", "B", "zm_B_drill"],
  "LessonPanel-py": ["py", "zh", "py_zh_write"],
  "LessonPanel-sz": ["sz", "日", "sz_日_write"],
  ZimuVireoLessonPanel: ["zm", "A"],
  ShiziVireoLessonPanel: ["sz", "天"],
  EnglishVireoLessonPanel: ["en", "fruit"],
  TestPanel: ["py", "test"],
  ZimuMainPanel: ["zm", undefined, "zm_C_drill"],
  PinyinMainPanel: ["py", undefined, "py_e_drill"],
  MathMainPanel: ["sx", undefined, "sx_3_2"],
  ShiziMainPanel: ["sz", undefined, "sz_大_write"],
  ZimuVireoMainPanel: ["zm"],
  MathVireoMainPanel: ["sx"],
  ShiziVireoMainPanel: ["sz"],
  EnglishVireoMainPanel: ["en"],
  PinyinZimuPanel: ["py"],
  NaoliMainPanel: ["nl"],
  PinyinZimuLearnPanel: ["py", "0"],
  "PinyinZimuLearnPanel-vowels": ["py", "1"],
  "PinyinZimuLearnPanel-syllables": ["py", "2"],
  AlphabetPanel: ["py"],
  PinyinDianduPanel: ["py", "vireo"],
  PinyinSpellPanel: ["py"],
  ChallengeMainPanel: ["sx"],
  GameChallengePanel: ["sx"],
  ClassTestMainPanel: ["sx"],
  GameClassTestPanel: ["sx"],
  "GameClassTestPanel-zm": ["zm"],
  "GameClassTestPanel-py": ["py"],
  "GameClassTestPanel-sz": ["sz"],
};

/** Things that need more than their name to be shown. */
export const samples: Record<string, () => void> = {
  ...sceneSamples,
  ...letterSamples,
  "AirplanePanel-all": () => {
    // The record is copied with another type, so the course's own stays as it is. The chapter must
    // contain this game: otherwise the copy holds nothing but the type, and play fails for want of
    // a gameID.
    const { games } = LessonManager.geChapInfo("py_i_drill")!;
    play("py", { ...games.find(({ gameID }) => gameID === LGames.AIRPLANE)!, type: 2 });
  },
  InitPanel: () => {
    const launch = screens.get("InitPanel");
    launch.setData("sx");
    launch.open();
    // In the app the end of the loading shows the button; nothing is loaded behind the screen
    // here, so it is called by hand.
    launch.showBtn();
  },
  LoadingClass: () => {
    LoadingClass.Ins.open();
    LoadingClass.Ins.set("益智消消乐", "移动物体,两个相同的物体就能消除", "fruit");
  },
  TeachingPanel: () => {
    DBCenter.enter("sx");
    const card = screens.get("TeachingPanel");
    card.show({ gameID: LGames.SHUYISHU }, () => {});
    card.showBtn();
  },
  EndPanel: () => stars(3, "onClickOkCallback"),
  EndPanelLast: () => stars(3, "onClickCloseCallback"),
  EndPanelLost: () => stars(0, "onClickRestartCallback"),
  ...Object.fromEntries(
    Object.entries(lessonScreens).map(([name, [course, ...reached]]) => [
      name,
      () => visit(name.split("-")[0] as ScreenName, course, ...reached),
    ]),
  ),
  LessonTiles: () => {
    // Of the five ids given to the tiles below, A and 3 are in this list, while lv, 天 and test1
    // aren't. It is set before the tiles get their data.
    LessonManager.unLockArray = ["A", "3", "zhuang"];
    const tiles = [
      new MainGrid(),
      new MathMainGrid(),
      new PinyinMainGrid(),
      new ShiziMainGrid(),
      new MathTestGrid(),
    ];
    // Ids and tiles are matched by their place, so a new tile needs its id at the same index.
    tiles.forEach((tile, i) => {
      tile.setData(["A", "3", "lv", "天", "test1"][i]!);
    });
    const chapter = new EnglishVireoGrid();
    chapter.setData(LessonManager.getLessonInfo("enVireo", "fruit")!.chaps[0]!);
    const [place, prize] = [new ChallengeGrid(), new ChallengePrizeGrid()];
    place.setData(2, 0, 95, 75, "2024-01-31 09:05:00");
    prize.setData(4, 1001, "贴纸一套", "2024-01-31");
    const all = new View();
    // Six tiles in a row, 170 apart: the first at 160, the last at 160 + 5 * 170 = 1010. The last
    // is the English chapter, which is moved 60 further, to 1070.
    [...tiles, chapter].forEach((tile, i) => {
      tile.position.set(160 + i * 170, 200);
    });
    chapter.x += 60;
    place.position.set(350, 450);
    prize.position.set(350, 530);
    all.addChild(...tiles, chapter, place, prize);
    UIManager.showUI(all);
  },
  UnitTestQuestion: () => {
    play("sx", LessonManager.geChapInfo("sx_test4_1")!.games[0]!);
    // Called by hand, after the chapter's first game has been started with its record.
    screens.get("GameUnitTestPanel").startTest();
  },
  PopUnlockNoticePage: () => {
    // The home is opened first, so that the notice comes up over it and not over an empty stage.
    samples.MathMainPanel!();
    screens.get("PopUnlockNoticePage").open();
  },
  PopAppPkgPage: () => {
    // The list is filled before the page opens, each course standing for its own app.
    for (const app of ["sx", "zm", "py", "sz", "en", "nl", "zmVireo", "sxVireo"])
      Config.marketApps[app] = app;
    screens.get("PopAppPkgPage").open();
  },
  PopUserInfoPage: () => {
    // Replaces the "1" that openDesk gave isShowAppMarket, and must do so before the page opens.
    Object.assign(DBCenter, { userid: 1024, mobile: "13800000000", token: "desk", isShowAppMarket: "0" });
    screens.get("PopUserInfoPage").open();
  },
  Consent: () => {
    // The launch screen opens while showXy is still the "1" from openDesk; only then is it
    // emptied, for the consent page.
    samples.InitPanel!();
    store.set("showXy", "");
    screens.get("PopYszcPage").open();
  },
  PinyinSpellCard: () => {
    const card = new PinyinSpellCard();
    // No game is there to hand the card its pin, so it gets one at the origin before its data.
    card.pin = { centerX: 0, centerY: 0 };
    UIManager.showUI(card);
    card.setData("b", new Scope(), () => {});
  },
  wordImageShowPage: () => wordImageShowPage.Ins.show("elephant", "大象"),
  PassLevel: () => {
    UIManager.showUI(PassLevel.Ins);
    PassLevel.Ins.play(2);
  },
  Tiles: () => {
    const [letters, character, sum] = [new PyGrid(), new HanziGrid(), new ItemGrid()];
    const scope = new Scope();
    const syllable = new DianduGrid();
    const all = new View();
    [letters, character, sum, new Card("zhuang", scope), syllable].forEach((tile, i) => {
      // The tiles lie 150 apart, from 30 to 630. The three sized below are 140 high, which leaves
      // 10 between them.
      tile.position.set(100, 30 + i * 150);
      all.addChild(tile);
    });
    UIManager.showUI(all);
    DBCenter.enter("py");
    letters.setData(undefined, "lv", 2);
    character.setData({ color: "#f0363f" }, "天");
    sum.setData({ id: "3+4=?", type: 1 });
    for (const tile of [letters, character, sum]) tile.setSize(400, 140, false);
    // Splitting at the blanks gives five entries: the bare syllable and its four tones.
    syllable.setData("bian biān bián biǎn biàn".split(" "), [], scope, true);
  },
  Widgets: () => {
    const [lives, timer, score, steps] = [new LBlood(), new LTimer(), new LScore(), new LProgress()];
    const all = new View();
    [lives, timer, score, steps].forEach((widget, i) => {
      widget.position.set(200, 100 + i * 150);
      all.addChild(widget);
    });
    UIManager.showUI(all);
    // Lives, score and steps are moved on right after their start, so that they show something in
    // between, such as 2 of 4 steps. Each needs its init before the change.
    lives.init(3);
    lives.sub();
    timer.start(60);
    score.init(400);
    score.add(30);
    steps.init(4);
    steps.add(2);
  },
};

/** Each game by its screen's name, and as "EggPanel-py" in further courses, with its first record there. */
export function gameSamples(): Record<string, () => void> {
  const games: Record<string, () => void> = {};
  // Remembers for each screen the course in which it came up first, which gets the plain name.
  const first: Record<string, string> = {};
  for (const { table, record } of LessonManager.allGames()) {
    const [name] = gameTable[record.gameID];
    // Cuts "enVireo" to "en", so that both tables of a course count as one.
    const course = table.slice(0, 2);
    first[name] ??= course;
    // If EggPanel comes up first in sx and later in py, the keys are "EggPanel" and "EggPanel-py".
    // A second record in the same course meets a key that is taken and is passed over.
    games[first[name] === course ? name : `${name}-${course}`] ??= () => play(course, record);
  }
  return games;
}

/**
 * Enters the course before the screen is fetched and started. The game gets a fresh player and a
 * callback that does nothing, so its end leads nowhere.
 */
function play(course: string, record: GameRecord): void {
  DBCenter.enter(course);
  (screens.get(gameTable[record.gameID][0]) as GameBase).start(record, new Player(), () => {});
}

/**
 * Opens a row of lessonScreens, whose name has been cut at the hyphen: "LessonPanel-zm" opens
 * LessonPanel in the course zm with the lesson B. Without a chapter the manager's current ids stay
 * as they are, and without a lesson open gets undefined.
 */
function visit(name: ScreenName, course: string, lesson?: string, chapter?: string): void {
  DBCenter.enter(course);
  if (chapter) {
    LessonManager.CurentChapID = chapter;
    // Keeps the first two parts: "zm_B_drill" gives "zm_B", and "sx_3_2" gives "sx_3". Both ids
    // are set before init runs.
    LessonManager.CurentLessonID = chapter.split("_", 2).join("_");
    LessonManager.init();
  }
  (screens.get(name) as Screen).open(lesson);
}

/**
 * Sets the callback named by way, and the close callback in any case, before the screen is shown.
 * The type admits just the three names with Ok, Restart and Close.
 */
function stars(count: number, way: `onClick${"Ok" | "Restart" | "Close"}Callback`): void {
  const screen = screens.get("EndPanel");
  screen[way] = () => {};
  screen.onClickCloseCallback = () => {};
  screen.btn_Ok_Label.text = "这一关还没学完,继续过关";
  screen.show(count, false);
}
