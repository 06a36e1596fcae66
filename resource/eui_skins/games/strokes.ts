import { SHEET } from "#games/shared/tracing/writing";
import { group, image, part } from "#platform/view/build";
import { Shape } from "#platform/view/Shape";
import { skin } from "#platform/view/skin";
import { card } from "../kit";

/** A sheet of a copybook. The strokes and, above them all, their marks are measured from its middle. */
export const StrokeCardSkin = skin(() => {
  const { width, height } = SHEET;
  card(width, height, { tone: "blue", radius: 56 });
  const guides = part(new Shape());
  const edge = part(new Shape());
  const GP_Letter = group({});
  const GP_Marks = group({});
  group({ x: width / 2, y: height / 2 }, guides, edge, GP_Letter, GP_Marks);
  return { guides, edge, GP_Letter, GP_Marks };
});

/** The colour shows only where the stroke is. */
export const StrokeStepSkin = skin(() => {
  const bg = part(new Shape());
  const clip = part(new Shape());
  const fill = part(new Shape());
  fill.mask = clip.draw;
  const Img_StartPoint = image("", { center: true });
  const Img_EndPoint = image("", { center: true });
  // It points with the tip of its finger.
  const Img_Finger = image("finger_png", { angle: 50 });
  Img_Finger.anchor(0.07, 0.39);
  const marks = group({}, Img_StartPoint, Img_EndPoint, Img_Finger);
  return { bg, clip, fill, marks, Img_StartPoint, Img_EndPoint, Img_Finger };
});
