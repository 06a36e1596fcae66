/*
 * Fills in the steps that the shared find-all game leaves open, with characters as the cards. The
 * names come from the question item, and a card is asked for when its name equals the question's
 * character.
 */
import { single } from "#core/single";
import type { CharacterSearchItem } from "#course/items";
import { Skinned } from "#platform/view/Component";
import { type CharacterKey, GameHanzichazhaoSkin } from "#skins/games/characters";
import { FindAllGame } from "../shared/FindAllGame";

/** Find a character wherever it stands. */
export class GameHanzichazhaoPanel extends Skinned(
  GameHanzichazhaoSkin,
  FindAllGame<CharacterSearchItem, CharacterKey>,
) {
  static get Ins(): GameHanzichazhaoPanel {
    return single(GameHanzichazhaoPanel);
  }

  protected override readonly rules = { shuffles: true, winMs: 1000 };

  protected override namesOf({ lables }: CharacterSearchItem): string[] {
    return lables;
  }

  protected override isAsked(name: string): boolean {
    return name === this.item.question;
  }

  protected override showCard({ text }: CharacterKey, name: string): void {
    text.text = name;
  }

  /**
   * Shows the character and returns the name of its voice, made from the character itself.
   */
  protected override showAsked({ question }: CharacterSearchItem): string {
    this.questionLab.text = question;
    return `${question}_mp3`;
  }

  protected override touched(name: string, isRight: boolean): void {
    // The flash is for a right touch, but the name is said either way.
    if (isRight) this.flash(true);
    this.sayTouched(name);
  }
}
