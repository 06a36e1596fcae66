import { stage } from "#platform/stage";

/** The colour that the stage has at a point of the scene, as "r,g,b". */
export function colourAt(x: number, y: number): string {
  const { canvas } = stage.renderer;
  const copy = new OffscreenCanvas(canvas.width, canvas.height).getContext("2d")!;
  stage.draw();
  copy.drawImage(canvas, 0, 0);
  return copy
    .getImageData(x * stage.density, y * stage.density, 1, 1)
    .data.slice(0, 3)
    .join();
}
