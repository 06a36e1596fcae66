/*
 * Shows a picture and lets the child put the characters of its word into boxes. Each question
 * builds its tiles anew, and the shared building code reports progress through a callback. Once
 * the word is whole, the question closes, the word is spoken and the step is counted before the
 * next one comes.
 */
import { single } from "#core/single";
import { Utils } from "#core/Utils";
import type { WordBuildItem } from "#course/items";
import { Skinned } from "#platform/view/Component";
import { GameKantupinciSkin } from "#skins/games/characters";
import { type LetterTile, letterTile } from "#skins/games/letterTile";
import { fonts } from "#skins/kit";
import { QuestionGame } from "../QuestionGame";
import { letBuild, lineUp } from "../shared/wordBuilding";
import { offered } from "./offered";

/**
 * Takes the plate first and returns a function of the character alone, so it can be given to map,
 * whose index is then ignored.
 */
const tile = (plate: number) => (character: string) =>
  letterTile(character, plate, { font: fonts.characters, size: 100 });

/** Build the word for a picture from its characters. */
export class KantupinciPanel extends Skinned(GameKantupinciSkin, QuestionGame<WordBuildItem>) {
  static get Ins(): KantupinciPanel {
    return single(KantupinciPanel);
  }

  protected override readonly rules = { winMs: 1000 };
  /** The characters to choose from, and the boxes of the word in its order. */
  pieces: LetterTile[] = [];
  boxes: LetterTile[] = [];

  protected override initData(): void {
    super.initData();
    this.lives = 0;
    this.seconds = this.take("time", 0);
  }

  protected override ask(item: WordBuildItem): void {
    this.GP_Content.destroyChildren();
    // An item without a picture name of its own uses the word as that name.
    this.GP_Anim.show({ ...item, tu: item.tu ?? item.ci });
    // Spreading the string splits it by code points, so a rare character that takes two UTF-16
    // units still gets one box.
    this.boxes = [...item.ci].map(tile(1));
    this.pieces = Utils.shuffle(offered(item)).map(tile(3));
    lineUp(this.boxes, this.GP_Content, 420, 60);
    lineUp(this.pieces, this.GP_Content, 130, 120);
    letBuild(this.pieces, this.boxes, this.question, (isWhole) => {
      this.flash(true);
      if (!isWhole) return;
      // The delays below belong to the play scope, so ending the question stops the building but
      // not them.
      this.question.end();
      this.play.after(600, () => this.say(`${item.ci}_mp3`));
      this.play.after(3000, () => this.countStep());
      this.nextAfter(3000);
    });
  }

  protected override onEnd(): void {
    // Without a clock nothing can be lost.
    this.player!.StarLevel = this.seconds > 0 ? this.L_Timer.getStarLevel() : 3;
  }
}
