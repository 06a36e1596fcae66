import { ResManager } from "../core/ResManager";
import { LoadingNet } from "../english/loadingViews";
import { ResourceUtils } from "./ResourceUtils";

/** Loads a group behind a loading view of its own, once it has been given one. */
export class PanelManager {
  static readonly ins = new PanelManager();

  /** What the last caller gave along. */
  args: unknown[] = [];
  loadingNetView?: LoadingNet;

  loadGroup(group = "", ...args: unknown[]): void {
    this.args = args;
    if (!group) return;
    if (ResManager.checkGroupLoaded(group)) {
      this.onComplete();
      return;
    }
    this.showNetLoading();
    void ResourceUtils.getInstance().loadGroup(group, () => this.onComplete());
  }

  onComplete(): void {
    this.hideNetLoading();
  }

  initNetLoading(): void {
    this.loadingNetView = new LoadingNet();
  }

  showNetLoading(): void {
    this.loadingNetView?.open();
  }

  hideNetLoading(): void {
    this.loadingNetView?.close();
  }
}
