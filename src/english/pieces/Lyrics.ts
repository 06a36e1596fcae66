import { ease } from "#platform/ease";
import type { Scope } from "#platform/Scope";
import { box, label } from "#platform/view/build";
import { View } from "#platform/view/View";
import { card, fonts, ink, tones } from "#skins/kit";
import { type SongLine, syllablesOf } from "./songLine";

const SIZE = 52;
const SPACE = 15;
const HEIGHT = 124;
const MARGIN = 50;
/** Where the ball touches a syllable, and how high and how long it hops. */
const BALL = { y: -36, hop: 34, ms: 280 };

/** A song's line on a plate. A ball hops onto each syllable as it is sung, and colours it. x and y are its middle. */
export class Lyrics extends View {
  constructor(readonly font: string = fonts.round) {
    super();
  }

  /** Shows the line for as long as the scope lasts. */
  sing({ text, beats }: SongLine, scope: Scope): void {
    const line = this.addChild(new View());
    scope.own(() => line.destroy({ children: true }));
    let width = 0;
    const syllables = syllablesOf(text).map((syllable) => {
      const letters = syllable.trimEnd();
      const view = label(letters, { x: width, y: 12, size: SIZE, font: this.font, color: ink });
      view.anchor(0, 0.5);
      width += view.width + SPACE * (syllable.length - letters.length);
      return view;
    });
    for (const view of syllables) view.x -= width / 2;
    const middles = syllables.map((view) => view.x + view.width / 2);
    const ball = box(24, 24, { x: middles[0], y: BALL.y, center: true, radius: 12, color: tones.pink[1] });
    line.addChild(card(width + 2 * MARGIN, HEIGHT, { tone: "blue", center: true }), ...syllables, ball);

    syllables.forEach((view, i) => {
      scope.after(beats[i]!, () => {
        view.color = tones.pink[1];
      });
      if (i > 0) scope.after(beats[i]! - BALL.ms, () => hop(ball, middles[i]!, scope));
    });
  }
}

function hop(ball: View, x: number, scope: Scope): void {
  scope.move(ball).to({ x }, BALL.ms);
  scope
    .move(ball)
    .to({ y: BALL.y - BALL.hop }, BALL.ms / 2, ease.circOut)
    .to({ y: BALL.y }, BALL.ms / 2, ease.circIn);
}
