import { screens } from "../core/screens";
import { UIManager } from "../core/UIManager";
import { DBCenter } from "../course/DBCenter";
import { chapterOf, type Topic } from "../english/topics";

/** Takes every screen off without closing it. */
export function closeAllUI(): void {
  UIManager.uiLayer.removeChildren();
  UIManager.showLastUI();
}

/** Straight to the home of letters or of pinyin, whichever is being learned. */
export function createGameScene(): void {
  if (DBCenter.CurentProject === "zm") screens.get("ZimuMainPanel").open();
  if (DBCenter.CurentProject === "py") screens.get("PinyinMainPanel").open();
}

/** The same, with nothing left below it. */
export function showMainUI(): void {
  closeAllUI();
  createGameScene();
}

export const SceenControl = {
  /** Straight to a topic's chapter. The layers stay, for the pages that it leads to. */
  load(topic: Topic): void {
    UIManager.uiLayer.removeChildren();
    UIManager.animLayer.removeChildren();
    screens.get(chapterOf(topic).page).open();
  },
};
