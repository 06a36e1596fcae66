/*
 * Runs the daily challenge on top of the common quiz: `startTest` lets a child in, `draw` mixes
 * the questions, and `graded` stores the day's result, counts the days in a row and reports to the
 * server. The stored result is also what turns down a second start on the same day. Results and
 * day counts are kept under the user's id, so children sharing a device don't mix.
 */
import { screens } from "#core/screens";
import { single } from "#core/single";
import { Utils } from "#core/Utils";
import { challengeRules, dayResult, keepDayResult } from "#course/challengeDays";
import { DBCenter } from "#course/DBCenter";
import type { Question } from "#course/records";
import type { TestResult } from "#course/results";
import { Config } from "#platform/Config";
import { someOf } from "#platform/chance";
import { get } from "#platform/http";
import { store } from "#platform/store";
import { Skinned } from "#platform/view/Component";
import { openHome } from "#screens/homes";
import { GameChallengeSkin } from "#skins/games/quiz";
import { QuizGame } from "./QuizGame";

/** Once a day, questions of four courses. The server ranks the children by how they did. */
export class GameChallengePanel extends Skinned(GameChallengeSkin, QuizGame) {
  static get Ins(): GameChallengePanel {
    return single(GameChallengePanel);
  }

  protected override readonly repeats = true;

  protected override get resultKey(): string {
    return `challengeRes_${DBCenter.userid}`;
  }

  get #daysKey(): string {
    return `challengeDays_${DBCenter.userid}`;
  }

  /**
   * The 20 questions are the five that `draw` takes from each of four courses; change them
   * together.
   */
  protected override initData(): void {
    this.GameData = { time: 900, timuNum: 20 };
    this.introduce("每日挑战", challengeRules);
  }

  /**
   * With nothing stored yet, the label shows 0.
   */
  protected override begin(): void {
    this.challengeDaysLabel.text = Number(store.get(this.#daysKey)) || 0;
    super.begin();
  }

  /**
   * Only the last branch starts the quiz; a user without a positive id is sent to log in before
   * the day's result is looked at.
   */
  override startTest(): void {
    if (Number(DBCenter.userid) <= 0) {
      this.say("parentOperation_mp3");
      screens.get("PopLoginPage").open("新用户登录就能参加每日挑战,不会有任何骚扰电话");
    } else if (dayResult("today")) {
      this.say("tiaozhanguole_mp3");
      this.descLable.text = "今天已经参加过挑战了，明天再来参加挑战吧！";
    } else {
      super.startTest();
    }
  }

  /**
   * A course without questions adds none, so fewer than 20 may come. Each question is copied with
   * its course's name, which `say` needs once the courses are shuffled together.
   */
  protected override draw(): Question[] {
    const drawn = (["sx", "zm", "py", "sz"] as const).flatMap((project) =>
      someOf(DBCenter.classTest[project] ?? [], 5).map((question) => ({
        ...question,
        project,
      })),
    );
    return Utils.shuffle(drawn);
  }

  /** Each course has its own recordings, and a question speaks as its course does. */
  protected override say(keys: string | readonly string[], then?: () => void): void {
    // The course is switched only for the length of the call and then put back, so other code
    // keeps seeing the chosen one. With no question asked, it stays as it is.
    const { CurentProject } = DBCenter;
    DBCenter.CurentProject = this.asked?.question.project ?? CurentProject;
    super.say(keys, then);
    DBCenter.CurentProject = CurentProject;
  }

  protected override graded({ score }: TestResult): void {
    const sTime = this.L_Timer.Time_All - this.L_Timer.Time_Curent;
    keepDayResult("today", { score, sTime });
    // Yesterday's result decides whether the row goes on: a stored 6 becomes 7 if there is one,
    // and otherwise the count starts again at 1. This has to run once a day at most, which the
    // check in `startTest` ensures.
    const daysBefore = dayResult("yesterday") ? Number(store.get(this.#daysKey)) || 0 : 0;
    store.set(this.#daysKey, daysBefore + 1);
    const query = new URLSearchParams({
      userId: String(DBCenter.userid),
      token: DBCenter.token,
      st: String(sTime),
      s: String(Utils.sTrans(Number(score)) * sTime),
    });
    get(`${Config.apiUrl}challengeRes.php?&${query}`);
    // The menu asks for the new ranking.
    DBCenter.httpReqTime = 0;
  }

  override clickClose(): void {
    super.clickClose();
    openHome("ChallengeMainPanel");
  }
}
