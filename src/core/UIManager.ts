import { stage } from "#platform/stage";
import { View } from "#platform/view/View";

/** The layer of screens and pop-ups, and above it the layer of animations, which lets touches through. */
export class UIManager {
  static readonly uiLayer = new View();
  static readonly animLayer = new View();
  /** Is shown again, once, when the next screen closes. */
  static LastUI?: View;

  static Init(): void {
    stage.root.addChild(UIManager.uiLayer, UIManager.animLayer);
    UIManager.animLayer.interactiveChildren = false;
    const fill = () => {
      for (const layer of [UIManager.uiLayer, UIManager.animLayer]) {
        layer.width = stage.width;
        layer.height = stage.height;
      }
    };
    fill();
    stage.onResize(fill);
  }

  /** Puts a screen on top. */
  static showUI(view: View): void {
    // Who goes on tapping means what was there before.
    UIManager.#change(view);
    UIManager.uiLayer.addChild(view);
    UIManager.uiLayer.layout();
  }

  static closeUI(view: View): void {
    // Most screens have their close button in the same place: a second tap would close two.
    if (view.parent) UIManager.#change(view);
    view.removeFromParent();
    UIManager.showLastUI();
  }

  /** What only flashes over a screen lets touches through, and so takes none away as it comes or goes. */
  static #change(view: View): void {
    if (view.eventMode === "none") return;
    stage.secondTap.ignore();
    stage.isUnseen = true;
  }

  static showLastUI(): void {
    if (UIManager.LastUI) UIManager.showUI(UIManager.LastUI);
    UIManager.LastUI = undefined;
  }

  static addAnim(view: View): void {
    UIManager.animLayer.addChild(view);
  }

  static removeAnim(view: View): void {
    view.removeFromParent();
  }
}
