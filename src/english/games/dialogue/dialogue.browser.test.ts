/*
 * Plays the dialogue and sentence games in the opened app as a child would, with taps and a clock
 * that the tests move by hand. Sounds collect in the shared list `heard`, which `open` empties, so
 * a test sees what its own page has said since. Small helpers find a right or wrong answer and
 * follow the finger until the choice is open; the checks then compare sounds, hearts and the
 * round's number. Where a voice's length matters, loading it is replaced by a fixed result.
 */
import { afterEach, expect, test, vi } from "vitest";
import { DBCenter } from "#course/DBCenter";
import type { ClassPage } from "#english/ClassPage";
import { clock } from "#platform/clock";
import { speaker } from "#platform/sound/sound";
import { stage } from "#platform/stage";
import type { View } from "#platform/view/View";
import { heard, openApp } from "#test/app";
import { finger, tap } from "#test/finger";
import { follow } from "#test/players/dialogue.players";
import { closeAll, playThrough, playUntil } from "#test/scenes";
import type { Cast } from "./Cast";
import type { ChoicePage } from "./ChoicePage";
import type { PeekPage } from "./PeekPage";
import * as pages from "./screens";

await openApp();
DBCenter.enter("en");

// Without the restore, a voice length faked in one test would change the timing of those after it.
afterEach(() => {
  closeAll();
  vi.restoreAllMocks();
});

/**
 * `NoInfer` leaves the page's type to be inferred from the constructor alone. The list of sounds
 * is emptied in place, because it is shared with the code that fills it.
 */
function open<P extends { open(): void }>(
  Page: { getInstance(topic: string): NoInfer<P> } & (new () => P),
  topic: string,
): P {
  const page = Page.getInstance(topic);
  page.open();
  heard.length = 0;
  return page;
}

/**
 * For a wrong answer this gives the first cell that isn't the target, and the same one at each
 * call as long as the row stays. The cells must have been dealt.
 */
const cellOf = ({ row, target }: PeekPage, right: boolean) =>
  row.cells.find(({ frontString }) => (frontString === target) === right)!;

const cardOf = ({ choice, expected }: ChoicePage, right: boolean) =>
  choice.cards.find(({ word }) => (word === expected) === right)!;

/** Follows the finger, and no further than to the choice. */
function listen(page: ChoicePage | PeekPage): void {
  // Both kinds of page have something with `isOpen`, but under different names, so the loop asks
  // which one this page has.
  while (!("choice" in page ? page.choice : page.row).isOpen) {
    follow(page.cast);
    clock.advance(100);
  }
}

test("covers open in turn, the sentence comes, and only then a touch counts", () => {
  const page = open(pages.GameSentenceBoxPage, "fruit");
  const times: [number, string][] = [];
  for (let ms = 100; ms <= 8900; ms += 100) {
    clock.advance(100);
    times.push(...heard.splice(0).map((sound): [number, string] => [ms, sound]));
    // Touches count from 9000 ms on and the loop ends at 8900, so none of these taps may be
    // answered, though all are on the right cover.
    tap(cellOf(page, true));
  }
  expect(times).toEqual([
    [1000, "boxOpen"],
    [3500, "boxOpen"],
    [6000, "boxOpen"],
    [8000, "This is a pear"],
  ]);
  expect(page.cast.bubble.text).toBe("This is a pear .");
  clock.advance(100);
  tap(cellOf(page, true));
  // Praise comes at once, cover and sentence at 1000 ms, and the next round at 3500, which is why
  // the target is already the next word.
  clock.advance(3500);
  expect([heard, page.target]).toEqual([["goodjob", "boxOpen", "This is a pear"], "banana"]);
});

test("the speaker says its sentence again also after the right cover, and isn't cut off", () => {
  const page = open(pages.GameSentenceBoxPage, "fruit");
  clock.advance(9000);
  tap(cellOf(page, true));
  clock.advance(800);
  heard.length = 0;
  tap(page.cast.speakers[0]!);
  // The automatic repeat is due 1000 ms after the answer, only 200 ms after this tap. It finds the
  // speaker still talking and stays silent, so the sentence is heard once.
  clock.advance(1000);
  expect(heard).toEqual(["This is a pear", "boxOpen"]);
});

