import { box, image, label } from "../../../src/platform/view/build";
import { skin } from "../../../src/platform/view/skin";
import { card, fonts, ink } from "../kit";

/** A plate, on it a picture or a text; a veil and a padlock while it is locked. The tile lays them out to its size. */
export const LessonTileSkin = skin(() => ({
  bg: image("", { center: true }),
  Img: image("", { center: true }),
  LB_Content: label("", { size: 50, font: fonts.letters, color: ink, center: true }),
  veil: box(1, 1, { color: "#c3cde0", alpha: 0.6, radius: 32 }),
  Img_Lock: image("lock_png", { center: true }),
}));

/** A chapter of an English topic: its title on a coloured strip, its picture, what is in it. */
export const EnglishVireoGridSkin = skin(() => {
  card(340, 380, { radius: 48 });
  const titleBg = image("orangeBottom_png", { fit: [300, 70], x: 170, y: 48, center: true });
  const title = label("", {
    size: 34,
    font: fonts.round,
    color: "#ffffff",
    x: 170,
    y: 44,
    center: true,
    atMost: 260,
  });
  const icon = image("", { x: 170, y: 195, center: true });
  const desc = label("", {
    size: 26,
    font: fonts.round,
    color: ink,
    x: 170,
    y: 335,
    center: true,
    atMost: 300,
  });
  return { titleBg, title, icon, desc };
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
