/** Only the names: a page is opened in its frame. */
const pages = Object.keys(import.meta.glob("/game/hanzi/*.html"));

type Name = "bihua" | "write";

/** Where the games leave room for a page: the left upper corner and the side in the scene, and the part of itself that a page uses. */
const places = {
  bihua: { x: 907, y: 141, side: 300, part: 4 / 7, radius: 24 },
  write: { x: 407, y: 115, side: 520, part: 9 / 10, radius: 70 },
};

function styleOf(name: Name): string {
  const { x, y, side, part, radius } = places[name];
  const unit = "min(100vw / 1334, 100vh / 750)";
  const cut = `${100 * (1 - part)}%`;
  return `position:fixed;border:0;background:#fff;left:calc(50vw + ${x - 667} * ${unit});top:calc(50vh + ${y - 375} * ${unit});width:calc(${side / part} * ${unit});height:calc(${side / part} * ${unit});clip-path:inset(0 ${cut} ${cut} 0 round calc(${radius} * ${unit}))`;
}

/** The pages on show, each in a frame above the app, as a phone lays them. */
const frames = new Map<Name, HTMLIFrameElement>();

/** Opens a page about a Chinese character, and hears what it reports. */
export function openPage(name: Name, query: Record<string, string>, hear: (report: string) => void): void {
  closePage(name);
  const address = pages.find((page) => page.endsWith(`/${name}.html`));
  if (!address) {
    console.info(`There is no page game/hanzi/${name}.html.`);
    return;
  }
  const frame = document.createElement("iframe");
  frame.src = `${address.slice(1)}?${new URLSearchParams(query)}`;
  frame.style.cssText = styleOf(name);
  frame.onload = () => Object.assign(frame.contentWindow!, { [name]: { writeRes: hear } });
  frames.set(name, frame);
  document.body.append(frame);
}

export function closePage(name: Name): void {
  frames.get(name)?.remove();
  frames.delete(name);
}
