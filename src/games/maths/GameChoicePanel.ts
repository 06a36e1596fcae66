/*
 * Shows an item's pictures above a set of number keys and goes on as soon as the right key is
 * touched, without a blackboard. The keys outlive a question: ask takes as many as there are
 * choices, and offer then gives them new values.
 */
import { FLASH_MS } from "#core/PassTips";
import { single } from "#core/single";
import type { ChoiceItem } from "#course/items";
import { Skinned } from "#platform/view/Component";
import { Picture } from "#platform/view/Picture";
import { choiceColors, GameChoiceSkin } from "#skins/games/choice";
import { ChoiceGame } from "./ChoiceGame";
import { DigitKey } from "./DigitKey";
import { numberRules } from "./rules";

/** Things of several kinds, and how many they are together. */
export class GameChoicePanel extends Skinned(GameChoiceSkin, ChoiceGame<ChoiceItem>) {
  static get Ins(): GameChoicePanel {
    return single(GameChoicePanel);
  }

  protected override readonly rules = { music: numberRules.music, scenery: true };
  readonly #keys: DigitKey[] = [];

  protected override ask({ id, sound, imgs, ind, type }: ChoiceItem): void {
    // A key is made when its place is first needed and used again later. Its colours belong to the
    // place, while offer deals out the values in random order.
    const keys = ind.map((_, i) => {
      this.#keys[i] ??= new DigitKey(choiceColors(i));
      return this.#keys[i];
    });
    // The style has to be set before offer, which draws the numerals straight away.
    for (const key of keys) key.type = type;
    this.PL_Content.fill(...imgs.map((img) => new Picture(img)));
    this.PL_Item.removeChildren();
    this.PL_Item.fill(...keys);
    // Their middles stay where they are.
    for (const row of [this.PL_Content, this.PL_Item]) row.anchor();
    // The second half of a double tap isn't meant for this question.
    if (!this.isFirst) this.question.rest(this.PL_Item, FLASH_MS);
    this.say(sound);
    // The item's id is also its answer, the number of things shown.
    this.offer(
      ind,
      Number(id),
      () => {
        this.right();
        this.next();
      },
      keys,
    );
  }
}
