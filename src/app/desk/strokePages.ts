import { Matrix } from "pixi.js";
import { stage } from "#platform/stage";

/** Only the names: a page is opened in its frame. */
const pages = Object.keys(import.meta.glob("/game/hanzi/*.html"));

type Name = "bihua" | "write";

/** Where the games leave room for a page: the left upper corner and the side in the scene, and the part of itself that a page uses. */
const places = {
  bihua: { x: 907, y: 141, side: 300, part: 4 / 7, radius: 24 },
  write: { x: 407, y: 115, side: 520, part: 9 / 10, radius: 70 },
};

/** A page whose code hasn't come by then is opened anew. */
const PATIENCE_MS = 15_000;

/** The pages on show, each on a sheet above the app, as a phone lays them. */
const sheets = new Map<Name, HTMLElement>();

/** Puts each sheet on its place in the scene, however the stage lies. */
function lay(): void {
  const [left, top] = [(stage.width - stage.sceneWidth) / 2, (stage.height - stage.sceneHeight) / 2];
  for (const [name, sheet] of sheets) {
    const { x, y } = places[name];
    stage.lay(sheet, new Matrix().translate(left + x, top + y).prepend(stage.root.getGlobalTransform()));
  }
}

stage.onResize(lay);

/** Opens a page about a Chinese character, and hears what it reports. */
export function openPage(name: Name, query: Record<string, string>, hear: (report: string) => void): void {
  closePage(name);
  const address = pages.find((page) => page.endsWith(`/${name}.html`));
  if (!address) {
    console.info(`There is no page game/hanzi/${name}.html.`);
    return;
  }
  const { side, part, radius } = places[name];
  const frame = document.createElement("iframe");
  frame.src = `${address.slice(1)}?${new URLSearchParams(query)}`;
  frame.style.cssText = `width:${side / part}px;height:${side / part}px;border:0`;
  frame.onload = () => Object.assign(frame.contentWindow!, { [name]: { writeRes: hear } });
  // The sheet cuts the page to its grid: not every browser paints a frame that has a clip path.
  const sheet = document.createElement("div");
  sheet.style.cssText = `width:${side}px;height:${side}px;border-radius:${radius}px;overflow:hidden;background:#fff`;
  sheet.append(frame);
  sheets.set(name, sheet);
  lay();
  document.body.append(sheet);
  setTimeout(() => {
    const hasGrid = frame.contentDocument?.querySelector("line");
    if (!hasGrid && sheets.get(name) === sheet) openPage(name, query, hear);
  }, PATIENCE_MS);
}

export function closePage(name: Name): void {
  sheets.get(name)?.remove();
  sheets.delete(name);
}