test("the doors and the answer stay until the next question", () => {
  const page = open(pages.GameDialogueDoorPage, "home");
  listen(page);
  tap(cellOf(page, true));
  // The next round has begun after 3500 ms, but its question waits for the finger to be followed,
  // so the old row and bubble are still there.
  clock.advance(4000);
  expect([page.indexNum, page.row.cells.length, page.cast.bubble.text]).toEqual([1, 3, "This is a chair ."]);
  follow(page.cast);
  expect(page.cast.bubble.text).toBe("What's this ?");
});

test.each([
  ["a cover", () => open(pages.GameSentenceDoorPage, "home")],
  ["a card", () => open(pages.GameSentenceRotatePage, "farm")],
])("a double tap on %s is one answer, and after the right one no other counts", (_, start) => {
  const page: PeekPage = start();
  clock.advance(9000);
  for (const right of [false, true]) {
    for (const ms of [200, 1500]) {
      tap(cellOf(page, right));
      clock.advance(ms);
    }
  }
  // This comes 1700 ms after the first right tap, before the pause of 3500 ms for covers or 2500
  // for cards is over, so it meets a round that has ended.
  tap(cellOf(page, false));
  clock.advance(4000);
  expect([page.hearts.CurentBlood, page.indexNum]).toEqual([2, 1]);
});

test("while a card turns, no other does", () => {
  const page = open(pages.GameSentenceRotatePage, "farm");
  clock.advance(9000);
  tap(cellOf(page, true));
  clock.advance(100);
  tap(cellOf(page, false));
  clock.advance(1000);
  expect(heard).not.toContain("fail");
  // Each peek sounds once, which makes three; the fourth is the right card turning up. A fifth
  // would mean that the wrong card had turned too.
  expect(heard.filter((sound) => sound === "touch")).toHaveLength(3 + 1);
});

test("a double tap on yes or no is one answer", () => {
  const page = open(pages.GameDialogueYesPage, "body");
  listen(page);
  for (const right of [false, false, true, true]) {
    tap(cardOf(page, right));
    clock.advance(200);
  }
  clock.advance(5000);
  expect([page.hearts.CurentBlood, page.indexNum]).toEqual([2, 1]);
});

test("only the one whose turn it is speaks, and a second hearing keeps the cards", () => {
  const page = open(pages.GameDialogueChoicePage, "park");
  const [lion, cat, tiger] = page.cast.speakers;
  const lines = ["What do you like in the park", "I like playing slide"];
  const hear = () => {
    // Only the first tap on the lion and the last on the cat may speak: the cat can't answer
    // before the question, and the tiger has no turn in this round.
    for (const speaker of [cat!, lion!, tiger!, lion!, cat!]) {
      tap(speaker);
      clock.advance(500);
    }
    return page.choice.cards.map(({ word }) => word);
  };
  expect(hear()).toEqual(hear());
  expect(heard).toEqual([...lines, ...lines]);
  expect([page.cast.bubble.text, page.cast.bubble.x]).toEqual(["I like playing on the slide .", cat!.x]);
});

test("a touch that outlasts a second hearing counts, and a double tap is still one answer", () => {
  const page = open(pages.GameDialogueChoicePage, "animal");
  listen(page);
  const hearAllButTheEnd = () => {
    tap(page.cast.speakers[0]!);
    clock.advance(500);
    tap(page.cast.speakers[1]!);
    // Stops while the answer is still being said, so that what follows happens during a second
    // hearing.
    clock.advance(300);
  };
  hearAllButTheEnd();
  for (const _ of ["once", "twice"]) {
    tap(cardOf(page, false));
    clock.advance(200);
  }
  expect(page.hearts.CurentBlood).toBe(2);
  hearAllButTheEnd();
  const { x, y } = cardOf(page, true).middleIn(stage.root);
  finger("down", x, y);
  // The answer ends while the finger is down, and the touch must survive that.
  clock.advance(200);
  finger("up", x, y);
  clock.advance(3000);
  expect(page.indexNum).toBe(1);
});

