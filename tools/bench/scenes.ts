import type { WebGLRenderer } from "pixi.js";
import { openDesk } from "#app/desk/openDesk";
import { samples } from "#app/desk/samples";
import type { GameBase } from "#core/GameBase";
import { gameTable } from "#core/gameTable";
import type { Panel } from "#core/Panel";
import { Player } from "#core/Player";
import { type ScreenName, screens } from "#core/screens";
import { UIManager } from "#core/UIManager";
import { DBCenter } from "#course/DBCenter";
import { LessonManager } from "#course/LessonManager";
import { showGame } from "#english/chapters/EnterClass";
import { lessonsOf } from "#english/chapters/lessons";
import type { Page } from "#english/Page";
import { chapterOf, topics } from "#english/topics";
import { clock } from "#platform/clock";
import { pixels } from "#platform/resources/Pixels";
import { speaker } from "#platform/sound/sound";
import { stage } from "#platform/stage";
import { Replay } from "./Replay";

const FRAME = 1000 / 60;
const FRAMES = 60;

let replay: Replay;

const frames = {
  app() {
    clock.tick(FRAME);
    pixels.follow(stage.root);
    stage.draw();
  },
  alone() {
    replay.step();
    stage.renderer.render(replay.root);
  },
};

export const bench = {
  /** Shows a scene in the place of the one before, and notes a second of it. */
  async show(name: ScreenName): Promise<void> {
    (UIManager.uiLayer.children.at(-1) as Panel | undefined)?.close();
    (samples[name] ?? (() => screens.get(name).open()))();
    clock.advance(3000);
    await stage.drawWhole();
    replay = new Replay();
    for (let i = 0; i < FRAMES; i++) {
      frames.app();
      replay.record(stage.root);
    }
  },

  /** Draws a second of the scene as the app does, or the same picture without the app. Tells how many frames. */
  draw(way: keyof typeof frames): number {
    for (let i = 0; i < FRAMES; i++) frames[way]();
    return FRAMES;
  },

  /** Has the drawing library forget now what it would forget within a minute. */
  async settle(): Promise<void> {
    stage.draw();
    await new Promise(requestAnimationFrame);
    const { gc } = stage.renderer;
    const { maxUnusedTime } = gc;
    gc.maxUnusedTime = 0;
    gc.run();
    gc.maxUnusedTime = maxUnusedTime;
  },

  /** Opens so many games, one after another, plays a little with each and leaves it. */
  openGames(count: number): void {
    const games = [...LessonManager.allGames()];
    for (let i = 0; i < count; i++) {
      const { table, record } = games[(i * 37) % games.length]!;
      DBCenter.enter(table.slice(0, 2));
      const game = screens.get(gameTable[record.gameID][0]) as GameBase;
      const player = new Player();
      player.init();
      game.start(record, player, () => {});
      clock.advance(2000);
      stage.draw();
      game.clickClose();
    }
  },

  /** The same with the English scenes: each game is opened from its chapter's page, and that is left too. */
  openPages(count: number): void {
    const lessons = topics.flatMap(lessonsOf);
    DBCenter.enter("en");
    for (let i = 0; i < count; i++) {
      const { topic, game, objType } = lessons[(i * 37) % lessons.length]!;
      showGame(screens.get(chapterOf(topic).page), game, objType);
      for (const ms of [2000, 100]) {
        clock.advance(ms);
        stage.draw();
        (UIManager.uiLayer.children.at(-1) as Page).closePage();
      }
      screens.get("mainPage").close();
    }
  },
};

await openDesk(document.getElementById("stage")!);
// Without a graphics card the script would wait for each triangle to be painted.
(stage.renderer as WebGLRenderer).gl.drawElements = () => {};
// Recordings are kept up to a number of their own, and are no part of the script's memory.
speaker.load = () => ({ duration: 0.4 });
Object.assign(window, { bench });
