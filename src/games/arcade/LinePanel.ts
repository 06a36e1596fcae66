import { SoundManager } from "#core/SoundManager";
import { single } from "#core/single";
import { speak, whenSaid } from "#core/speak";
import { Utils } from "#core/Utils";
import { DBCenter } from "#course/DBCenter";
import type { LineItem } from "#course/records";
import { ease } from "#platform/ease";
import { Scope } from "#platform/Scope";
import { Skinned } from "#platform/view/Component";
import { GameLineSkin } from "#skins/games/halves";
import { RatedGame } from "../RatedGame";
import { joinedWord } from "./halves";
import { LineCell } from "./LineCell";
import { LineCore } from "./LineCore";

/** How long a word is shown, and from its last half to the stars. */
const SHOWN_MS = 3000;
const WIN_MS = 3500;

/** Words are cut in two: join each beginning with its end. */
export class LinePanel extends Skinned(GameLineSkin, RatedGame<LineItem>) {
  static get Ins(): LinePanel {
    return single(LinePanel);
  }

  protected override readonly rules = { music: "bgm_12_mp3", grounds: ["dsbg02_png"] };
  core!: LineCore;
  /** Ends when another word is shown, or another half is named. */
  #word = new Scope();

  protected override initUI(): void {
    super.initUI();
    this.GP_Mask.visible = false;
    // The word is looked at; nothing below it is touched.
    this.GP_Mask.touchable = true;
    const turning = Utils.rotate(this.Img_Guang, 2000, true);
    this.scope.own(() => turning.stop());
  }

  protected override begin(): void {
    super.begin();
    this.GP_Content.destroyChildren();
    const columns = [this.#deal(this.take("left", []), true), this.#deal(this.take("right", []), false)];
    this.core = new LineCore(this._items, columns, this.lines, this.play, {
      touched: ({ Data }, isChosen) => {
        SoundManager.playEffect("touch_mp3");
        if (!isChosen) return;
        this.#word.end();
        this.say(Data.sound);
      },
      joined: (one, other) => {
        SoundManager.playEffect("buling_mp3");
        this.#showWord(joinedWord(this._items, one.Data, other.Data)!);
        if (columns[0]!.every(({ status }) => status === "joined")) this.winAfter(WIN_MS);
      },
      failed: () => {
        this.flash(false);
        this.L_Blood.sub();
      },
    });
  }

  /** Puts the halves below each other, in random order. */
  #deal(halves: LineItem[], isLeft: boolean): LineCell[] {
    const { width, height } = this.GP_Content;
    const step = height / halves.length;
    return Utils.shuffle([...halves]).map((half, i) => {
      const card = new LineCell(half, isLeft);
      card.position.set(isLeft ? card.width / 2 : width - card.width / 2, (i + 0.5) * step);
      this.GP_Content.addChild(card);
      return card;
    });
  }

  /** Shows and says a whole word. */
  #showWord({ text, hz = "" }: LineItem): void {
    const course = DBCenter.CurentProject;
    const hasPicture = course === "zm";
    this.IMG_word.source = hasPicture ? `${text}_png` : "";
    this.IMG_word.fit(190);
    this.LB_Py.text = text;
    this.LB_Py.size = hasPicture ? 130 : 190;
    this.LB_Py.y = hasPicture ? 90 : 0;
    this.LB_Hz.text = course === "sz" ? text : hz;
    const voice = `${course === "py" ? hz : text}_mp3`;
    SoundManager.loadSound(voice);
    this.#word.end();
    const word = this.play.child();
    this.#word = word;
    // The second half may still be naming itself, or its voice be on its way.
    whenSaid(
      word,
      () => this.isSpeaking,
      () => {
        this.hush();
        speak(word, voice);
      },
    );
    this.GP_Mask.visible = true;
    this.GP_Mask.alpha = 0;
    word
      .move(this.GP_Mask)
      .to({ alpha: 1 }, 200, ease.sineOut)
      .wait(SHOWN_MS - 200)
      .call(() => {
        this.GP_Mask.visible = false;
      });
  }
}
