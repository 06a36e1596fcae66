import { swell } from "#games/shared/motions";
import { Skinned } from "#platform/view/Component";
import { ShopSkin } from "#skins/english/shop";
import type { Turn } from "../games/dialogue/Cast";
import { ScenePage } from "../ScenePage";
import { line } from "../sentences";

const SLIDE_MS = 4200;
/** From the customer's arrival to its wish. */
const WISH_MS = 3000;

/** The tiger comes to its counter and offers help, again when tapped; the lion comes in and asks for apples. */
export class GameSceneDialoguePage extends Skinned(ShopSkin, ScenePage) {
  protected init(): void {
    const { cast, scope } = this;
    const [tiger, lion] = cast.speakers;
    const offer = { speaker: tiger!, line: line("can I help you") };
    const wish = { speaker: lion!, line: line("May I have some apples") };
    cast.enter(["tiger", "lion"], scope);
    scope.tap(offer.speaker, () => this.#say(offer));
    scope.move(offer.speaker).to({ x: 300 }, SLIDE_MS);
    scope.move(wish.speaker).to({ x: 1030 }, SLIDE_MS);
    scope.after(SLIDE_MS, () => {
      cast.finger.pointAt(offer.speaker, scope, { x: 70, y: 0 });
      this.#say(offer);
    });
    scope.after(SLIDE_MS + WISH_MS, () => this.#say(wish));
  }

  #say(turn: Turn): void {
    swell(this.backImg, this.scope, 1.2);
    this.cast.say(turn, () => this.cast.bubble.hide());
  }
}
