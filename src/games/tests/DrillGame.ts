import { GameBase } from "#core/GameBase";
import { Utils } from "#core/Utils";
import { Scope } from "#platform/Scope";
import { stage } from "#platform/stage";
import type { Label } from "#platform/view/Label";
import type { Picture } from "#platform/view/Picture";
import type { View } from "#platform/view/View";
import { homes, openHome } from "#screens/homes";
import type { DrillTab } from "#skins/games/drill";
import type { Tally } from "./Tally";
import type { Task } from "./tasks";

const MOST_MS = 900_000;
/** An answer is marked for so long; meanwhile the keys rest. */
const MARK_MS = 600;

/** Tasks that are solved on a keypad, with tabs that choose them. Nothing is kept of how it went. */
export abstract class DrillGame<Shown> extends GameBase {
  declare readonly btn_Close: View;
  declare readonly tabs: DrillTab[];
  declare readonly titleLabel: Label;
  declare readonly test: View;
  declare readonly testRes: Tally;
  declare readonly resLabel: Label;
  declare readonly resImg: Picture;
  declare readonly tixu: Label;
  declare readonly keys: View;
  declare readonly digits: View[];
  declare readonly cancelKey: View;
  declare readonly confirmKey: View;
  declare readonly confirmSign: Picture;

  /** "vireo" leads back to the Vireo home. */
  pageFrom = "";
  /** The task on show; none once the run is over. */
  task?: Task<Shown>;

  protected tasks: Task<Shown>[] = [];
  /** What the answer is after it has been wiped. */
  protected readonly wiped: string = "?";
  #tab = 0;
  #at = 0;
  #right = 0;
  /** What ends with the run; the last voice may go on. */
  #run = new Scope();

  protected abstract draw(tab: number): Task<Shown>[];
  protected abstract show(shown: Shown): void;

  protected override addEvents(): void {
    this.scope.tap(this.btn_Close, () => this.clickClose());
    this.tabs.forEach((tab, i) => {
      this.#press(tab, () => {
        this.#tab = i;
        this.startTest();
      });
    });
    this.digits.forEach((key, digit) => {
      this.#answerBy(key, () => this.#type(digit));
    });
    this.#answerBy(this.cancelKey, () => {
      this.resLabel.text = this.wiped;
    });
    this.#answerBy(this.confirmKey, () => this.#handIn());
  }

  protected override begin(): void {
    this.startTest();
  }

  startTest(): void {
    this.play.end();
    this.play = this.scope.child();
    this.#run = this.play.child();
    this.#run.after(MOST_MS, () => this.#finish());
    this.tabs.forEach(({ img, txt }, i) => {
      const isChosen = i === this.#tab;
      img.source = isChosen ? "jsq_button_blue_bg_png" : "jsq_button_blue_light_bg_png";
      txt.color = isChosen ? "#ffffff" : "#1a69bb";
      if (isChosen) this.titleLabel.text = txt.text;
    });
    this.tasks = Utils.shuffle(this.draw(this.#tab));
    this.#right = 0;
    this.#turnTo(this.test, "key_done_png");
    this.#ask(0);
  }

  #ask(at: number): void {
    this.#at = at;
    this.task = this.tasks[at];
    this.resImg.visible = false;
    if (!this.task) {
      this.#finish();
      return;
    }
    this.show(this.task.shown);
    this.resLabel.text = "?";
    this.tixu.text = `第${at + 1}/${this.tasks.length}题 对${this.#right}题 错${at - this.#right}题`;
  }

  get #entry(): string {
    return this.resLabel.text.replace("?", "");
  }

  #type(digit: number): void {
    this.resLabel.text = `${this.#entry}${digit}`.replace(/^0+(?=\d)/, "");
  }

  #handIn(): void {
    if (!this.task || !this.#entry) return;
    const isRight = Number(this.#entry) === this.task.answer;
    if (isRight) this.#right++;
    this.#run.rest(this.keys, MARK_MS);
    this.resImg.source = isRight ? "true1_png" : "false2_png";
    this.resImg.fit(84);
    this.resImg.zoom = 0;
    this.resImg.visible = true;
    this.#run.move(this.resImg).to({ zoom: 1 }, 100);
    this.say(isRight ? "答对了_mp3" : "答错了_mp3");
    this.#run.after(MARK_MS, () => this.#ask(this.#at + 1));
  }

  /** Shows the result. What was never answered counts as wrong, and any key starts anew. */
  #finish(): void {
    this.#run.end();
    this.task = undefined;
    this.testRes.show({ rightNum: this.#right, timuNum: this.tasks.length });
    this.#turnTo(this.testRes, "again_icon_png");
    stage.secondTap.ignore();
    // A last touch that comes too late isn't meant for the next run.
    this.play.rest(this.keys, MARK_MS);
  }

  #turnTo(page: View, sign: string): void {
    this.resImg.visible = false;
    for (const one of [this.test, this.testRes]) one.visible = one === page;
    this.tixu.visible = page === this.test;
    this.confirmSign.source = sign;
    this.confirmSign.fit(84);
  }

  /** Of all keys, only those that wipe the answer and hand it in pulse. */
  #press(key: View, run: () => void): void {
    const pulses = key === this.cancelKey || key === this.confirmKey;
    this.scope.tap(key, () => {
      Utils.btnClickEff(key, pulses);
      run();
    });
  }

  #answerBy(key: View, run: () => void): void {
    this.#press(key, () => {
      if (this.task) run();
      else this.startTest();
    });
  }

  override clickClose(): void {
    super.clickClose();
    openHome(this.pageFrom === "vireo" ? homes.sx.vireo : homes.sx.plain);
  }
}
