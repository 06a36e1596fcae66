/*
 * Builds the page of a chapter: two lines of chalk on a board, a strip of lessons along the lower
 * edge, and the close button. The backdrop is made first, so that it stays behind the rest.
 */
import { Strip } from "#english/chapters/Strip";
import { group, label, part } from "#platform/view/build";
import { skin } from "#platform/view/skin";
import { closeButton, fonts, scene } from "../kit";
import { backdrop } from "./frame";

/** A blackboard with the chapter's name hangs over the strip of its lessons. */
export const CategorySkin = skin(() => {
  const back = backdrop();
  const chalk = { center: true, font: fonts.title };
  // The font after the spread replaces that of chalk. In the scene this line stands at 165 - 56 =
  // 109, the topic at 195.
  const chapterName = label("", { ...chalk, y: -56, size: 46, font: fonts.round, color: "#ffffff" });
  const topicName = label("", { ...chalk, y: 30, size: 88, color: "#fff600" });
  const writing = group({}, chapterName, topicName);
  const heiBanDongHua = group({ x: 667, y: 165 }, writing);
  scene(heiBanDongHua);
  const strip = part(new Strip(), { width: 1334, height: 380, pin: { left: 0, bottom: 70 } });
  return { ...back, heiBanDongHua, writing, chapterName, topicName, strip, closeBtn: closeButton() };
});
