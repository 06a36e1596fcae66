import { download } from "#platform/http";
import { zi } from "./query";
import type { Hanzi } from "./StrokeView";

/** How characters are written. Each has a file of its own (see art/strokes), and a page fetches only the one it shows. */
export const hanziArray: Record<string, Hanzi> = {};

window.hanziArray = hanziArray;

/** The table, once it has the character asked for; one that can't be had stays out. */
export const filled = fill().then(
  () => hanziArray,
  () => hanziArray,
);

async function fill(): Promise<void> {
  if ([...zi].length !== 1) return;
  const file = await download(`../../resource/assets/strokes/${encodeURIComponent(zi)}.json`);
  hanziArray[zi] = JSON.parse(await file.text());
}
