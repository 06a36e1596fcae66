import { hear } from "#core/buses";
import { GameBase } from "#core/GameBase";
import { SoundManager } from "#core/SoundManager";
import { single } from "#core/single";
import { speak } from "#core/speak";
import type { CharacterWriteItem } from "#course/items";
import { host } from "#platform/host";
import { Scope } from "#platform/Scope";
import { Skinned } from "#platform/view/Component";
import { WriteHanziSkin } from "#skins/games/writeHanzi";

const WIN_MS = 1000;
/** After the last stroke: the character is said again, then the child may go on. */
const [SAY_MS, GO_ON_MS] = [1000, 1500];

/** Write characters stroke by stroke, on a sheet that the phone lays over the game. */
export class WriteHanziPanel extends Skinned(WriteHanziSkin, GameBase<CharacterWriteItem>) {
  static get Ins(): WriteHanziPanel {
    return single(WriteHanziPanel);
  }

  #items: CharacterWriteItem[] = [];
  #index = -1;
  /** Lasts from one character to the next. */
  #turn = new Scope();

  protected override initData(): void {
    this.#items = this.take("items", []);
  }

  protected override initUI(): void {
    const background = this.take("bg", "");
    if (background) this.Img_bg.source = background;
  }

  protected override addEvents(): void {
    super.addEvents();
    this.play.tap(this.Img_Next, () => this.next());
    this.play.tap(this.writeAgainBtn, () => this.writeAgain());
    hear(this.play, "updateWriteBishun", (stroke) => this.#chimeIn(`${stroke}_write_mp3`));
    hear(this.play, "updateWriteRes", () => this.#written());
  }

  protected override begin(): void {
    // The phone wants a character here, but takes away whichever it shows.
    this.play.own(() => host.send("destroyWriteWebView", "天"));
    this.#index = -1;
    this.next();
  }

  /** The next character, or the end. */
  protected next(): void {
    this.#turn.end();
    this.#turn = this.play.child();
    this.#index++;
    this.#offer(false);
    if (!this.#zi) {
      this.winAfter(WIN_MS);
      return;
    }
    this.character.text = this.#zi;
    this.say(["请按笔画顺序将_mp3", `${this.#zi}_mp3`, "字写出来_mp3"]);
    host.send("writeWebView", this.#zi);
  }

  protected writeAgain(): void {
    SoundManager.playClickSound();
    host.send("writeWebView", this.#zi);
  }

  get #zi(): string {
    return this.#items[this.#index]?.zi ?? "";
  }

  #written(): void {
    if (!this.#zi) return;
    if (this.#index >= this.#items.length - 1) this.secureWin();
    this.#turn.after(SAY_MS, () => this.#chimeIn(`${this.#zi}_mp3`));
    this.#turn.after(GO_ON_MS, () => this.#offer(true));
  }

  /** Speaks at once, and lets finish whatever is being said. */
  #chimeIn(key: string): void {
    speak(this.#turn, key);
  }

  #offer(shown: boolean): void {
    this.Img_Next.visible = shown;
    this.writeAgainBtn.visible = shown;
  }
}
