/*
 * Plays five word and number games by finger and clock, and checks what they cost, say and end
 * with. Each test starts a shared panel with its own items, touches what is on the stage and
 * advances the clock to just before or after the moment that matters. The outcome is read from
 * results, the sounds from heard, and the lives from the panel. The tests count on results and
 * heard holding only their own run.
 */
import { beforeAll, beforeEach, describe, expect, test } from "vitest";
import { Result } from "#core/GameBase";
import { DBCenter } from "#course/DBCenter";
import type { FindItem, PictureSearchItem } from "#course/items";
import type { WordItem } from "#course/records";
import { clock } from "#platform/clock";
import { stage } from "#platform/stage";
import type { View } from "#platform/view/View";
import { heard, openApp } from "#test/app";
import { finger, tap, tapAt } from "#test/finger";
import { results, start } from "#test/start";
import { ArcheryPanel } from "./arcade/ArcheryPanel";
import { FindPanel } from "./arcade/FindPanel";
import { MathArcheryPanel } from "./arcade/MathArcheryPanel";
import { GameTupianchazhaoPanel } from "./learn/GameTupianchazhaoPanel";
import { StickPanel } from "./learn/StickPanel";

beforeAll(() => openApp());
beforeEach(() => DBCenter.enter("sx"));

/**
 * The file names follow from the id: "apple" gets "apple_png" and "apple_mp3".
 */
const item = (id: string): WordItem => ({ id, img: `${id}_png`, sound: `${id}_mp3`, type: 0 });
const fruit = ["apple", "pear", "peach"].map(item);

/** Touches them one after another, each as an answer of its own. */
function answer(...cards: View[]): void {
  for (const card of cards) {
    tap(card);
    // As long as SOON_MS in SecondTap, within which a tap close to the last may be taken as going
    // on from it.
    clock.advance(600);
  }
}

describe("stickers", () => {
  const game = () => StickPanel.Ins;
  // Looked up at each call, since a sticker that is placed leaves the grey ones.
  const cardOf = (id: string) => [...game().grey].find(({ Data }) => Data!.id === id)!;

  // Drags the current sticker from its middle to a point on the stage, all at one moment of the
  // clock.
  function carry(to: { x: number; y: number }): void {
    const from = game().GP_Drag.middleIn(stage.root);
    finger("down", from.x, from.y);
    finger("move", to.x, to.y);
    finger("up", to.x, to.y);
  }

  test("go home from a wrong card, and colour the right one", () => {
    start(game(), { items: fruit });
    const home = game().GP_Drag.x;
    // The first sticker is the apple, so the pear's place is wrong. It still lies away from home
    // right after the drop and is back within 200 ms.
    carry(cardOf("pear").middleIn(stage.root));
    expect(game().GP_Drag.x).not.toBe(home);
    clock.advance(200);
    expect(game().GP_Drag.x).toBe(home);
    expect(game().grey.size).toBe(3);

    for (const { id } of fruit) {
      expect(results).toEqual([]);
      carry(cardOf(id).middleIn(stage.root));
      expect(game().GP_Mask.visible).toBe(true);
      clock.advance(1500);
    }
    expect(results).toEqual([Result.WON]);
    // Each word is heard when its sticker comes up and again after the sound for placing it.
    // Dragging adds nothing, not even the drag to the wrong place.
    expect(heard.filter((name) => name !== "bgm_2")).toEqual(fruit.flatMap(({ id }) => [id, "buling", id]));
  });

  test("stay on the stage", () => {
    start(game(), { items: fruit });
    const { x, y } = game().GP_Drag.middleIn(stage.root);
    finger("down", x, y);
    // Far beyond the top right corner, so the sticker must stop at both edges.
    finger("move", x + 500, y - 2000);
    const box = game().GP_Drag.boxIn(stage.root);
    expect(box.right).toBeCloseTo(stage.width);
    expect(box.y).toBeCloseTo(0);
    finger("up", x, y);
  });

  test("are lost when time is up, even while one is admired", () => {
    start(game(), { items: fruit, time: 10 });
    clock.advance(10_500);
    // The apple is dropped half a second before the run is over by the clock's count here. The
    // loss must come within the next second, not wait for the 1500 ms that a placed sticker is
    // given above.
    carry(cardOf("apple").middleIn(stage.root));
    clock.advance(1000);
    expect(results).toEqual([Result.LOST]);
  });

  test("say their word again for a finger that trembles on them", () => {
    start(game(), { items: fruit });
    const { x, y } = game().GP_Drag.middleIn(stage.root);
    finger("down", x, y);
    // Moves of 5 units still count as a tap: the word is heard once when the sticker comes up and
    // once for this touch.
    for (const by of [5, 0, 5, 0]) finger("move", x + by, y);
    finger("up", x, y);
    expect(heard.filter((name) => name === "apple")).toHaveLength(2);
  });
});

