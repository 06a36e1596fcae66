/*
 * Builds the letter menu: one card of songs and one for each letter, dealt out in pages of three
 * that two arrows turn. cards makes the buttons under the names by which the page finds them, and
 * the skin puts each set on a card and merges the sets into its result. Above the cards stand a
 * ticker and the account, which has one group for a guest and one for a user. Just the first page
 * is visible at the start; showing another means switching the groups in letterArray.
 */
import { letters } from "#english/letters/items";
import { Button } from "#platform/view/Button";
import { box, group, image, label, part } from "#platform/view/build";
import { skin } from "#platform/view/skin";
import type { View } from "#platform/view/View";
import { background, card, closeButton, fonts, ink, roundButton, scene, type Tone, tones } from "../kit";

const [WIDTH, HEIGHT] = [340, 540];
/**
 * Left edges of the cards. With a width of 340 they leave gaps of 30 and reach from 127 to 1207,
 * so their middle is 667, that of the scene.
 */
const SLOTS = [127, 497, 867];
const TONES: Tone[] = ["orange", "blue", "green", "pink", "violet"];

/** A letter's games in the order of its chain. */
export const letterGames = ["StickFind", "Pair", "Cut", "Sound"] as const;
/**
 * The first name gets the large button, the other four the small ones, which is as many as a card
 * has room for.
 */
export const songButtons = ["song", "song1", "song2", "song3", "song4"];

const big = (tone: Tone, text: string, sign: string) =>
  part(
    new Button(
      { width: 292, height: 184, colors: tones[tone], radius: 36, depth: 10 },
      label(text, {
        size: 120,
        font: fonts.letters,
        color: "#ffffff",
        x: -30,
        y: -8,
        center: true,
        atMost: 190,
      }),
      image(sign, { fit: 72, x: 98, y: 38, center: true }),
    ),
    { x: WIDTH / 2, y: 116 },
  );

/**
 * Two by two: i = 0 stands at (93, 297) and i = 3 at (247, 446). A fifth would land on the row of
 * the third and fourth.
 */
const small = (picture: string, i: number) =>
  part(
    new Button(
      { width: 138, height: 130, colors: ["#e6f8ff", "#cdeeff", "#94c8ec"], radius: 30 },
      image(picture, { fit: 108, center: true }),
    ),
    { x: WIDTH / 2 + (i % 2 ? 77 : -77), y: i < 2 ? 297 : 446 },
  );

/** The buttons of each card by their names: one large, and four small below it. */
const cards = (): Record<string, View>[] => [
  Object.fromEntries(
    songButtons.map((name, i) => [
      name,
      i ? small(`letterMenu_${name}_png`, i - 1) : big(TONES[0]!, "ABC", "letterMenu_song_png"),
    ]),
  ),
  ...letters.map((letter, n) => {
    const capital = letter.toUpperCase();
    // For "a" the names are aBtn and, for instance, gameLetterPairA. The song card comes first, so
    // letter n is on card n + 1, and its large button has the same tone as that card.
    return Object.fromEntries([
      [`${letter}Btn`, big(TONES[(n + 1) % TONES.length]!, capital + letter, "letterMenu_trace_png")],
      ...letterGames.map((game, i) => [`gameLetter${game}${capital}`, small(`lesson_game${game}_png`, i)]),
    ]);
  }),
];

const bar = (width: number) => box(width, 76, { color: "#ffffff", alpha: 0.85, radius: 38 });

/** A window through which the welcome wanders. */
function ticker() {
  const msgLabel = label("", { y: 18, size: 34, font: fonts.round, color: "#ffffff" });
  const window = box(536, 55, { x: 20, y: 18 });
  // Cuts the text off outside the window. The window is in the group too, so that the mask keeps
  // its place in the pane.
  msgLabel.mask = window.draw;
  const pane = box(576, 76, { color: tones.blue[2], alpha: 0.85, radius: 38 });
  const scrolltips = group({ width: 576, height: 76, pin: { centerX: 0, top: 34 } }, pane, msgLabel, window);
  return { scrolltips, msgLabel };
}

/** Who is playing, or that nobody has logged in. */
function account() {
  const at = { width: 300, height: 76, pin: { right: 30, top: 34 } };
  const print = { size: 26, font: fonts.round, color: ink };
  const face = { x: 8, y: 6, fit: 64 };
  // Stands in the same place as userInfo, which starts hidden; showing one calls for hiding the
  // other.
  const login = group(
    at,
    bar(300),
    image("lion_png", face),
    label("还没有登录", { ...print, size: 32, x: 180, y: 38, center: true }),
  );
  // A disc of the same place and size as the avatar: 64 wide with a radius of 32.
  const masksp = box(64, 64, { x: 8, y: 6, radius: 32, color: "#ffffff" });
  const avatar = image("lion_png", face);
  const userid = label("", { ...print, x: 86, y: 6, atMost: 190 });
  const gold = label("", { ...print, x: 120, y: 38, atMost: 156 });
  const coin = image("letterMenu_gold_png", { x: 86, y: 40, fit: 28 });
  const userInfo = group({ ...at, visible: false }, bar(300), masksp, avatar, userid, coin, gold);
  return { login, userInfo, masksp, avatar, userid, gold };
}

function arrow(by: 1 | -1) {
  // One picture serves both ways, turned by 180 degrees for the left. The arrows stand at 63 and
  // 1271, outside the cards.
  const sign = image("play_icon_png", { fit: 52, center: true, angle: by > 0 ? 0 : 180 });
  return roundButton("green", sign, { x: 667 + by * 604, y: 150 + HEIGHT / 2, size: 96 });
}

/** Three cards at a time, between two arrows. */
export const CategoryLetterSkin = skin(() => {
  background("letterPairSimpleBack_jpg");
  const buttons = cards();
  const slots = buttons.map((own, n) =>
    group(
      { x: SLOTS[n % SLOTS.length], y: 150 },
      card(WIDTH, HEIGHT, { tone: TONES[n % TONES.length], radius: 52 }),
      ...Object.values(own),
    ),
  );
  // The number of cards has to be a multiple of three, because Array.from drops a fraction: 27
  // cards make 9 pages, but 28 do too, and the last card would be on none.
  const letterArray = Array.from({ length: slots.length / SLOTS.length }, (_, i) =>
    group({ visible: i === 0 }, ...slots.slice(i * SLOTS.length, (i + 1) * SLOTS.length)),
  );
  const [turnLeft, turnRight] = [arrow(-1), arrow(1)];
  scene(...letterArray, turnLeft, turnRight);
  // The sets of buttons merge into one object, so a name used on two cards would keep just the
  // later button.
  return {
    ...(Object.assign({}, ...buttons) as object),
    letterArray,
    turnLeft,
    turnRight,
    ...ticker(),
    ...account(),
    closeBtn: closeButton(),
  };
});
