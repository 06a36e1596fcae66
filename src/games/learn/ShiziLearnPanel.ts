import { single } from "#core/single";
import type { CharacterLearnItem } from "#course/items";
import { host } from "#platform/host";
import { res } from "#platform/resources/Resources";
import type { Scope } from "#platform/Scope";
import { Skinned } from "#platform/view/Component";
import { ShiziLearnSkin } from "#skins/games/learn";
import { GuidedGame, type GuidedStep } from "./GuidedGame";

const MIDDLE = 667;
/** Between the two words. */
const GAP = 80;
/** How long the strokes are watched, whatever the phone shows. */
const STROKES_MS = 10_000;

/** A character, what it means, how it is written, and two words with it. */
export class ShiziLearnPanel extends Skinned(ShiziLearnSkin, GuidedGame<CharacterLearnItem>) {
  static get Ins(): ShiziLearnPanel {
    return single(ShiziLearnPanel);
  }

  protected override begin(): void {
    // The phone wants a character here, but takes away whichever it shows.
    this.play.own(() => host.send("destroyBihuaWebView", "天"));
    super.begin();
  }

  protected override show(item: CharacterLearnItem): GuidedStep[] {
    const { zi, py, tu, type, ci1, ci2 } = item;
    host.send("bihuaWebView", zi, 0);
    this.py.text = py;
    this.hanzi.text = zi;
    this.strokes.text = zi;
    const scale = item.scale ?? (type === 2 && tu ? 1 : undefined);
    this.picture.show({ ...item, tu: tu || zi, scale });
    this.#showWords(ci1, ci2);
    const steps: GuidedStep[] = [
      { part: this.GP_HZ, voice: `${zi}_mp3` },
      this.#meaning(item),
      {
        // The card itself lies under the phone's page, and takes no touch.
        part: this.pencil,
        at: [0.8, 0.5],
        play: (turn, then) => this.#showStrokes(zi, turn, then),
        steady: true,
      },
      { part: this.GP_Ciyu1, voice: `${ci1}_mp3` },
    ];
    if (ci2) steps.push({ part: this.GP_Ciyu2, voice: `${ci2}_mp3` });
    return steps;
  }

  #showWords(...words: [string, string]): void {
    const places = [this.GP_Ciyu1, this.GP_Ciyu2];
    places.forEach((place, i) => {
      place.show(words[i]!);
      place.visible = words[i] !== "";
    });
    const shown = places.filter(({ visible }) => visible);
    let x = MIDDLE - (shown.reduce((sum, { width }) => sum + width + GAP, 0) - GAP) / 2;
    for (const place of shown) {
      place.x = x + place.width / 2;
      x += place.width + GAP;
    }
  }

  /** The picture speaks a sentence about the character; where none was recorded, the character and its first word. */
  #meaning({ zi, ci1 }: CharacterLearnItem): GuidedStep {
    const part = this.GP_Anim;
    if (res.hasCourseSound(`sz_${zi}_desc`)) return { part, voice: `${zi}_desc_mp3` };
    const word = `${ci1}_mp3`;
    return {
      part,
      voice: word,
      play: (turn, then) => this.say(`${zi}_mp3`, () => turn.after(500, () => this.say(word, then))),
    };
  }

  #showStrokes(zi: string, turn: Scope, then: () => void): void {
    turn.after(200, () => this.say([`${zi}_mp3`, "字笔画顺序_mp3"]));
    turn.after(1000, () => host.send("bihuaWebView", zi, 1));
    turn.after(STROKES_MS, then);
  }
}
