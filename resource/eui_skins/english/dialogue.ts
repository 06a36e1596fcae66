/*
 * Builds the stages of the dialogue games out of a few pieces: speakers on the ground, cards to
 * choose from, a row of pictures, things to count, and a card for the subject. Most skins hand
 * stageWith a function that makes their parts, and get back those parts with the board, a sky and
 * the hearts. The stall at the end is put together by hand, since it has a tray and a clock
 * instead. Places are in the scene's coordinates, whose middle is 667.
 */
import { Cast } from "#english/games/dialogue/Cast";
import { Choice } from "#english/games/dialogue/Choice";
import { CountIn } from "#english/games/dialogue/CountIn";
import { PeekRow } from "#english/games/dialogue/PeekRow";
import { Speaker } from "#english/games/dialogue/Speaker";
import { WordCard } from "#english/games/dialogue/WordCard";
import { group, image, part } from "#platform/view/build";
import { Shape } from "#platform/view/Shape";
import { skin } from "#platform/view/skin";
import type { View } from "#platform/view/View";
import { card, scene, soundButton } from "../kit";
import { clockHead, heartsHead, skyBackdrop, tray } from "./frame";

const MIDDLE = 667;

/** Speakers who stand at these places on the ground. */
const castAt = (places: number[], zoom = 1, y = 722) =>
  part(new Cast(places.map((x) => part(new Speaker(), { x, y, zoom }))));

/** In front of the covers they are smaller, so that their bubble hides no picture. */
const smallCastAt = (places: number[]) => castAt(places, 0.66, 744);

/** Shows what is talked about. On a bare card a white balloon would look gray, and an ear be lost. */
function subjectCard(x: number, y: number, size: number) {
  // The colored ground leaves a rim of 16 of the card: at a size of 220 it is 188 wide. It comes
  // after the card in the group and so lies on it.
  const ground = new Shape();
  ground.draw.roundRect(16, 16, size - 32, size - 32, 26).fill("#ddd0ff");
  const frame = group({ width: size, height: size }, card(size, size, { tone: "violet" }), ground);
  return part(new WordCard(size, frame), { x, y });
}

/**
 * The cards stand side by side at one height, in the order of places.
 */
const choiceAt = (places: number[], y: number, size = 240) =>
  part(new Choice(places.map((x) => part(new WordCard(size), { x, y }))));

const covers = () => part(new PeekRow(), { x: MIDDLE, y: 518, zoom: 0.752 });
const cards = () => part(new PeekRow(), { x: MIDDLE, y: 240, zoom: 1.3 });
const things = () => part(new CountIn(), { x: MIDDLE, y: 245 });

/** A background, a sky that may stay empty, these parts from back to front, and the hearts. */
function stageWith<P extends Record<string, View>>(build: () => P) {
  // The backdrop must be made before the parts and the hearts after them. That is why build is a
  // function: ready-made parts would already exist before the backdrop.
  const back = skyBackdrop();
  const parts = build();
  // Object.values keeps the order in which a skin writes its names, so that order decides what
  // covers what: the first is at the back. Moving a line in a skin changes the picture.
  const board = scene(...Object.values(parts));
  return { ...back, ...parts, board, ...heartsHead() };
}

const replayButton = () => soundButton({ x: 1220, y: 655, size: 110 });

/**
 * The cast is written last, so that its bubble lies above the row and the button.
 */
export const CoverSentenceSkin = skin(() =>
  stageWith(() => ({ row: covers(), playSound: replayButton(), cast: smallCastAt([MIDDLE]) })),
);

export const CardSentenceSkin = skin(() =>
  stageWith(() => ({ row: cards(), playSound: replayButton(), cast: castAt([MIDDLE], 1, 736) })),
);

export const CoverDialogueSkin = skin(() =>
  stageWith(() => ({ row: covers(), cast: smallCastAt([200, 620, 850, 1080]) })),
);

export const CardDialogueSkin = skin(() =>
  stageWith(() => ({
    row: cards(),
    guess: subjectCard(1080, 600, 220),
    cast: castAt([240, 520], 1, 736),
  })),
);

/**
 * 430 and 904 lie equally far from the middle, 237 to each side.
 */
export const ChoiceDialogueSkin = skin(() =>
  stageWith(() => ({ choice: choiceAt([430, 904], 230), cast: castAt([190, 620, 860, 1100]) })),
);

/**
 * A single large speaker stands between the two cards, which are moved apart to 270 and 1064 to
 * make room.
 */
export const AgeSkin = skin(() =>
  stageWith(() => ({ choice: choiceAt([270, 1064], 260), cast: castAt([MIDDLE], 1.6, 700) })),
);

/**
 * backImg is first, so cards and speakers stand in front of it.
 */
export const BoxDialogueSkin = skin(() =>
  stageWith(() => ({
    backImg: image("", { x: MIDDLE, y: 625, center: true }),
    choice: choiceAt([520, 814], 230),
    cast: castAt([280, 1054]),
  })),
);

export const CountingDialogueSkin = skin(() =>
  stageWith(() => ({ things: things(), choice: choiceAt([535, 799], 590, 210), cast: castAt([210, 1124]) })),
);

/**
 * With one speaker at the left, the cards move 165 to the right of where CountingDialogueSkin has
 * them.
 */
export const CountingSentenceSkin = skin(() =>
  stageWith(() => ({ things: things(), choice: choiceAt([700, 964], 590, 210), cast: castAt([280]) })),
);

/**
 * The last two speakers share their x with the two cards, so that each stands below one.
 */
export const TrueSkin = skin(() =>
  stageWith(() => ({
    soundGroup: subjectCard(330, 225, 260),
    choice: choiceAt([820, 1100], 265, 190),
    cast: castAt([250, 820, 1100]),
  })),
);

export const YesSkin = skin(() =>
  stageWith(() => ({
    soundGroup: subjectCard(330, 225, 260),
    choice: choiceAt([830, 1070], 255, 210),
    cast: castAt([250, 950]),
  })),
);

/**
 * Keeps the order of stageWith without its help: backdrop, scene, then the tray, whose piece has
 * to be above the scene, and the clock with the buttons last.
 */
export const StickDialogueSkin = skin(() => {
  const back = skyBackdrop();
  const stall = image("fruitStall_png", { x: 296, y: 60 });
  const fruit = group({ x: 726, y: 284 });
  const cast = castAt([190, 440]);
  const board = scene(stall, fruit, cast);
  return { ...back, board, fruit, cast, tray: tray(), ...clockHead() };
});
