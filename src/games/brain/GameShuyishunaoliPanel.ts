/*
 * Shows a crowd of figures, then asks how many of one kind there were. build() keeps the drawn
 * crowd, and showCrowd() starts the time to look: 45 seconds in level 3, and 20 from level 8 on.
 * When it is over, startDati() shows the figure in question and puts one possible number on each
 * tile.
 */
import { single } from "#core/single";
import { Utils } from "#core/Utils";
import { Skinned } from "#platform/view/Component";
import { GameShuyishunaoliSkin } from "#skins/games/brain";
import { groundOf } from "./BrainGame";
import { CrowdGame } from "./CrowdGame";
import { type Crowd, drawCrowd } from "./crowds";

/** The goose is drawn larger than the others. */
const zoomOf = (name: string) => (name === "e" ? 0.4 : 0.6);

/** How many of these were in the crowd? */
export class GameShuyishunaoliPanel extends Skinned(GameShuyishunaoliSkin, CrowdGame) {
  static get Ins(): GameShuyishunaoliPanel {
    return single(GameShuyishunaoliPanel);
  }

  protected override readonly rules = {
    store: "shuliang",
    levels: 30,
    praiseMs: 0,
    nextMs: 1000,
  };
  crowd?: Crowd;

  protected override build(level: number): void {
    this.crowd = drawCrowd(level);
    this.Img_bg.source = groundOf(level);
    this.showCrowd(this.crowd.figures, zoomOf);
  }

  protected override startDati(): void {
    super.startDati();
    // build() has set the crowd before the clock can lead here.
    const { asked, answer, choose } = this.crowd!;
    this.aniGroupQuestion.destroyChildren();
    Utils.playDb(asked, this.aniGroupQuestion, { motion: "idle", scaleX: zoomOf(asked) });
    this.choose.forEach((tile, i) => {
      tile.value = choose[i]!;
      tile.draw(false);
      this.round.tap(tile, () => {
        if (tile.value !== answer) {
          // The round ends at once, so that no other tile is taken as a second answer.
          this.round.end();
          this.L_Blood.sub();
          this.flash(false);
          return;
        }
        this.splashEffectFun(tile);
        tile.draw(true);
        this.pass();
      });
    });
  }
}
