import type { CompareItem } from "#course/items";
import type { View } from "#platform/view/View";
import type { QuestionRules } from "../QuestionGame";
import { EquationGame } from "./EquationGame";
import type { PictureGroup } from "./PictureGroup";
import { signBetween } from "./signs";

/** A surface with a group of pictures on it. */
export type GroupCard = View & { readonly pictures: PictureGroup };

const AS_MANY = 3;

/** Which group has more, which has fewer, which on the right has as many as the one on the left? */
export abstract class CompareGame extends EquationGame<CompareItem> {
  declare readonly btn_Sound: View;
  /** Two groups to choose from. */
  declare readonly pair: GroupCard[];
  /** A model, and two groups to compare with it. */
  declare readonly trio: GroupCard[];

  protected override readonly rules: QuestionRules = { flashFirst: true };

  protected override ask(item: CompareItem): void {
    const { type, sound, l_data, r_data_1, r_data_2 } = item;
    const sayQuestion = () => this.say(sound);
    this.askAfter(1000, sayQuestion);
    this.question.tap(this.btn_Sound, sayQuestion);

    const groups = type === AS_MANY ? this.trio : this.pair;
    for (const group of [...this.pair, ...this.trio]) group.visible = groups.includes(group);
    const pictures = [item.l_imgs_1, item.r_imgs_1, item.r_imgs_2];
    groups.forEach((group, i) => {
      group.pictures.show(pictures[i]!);
      if (group === this.trio[0]) return;
      const count = [l_data, r_data_1, r_data_2][i]!;
      const other = i === 0 ? r_data_1 : l_data;
      this.hear(group, () => {
        if (signBetween(count, other) === type) this.solved(count, other);
        else this.wrong();
      });
    });
  }

  /** How many the chosen group has, and the one that it was compared with. */
  protected abstract solved(chosen: number, other: number): void;
}
