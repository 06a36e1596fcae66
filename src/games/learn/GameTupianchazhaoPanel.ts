/*
 * Fills in the hooks of a find-all game for pictures: which names go on the cards, which of them
 * count as right, how a card and the question are drawn, and what is heard. The hooks read the
 * current item or their arguments and keep nothing between calls. showAsked both draws the
 * question and returns the name of its clip.
 */
import { single } from "#core/single";
import { DBCenter } from "#course/DBCenter";
import type { PictureSearchItem } from "#course/items";
import { Skinned } from "#platform/view/Component";
import { GameTupianchazhaoSkin, type PictureKey } from "#skins/games/search";
import { FindAllGame } from "../shared/FindAllGame";

/** Find all pictures of one kind. */
export class GameTupianchazhaoPanel extends Skinned(
  GameTupianchazhaoSkin,
  FindAllGame<PictureSearchItem, PictureKey>,
) {
  static get Ins(): GameTupianchazhaoPanel {
    return single(GameTupianchazhaoPanel);
  }

  protected override readonly rules = { music: "bgm_12_mp3", shuffles: true, winMs: 1000, fresh: true };

  protected override namesOf(item: PictureSearchItem): string[] {
    return item.imgs;
  }

  protected override isAsked(name: string): boolean {
    // Goes by name, so two cards with the same name are both right or both wrong.
    return this.item.answer.includes(name);
  }

  protected override showCard({ picture }: PictureKey, name: string): void {
    picture.source = `${name}_png`;
    picture.fit(150);
  }

  protected override showAsked({ questionImg, question, questionSound }: PictureSearchItem): string {
    this.questionImg.source = `${questionImg}_png`;
    this.questionImg.fit(220);
    // Outside "sx" the question is asked with the same clip that touched plays after a right card.
    const name = DBCenter.CurentProject === "sx" ? question : questionSound;
    return `${name}_mp3`;
  }

  protected override touched(_name: string, isRight: boolean): void {
    if (isRight) this.sayTouched(this.item.questionSound);
  }
}
