import { Finger } from "#english/pieces/Finger";
import { Lyrics } from "#english/pieces/Lyrics";
import { group, image, part } from "#platform/view/build";
import { Shape } from "#platform/view/Shape";
import { skin } from "#platform/view/skin";
import { closeButton, fonts, pill, roundButton, scene, title, tones } from "../kit";
import { backdrop, skyBackdrop } from "./frame";

/** What a song's page shows before and after the song: its name between two pictures, and the way to start it. */
function cover(name: string, pictures: [string, string]) {
  const beside = pictures.map((source, i) => image(source, { x: i ? 390 : -390, fit: 150, center: true }));
  return {
    title: group({ x: 667, y: 260 }, title(name, { size: 96, center: true, tone: "pink" }), ...beside),
    playButton: roundButton("green", "play_icon_png", { x: 667, y: 490, size: 200 }),
    finger: part(new Finger()),
  };
}

/** In the order in which they sing. */
export const SINGERS = [
  { name: "rabbit", x: 667, y: 690 },
  { name: "lion", x: 457, y: 680 },
  { name: "tiger", x: 877, y: 680 },
];

/** The line above the singers, and the fruit on both sides of them. */
export const FruitSongSkin = skin(() => {
  const back = skyBackdrop();
  const fruits = (source: string, x: number) =>
    [0, 1, 2, 3, 4, 5].map((i) => {
      const at = { x: (i % 2 ? 1150 : 184) + x, y: 670 - 105 * (i >> 1), visible: false };
      return group(at, image(source, { fit: 108, center: true }));
    });
  const [apples, bananas] = [fruits("apple_png", -56), fruits("banana_png", 56)];
  const choir = group({ visible: false });
  const lyrics = part(new Lyrics(), { x: 667, y: 300 });
  const tail = part(new Shape(), { y: 354, visible: false });
  tail.draw.poly([-32, 4, 32, 4, 0, 52]).fill(tones.blue[0]).poly([-26, 0, 26, 0, 0, 40]).fill("#fffdf6");
  const front = cover("水果英文歌曲", ["apple_png", "banana_png"]);
  scene(...apples, ...bananas, choir, lyrics, tail, ...Object.values(front));
  const nextLevel = pill("orange", "下一课", {
    pin: { right: 40, top: 40 },
    sign: "play_icon_png",
    visible: false,
  });
  return { ...back, ...front, apples, bananas, choir, lyrics, tail, nextLevel, closeBtn: closeButton() };
});

/** One of the letters of a line. */
export function sungLetter(letter: string, place: number, count: number) {
  const pitch = Math.min(190, 1240 / count);
  return group(
    { x: (place - (count - 1) / 2) * pitch },
    image(`${letter}-b_png`, { fit: pitch - 12, center: true }),
  );
}

/** The letters, large, above the line that is sung. */
export const LetterSongSkin = skin(() => {
  const back = backdrop();
  const letters = group({});
  const logo = group({ visible: false }, ...[..."ABC"].map((letter, i) => sungLetter(letter, i, 3)));
  const lyrics = part(new Lyrics(fonts.letters), { x: 667, y: 590 });
  const front = cover("字母歌", ["A-b_png", "Z-b_png"]);
  scene(group({ x: 667, y: 320 }, letters, logo), lyrics, ...Object.values(front));
  return { ...back, ...front, letters, logo, lyrics, closeBtn: closeButton() };
});
