import { box, group, image, label, type Place } from "#platform/view/build";
import type { Label } from "#platform/view/Label";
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
  const text = { x: width / 2, center: true, font: fonts.round, color: ink } as const;
  card(width, height, { radius: 50 });
  const titleBg = image("orangeBottom_png", { fit: width - 40, x: width / 2, y: 50, center: true });
  const title = label("", { ...text, y: 48, size: 24, atMost: width - 62 });
  const icon = image("", { x: width / 2, y: 140, center: true });
  const desc = label("", { ...text, y: 236, size: 28, align: "center", lineHeight: 34, atMost: 200 });
  return { titleBg, title, icon, desc };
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

const [ROW, LINE] = [640, 48];

/** The columns of the challenge's lists: what each is called, and where its middle is. */
type Columns = Record<string, [heading: string, x: number]>;

export const placeColumns = {
  gradeLabel: ["名次", 44],
  userId: ["用户编号", 170],
  score: ["得分", 310],
  sTime: ["用时", 430],
  cTime: ["交卷时间", 570],
} satisfies Columns;

export const prizeColumns = {
  gradeLabel: ["名次", 44],
  userId: ["用户编号", 170],
  detail: ["奖品", 370],
  cDate: ["日期", 570],
} satisfies Columns;

/** The names of the columns, above a list of that width. */
export const headings = (columns: Columns, width: number, at: Place) =>
  group(
    { ...at, zoom: width / ROW },
    ...Object.values(columns).map(([heading, x]) =>
      label(heading, { x, center: true, size: 23, font: fonts.title, color: "#6b7799" }),
    ),
  );

/** A line of a ranking: whose it is shows by its colour. */
function rankingRow<C extends Columns>(columns: C) {
  box(ROW, LINE, { color: "#f3f6ff", radius: 20 });
  const isme = box(ROW, LINE, { color: "#ffe9a8", radius: 20, border: { color: "#ffb02e", width: 4 } });
  const cells = Object.entries(columns).map(([name, [, x]]) => [
    name,
    label("", { size: 28, font: fonts.round, color: ink, x, y: LINE / 2, center: true, atMost: 230 }),
  ]);
  return { isme, ...(Object.fromEntries(cells) as Record<keyof C, Label>) };
}

export const ChallengeGridSkin = skin(() => ({
  ...rankingRow(placeColumns),
  gradeImg: image("", { x: placeColumns.gradeLabel[1], y: LINE / 2, center: true }),
}));

export const ChallengePrizeGridSkin = skin(() => rankingRow(prizeColumns));
