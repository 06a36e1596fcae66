/*
 * Loads the character pages in an iframe, draws on them with pointer events and checks what they
 * report. `openPage` puts an object named after the page on the frame's window, so what the page
 * hands to `writeRes` lands in the array that the test holds. `openCharacter` also waits for the
 * inner svg, which `draw` needs as its target. The strokes are drawn along the `medians` that the
 * page keeps in `hanziArray` under its character.
 */
import { expect, test, vi } from "vitest";
import { colors } from "#hanzi/Paper";
import type { Hanzi } from "#hanzi/StrokeView";

/** Opens a page as a phone does, and notes what it reports. */
async function openPage(
  name: "write" | "bihua" | "index",
  zi: string,
  reports: string[] = [],
  type = "quiz",
) {
  const frame = document.createElement("iframe");
  frame.style.cssText = "width:400px;height:400px;border:0";
  frame.src = `/game/hanzi/${name}.html?zi=${encodeURIComponent(zi)}&type=${type}`;
  const loaded = new Promise((done) => {
    frame.onload = done;
  });
  document.body.replaceChildren(frame);
  await loaded;
  const page = frame.contentWindow as Window & { hanziArray: Record<string, Hanzi> };
  // The receiver is put in place after the load event, so only what is reported later is noted.
  Object.assign(page, { [name]: { writeRes: (report: string) => reports.push(report) } });
  return page;
}

/** Opens a page, and waits until its character stands. */
async function openCharacter(...what: Parameters<typeof openPage>) {
  const page = await openPage(...what);
  await vi.waitUntil(() => page.document.querySelector("svg svg"), { timeout: 10_000 });
  return page;
}

function draw({ document }: Window, way: readonly (readonly [number, number])[]): void {
  const paper = document.querySelector("svg svg")!;
  const { x, y, width } = paper.getBoundingClientRect();
  way.forEach((point, i) => {
    // Points lie on a square of 1000 units, and the width scales both axes: on a paper 400 pixels
    // wide, 250 becomes 100 pixels from the edge.
    const [clientX, clientY] = [x + (point[0] / 1000) * width, y + (point[1] / 1000) * width];
    const event = { pointerId: 1, clientX, clientY, bubbles: true };
    paper.dispatchEvent(new PointerEvent(i === 0 ? "pointerdown" : "pointermove", event));
    if (i === way.length - 1) paper.dispatchEvent(new PointerEvent("pointerup", event));
  });
}

test("the writing page names each stroke, right or wrong, and tells when the character is written", async () => {
  const reports: string[] = [];
  const page = await openCharacter("write", "大", reports);
  const ways = page.hanziArray.大!.medians;
  // The second stroke comes while the first is due, and the report names the due one, which is why
  // 横 stands twice. The draw after the loop adds no report, because the character is already
  // complete.
  draw(page, ways[1]!);
  for (const way of ways) draw(page, way);
  draw(page, ways[0]!);
  expect(reports).toEqual(["横", "横", "撇", "捺", "complete"]);
});

test("the stroke page reports only the whole character", async () => {
  const reports: string[] = [];
  const page = await openCharacter("bihua", "十", reports);
  for (const way of page.hanziArray.十!.medians) draw(page, way);
  expect(reports).toEqual(["You did it! You finished drawing 十"]);
});

test("an arrow stands where the next stroke begins, until the character is written", async () => {
  const page = await openCharacter("write", "楼");
  for (const way of page.hanziArray.楼!.medians) {
    const { e, f } = page.document.querySelector<SVGGElement>("g[transform]")!.transform.baseVal[0]!.matrix;
    expect([e, f]).toEqual(way[0]);
    draw(page, way);
  }
  expect(page.document.querySelector("g[transform]")).toBeNull();
  expect(Object.keys(page.hanziArray)).toEqual(["楼"]);
});

test.each([
  ["bihua", "蟹", "animation&action=1", 19],
  ["index", "天", "animation", 4],
] as const)("the page %s writes %s by itself, before the lesson goes on", async (name, zi, type, count) => {
  const { document } = await openCharacter(name, zi, [], type);
  let ms = 0;
  while (document.querySelectorAll(`path[fill="${colors.ink}"]`).length < count) {
    const pen = await vi.waitUntil(() => document.getAnimations()[0]);
    // Each animation is ended at once and its duration added up, so the test learns how long the
    // writing would take without waiting for it.
    ms += Number(pen.effect!.getTiming().duration);
    pen.finish();
    // A timer turn lets the page react to the finished stroke before the next animation is looked
    // for.
    await new Promise((go) => setTimeout(go));
  }
  expect(ms).toBeLessThan(8000);
});

// `toString` is a name that every plain object inherits, so a lookup that doesn't check for own
// keys would find something.
test.each(["toString", "龘"])("%s, which no entry has, leaves the page empty and silent", async (zi) => {
  const reports: string[] = [];
  const page = await openPage("write", zi, reports);
  // Nothing signals that a character will not come, so the test gives the page half a second to
  // show or report one.
  await new Promise((go) => setTimeout(go, 500));
  expect(page.document.querySelector("svg svg")).toBeNull();
  expect(reports).toEqual([]);
});
