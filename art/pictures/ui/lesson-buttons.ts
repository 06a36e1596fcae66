/*
 * Draws one button picture for each game of the scene course and hands them out under keys that
 * begin with "lesson_". Small helpers make tiles, bubbles, silhouettes and dotted paths as SVG
 * text, and picture() sets them on a canvas of 200 by 180. Parts are painted in the order they are
 * passed, so what comes later lies on top, such as the pointing hand. The sentence and dialogue
 * games share two layouts, in which little but the thing under the bubbles changes.
 */
import type { GameKey } from "#english/sceneGames";
import { gourdHalf } from "../../figures/covers";
import { box, type Drawing, drawing, hues, icon, ink, line, tag, write } from "../drawing";
import { moved, turnedOver } from "../shapes";
import { topics } from "../topics";

/** What each game of the scene course looks like, on its lessons' buttons. */
export const groups = Object.keys(topics).map((topic) => `topic_${topic}`);

const picture = (...parts: string[]) => drawing(200, 180, ...parts);

/**
 * The first three rows of the matrix drop the incoming colour and put a fixed bluish gray in its
 * place, while the last row keeps the alpha. So any icon turns into a flat silhouette of its own
 * outline.
 */
const shadow = (inside: string) =>
  tag(
    "filter",
    { id: "shadow" },
    tag("feColorMatrix", { values: "0 0 0 0 .42 0 0 0 0 .5 0 0 0 0 .68 0 0 0 1 0" }),
  ) + tag("g", { filter: "url(#shadow)" }, inside);

const tile = (x: number, y: number, side: number, fill: string, inside = "") =>
  box(x, y, side, side, side / 5, { fill, stroke: hues.blue[1], "stroke-width": 4 }) + inside;

/**
 * The icon takes three quarters of the side, with an eighth left free all round: on a tile of 82
 * it is 61.5 wide with margins of 10.25.
 */
const shown = (name: string, x: number, y: number, side: number) =>
  tile(x, y, side, "#fff", icon(name, x + side / 8, y + side / 8, 0.75 * side));

const hidden = (x: number, y: number, side: number) =>
  tile(x, y, side, hues.blue[0], icon("star", x + side / 5, y + side / 5, 0.6 * side));

const dashes = (d: string) => line(d, hues.orange[1], 7, { "stroke-dasharray": "2 14" });

const hand = (x: number, y: number, size = 80) => icon("backhand-index-pointing-up", x, y, size);

/**
 * The tail starts at y + 50, four units inside the body of 54, so that no seam shows between them.
 * Its tip is at y + 72, which the layouts below have to reckon with.
 */
const bubble = (x: number, y: number, color: string, text: string, width = 86) =>
  box(x, y, width, 54, 22, { fill: color }) +
  tag("path", { d: `M${x + 22} ${y + 50}l4 22l22-22Z`, fill: color }) +
  write(text, "number", 38, x + width / 2, y + 40, { fill: "#fff" });

/** A sentence about what hides behind a thing. */
const sentence = (thing: string) => picture(thing, bubble(96, 0, hues.violet[1], "abc", 100));

/** A question and its answer, about a thing. */
const dialogue = (...things: string[]) =>
  picture(...things, bubble(8, 0, hues.blue[1], "?"), bubble(106, 0, hues.green[1], "!"));

/**
 * Fills the height from 50 down to the lower edge at 180. It reaches under the bubble of a
 * sentence, which is painted after it and so stays readable.
 */
const low = (name: string) => icon(name, 14, 50, 130);
/**
 * Starts at 74, just under the tips of the two bubbles at 72, and is centred: 48 + 104 / 2 = 100.
 */
const below = (name: string) => icon(name, 48, 74, 104);
const two = (left: string, right: string) => icon(left, 4, 86, 92) + icon(right, 104, 86, 92);

/**
 * Only half a gourd exists as a figure, so it is laid down twice, the second time turned over, to
 * make a whole one.
 */
const gourd = moved(76, 30, 0.35, gourdHalf.svg, turnedOver(0, gourdHalf.svg));

/**
 * The flight path comes first, so that the barrel covers its beginning, and the wheel comes after
 * the barrel it carries. Two games show this same drawing.
 */
const cannon = picture(
  dashes("M96 84Q120 10 160 50"),
  line("M44 140L88 96", hues.black[0], 44),
  icon("wheel", 14, 116, 64),
  icon("bullseye", 122, 44, 76),
);

/**
 * The Record over GameKey makes the compiler ask for a picture as soon as a game is added, and
 * refuse one for an unknown game.
 */
