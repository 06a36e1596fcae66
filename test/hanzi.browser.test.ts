import { expect, test } from "vitest";
import type { Hanzi } from "#hanzi/StrokeView";

/** Opens a page as a phone does, and notes what it reports. */
async function openPage(name: "write" | "bihua", zi: string, reports: string[]) {
  const frame = document.createElement("iframe");
  frame.style.cssText = "width:400px;height:400px;border:0";
  frame.src = `/game/hanzi/${name}.html?zi=${encodeURIComponent(zi)}&type=quiz`;
  const loaded = new Promise((done) => {
    frame.onload = done;
  });
  document.body.replaceChildren(frame);
  await loaded;
  const page = frame.contentWindow as Window & { hanziArray: Record<string, Hanzi> };
  Object.assign(page, { [name]: { writeRes: (report: string) => reports.push(report) } });
  return page;
}

function draw({ document }: Window, way: readonly (readonly [number, number])[]): void {
  const paper = document.querySelector("svg svg")!;
  const { x, y, width } = paper.getBoundingClientRect();
  way.forEach((point, i) => {
    const [clientX, clientY] = [x + (point[0] / 1000) * width, y + (point[1] / 1000) * width];
    const event = { pointerId: 1, clientX, clientY, bubbles: true };
    paper.dispatchEvent(new PointerEvent(i === 0 ? "pointerdown" : "pointermove", event));
    if (i === way.length - 1) paper.dispatchEvent(new PointerEvent("pointerup", event));
  });
}

const across = (page: Window, y: number) =>
  draw(page, [
    [20, y],
    [980, y],
  ]);

test("the writing page names each stroke, right or wrong, and tells when the character is written", async () => {
  const reports: string[] = [];
  const page = await openPage("write", "大", reports);
  const ways = page.hanziArray.大!.medians;
  draw(page, ways[1]!);
  for (const way of ways) draw(page, way);
  draw(page, ways[0]!);
  expect(reports).toEqual(["横", "横", "撇", "捺", "complete"]);
});

test("the stroke page reports only the whole character", async () => {
  const reports: string[] = [];
  const page = await openPage("bihua", "十", reports);
  for (const way of page.hanziArray.十!.medians) draw(page, way);
  expect(reports).toEqual(["You did it! You finished drawing 十"]);
});

test("a character whose strokes nobody drew is written once it is covered", async () => {
  const reports: string[] = [];
  const page = await openPage("write", "楼", reports);
  await page.document.fonts.ready;
  const rows = Array.from({ length: 11 }, (_, i) => 50 + 90 * i);
  for (const y of rows.slice(0, 6)) across(page, y);
  expect(reports).toEqual([]);
  for (const y of rows) across(page, y);
  expect(reports).toEqual(["complete"]);
});

test("what is no character leaves the page silent", async () => {
  const reports: string[] = [];
  const page = await openPage("write", "toString", reports);
  expect(page.document.querySelector("svg svg")).toBeNull();
  expect(reports).toEqual([]);
});
