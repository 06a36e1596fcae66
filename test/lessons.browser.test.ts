/*
 * Plays every lesson of the topics on a clock that the tests move themselves. `start` chooses the
 * lesson, opens its game from the chapter and returns the page, which the helpers then play well
 * or badly. The tests share two records: the lessons marked as opened, which are reset before each
 * test, and the sounds in `heard`, which `start` empties.
 */
import { afterEach, beforeEach, describe, expect, test } from "vitest";
import { screens } from "#core/screens";
import { DBCenter } from "#course/DBCenter";
import { ClassPage } from "#english/ClassPage";
import { showGame } from "#english/chapters/EnterClass";
import { lessonsOf } from "#english/chapters/lessons";
import { eDBCenter } from "#english/eDBCenter";
import { sceneGames } from "#english/sceneGames";
import { chapterOf, topics } from "#english/topics";
import { between, chance, seeded } from "#platform/chance";
import { clock } from "#platform/clock";
import { stage } from "#platform/stage";
import { heard, openApp } from "./app";
import { finger, tap } from "./finger";
import { closeAll, playFor, playThrough, playUntil, scenePage } from "./scenes";

await openApp();
DBCenter.enter("en");

const progress = eDBCenter.ins;
const opened = () => Object.keys(progress.lessonSubjects).filter((id) => progress.lessonSubjects[id] === 1);

const lessons = topics
  .flatMap(lessonsOf)
  .map((lesson) => ({ ...lesson, page: sceneGames[lesson.game].page }));

beforeEach(() => {
  for (const id of opened()) progress.lessonSubjects[id] = 0;
});
afterEach(closeAll);

describe.each(lessons)("$page of $objType", ({ id, game, objType, topic }) => {
  const chapter = () => screens.get(chapterOf(topic).page);

  function start() {
    progress.currentLessonId = id;
    // The seed is the lesson's id and is set before the game opens, so whatever the game deals can
    // be repeated.
    chance.random = seeded(id);
    showGame(chapter(), game, objType);
    heard.length = 0;
    return scenePage()!;
  }

  test("is lost once, begins again, and is won", () => {
    const page = start();
    // A song can't be lost, and a digit that is lost isn't offered again.
    if (page instanceof ClassPage && game !== "gameNumbers") {
      playUntil(() => page.restart.visible, false);
      // Bad play goes on for three seconds after the loss, to show that the loss is told once and
      // opens no lesson.
      playFor(3000, false);
      expect([heard.filter((sound) => /^(win|lose)$/.test(sound)), opened()]).toEqual([["lose"], []]);
      tap(page.restart);
    }
    playThrough();
    // A spelling game leads to the first lesson of the next hundred, so 1005 gives 1005 - 5 + 101
    // = 1101; other games lead to the next id. Where no such lesson exists, nothing may open.
    const next = game === "gameSpell" ? id - (id % 100) + 101 : id + 1;
    expect(opened()).toEqual(next in progress.lessonSubjects ? [String(next)] : []);
    expect(chapter().IsShow).toBe(true);
  });

  test("can be left at any moment, and nothing of it stays", () => {
    chapter().open();
    clock.advance(5000);
    // Counted once the chapter has had five seconds to settle; after each visit to the game no
    // more than this may be alive.
    const quiet = clock.alive;
    for (const ms of [0, 1200, 4400, 9600]) {
      const page = start();
      playFor(ms);
      tap(page.closeBtn);
      // Emptied after the closing tap, so only sounds that come from a page already left are
      // caught.
      heard.length = 0;
      clock.advance(5000);
      expect([heard, chapter().IsShow, page.destroyed]).toEqual([[], true, true]);
      // The song counts when it is left, and the lesson that it opens breathes.
      if (game === "gameFruitSong") continue;
      expect(opened()).toEqual([]);
      expect(clock.alive).toBeLessThanOrEqual(quiet);
    }
  });

  test("stands two fingers that go anywhere", () => {
    const page = start();
    for (let i = 0; i < 300 && !page.destroyed; i++) {
      // Down and up stand twice among the six, which makes them likelier than move and cancel.
      const phase = (["down", "down", "move", "up", "up", "cancel"] as const)[between(0, 6)]!;
      finger(phase, between(0, stage.width), between(130, stage.height), between(1, 3));
      clock.advance(between(0, 200));
    }
    // A finger still held from the random part would disturb the ordered play that follows.
    for (const one of [1, 2]) finger("cancel", 0, 0, one);
    // Whatever they have done, a player who knows the game can finish it.
    playUntil(() => {
      const game = scenePage();
      // The random taps may have closed the game, and then there is nothing left to finish.
      if (!(game instanceof ClassPage)) return true;
      return (
        [game.restart, game.nextLevel, game.finishBtn].some(({ visible }) => visible) ||
        heard.includes("lose")
      );
    });
  });
});