test.each([
  [pages.GameDialogueChoicePage, "park", true],
  [pages.GameDialogueDoorPage, "home", false],
  [pages.GameDialogueNumbersPage, "numbers", false],
  [pages.GameDialogueTruePage, "colors", true],
  [pages.GameDialogueYesPage, "food", true],
  [pages.GameSentenceChoicePage, "numbers", true],
] as const)(
  "on page %# a child who only follows the finger has the open choice, and may hear all again: %s %s",
  (Page, topic, isLed) => {
    const page = open<ChoicePage | PeekPage>(Page, topic);
    const followFor = (seconds: number) => {
      for (let i = 0; i < 5 * seconds; i++) {
        follow(page.cast);
        clock.advance(200);
      }
    };
    followFor(30);
    heard.length = 0;
    followFor(15);
    // `isLed` tells whether the finger still leads to another hearing once the choice is open.
    // Where it doesn't, 15 more seconds of following bring no sound.
    expect([heard.length > 0, ("choice" in page ? page.choice : page.row).isOpen]).toEqual([isLed, true]);
  },
);

test("the speaker's mouth moves as long as its voice sounds", () => {
  const { cast } = open(pages.GameDialogueSeePage, "ocean");
  const motions = () => cast.speakers.map(({ motion }) => motion);
  follow(cast);
  clock.advance(300);
  expect([motions(), cast.bubble.text]).toEqual([["speak", "idle"], "What do you see ?"]);
  clock.advance(200);
  expect([motions(), cast.bubble.text]).toEqual([["idle", "idle"], ""]);
});

test.each([
  [pages.GameDialogueSeePage, "ocean"],
  [pages.GameDialoguePage, "fruit"],
] as const)("on page %# nobody leaps into a speech bubble", (Page, topic) => {
  const page = open<ChoicePage | PeekPage>(Page, topic);
  const { bubble } = page.cast;
  let depth = 0;
  playUntil(() => {
    stage.draw();
    if (bubble.text) {
      // The speaker's first child is its figure. y grows downwards, so a positive difference is
      // how far the head reaches into the bubble.
      const head = bubble.speaker!.children[0]!.getBounds().minY;
      depth = Math.max(depth, bubble.getBounds().maxY - head);
    }
    return page.indexNum === 2;
  });
  expect(depth).toBeLessThan(5);
});

test("no card counts while somebody walks, and all end where they began", () => {
  const page = open(pages.GameDialoguePage, "fruit");
  const places = page.cast.speakers.map(({ x }) => x);
  listen(page);
  tap(page.cast.speakers[0]!);
  clock.advance(1000);
  tap(cardOf(page, false));
  clock.advance(5000);
  // Three hearts are the full number, so the wrong card tapped during the walk wasn't judged.
  expect([page.hearts.CurentBlood, page.cast.speakers.map(({ x }) => x)]).toEqual([3, places]);
});

test.each([
  [pages.GameSentenceRotatePage, "farm"],
  [pages.GameSentenceNumbersPage, "numbers"],
] as const)("on page %# the praise waits until the last sentence has been said", (Page, topic) => {
  vi.spyOn(speaker, "load").mockReturnValue({ duration: 2 });
  const page = open<ChoicePage | PeekPage>(Page, topic);
  const spoken: [number, string][] = [];
  playUntil(() => {
    spoken.push(...heard.splice(0).map((sound): [number, string] => [clock.now, sound]));
    return page.nextLevel.visible;
  });
  // Clicks and other praise are filtered out, so the last two entries are the final sentence and
  // the praise. They must lie exactly the voice's two seconds apart.
  const [sentence, praise] = spoken
    .filter(([, sound]) => /^(I see|There are|This is|taibangle)/.test(sound))
    .slice(-2);
  expect([praise![1], praise![0] - sentence![0]]).toEqual(["taibangle", 2000]);
});

