import type { Panel } from "./Panel";

/** Whatever can be opened by its name: a screen, a game or a pop-up. */
export type Screen = Pick<Panel, "open" | "close" | "IsShow">;

/** The classes of all screens by name, and the families that they come in; the app fills both in. */
// biome-ignore lint/suspicious/noEmptyInterface: only an interface can be added to.
export interface Screens {}
// biome-ignore lint/suspicious/noEmptyInterface: as above.
export interface Families {}

export type ScreenName = keyof Screens;
export type Family = keyof Families;
export type ScreenOf<N extends ScreenName> = Screens[N]["prototype"];

/** The names of the screens that are a T. */
export type NameOf<T> = { [N in ScreenName]: ScreenOf<N> extends T ? N : never }[ScreenName];

type Listing = Partial<Record<ScreenName, { readonly Ins: Screen }>>;

const classes: Listing = {};
const loaded = new Set<Family>();
let families: Record<Family, () => Promise<object>>;

/** Screens lead to one another in circles, so they know each other by name, at the moment of the call. */
export const screens = {
  /** Tells where the families' code is to be had. */
  offer(all: typeof families): void {
    families = all;
  },

  /** Fetches the code of these families, unless it is there. Code that can't be had makes the app start anew. */
  async load(...wanted: Family[]): Promise<void> {
    const lacking = wanted.filter((family) => !loaded.has(family));
    await Promise.all(
      lacking.map(async (family) => {
        Object.assign(classes, { ...(await families[family]()), ...classes });
        loaded.add(family);
      }),
    );
  },

  /** Puts other classes in the places of these screens. */
  register(listing: Listing): void {
    Object.assign(classes, listing);
  },

  get<N extends ScreenName>(name: N): ScreenOf<N> {
    return screens.classOf(name).Ins as ScreenOf<N>;
  },

  classOf<N extends ScreenName>(name: N): Screens[N] {
    const type = classes[name];
    if (!type) throw new Error(`There is no screen called ${name}, or its family isn't loaded yet.`);
    return type as Screens[N];
  },

  /** Of the families that are loaded. */
  get names(): ScreenName[] {
    return Object.keys(classes) as ScreenName[];
  },
};
