/*
 * Shows a crowd of animals for a limited time, then lets the player pick from cards the ones that
 * were in it. A play keeps one herd, with its ground and zoom, while build draws new animals and
 * cards for a level. CrowdGame runs the time to look and calls startDati at its end, where the
 * cards start to take taps against seen.
 */
import { single } from "#core/single";
import { Utils } from "#core/Utils";
import type { LProgress } from "#core/widgets/LProgress";
import { oneOf } from "#platform/chance";
import { Skinned } from "#platform/view/Component";
import { GameAppearSkin } from "#skins/games/brain";
import { CrowdGame } from "./CrowdGame";
import { pictureOf } from "./pictureOf";
import { drawSighting } from "./sightings";

const herds = [
  {
    ground: "farmSimpleBack_jpg",
    names: "chicken dog duck horse mouse pig sheep deer squirrel ostrich peacock".split(" "),
    zoom: 0.7,
  },
  {
    ground: "oceanSimpleBack_jpg",
    names: "fish shark whale crab starfish turtle jellyfish octopus dolphin".split(" "),
    zoom: 0.5,
  },
];

/** Which of these animals were there? */
export class GameAppearPanel extends Skinned(GameAppearSkin, CrowdGame) {
  static get Ins(): GameAppearPanel {
    return single(GameAppearPanel);
  }

  declare readonly L_Progress: LProgress;
  protected override readonly rules = {
    store: "appear",
    levels: 50,
    announces: true,
    praiseMs: 0,
    nextMs: 600,
  };
  /** The animals that the level shows. */
  seen: string[] = [];
  /** Those on the cards. */
  words: string[] = [];
  #herd = herds[0]!;

  protected override begin(): void {
    // The herd is drawn before super.begin(), which goes on to the game itself, because build
    // reads its names and zoom.
    this.#herd = oneOf(herds);
    this.Img_bg.source = this.#herd.ground;
    this.L_Progress.visible = false;
    super.begin();
    this.awaitPictures(this.#herd.names);
  }

  protected override announce(): void {
    this.xiaGroup.visible = false;
    super.announce();
  }

  protected override build(): void {
    const { names, zoom } = this.#herd;
    const { seen, cards } = drawSighting(names);
    this.seen = seen;
    this.words = cards;
    this.showCrowd(seen, () => zoom);
    // The goal is how many cards show a seen animal: with cards pig, dog and duck and a crowd of
    // pig and duck it is 2.
    this.L_Progress.init(cards.filter((name) => seen.includes(name)).length);
    this.cards.forEach((card, i) => {
      card.img.source = pictureOf(cards[i]!);
      card.img.fit(180);
      card.yes.visible = false;
    });
  }

  protected override startDati(): void {
    super.startDati();
    this.L_Progress.visible = true;
    let found = 0;
    this.cards.forEach((card, i) => {
      const touch = this.round.tap(card, () => {
        Utils.btnClickEff(card);
        // A card answers once. Without this a second tap on the same right card would raise found
        // again and pass the level too early.
        touch.stop();
        if (!this.seen.includes(this.words[i]!)) {
          this.flash(false);
          this.fail(1000);
          return;
        }
        card.yes.visible = true;
        found++;
        this.L_Progress.add(found);
        if (found === this.L_Progress.totalStep) this.pass();
      });
    });
  }
}
