import { LScore } from "#core/widgets/LScore";
import { box, label } from "#platform/view/build";
import { fonts, tones } from "#skins/kit";

/** The points alone, and the goal on a plate of its own. */
export class GoalScore extends LScore {
  override wording = String;
  readonly levelScoreInfo = label("", {
    ...{ size: 30, font: fonts.round, color: "#ffffff" },
    ...{ x: 185, y: 32, center: true },
  });

  constructor() {
    super();
    const plate = box(78, 44, { x: 146, y: 10, color: tones.orange[1], radius: 22 });
    this.addChild(plate, this.levelScoreInfo);
  }

  override init(max: number, onEnd?: () => void): void {
    super.init(max, onEnd);
    this.LB_Score.text = "0 分";
    this.levelScoreInfo.text = String(max);
  }
}
