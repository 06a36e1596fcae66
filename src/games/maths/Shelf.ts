import { View } from "#platform/view/View";

/** Shows what is on it as large as there is room for, in its middle. */
export class Shelf extends View {
  constructor(
    readonly content: View,
    width: number,
    height: number,
    readonly mostZoom: number,
  ) {
    super();
    this.addChild(content);
    content.pin = { centerX: 0, centerY: 0 };
    this.sized(width, height);
  }

  /** What is free on either side. */
  get margin(): number {
    return (this.width - this.content.width * this.content.zoom) / 2;
  }

  override layout(): void {
    const { width, height } = this.content.box();
    if (width && height)
      this.content.zoom = Math.min(this.mostZoom, this.width / width, this.height / height);
    super.layout();
  }
}
