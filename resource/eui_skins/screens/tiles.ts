import { box, image, label } from "#platform/view/build";
import { skin } from "#platform/view/skin";
import { card, fonts, ink } from "../kit";

/** What lies over a lesson or a chapter that isn't open yet. */
export const locked = { color: "#c3cde0", alpha: 0.6 };

/** A plate, on it a picture or a text; a veil and a padlock while it is locked. The tile lays them out to its size. */
export const LessonTileSkin = skin(() => ({
  bg: image("", { center: true }),
  Img: image("", { center: true }),
  LB_Content: label("", {
    size: 50,
    zoom: 1.45,
    atMost: 62,
    font: `Andika, Andika Tones, ${fonts.characters}`,
    color: ink,
    center: true,
  }),
  veil: box(1, 1, { ...locked, radius: 32 }),
  Img_Lock: image("lock_png", { center: true }),
}));

export const chapterSize = { width: 270, height: 290 };

/** One chapter on a list: its picture, maybe its name; a veil and a padlock while it is locked. */
export const ChapterTileSkin = skin(() => {
  const { width, height } = chapterSize;
  const middle = { x: width / 2, y: height / 2, center: true };
  card(width, height, { radius: 50 });
  const chapImg = image("", middle);
  const caption = label("", { ...middle, y: 244, size: 40, font: fonts.title, color: ink });
  const veil = box(width, height, { ...locked, radius: 50 });
  const lock = image("lock_png", { fit: 90, x: width - 40, y: height - 36, center: true });
  return { chapImg, caption, veil, lock };
});

/** A chapter of an English topic: its title on a coloured strip, its picture, what is in it. */
export const EnglishVireoGridSkin = skin(() => {
  const { width, height } = chapterSize;
  const text = (y: number, size: number, atMost: number) =>
    label("", { x: width / 2, y, center: true, size, font: fonts.round, color: ink, atMost });
  card(width, height, { radius: 50 });
  const titleBg = image("orangeBottom_png", { fit: width - 50, x: width / 2, y: 48, center: true });
  const icon = image("", { x: width / 2, y: 158, center: true });
  return { titleBg, title: text(46, 26, width - 84), icon, desc: text(258, 24, width - 40) };
});

export const brainTile = { width: 250, height: 236 };

/** A memory game: what it is, the best level reached and the last one. */
export const BrainTileSkin = skin(() => {
  const { width, height } = brainTile;
  card(width, height, { tone: "violet", radius: 50 });
  const bg = image("", { x: width / 2, y: 92, center: true });
  const level = (sign: string, x: number) => {
    image(`sign_${sign}_png`, { fit: 40, x, y: 200, center: true });
    return label(0, { x: x + 42, y: 200, center: true, size: 34, font: fonts.round, color: ink, atMost: 40 });
  };
  box(width - 50, 3, { x: 25, y: 172, color: ink, alpha: 0.12 });
  return { bg, maxGuan: level("challenge", 52), preGuan: level("steps", 158) };
});

const ROW = 640;

/** A line of a ranking: whose it is shows by its colour. */
const rankingRow = () => {
  box(ROW, 64, { color: "#ffffff", alpha: 0.85, radius: 20 });
  const isme = box(ROW, 64, { color: "#ffe9a8", radius: 20, border: { color: "#ffb02e", width: 4 } });
  const text = (x: number, size = 28) =>
    label("", { size, font: fonts.round, color: ink, x, y: 32, center: true });
  return { isme, text, gradeLabel: text(44, 32) };
};

export const ChallengeGridSkin = skin(() => {
  const { isme, text, gradeLabel } = rankingRow();
  const gradeImg = image("", { x: 44, y: 32, center: true });
  return {
    isme,
    gradeLabel,
    gradeImg,
    userId: text(170),
    score: text(310, 34),
    sTime: text(430),
    cTime: text(570),
  };
});

export const ChallengePrizeGridSkin = skin(() => {
  const { isme, text, gradeLabel } = rankingRow();
  return { isme, gradeLabel, userId: text(170), detail: text(370), cDate: text(570) };
});
