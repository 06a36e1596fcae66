import { single } from "#core/single";
import { DBCenter } from "#course/DBCenter";
import type { Question } from "#course/records";
import { lastResult } from "#course/results";
import { someOf } from "#platform/chance";
import { openHome } from "#screens/homes";
import { assess, subjects } from "./assessments";
import { QuizGame } from "./QuizGame";

/** What a child knows of the current course, whichever lessons it has played. Each course keeps its own result. */
export class GameClassTestPanel extends QuizGame {
  static get Ins(): GameClassTestPanel {
    return single(GameClassTestPanel);
  }

  /** "pyVireo" when the pinyin hub opened it; else it leads back to the menu of tests. */
  pageFrom = "";

  protected override readonly repeats = true;

  protected override get resultKey(): string {
    return `${DBCenter.CurentProject}_test`;
  }

  protected override draw(): Question[] {
    const bank = DBCenter.CurentProject && DBCenter.classTest[DBCenter.CurentProject];
    return someOf(bank || [], this.take("timuNum", 0));
  }

  protected override initData(): void {
    this.GameData = { time: 900, timuNum: 20 };
  }

  protected override begin(): void {
    const subject = DBCenter.CurentProject && subjects[DBCenter.CurentProject];
    if (subject) {
      const last = lastResult(this.resultKey);
      this.introduce(subject.name, subject.about);
      this.preCommentLable.text = last ? assess(subject, Number(last.score)) : "";
    }
    super.begin();
  }

  override clickClose(): void {
    const home = this.pageFrom === "pyVireo" ? "PinyinZimuPanel" : "ClassTestMainPanel";
    this.pageFrom = "";
    super.clickClose();
    openHome(home);
  }
}
