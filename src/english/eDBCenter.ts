import { single } from "#core/single";
import { carryOver } from "#platform/restart";
import { topics } from "./topics";

/** Fruit has one lesson more than the other chapters. */
const lessonIds = topics.flatMap((_, i) =>
  Array.from({ length: i === 0 ? 15 : 14 }, (_, n) => (i + 1) * 100 + n + 1),
);

/** What the scene course remembers while the app runs. The account is DBCenter's. */
export class eDBCenter {
  static get ins(): eDBCenter {
    return single(eDBCenter);
  }

  /** 1 for a lesson that can be played, 0 for a locked one. */
  readonly lessonSubjects: Record<string, 0 | 1 | undefined> = carryOver(
    "lessonSubjects",
    Object.fromEntries(lessonIds.map((id) => [id, 0])),
  );
  /** The lesson being played: 305 is the fifth of the third chapter. */
  currentLessonId = 0;
  /** Of the resources that the build ships with. */
  readonly version = 3;
  /** The partner that a build is made for. */
  pid?: number;
  avatar?: string;
  gold?: number;
  notices = Array<string>(2).fill("-欢迎小朋友来到 Pimbo English-");

  setUserData(data?: { avatar_key: string; gold_num: number }): void {
    if (!data) return;
    this.avatar = data.avatar_key;
    this.gold = data.gold_num;
  }

  /** Whether these notices are new. */
  setNotice(notices: string[]): boolean {
    if (notices.length === 0 || notices === this.notices) return false;
    this.notices = notices;
    return true;
  }

  /** The notices as one line that wanders through a window. */
  getNotice(): string {
    return this.notices.map((notice) => notice + " ".repeat(23)).join("");
  }
}
