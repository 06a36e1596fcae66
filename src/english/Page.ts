import { Panel } from "#core/Panel";
import { SoundManager } from "#core/SoundManager";
import { type NameOf, type Screen, type ScreenName, screens } from "#core/screens";
import type { View } from "#platform/view/View";

const instances = new WeakMap<object, Page>();

/** A page of the scene course. There is one of each class, from when it is asked for until it is left for good. */
export abstract class Page extends Panel {
  /** Builds the page for this topic, unless it is there. */
  static getInstance<P extends Page>(this: new (objType?: string) => P, objType?: string): P {
    if (!instances.has(this)) instances.set(this, new this(objType));
    return instances.get(this) as P;
  }

  static destroyInstance(): void {
    instances.delete(this);
  }

  /** For those who know the page by its name. */
  static get Ins(): Page {
    return (this as unknown as { getInstance(): Page }).getInstance();
  }

  abstract readonly closeBtn: View;

  /** Where the close button leads. */
  protected abstract get home(): ScreenName;

  override onShow(): void {
    super.onShow();
    this.touchable = true;
    this.addEvents();
  }

  /** Wires the controls. */
  addEvents(): void {
    this.scope.tap(this.closeBtn, () => this.closePage());
  }

  /** Ends all that the page has going, and the page. */
  closePage(): void {
    const { home } = this;
    this.discard();
    SoundManager.stopAllEffect();
    SoundManager.playClickSound();
    screens.get(home).open();
  }

  /** The next one who asks gets a new page. */
  discard(): void {
    this.close();
    (this.constructor as typeof Page).destroyInstance();
    this.destroy({ children: true });
  }
}

/** Opens the page of that name for a topic or a letter. */
export function openPage(name: NameOf<Page>, objType: string): void {
  const type: { getInstance(objType: string): Screen } = screens.classOf(name);
  type.getInstance(objType).open();
}
