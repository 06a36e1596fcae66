import { type Container, Sprite } from "pixi.js";
import { afterEach, beforeEach, describe, expect, test, vi } from "vitest";
import { PassLevel } from "#core/effects/PassLevel";
import { screens } from "#core/screens";
import { DBCenter } from "#course/DBCenter";
import { showGame } from "#english/chapters/EnterClass";
import { lessonsOf } from "#english/chapters/lessons";
import { eDBCenter } from "#english/eDBCenter";
import { CannonPage } from "#english/games/action/CannonPage";
import { HeartsPage } from "#english/HeartsPage";
import { chapterOf, topics } from "#english/topics";
import { chance, seeded } from "#platform/chance";
import { clock } from "#platform/clock";
import type { ResourceConfig } from "#platform/resources/bundle";
import { Sheet } from "#platform/resources/Sheet";
import { openApp } from "../app";
import { finger, hand } from "../finger";
import { closeAll, playFor, playThrough, playUntil, scenePage } from "../scenes";
import { looks } from "./looks";

await openApp();
DBCenter.enter("en");

const lessons = topics.flatMap(lessonsOf);
const games = [...new Set(lessons.map(({ game }) => game))];
const stars = vi.spyOn(PassLevel.prototype, "play");

const { groups }: ResourceConfig = await (await fetch("/resource/default.res.json")).json();
/** What the way to a chapter has fetched. */
const EARLIER = ["com", "main", "preload", "lessons_en", "englishCategory"];

/** The files of all pictures that can be seen. */
function sheetsOf(view: Container): string[] {
  if (!view.visible || view.alpha === 0) return [];
  const sheet = view instanceof Sprite && view.texture.source;
  return [sheet instanceof Sheet ? sheet.image.file : [], ...view.children.map(sheetsOf)].flat();
}

describe.each(games)("%s", (game) => {
  const { id, objType, topic } = lessons.find((lesson) => lesson.game === game)!;
  // A song has no stars.
  const most = game.endsWith("Song") ? [] : [3];

  function start(deal = 1) {
    closeAll();
    clock.advance(1000);
    stars.mockClear();
    eDBCenter.ins.currentLessonId = id;
    chance.random = seeded(deal);
    showGame(screens.get(chapterOf(topic).page), game, objType);
    return scenePage()!;
  }
  const lives = () => (scenePage() as HeartsPage).hearts.CurentBlood;
  const earned = () => [...new Set(stars.mock.calls.map(([count]) => count))];

  beforeEach(() => void start());
  afterEach(() => {
    hand.calm();
    closeAll();
  });

  test("looks as it did at first when it is opened again, whenever it was left", () => {
    clock.advance(100);
    const first = looks(scenePage()!);
    for (const ms of [300, 1700, 4000, 9000]) {
      playFor(ms);
      start();
      clock.advance(100);
      expect(looks(scenePage()!)).toEqual(first);
    }
  });

  test("begins with pictures that have been fetched by then, or behind its title screen", () => {
    for (const { topic, objType } of lessons.filter((lesson) => lesson.game === game)) {
      closeAll();
      showGame(screens.get(chapterOf(topic).page), game, objType);
      const fetched = [...EARLIER, `topic_${topic}`, `lessons_${topic}`, game].flatMap(
        (group) => groups[group]?.files ?? [],
      );
      playFor(1000);
      expect(sheetsOf(scenePage()!).filter((file) => !fetched.includes(file))).toEqual([]);
    }
  });

  test.each([150, 350])("takes two taps %i ms apart for one answer", (ms) => {
    hand.again = ms;
    playThrough();
    expect(earned()).toEqual(most);
    if (!(start() instanceof HeartsPage)) return;
    playUntil(() => lives() < 3, false);
    expect(lives()).toBe(2);
  });

  test("isn't answered by a hand that only goes on tapping", ({ skip }) => {
    // In the jumping game every tap is a jump.
    skip(!(scenePage() instanceof HeartsPage) || game === "gameJump");
    Object.assign(hand, { again: 450, times: 3 });
    playUntil(() => lives() < 3 || earned().length > 0);
    expect(lives(), "what comes up to be touched calls stage.secondTap.ignore()").toBe(3);
  });

  test("isn't answered by a finger that was down before the question", ({ skip }) => {
    skip(!(scenePage() instanceof HeartsPage));
    for (let question = 0; question < 6 && scenePage(); question++) {
      const { x, y } = hand.last;
      finger("down", x, y, 2);
      playFor(2000);
      clock.advance(3000);
      const before = lives();
      finger("up", x, y, 2);
      expect(lives()).toBe(before);
    }
  });

  test("follows a finger that aims, also when it stays on the glass", ({ skip }) => {
    skip(!(scenePage() instanceof CannonPage));
    hand.rests = true;
    playThrough();
    expect(earned()).toEqual([3]);
  });

  test("gives three stars for no mistake, whatever is drawn", () => {
    for (let deal = 1; deal <= 4; deal++) {
      start(deal);
      playThrough();
      expect([deal, ...earned()]).toEqual([deal, ...most]);
    }
  });
});