const games: Record<GameKey, Drawing> = {
  gameStick: picture(
    shadow(icon("pear", 96, 0, 104)),
    dashes("M70 90L116 66"),
    icon("pear", 0, 60, 104),
    hand(60, 108, 70),
  ),
  gameStickFind: picture(
    shadow(icon("rabbit", 0, 0, 92) + icon("duck", 108, 0, 92)),
    icon("duck", 44, 88, 90),
    hand(104, 112, 66),
  ),
  gamePair: picture(
    shown("cat-face", 14, 4, 82),
    hidden(104, 4, 82),
    hidden(14, 94, 82),
    shown("cat-face", 104, 94, 82),
  ),
  gameClean: picture(
    shown("cherries", 14, 60, 82),
    shown("cherries", 104, 60, 82),
    icon("sparkles", 116, 0, 66),
    hand(62, 108, 70),
  ),
  gameLink: picture(
    line("M48 48H152V132", hues.orange[1], 10),
    shown("panda", 6, 6, 84),
    shown("panda", 110, 90, 84),
  ),
  gameFall: picture(icon("basket", 42, 64, 116), icon("red-apple", 24, 0, 56), icon("lemon", 124, 8, 56)),
  gameCut: picture(dashes("M14 170Q30 70 70 50"), icon("watermelon", 56, 0, 104), hand(100, 84, 90)),
  gameCutFind: picture(
    dashes("M14 170Q30 70 70 50"),
    icon("balloon", 46, 0, 110),
    icon("alarm-clock", 116, 96, 80),
  ),
  gameDrumFall: picture(icon("drum", 30, 44, 136), icon("musical-notes", 134, 0, 60)),
  gameJump: picture(
    dashes("M36 116Q100 -10 164 116"),
    icon("mushroom", 2, 112, 68),
    icon("mushroom", 130, 112, 68),
    icon("lion", 56, 0, 88),
  ),
  gameArtillery: cannon,
  gameArtilleryPao: cannon,
  gameSound: picture(shadow(icon("rooster", 76, 54, 124)), icon("speaker-high-volume", 0, 0, 92)),
  gameWhack: picture(icon("hole", 6, 72, 126), icon("hamster", 20, 62, 98), icon("hammer", 104, 0, 96)),
  gameWhackSmash: picture(icon("hole", 6, 72, 126), icon("pig-face", 20, 62, 98), icon("hammer", 104, 0, 96)),
  gameVoice: picture(icon("microphone", 20, 16, 150)),
  gameVoiceSentence: sentence(low("microphone")),
  gameSpell: picture(
    ...[..."cat"].map((letter, i) => {
      // Tiles of 62 stand 67 apart, at 2, 69 and 136, so the last ends at 198, within the 200. The
      // third is lifted to 14 to make room for the hand that pushes it up.
      const [x, y] = [2 + 67 * i, i === 2 ? 14 : 66];
      return tile(x, y, 62, hues.yellow[0], write(letter, "letter", 54, x + 31, y + 47, { fill: ink }));
    }),
    hand(128, 70),
  ),
  gameNumbers: picture(
    write("2", "number", 200, 74, 160, { fill: hues.blue[1] }),
    icon("pencil", 100, 60, 100),
  ),
  gamePuzzleImage: picture(
    hidden(14, 4, 82),
    hidden(104, 4, 82),
    hidden(14, 94, 82),
    icon("right-arrow", 112, 102, 66),
  ),
  gamePuzzleStick: picture(icon("puzzle-piece", 20, 10, 160)),
  gameFruitSong: picture(icon("musical-notes", 50, 0, 100), two("red-apple", "banana")),
  gameSentenceBox: sentence(low("wrapped-gift")),
  gameSentenceChuanghu: sentence(low("window")),
  gameSentenceCup: sentence(low("teacup-without-handle")),
  gameSentenceDoor: sentence(low("door")),
  gameSentenceHua: sentence(low("tulip")),
  gameSentenceHuasheng: sentence(low("peanuts")),
  gameSentenceHulu: sentence(gourd),
  gameSentenceShanzi: sentence(low("folding-hand-fan")),
  gameSentenceRotate: sentence(hidden(4, 86, 88) + shown("pear", 104, 86, 88)),
  gameSentenceChoice: sentence(low("birthday-cake")),
  gameSentenceNumbers: sentence(low("abacus")),
  gameDialogue: dialogue(two("rabbit-face", "tiger-face")),
  gameDialogueStick: dialogue(icon("pear", 4, 86, 92), shadow(icon("pear", 104, 86, 92))),
  gameDialogueChoice: dialogue(two("lion", "cat-face")),
  gameDialogueChuanghu: dialogue(below("window")),
  gameDialogueDoor: dialogue(below("door")),
  gameDialogueNumbers: dialogue(below("abacus")),
  gameDialogueSee: dialogue(below("eyes")),
  gameDialogueWhat: dialogue(below("magnifying-glass-tilted-left")),
  gameDialogueTrue: dialogue(below("artist-palette")),
  gameDialogueYes: dialogue(two("check-mark-button", "cross-mark")),
};

/**
 * gameJump becomes lesson_gameJump. The result has plain string keys, so the compiler no longer
 * knows which games are in it. Inside the callback, picture is the finished drawing and not the
 * helper above.
 */
export const lessonButtons = Object.fromEntries(
  Object.entries(games).map(([game, picture]) => [`lesson_${game}`, picture]),
);
