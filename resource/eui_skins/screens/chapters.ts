import { group, image } from "../../../src/platform/view/build";
import { Scroller } from "../../../src/platform/view/Scroller";
import { note, skin } from "../../../src/platform/view/skin";
import { background, closeButton, scene, title } from "../kit";

/** A lesson's picture or title above a strip of chapters that a finger moves. */
export const ChapterListSkin = skin(() => {
  const Img_bg = background("dsbg02_png");
  const lessonIcon = image("", { x: 667, y: 150, center: true });
  const lessonTitle = title("", { x: 667, y: 150, center: true, size: 76, tone: "orange", atMost: 900 });
  const chapsContainer = group({});
  const strip = new Scroller(chapsContainer, { horizontal: true });
  strip.height = 340;
  const GP_Content = group({ y: 280, width: 1334, height: 340 }, note(strip));
  scene(lessonIcon, lessonTitle, GP_Content);
  const btn_Close = closeButton();
  return { Img_bg, lessonIcon, lessonTitle, chapsContainer, strip, GP_Content, btn_Close };
});
