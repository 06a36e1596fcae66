/** Only the names: a page is opened in its frame. */
const pages = Object.keys(import.meta.glob("/game/hanzi/*.html"));

type Name = "bihua" | "write";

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
  frame.style.cssText =
    "position:fixed;inset:0;margin:auto;width:70vmin;height:70vmin;border:0;border-radius:4vmin;background:#fff";
  frame.onload = () => Object.assign(frame.contentWindow!, { [name]: { writeRes: hear } });
  frames.set(name, frame);
  document.body.append(frame);
}

export function closePage(name: Name): void {
  frames.get(name)?.remove();
  frames.delete(name);
}
