/*
 * Builds two screens for choosing a chapter: one moves the chapters sideways in a scroller, the
 * other shows them in a scaled group beside a badge with a sound button. In both, chapsContainer
 * starts empty and is returned so that its user can fill it.
 */
import { group, image } from "#platform/view/build";
import { Scroller } from "#platform/view/Scroller";
import { note, skin } from "#platform/view/skin";
import { decorations } from "../games/decorations";
import { background, card, closeButton, scene, soundButton, title } from "../kit";

/** A lesson's picture or title above a strip of chapters that a finger moves. */
export const ChapterListSkin = skin(() => {
  const Img_bg = background("dsbg02_png");
  // Picture and title start empty and share one centre, so filling both would lay one over the
  // other.
  const lessonIcon = image("", { x: 667, y: 150, center: true });
  const lessonTitle = title("", { x: 667, y: 150, center: true, size: 100, tone: "orange", atMost: 900 });
  const chapsContainer = group({});
  const strip = new Scroller(chapsContainer, { horizontal: true });
  // The same 340 as GP_Content below, so that the strip fills its group's height; change both
  // together.
  strip.height = 340;
  const GP_Content = group({ y: 280, width: 1334, height: 340 }, note(strip));
  scene(lessonIcon, lessonTitle, GP_Content);
  const btn_Close = closeButton();
  return { Img_bg, lessonIcon, lessonTitle, chapsContainer, strip, GP_Content, btn_Close };
});

/** What the lesson teaches, large, and beside it the chapters in two rows. */
export const LessonSkin = skin(() => {
  background("launchBg_png");
  const Img_Yun1 = image("yun1_png", { x: 330, y: 20 });
  const Img_Yun2 = image("yun2_png", { x: 900, y: 66 });
  const living = decorations();
  // Its 200 leave 20 free on each side of the 240 card.
  const GP_Py = group({ x: 20, y: 20, width: 200, height: 200 });
  const badge = group(
    { x: 160, y: 330, width: 240, height: 240, center: true },
    card(240, 240, { radius: 60 }),
    GP_Py,
    soundButton({ x: 208, y: 208, size: 64 }),
  );
  const chapsContainer = group({ x: 258, y: 30, zoom: 0.86 });
  scene(Img_Yun1, Img_Yun2, ...Object.values(living), badge, chapsContainer);
  return { ...living, Img_Yun1, Img_Yun2, GP_Py, badge, chapsContainer, btn_Close: closeButton() };
});
