/*
 * Offers two ways to play: a tile for each chapter of the course "nl", and three puzzle buttons. A
 * tile hands its chapter to GameManager and closes the home; a puzzle waits behind a title screen
 * until its module is loaded. Both are wired to the scope on each show, when the levels on the
 * tiles are read from the store again.
 */
import { GameManager } from "#core/GameManager";
import { Panel } from "#core/Panel";
import { ResManager } from "#core/ResManager";
import { SoundManager } from "#core/SoundManager";
import type { ScreenName } from "#core/screens";
import { screens } from "#core/screens";
import { single } from "#core/single";
import { DBCenter } from "#course/DBCenter";
import { LessonManager } from "#course/LessonManager";
import { host } from "#platform/host";
import { store } from "#platform/store";
import { Skinned } from "#platform/view/Component";
import { NaoliMainSkin1 } from "#skins/screens/hubs";
import { askConsent, parentTaps, wire } from "../controls";
import { leaveFor } from "../homes";

/** The store keeps the best level of each game under its name and "MaxGuan", the last one with "PreGuan". */
const GAMES = ["shuliang", "shuzishunxu", "shanji", "appear", "back", "route"];

interface Puzzle {
  title: string;
  task: string;
  screen: ScreenName;
}

/**
 * The keys are the names of the skin's buttons, because onShow passes them on to wire as the parts
 * to tap.
 */
const puzzles: Record<string, Puzzle> = {
  xiaoxiaoleBtn: {
    title: "益智消消乐",
    task: "移动物体,两个相同的物体就能消除",
    screen: "GameCleanNaoliPage",
  },
  pintuBtn: {
    title: "益智拼图",
    task: "移动图片碎片拼成一个完整的图片",
    screen: "GamePuzzleImageNaoliPage",
  },
  fanfanleBtn: {
    title: "益智翻翻乐",
    task: "点击卡片,两个相同的卡片就配对成功",
    screen: "GamePairNaoliPage",
  },
};

/** A puzzle's title stays for so long at least. */
const TITLE_TIME = 3000;

/** The home of brain training. */
export class NaoliMainPanel extends Skinned(NaoliMainSkin1, Panel) {
  static get Ins(): NaoliMainPanel {
    return single(NaoliMainPanel);
  }

  constructor() {
    super();
    host.send("getDeviceId", 0);
  }

  override onShow(): void {
    super.onShow();
    const ways = Object.entries(puzzles).map(([part, puzzle]) => [part, () => this.#open(puzzle)]);
    wire(this, this.scope, {
      ...parentTaps,
      ...Object.fromEntries(ways),
      btn_Close: () => this.clickClose(),
    });
    this.#showGames();
    // While the child chooses, what all games share is loaded.
    ResManager.openModule("learn", undefined, false);
    askConsent();
  }

  override clickClose(): void {
    SoundManager.stopMusic();
    leaveFor(this, "MainPanel");
  }

  #showGames(): void {
    const course = DBCenter.CurentProject;
    const lesson = LessonManager.getLessonInfo("nl", "nl");
    lesson?.chaps.forEach((chap, i) => {
      // Chapters, tiles and GAMES are matched by position alone, so reordering one of them would
      // show one game's levels on another's tile.
      const tile = this.tiles[i]!;
      // Whatever is not a number counts as 0: a stored 9 gives "9", while "x" becomes NaN and then
      // "0".
      const level = (which: string) => String(Number(store.get(`${GAMES[i]}${which}Guan`)) || 0);
      tile.setData(chap, level("Max"), level("Pre"));
      this.scope.tap(tile, () => {
        GameManager.initGameList(course, lesson, chap);
        this.close();
      });
    });
  }

  /** Says what the puzzle is while it loads. */
  #open({ title, task, screen }: Puzzle): void {
    const titleScreen = screens.get("LoadingClass");
    titleScreen.set(title, task, "fruit");
    const loading = new Promise<void>((loaded) => ResManager.whenLoaded(ResManager.modules.clean!, loaded));
    // The puzzle opens only when loading is done and TITLE_TIME has passed, so a module already
    // loaded still leaves the title up for 3000 ms.
    titleScreen.cover(loading, TITLE_TIME, () => leaveFor(this, screen));
    titleScreen.say(`${title}_mp3`);
  }
}
