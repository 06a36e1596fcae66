import type { PointData } from "pixi.js";
import { LScore } from "#core/widgets/LScore";
import { ease } from "#platform/ease";
import type { Motion } from "#platform/Motion";
import { box, group, label } from "#platform/view/build";
import { fonts, tones } from "#skins/kit";

/** The points alone, and the goal on a plate of its own. */
export class GoalScore extends LScore {
  override wording: LScore["wording"] = String;
  readonly levelScoreInfo = label("", {
    ...{ size: 30, font: fonts.round, color: "#ffffff" },
    ...{ x: 39, y: 22, center: true },
  });
  readonly goal = group(
    { x: 146, y: 10 },
    box(78, 44, { color: tones.orange[1], radius: 22 }),
    this.levelScoreInfo,
  );

  constructor(
    /** Is written until the first points come, and behind those that fly. */
    readonly unit = "",
    readonly flightMs = 600,
  ) {
    super();
    this.addChildAt(this.goal, this.getChildIndex(this.LB_Curent));
  }

  override init(max: number, onEnd?: () => void): void {
    super.init(max, onEnd);
    if (this.unit) this.LB_Score.text = `0 ${this.unit}`;
    this.levelScoreInfo.text = String(max);
  }

  /** Straight to the number, also what is lost. */
  protected override flyIn(points: number, start: PointData): Motion {
    const [sign, color] = points > 0 ? ["+", 0xfff0b5] : ["", 0xf71702];
    const { x, y } = this.LB_Score;
    return this.fly(`${sign}${points}${this.unit}`, color, start).to({ x, y }, this.flightMs, ease.circInOut);
  }
}