test("the next speaker comes when the last one has been heard", () => {
  vi.spyOn(speaker, "load").mockReturnValue({ duration: 2 });
  const page = open(pages.GameSentenceRotatePage, "fruit");
  // The repeated sentence starts 1000 ms after the answer and lasts until 3000, so the usual pause
  // of 2500 ms would cut it off if the next round didn't wait.
  playUntil(() => page.indexNum === 1);
  expect(page.cast.isSpeaking).toBe(false);
});

test("the stars don't wait for a voice that never comes", () => {
  // A promise that never settles stands for a voice that is still loading.
  vi.spyOn(speaker, "load").mockReturnValue(new Promise(() => {}));
  const page = open<PeekPage>(pages.GameSentenceRotatePage, "sports");
  let answered = 0;
  playUntil(() => {
    // Overwritten at each right answer, so in the end it holds the time of the last one.
    if (heard.splice(0).includes("goodjob")) answered = clock.now;
    return page.nextLevel.visible;
  });
  expect(clock.now - answered).toBeLessThan(5000);
});

test.each([pages.GameDialoguePage, pages.GameDialogueStickPage])(
  "on page %# no speech bubble covers what it speaks of",
  (Page) => {
    const page = open<ClassPage & { cast: Cast; choice?: View; fruit?: View }>(Page, "fruit");
    const things = page.choice ?? page.fruit!;
    let isCovered = false;
    playUntil(() => {
      // It swells when a line begins.
      const bubble = page.cast.bubble.getBounds().rectangle.pad(-10);
      // Once true it stays true, so even a short overlap during the game is caught.
      isCovered ||= page.cast.bubble.text !== "" && bubble.intersects(things.getBounds().rectangle);
      return isCovered || page.nextLevel.visible || page.finishBtn.visible;
    });
    expect(isCovered).toBe(false);
  },
);

test("six lemons are six pictures, each with its click, before the sentence", () => {
  const page = open(pages.GameSentenceNumbersPage, "numbers");
  playUntil(() => page.target === "six");
  heard.length = 0;
  // Long enough for all six to come and for the sentence, which starts 1000 ms after the count is
  // done.
  clock.advance(4500);
  expect(heard).toEqual([...Array(6).fill("click"), "There are six lemons"]);
});

test("who taps the speaker twice hears its sentence once, and again after a pause", () => {
  const page = open(pages.GameSentenceNumbersPage, "numbers");
  listen(page);
  clock.advance(3000);
  heard.length = 0;
  // The second tap comes 200 ms after the first and is swallowed; the third comes 1000 ms later
  // and is heard, which makes two sentences.
  for (const ms of [200, 1000, 0]) {
    tap(page.cast.speakers[0]!);
    clock.advance(ms);
  }
  expect(heard).toEqual(Array(2).fill("There are three apples"));
});

test.each([
  [pages.GameSentenceBoxPage, ["animal", "professions"]],
  [pages.GameSentenceChuanghuPage, ["colors", "animal", "professions"]],
  [pages.GameSentenceHuaPage, ["colors", "animal", "family", "ocean"]],
  [pages.GameSentenceHuashengPage, ["animal"]],
  [pages.GameSentenceHuluPage, ["family"]],
  [pages.GameSentenceShanziPage, ["colors", "animal", "family"]],
  [pages.GameSentenceRotatePage, ["animal"]],
  [pages.GameDialogueChuanghuPage, ["numbers", "animal", "colors"]],
  [pages.GameDialogueDoorPage, ["numbers", "animal"]],
  [pages.GameDialogueWhatPage, ["animal"]],
] as const)("page %# also plays the topics that no chapter opens it with", (Page, topics) => {
  for (const topic of topics) {
    open<PeekPage>(Page, topic);
    playThrough();
    // `open` has emptied the list for this topic, so the two wins aren't added to those of the
    // topic before.
    expect(heard.filter((sound) => sound === "win")).toHaveLength(2);
  }
});
