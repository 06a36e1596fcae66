/*
 * Builds a sheet with a question, a box for the answer and ten digit buttons. The texts start
 * empty, and the labels are returned for the sheet's user to fill.
 */
import { box, group, label } from "#platform/view/build";
import { skin } from "#platform/view/skin";
import { answerButton, fonts, ink } from "../kit";
import { closableSheet, sheetTitle } from "./sheet";

const [WIDTH, HEIGHT] = [900, 640];

export const PopParentSkin = skin(() => {
  const sum = { size: 84, font: fonts.round, color: ink };
  // Anchored at its right end, so a longer question grows to the left and keeps clear of the box
  // that begins at 490.
  const question = label("", { ...sum, x: 455, y: 225 }).anchor(1, 0.5);
  const answer = label("", { ...sum, x: 580, y: 225, center: true });
  const noticeLabel = label("", {
    x: WIDTH / 2,
    y: 135,
    center: true,
    size: 28,
    font: fonts.title,
    color: "#c0392b",
  });
  // The index is the digit, so the order matters. Digit 8 stands in the lower row at x 450 + (8 %
  // 5 - 2) * 148 = 598.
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
    ...closableSheet(
      WIDTH,
      HEIGHT,
      sheetTitle("请家长来回答", WIDTH / 2, 75),
      noticeLabel,
      question,
      group(
        { x: 490, y: 165 },
        box(180, 120, { color: "#ffffff", radius: 30, border: { color: "#ffc14d", width: 6 } }),
      ),
      answer,
      ...numbers,
    ),
  };
});
