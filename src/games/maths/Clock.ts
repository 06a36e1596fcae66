/*
 * Draws a clock face in proportion to one size and turns two hands on it. The layers are stacked
 * in the constructor: the face, the hands, the numerals over them so that they stay readable, and
 * the pin on top.
 */
import { Label } from "#platform/view/Label";
import { Shape } from "#platform/view/Shape";
import { View } from "#platform/view/View";
import { fonts, ink, tones } from "#skins/kit";

/** A clock face. Its hands point to 12 at an angle of 0. */
export class Clock extends View {
  readonly shizhen: Shape;
  readonly fenzhen: Shape;

  constructor(readonly size: number) {
    super();
    this.sized(size);
    this.shizhen = this.#hand(0.24, 0.05, tones.pink[1]);
    this.fenzhen = this.#hand(0.425, 0.034, tones.blue[1]);
    this.addChild(this.#face(), this.shizhen, this.fenzhen, ...this.#numerals(), this.#pin());
  }

  /**
   * Both values are degrees clockwise from 12, not hours and minutes: 210 and 0 show seven
   * o'clock.
   */
  set(hour: number, minute: number): void {
    this.shizhen.angle = hour;
    this.fenzhen.angle = minute;
  }

  /**
   * A point at a share of the size from the middle, by an angle clockwise from 12. As y grows
   * downwards, the cosine is taken away: 0.325 at 90 degrees gives 0.825 and 0.5 of the size, the
   * place of the 3.
   */
  #at(way: number, angle: number): [x: number, y: number] {
    const turn = (angle * Math.PI) / 180;
    return [this.size * (0.5 + way * Math.sin(turn)), this.size * (0.5 - way * Math.cos(turn))];
  }

  #face(): Shape {
    const { size } = this;
    const face = new Shape();
    const disc = (radius: number, color: string) =>
      face.draw.circle(size / 2, size / 2, size * radius).fill(color);
    disc(0.5, tones.orange[1]);
    // The smaller white disc covers the coloured one except for a rim of 0.05 of the size.
    disc(0.45, "#ffffff");
    for (let minute = 0; minute < 60; minute++) {
      // Marks are 6 degrees apart, and those at a numeral start further in and are thicker.
      const isFive = minute % 5 === 0;
      face.draw
        .moveTo(...this.#at(isFive ? 0.405 : 0.42, minute * 6))
        .lineTo(...this.#at(0.435, minute * 6))
        .stroke({ color: ink, width: size * (isFive ? 0.012 : 0.005), cap: "round" });
    }
    return face;
  }

  #numerals(): Label[] {
    return Array.from({ length: 12 }, (_, i) => {
      const numeral = new Label(i + 1, { size: this.size * 0.115, font: fonts.round, color: ink }).anchor();
      numeral.position.set(...this.#at(0.325, (i + 1) * 30));
      return numeral;
    });
  }

  #hand(length: number, width: number, color: string): Shape {
    const { size } = this;
    const hand = new Shape();
    // Pointed, so that it shows one mark and hides little of a numeral.
    const [half, tip] = [(width * size) / 2, -length * size];
    // The hand is drawn around its own origin with the tip at a negative y. So it points up at an
    // angle of 0 and turns about its broad end, which is then set on the middle of the face.
    hand.draw.poly([-half, 0, -half, tip * 0.55, 0, tip, half, tip * 0.55, half, 0]).fill(color);
    hand.draw.stroke({ color, width: size * 0.006, join: "round" });
    hand.position.set(size / 2);
    return hand;
  }

  #pin(): Shape {
    const pin = new Shape();
    pin.draw.circle(this.size / 2, this.size / 2, this.size * 0.035).fill(ink);
    return pin;
  }
}
