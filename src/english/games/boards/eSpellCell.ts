import { box, image, label } from "#platform/view/build";
import { View } from "#platform/view/View";
import { fonts, tones } from "#skins/kit";

/** A tile with its letter, or the empty slot that waits for that letter. x and y are its middle. */
export class eSpellCell extends View {
  static readonly SIZE = 130;

  constructor(
    readonly letter: string,
    type: "tile" | "slot",
  ) {
    super();
    const { SIZE } = eSpellCell;
    if (type === "tile") {
      const look = { size: 96, font: fonts.letters, color: "#a85a00", center: true };
      this.addChild(
        image("kuang03_png", { fit: SIZE }),
        label(letter, { x: SIZE / 2, y: SIZE / 2 - 8, ...look }),
      );
    } else {
      this.addChild(
        box(SIZE, SIZE, { color: "#dfe7f5", radius: 28, border: { color: tones.blue[0], width: 5 } }),
      );
    }
    this.sized(SIZE).anchor();
  }
}
