import { single } from "#core/single";
import { DBCenter } from "#course/DBCenter";
import type { Question } from "#course/records";
import { isPass, type TestResult } from "#course/results";
import { someOf } from "#platform/chance";
import { homes, openHome } from "#screens/homes";
import { QuizGame } from "./QuizGame";

/** The test that ends a unit of a course. Passing it wins; nobody loses it. */
export class GameUnitTestPanel extends QuizGame {
  static get Ins(): GameUnitTestPanel {
    return single(GameUnitTestPanel);
  }

  protected override get resultKey(): string {
    const { project, unit } = this.GameData;
    return `${project}_unit_${unit}`;
  }

  protected override draw(): Question[] {
    const { project = "sx", unit = 1, timuNum = 0 } = this.GameData;
    return someOf(DBCenter.unitTest[project]?.[unit] ?? [], timuNum);
  }

  protected override begin(): void {
    this.introduce(this.take("unitName", ""), this.take("unitDesc", ""));
    super.begin();
  }

  protected override graded(result: TestResult): void {
    this.testResLable.text = isPass(result) ? "(过关)" : "(未过关)";
    if (isPass(result)) this.win();
  }

  /** Leads to the course's home, not to the chapter list, and so tells the sequencer nothing. */
  override clickClose(): void {
    this.OnEnd = undefined;
    super.clickClose();
    // A test of the Vireo edition ends in the plain one, if a way leads back from there.
    const staysVireo = DBCenter.ZimuLessonPanel === "vireo" && DBCenter.isShowAppMarket !== "1";
    DBCenter.ZimuLessonPanel = "";
    if (DBCenter.CurentProject) openHome(homes[DBCenter.CurentProject][staysVireo ? "vireo" : "plain"]);
  }
}
