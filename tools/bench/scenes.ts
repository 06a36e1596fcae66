import { openDesk } from "#app/desk/openDesk";
import { samples } from "#app/desk/samples";
import type { GameBase } from "#core/GameBase";
import { gameTable } from "#core/gameTable";
import { Player } from "#core/Player";
import { type ScreenName, screens } from "#core/screens";
import { DBCenter } from "#course/DBCenter";
import { LessonManager } from "#course/LessonManager";
import { clock } from "#platform/clock";
import { pixels } from "#platform/resources/Pixels";
import { speaker } from "#platform/sound/sound";
import { stage } from "#platform/stage";
import { Replay } from "./Replay";

const FRAME = 1000 / 60;
const FRAMES = 60;
const ROUNDS = 5;

/** Milliseconds of script that a frame takes, on average; the graphics card works between them. */
async function timeOf(frame: () => void): Promise<number> {
  let spent = 0;
  for (let i = 0; i < FRAMES; i++) {
    await new Promise(requestAnimationFrame);
    const start = performance.now();
    frame();
    spent += performance.now() - start;
  }
  return spent / FRAMES;
}

const median = (times: number[]) => times.sort((one, other) => one - other)[times.length >> 1]!;

export const bench = {
  /** A scene as the app draws it, and the same picture drawn without the app. */
  async frame(name: ScreenName): Promise<{ app: number; alone: number }> {
    (samples[name] ?? (() => screens.get(name).open()))();
    clock.advance(3000);
    await stage.drawWhole();
    const replay = new Replay();
    for (let i = 0; i < FRAMES; i++) {
      clock.tick(FRAME);
      stage.draw();
      replay.record(stage.root);
    }
    const runs = { app: [] as number[], alone: [] as number[] };
    for (let i = 0; i < ROUNDS; i++) {
      runs.app.push(
        await timeOf(() => {
          clock.tick(FRAME);
          pixels.follow(stage.root);
          stage.draw();
        }),
      );
      runs.alone.push(
        await timeOf(() => {
          replay.step();
          stage.renderer.render(replay.root);
        }),
      );
    }
    screens.get(name).close();
    return { app: median(runs.app), alone: median(runs.alone) };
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
};

await openDesk(document.body);
// Recordings are kept up to a number of their own, and are no part of the script's memory.
speaker.load = () => ({ duration: 0.4 });
Object.assign(window, { bench });