describe("picture search", () => {
  const board: PictureSearchItem = {
    id: "1",
    questionImg: "apple",
    questionSound: "apple",
    question: "苹果",
    answer: ["apple", "pear"],
    total: 9,
    imgs: ["apple", "apple", "pear", "peach"],
  };
  const game = () => GameTupianchazhaoPanel.Ins;
  // Only visible cards count, matched by the picture that they show.
  const cards = (name: string) =>
    game().cards.filter(({ visible, picture }) => visible && picture.source === `${name}_png`);

  test("asks for all, and counts each once", () => {
    start(game(), { items: [board] });
    clock.advance(2000);
    expect(heard).toEqual(["bgm_12", "请找出所有的", "苹果"]);
    const [one, other] = cards("apple");
    // The apple and the peaches are tapped twice, but a repeated tap neither finds anything more
    // nor costs another life. The second apple is left, so the game must stay open.
    answer(one!, one!, ...cards("peach"), ...cards("peach"), cards("pear")[0]!);
    // Even a black ant that was found looks different from the others.
    expect(one!.alpha).toBeLessThan(other!.alpha / 2);
    clock.advance(3000);
    expect(game().L_Blood.CurentBlood).toBe(1);
    expect(results).toEqual([]);
    tap(other!);
    // These come after the last right card and must not cost the life that remains.
    for (const card of cards("peach")) tap(card);
    clock.advance(2000);
    expect(results).toEqual([Result.WON]);
    expect(game().player!.Blood).toBe(1);
  });

  test("names what is found last, even while it is still asking", () => {
    start(game(), { items: [board] });
    // By now the request has begun, but 苹果 hasn't been said. Finding everything at this moment
    // drops it, and only "apple" follows.
    clock.advance(1100);
    for (const card of [...cards("apple"), ...cards("pear")]) tap(card);
    clock.advance(2000);
    expect(heard.filter((name) => name !== "buling")).toEqual(["bgm_12", "请找出所有的", "apple"]);
  });
});

describe("spot the difference", () => {
  const game = () => FindPanel.Ins;
  // Only the apple is the same in both pictures, which leaves two differences to find.
  const items: FindItem[] = fruit.map((one, i) => ({ ...one, same: i === 0 }));

  test("a difference is found in either picture, and only once", () => {
    start(game(), { items, blood: 3, time: 90 });
    const [first, second] = [...game().differences];
    // The side where the thing is missing, its cell being transparent. Finding it there makes it
    // appear.
    const hidden = first!.find(({ cell }) => cell.alpha === 0)!;
    answer(hidden);
    expect(hidden.cell.alpha).toBe(1);
    expect(game().L_Blood.CurentBlood).toBe(3);
    // Taps 600 ms apart are answers of their own, so touching both sides of a found difference
    // costs two of the three lives.
    answer(...first!);
    expect(game().L_Blood.CurentBlood).toBe(1);
    tap(second!.find(({ cell }) => cell.alpha === 1)!);
    // The last one is seen and heard before the stars, and nothing that is touched meanwhile counts.
    clock.advance(300);
    tap(first![0]!);
    expect(results).toEqual([]);
    clock.advance(100);
    expect(results).toEqual([Result.WON]);
    // Three for the time and one for the lives.
    expect(game().player!.StarLevel).toBe(2);
  });

  test("going on tapping where one was found costs nothing", () => {
    start(game(), { items, blood: 3, time: 90 });
    const [found] = [...game().differences][0]!;
    // The taps are 450 ms apart, less than SOON_MS in SecondTap, and so go on from the one that
    // found the difference.
    for (let taps = 0; taps < 4; taps++) {
      tap(found!);
      clock.advance(450);
    }
    expect(game().L_Blood.CurentBlood).toBe(3);
  });
});

