import { LScore } from "#core/widgets/LScore";
import { box, group, image, label, part } from "#platform/view/build";
import { skin } from "#platform/view/skin";
import { boardCard } from "../games/boards";
import { card, fonts, ink, scene, title } from "../kit";
import { backdrop, clockHead } from "./frame";

/** From the middle of a card to that of the next. */
export const matchPitch = 172;
export const matchCard = boardCard("kuang04_png", 162, 124);

const SIDE = 4 * matchPitch;

/** Four rows of four cards, and beside them the word that was touched or cleared. */
export const MatchPageSkin = skin(() => {
  const back = backdrop();
  const cardGroup = group({ x: 6, y: 6 });
  const board = group(
    { x: 317, y: 25 },
    box(SIDE + 12, SIDE + 12, { color: "#ffffff", alpha: 0.45, radius: 34 }),
    cardGroup,
  );
  const word = label("", {
    x: 140,
    y: 65,
    center: true,
    size: 58,
    font: fonts.round,
    color: ink,
    atMost: 240,
  });
  const wordBottom = group({ x: 18, y: 310 }, card(280, 130, { tone: "blue" }), word);
  scene(board, wordBottom);
  const L_Score = part(new LScore(), { width: 210, height: 64, pin: { right: 20, top: 124 } });
  const head = clockHead();
  const addTime = group(
    { visible: false, width: 170, height: 80, center: true },
    image("clock_png", { fit: 76, x: 40, y: 40, center: true }),
    title("+10", { size: 54, tone: "green", x: 125, y: 40, center: true }),
  );
  return { ...back, board, cardGroup, word, wordBottom, L_Score, ...head, addTime };
});
