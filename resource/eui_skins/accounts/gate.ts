import { box, group, label } from "../../../src/platform/view/build";
import { skin } from "../../../src/platform/view/skin";
import { answerButton, fonts, ink, title } from "../kit";
import { sheet } from "./sheet";

const [WIDTH, HEIGHT] = [900, 640];

export const PopParentSkin = skin(() => {
  const text = (size: number, x: number, y: number, color = ink) =>
    label("", { x, y, center: true, size, font: fonts.round, color });
  const question = text(84, 360, 225);
  const answer = text(84, 640, 225);
  const noticeLabel = text(28, WIDTH / 2, 135, "#c0392b");
  const numbers = Array.from({ length: 10 }, (_, digit) =>
    answerButton("blue", label(digit, { center: true, size: 64, font: fonts.round, color: "#ffffff" }), {
      x: WIDTH / 2 + ((digit % 5) - 2) * 148,
      y: digit < 5 ? 385 : 515,
      size: 120,
    }),
  );
  return {
    question,
    answer,
    noticeLabel,
    numbers,
    ...sheet(
      WIDTH,
      HEIGHT,
      title("请家长来回答", { x: WIDTH / 2, y: 75, center: true, size: 52, tone: "orange" }),
      noticeLabel,
      question,
      group(
        { x: 550, y: 165 },
        box(180, 120, { color: "#ffffff", radius: 30, border: { color: "#ffc14d", width: 6 } }),
      ),
      answer,
      ...numbers,
    ),
  };
});
