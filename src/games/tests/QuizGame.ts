import { GameBase } from "#core/GameBase";
import { Utils } from "#core/Utils";
import { isRight, Kind, voiceOf } from "#course/questions/question";
import type { Question } from "#course/records";
import { isPass, keepResult, lastResult, rate, type TestResult } from "#course/results";
import type { Figure } from "#platform/figure/Figure";
import { Scope } from "#platform/Scope";
import { stage } from "#platform/stage";
import { Skinned } from "#platform/view/Component";
import type { View } from "#platform/view/View";
import { QuizSkin } from "#skins/games/quiz";
import { QuestionView } from "./QuestionView";

/** When time is up, a touch is meant for the question for so long. */
const LATE_MS = 1000;

/**
 * A test has four pages: what it is about, its questions, the result, and the wrong answers to look at again.
 * What a page has going belongs to `play`, which ends when the page is turned.
 *
 * A test says which questions it draws and under which key its last result is kept.
 */
export abstract class QuizGame extends Skinned(QuizSkin, GameBase) {
  /** The question on show. */
  asked?: QuestionView;
  #items: Question[] = [];
  /** What the question on show has going. */
  #question = new Scope();
  #lion?: Figure;

  /** Whether a touch says any question again, not only one that is nothing but a voice. */
  protected readonly repeats: boolean = false;
  protected abstract get resultKey(): string;
  protected abstract draw(): Question[];

  /** A run is over, and its result is kept. */
  protected graded(_result: TestResult): void {}

  /** What the first page says. */
  protected introduce(name: string, about: string): void {
    this.unitName.text = name;
    this.unitNameBg.width = this.unitName.width + 100;
    // A plain hyphen would end the line in the middle of "0-5".
    this.descLable.text = about.replaceAll("-", "\u2011");
  }

  protected override initUI(): void {
    const background = this.carry("bg", "");
    if (background) this.Img_bg.source = background;
    this.layout();
  }

  protected override addEvents(): void {
    for (const button of [this.btn_Close, this.backBtn]) this.scope.tap(button, () => this.clickClose());
    for (const [button, run] of [
      [this.startBtn, () => this.startTest()],
      [this.startBtn1, () => this.startTest()],
      [this.preRes.wrongBtn, () => this.startWrong()],
      [this.result.wrongBtn, () => this.startWrong()],
      [this.backImg, () => this.begin()],
    ] as const) {
      this.#press(this.scope, button, run);
    }
  }

  protected override begin(): void {
    this.#turnTo(this.testDesc);
    const last = lastResult(this.resultKey);
    this.desc.visible = !last;
    this.preRes.visible = !this.desc.visible;
    if (last) this.#report(last, this.preRes);
    this.time.text = `${Math.floor(this.carry("time", 0) / 60)}分钟`;
    this.timuNum.text = `${this.take("timuNum", 0)}题`;
    this.#beckon(this.startBtn);
  }

  startTest(): void {
    this.#items = this.draw().map((question) => ({
      ...question,
      choose: Utils.shuffle([...question.choose]),
      chosen: "",
    }));
    this.#turnTo(this.test);
    const seconds = this.carry("time", 0);
    this.L_Timer.visible = seconds > 0;
    if (seconds > 0) {
      this.L_Timer.start(seconds, () => {
        this.#finish();
        this.play.rest(this.testRes, LATE_MS);
      });
    }
    this.play.own(() => this.L_Timer.stop());
    this.#ask(0);
  }

  /** Shows the last result's wrong answers. */
  startWrong(): void {
    const wrong = lastResult(this.resultKey)?.chooseArray.filter((question) => !isRight(question));
    if (!wrong?.length) return;
    this.#turnTo(this.testWrong);
    this.#review(wrong, 0);
  }

  /** The next question, or the end. Only what was handed in counts. */
  #ask(at: number): void {
    const question = this.#items[at];
    if (!question) {
      this.#finish();
      return;
    }
    const { nextTimu } = this;
    const view = this.#show(this.test, this.#items, at);
    const isLast = at === this.#items.length - 1;
    nextTimu.source = isLast ? "unitTestPost_png" : "unitTestNext_png";
    nextTimu.x = isLast ? 667 : 966;
    nextTimu.visible = false;
    let chosen: Question["chosen"];
    for (const option of view.choose) {
      this.#press(this.#question, option, () => {
        chosen = option.value;
        view.select(chosen);
        this.say(voiceOf(question, chosen));
        if (!nextTimu.visible) this.#beckon(nextTimu, this.#question);
        nextTimu.visible = true;
      });
    }
    this.#press(this.#question, nextTimu, () => {
      question.chosen = chosen;
      this.#ask(at + 1);
    });
  }

  #review(wrong: Question[], at: number): void {
    this.#show(this.testWrong, wrong, at).solve();
    for (const [arrow, to] of [
      [this.preTimu0, at - 1],
      [this.nextTimu0, at + 1],
    ] as const) {
      arrow.visible = to in wrong;
      this.#press(this.#question, arrow, () => this.#review(wrong, to));
    }
  }

  /** Puts a question in place of the one before, and reads it out. */
  #show(page: View, questions: Question[], at: number): QuestionView {
    this.#question.end();
    this.#question = this.play.child();
    const question = questions[at]!;
    const isVoice = question.type === Kind.VOICE;
    const hasSign = this.repeats && !isVoice && page === this.test && Boolean(question.questionSound);
    const view = new QuestionView(question, `第${at + 1}/${questions.length}题`, hasSign);
    page.addChildAt(view, 0);
    this.#question.own(() => view.destroy({ children: true }));
    this.asked = view;
    const read = () => this.say(question.questionSound ?? "");
    if (isVoice || hasSign) this.#question.tap(view.timu, read);
    read();
    return view;
  }

  #finish(): void {
    const result = rate(this.#items);
    const passed = isPass(result);
    keepResult(this.resultKey, result);
    this.graded(result);
    this.#turnTo(this.testRes);
    this.#report(result, this.result);
    this.praise.source = passed ? "taibangle_png" : "jiayou_png";
    this.#lion ??= Utils.playDb("lion", this.lion);
    this.#lion?.play(passed ? "jump" : "idle");
    this.#beckon(passed || !this.startBtn1.visible ? this.backBtn : this.startBtn1);
  }

  #report(result: TestResult, on: typeof this.result): void {
    on.tally.show(result);
    on.date.text = result.date;
    on.wrongBtn.visible = result.wrongNum > 0;
  }

  #turnTo(page: View): void {
    this.play.end();
    this.play = this.scope.child();
    for (const one of [this.testDesc, this.test, this.testRes, this.testWrong]) one.visible = one === page;
    stage.secondTap.ignore();
  }

  #press(scope: Scope, button: View, run: () => void): void {
    scope.tap(button, () => {
      Utils.btnClickEff();
      run();
    });
  }

  /** Moves a little what the child may touch next. */
  #beckon(view: View, scope = this.play): void {
    scope.own(() => {
      view.zoom = 1;
    });
    scope.pulse(view, 1.08, 500);
  }
}
