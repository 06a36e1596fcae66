import { beforeAll, expect, test } from "vitest";
import { loadFonts, loadLaterFonts } from "../fonts";
import { stage } from "../stage";
import { Label } from "./Label";

beforeAll(() => Promise.all([stage.init(document.body), loadFonts(), loadLaterFonts("/")]));

const LINE = 30;
const lines = (text: string) =>
  new Label(text, { size: 20, wrap: 210, lineHeight: LINE, font: "ZCOOL KuaiLe" }).height / LINE;

test.each([
  ["after a number", `2. ${"字".repeat(18)}`, 2],
  ["after an indent", `\u3000\u3000${"字".repeat(18)}`, 2],
  ["after a short phrase", `${"字".repeat(6)} ${"字".repeat(9)} ${"字".repeat(3)}`, 2],
])("Chinese fills its line %s", (_, text, count) => {
  expect(lines(text)).toBe(count);
});
