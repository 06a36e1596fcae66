import type { View } from "./View";

export type Parts = Record<string, View | View[]>;

/** Builds the look of a component and returns the parts that its class works with, by name. */
export type Skin<P extends Parts> = () => P;

let made: View[] | undefined;

/** Notes a view that a skin has just made; the builders call it. */
export function note<V extends View>(view: V): V {
  made?.push(view);
  return view;
}

/** Runs a skin: all that it made and put nowhere stands on the component, in the order in which it was made. */
export function collect<P extends Parts>(skin: Skin<P>): { parts: P; views: View[] } {
  const outer = made;
  made = [];
  try {
    const parts = skin();
    return { parts, views: made.filter((view) => !view.parent) };
  } finally {
    made = outer;
  }
}

export const skin = <P extends Parts>(build: Skin<P>): Skin<P> => build;
