/*
 * Shows one course's text at a time and marks its button, beginning with the course being learned,
 * or the characters if none is set.
 */
import { single } from "#core/single";
import { DBCenter } from "#course/DBCenter";
import { Skinned } from "#platform/view/Component";
import { PopKcjsSkin } from "#skins/accounts/introduction";
import { Popup } from "./Popup";

const courses = ["sz", "sx", "py", "zm", "en"] as const;

/** Tells parents what each course teaches. */
export class PopKcjsPage extends Skinned(PopKcjsSkin, Popup) {
  static get Ins(): PopKcjsPage {
    return single(PopKcjsPage);
  }

  protected override onShow(): void {
    for (const code of courses) this.press(this[`${code}Btn`], () => this.changeKecheng(code));
    this.changeKecheng(DBCenter.CurentProject || "sz");
  }

  /** Brain training has no text of its own and shows that of the characters. */
  changeKecheng(course: string): void {
    // A code that is neither this one nor in the list would leave each text hidden.
    const chosen = course === "nl" ? "sz" : course;
    for (const code of courses) {
      this[code].visible = code === chosen;
      const { img } = this[`${code}Btn`];
      // The width is read before the picture is exchanged, because the new one is then fitted to
      // it and the button keeps its size.
      const { width } = img;
      img.source = code === chosen ? "redCubeBottom_png" : "purpleCubeBottom_png";
      img.fit(width);
    }
    // A list still gliding would otherwise move on from the top where the next line puts it.
    this.kcScroller.stopMotion();
    this.kcScroller.scrollY = 0;
  }
}
