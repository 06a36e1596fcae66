import { Panel } from "#core/Panel";
import { single } from "#core/single";
import { speak } from "#core/speak";
import {
  challengeRules,
  type DayResult,
  dayResult,
  isResult,
  keepDayResult,
  turnDay,
} from "#course/challengeDays";
import { DBCenter } from "#course/DBCenter";
import type { CourseCode } from "#course/records";
import { ask } from "#platform/api";
import { chance } from "#platform/chance";
import { parse } from "#platform/json";
import { Skinned } from "#platform/view/Component";
import { ChallengeMainSkin } from "#skins/screens/challenge";
import { wire } from "./controls";
import { goBack, leaveForCourse } from "./homes";
import { ChallengeGrid } from "./tiles/ChallengeGrid";
import { ChallengePrizeGrid } from "./tiles/ChallengePrizeGrid";
import { asText, isMe, minutes } from "./tiles/ranking";

/** The server is asked for the ranking at most so often. */
const FRESH_MS = 600_000;
/** How many rows of a list are shown, beside the child's own: each takes its time to build and to draw. */
const MOST = 50;
const NO_PRIZE = "加油!努力获得奖励哦!";

interface Place extends Omit<DayResult, "date"> {
  userId?: unknown;
  cDateTime?: unknown;
}

interface Prize {
  userId?: unknown;
  prizeDetail?: unknown;
  pDate?: unknown;
}

/** All that the server may leave out. */
interface Standing {
  today?: Place[];
  yesterday?: Place[];
  prize?: Prize[];
  ruleStr?: unknown;
  prizeStr?: unknown;
  myPrize?: Prize;
}

/** The menu of the daily challenge: its rules and prizes, and who did best. */
export class ChallengeMainPanel extends Skinned(ChallengeMainSkin, Panel) {
  static get Ins(): ChallengeMainPanel {
    return single(ChallengeMainPanel);
  }

  /** The home that the close button leads back to; without one, it is that of the current course. */
  pageFrom = "";
  /** Whose prize is shown, and whose places are marked. */
  #user?: number;

  constructor() {
    super();
    this.ruleLabel.text = challengeRules;
    this.prizeLabel.text = "连上网络，就能看到排行和奖励。";
  }

  override onShow(): void {
    super.onShow();
    wire(this, this.scope, {
      btn_Close: () => this.clickClose(),
      startBtn: () => leaveForCourse(this, this.#course, "enterChallenge", "challenge"),
    });
    speak(this.scope, "每日挑战_mp3");
    this.scope.pulse(this.startBtn, 1.06, 500);
    this.#askServer();
    turnDay();
    this.#showOwn("today", "今天还未开始挑战");
    this.#showOwn("yesterday", "昨天未参加挑战");
  }

  override clickClose(): void {
    goBack(this, this.#course);
  }

  get #course(): CourseCode {
    return DBCenter.CurentProject || DBCenter.DefaultProject;
  }

  #showOwn(day: "today" | "yesterday", none: string): void {
    const result = dayResult(day);
    this[`${day}MyStime`].text = result ? minutes(Number(result.sTime)) : none;
    this[`${day}MyScore`].text = result?.score ?? "";
    for (const part of [this[`${day}MyScore`], this[`${day}MyScoreT`]]) part.visible = result !== undefined;
  }

  #askServer(): void {
    const user = Number(DBCenter.userid);
    if (user !== this.#user) {
      this.#user = user;
      this.myPrizeLabel.text = NO_PRIZE;
      DBCenter.httpReqTime = 0;
    }
    const now = Date.now();
    if (now - DBCenter.httpReqTime <= FRESH_MS) return;
    DBCenter.httpReqTime = now;
    for (const list of [this.todayList, this.yesterdayList, this.prizeList]) list.fill([]);
    const { userid: userId, token } = DBCenter;
    ask("challenge", { userId, token, random: chance.random() }, (text) => {
      // After a log-out or a new result, it is no longer true.
      if (DBCenter.httpReqTime === now) this.#showStanding(read(text));
    });
  }

  #showStanding(standing: Standing | undefined): void {
    if (!standing) return;
    this.#rank("today", standing.today);
    this.#rank("yesterday", standing.yesterday);
    this.prizeList.fill(
      shown(standing.prize).map(([i, { userId, prizeDetail, pDate }]) => {
        const line = new ChallengePrizeGrid();
        line.setData(i + 1, userId, prizeDetail, pDate);
        return line;
      }),
    );
    if (typeof standing.ruleStr === "string") this.ruleLabel.text = standing.ruleStr;
    if (typeof standing.prizeStr === "string") this.prizeLabel.text = standing.prizeStr;
    this.myPrizeLabel.text = asText(standing.myPrize?.prizeDetail) || NO_PRIZE;
  }

  #rank(day: "today" | "yesterday", places: Place[] | undefined): void {
    // The child may have played on another device.
    for (const place of listed(places)) if (isMe(place.userId) && isResult(place)) keepDayResult(day, place);
    this[`${day}List`].fill(
      shown(places).map(([i, place]) => {
        const line = new ChallengeGrid();
        line.setData(i + 1, place.userId, place.score, place.sTime, place.cDateTime);
        return line;
      }),
    );
  }
}

const listed = <T>(list: T[] | undefined): T[] => (Array.isArray(list) ? list.filter(Boolean) : []);
/** The rows that are shown, each with its place in the list. */
const shown = <T extends { userId?: unknown }>(list: T[] | undefined): [number, T][] =>
  [...listed(list).entries()].filter(([i, { userId }]) => i < MOST || isMe(userId));

function read(text: string): Standing | undefined {
  const standing = parse<Standing>(text);
  return typeof standing === "object" && !Array.isArray(standing) ? standing : undefined;
}
