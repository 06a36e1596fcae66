import { Scroller } from "#platform/view/Scroller";
import { View } from "#platform/view/View";

/** So wide that a button is cut by the screen's edge, which shows that there are more. */
const GAP = 56;
const MARGIN = 60;

/** Buttons in one row, which a finger drags. */
export class Strip extends Scroller {
  constructor() {
    super(new View(), { horizontal: true });
  }

  show(buttons: View[]): void {
    const pitch = buttons[0]!.width + GAP;
    buttons.forEach((button, i) => {
      button.position.set(MARGIN + i * pitch + button.width / 2, this.height / 2);
    });
    this.content.addChild(...buttons);
    this.content.width = 2 * MARGIN + buttons.length * pitch - GAP;
    this.content.height = this.height;
  }
}
