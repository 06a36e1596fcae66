import { download, Refused } from "#platform/http";
import { zi } from "./query";
import type { Hanzi } from "./StrokeView";

/** How long a page rests before it asks again for what couldn't be had. */
const REST_MS = 2000;

/** How characters are written. Each has a file of its own (see art/strokes), and a page fetches only the one it shows. */
export const hanziArray: Record<string, Hanzi> = {};

window.hanziArray = hanziArray;

/** The table, once it has the character asked for, or there is no such character. */
export const filled = fill().then(() => hanziArray);

async function fill(): Promise<void> {
  if ([...zi].length !== 1) return;
  try {
    const address = `../../resource/assets/strokes/${encodeURIComponent(zi)}.json`;
    const file = await download(address, { tries: 4 });
    hanziArray[zi] = JSON.parse(await file.text());
  } catch (error) {
    if (error instanceof Refused && error.status === 404) return;
    await new Promise((go) => setTimeout(go, REST_MS));
    return fill();
  }
}