describe("archery", () => {
  // Finds a visible target that shows the word asked for, or one that doesn't.
  const targetOf = ({ targets, item }: ArcheryPanel | MathArcheryPanel, right: boolean) =>
    targets.find(({ visible, Data }) => visible && (Data!.id === item.id) === right)!;
  const aimAt = (game: ArcheryPanel | MathArcheryPanel, right: boolean) => tap(targetOf(game, right));
  const shoot = (game: { Btn_Shoot: View }, ms = 0) => {
    tap(game.Btn_Shoot);
    clock.advance(ms);
  };

  test("a wrong hit costs a life a second later, a miss at once; one arrow flies at a time", () => {
    const game = ArcheryPanel.Ins;
    start(game, { items: fruit, blood: 3, time: 1, interferenceItems: ["egg", "bear"].map(item) });
    aimAt(game, false);
    shoot(game, 300);
    // The first arrow is still under way, so this shot is not fired: after the next second one
    // life is gone, not two.
    shoot(game, 300);
    expect(game.L_Blood.CurentBlood).toBe(3);
    clock.advance(1000);
    expect(game.L_Blood.CurentBlood).toBe(2);

    const [left, middle] = game.targets.map((target) => target.middleIn(stage.root));
    // Halfway between two neighbouring targets, where the arrow hits neither.
    tapAt((left!.x + middle!.x) / 2, (left!.y + middle!.y) / 2);
    shoot(game, 240);
    expect(game.L_Blood.CurentBlood).toBe(1);
    // Tapped 240 ms after the miss was shot, which is too early for another arrow. With the 60 ms
    // below, a full second has passed and the next shot counts.
    shoot(game, 700);
    expect(game.L_Blood.CurentBlood).toBe(1);
    clock.advance(60);
    shoot(game, 240);
    expect(results).toEqual([Result.LOST]);
  });

  test("the bow turns to the finger that was put on a target before the arrow was back", () => {
    const game = MathArcheryPanel.Ins;
    start(game, { items: fruit });
    const { item } = game;
    aimAt(game, false);
    shoot(game, 500);
    const { x, y } = targetOf(game, true).middleIn(stage.root);
    // Another finger than the one that taps the button, held down until the shot is over. The bow
    // can only turn to it once the arrow is back.
    finger("down", x, y, 2);
    clock.advance(1000);
    shoot(game, 1300);
    finger("up", x, y, 2);
    expect(game.item).not.toBe(item);
  });

  test("the last hit wins a second later", () => {
    const game = MathArcheryPanel.Ins;
    start(game, { items: fruit });
    // The hand of the test before has left.
    clock.advance(600);
    for (const _ of fruit) {
      // Kept from before the shot, as the game moves on to another item after a hit.
      const { item } = game;
      aimAt(game, true);
      // At 900 ms the hit has not moved the game on. The next item, or the win after the third,
      // comes within the 400 ms that follow.
      shoot(game, 900);
      expect(game.item).toBe(item);
      expect(results).toEqual([]);
      clock.advance(400);
    }
    expect(results).toEqual([Result.WON]);
    expect(game.player!.StarLevel).toBe(3);
  });
});
