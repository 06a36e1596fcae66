import { collect, type Parts, type Skin } from "./skin";
import { View } from "./View";

/** A view whose look is a skin; the skin's named parts are its members. */
export class Component extends View {
  /** Replaces what the skin before this one had put here. */
  useSkin(skin: Skin<Parts>): void {
    for (const child of [...this.#skinned]) child.destroy({ children: true });
    const { parts, views } = collect(skin);
    this.#skinned = views;
    for (const [name, part] of Object.entries(parts)) {
      // The compiler doesn't see a part that hides a method.
      if (name in this && typeof this[name as keyof this] === "function")
        throw new Error(`No part may be called ${name}.`);
      Object.assign(this, { [name]: part });
    }
    this.addChild(...views);
    views.forEach((view, i) => {
      this.setChildIndex(view, i);
    });
    this.layout();
  }

  #skinned: View[] = [];
}

// biome-ignore lint/suspicious/noExplicitAny: a mixin's constructor must take any arguments.
export type Constructor<T> = abstract new (...args: any[]) => T;

/**
 * A base class with the skin's parts as typed members:
 * `class LTimer extends Skinned(LTimerSkin, Component) {...}`
 */
export function Skinned<P extends Parts, B extends Constructor<Component>>(skin: Skin<P>, Base: B) {
  abstract class WithSkin extends (Base as Constructor<Component>) {
    // biome-ignore lint/suspicious/noExplicitAny: as above.
    constructor(...args: any[]) {
      super(...args);
      this.useSkin(skin);
    }
  }
  return WithSkin as unknown as B & Constructor<P>;
}
