import { warnOnce } from "#platform/log";
import type { Panel } from "./Panel";

/** A course's chapter list, as the sequencer knows it. */
export interface ChapterList extends Panel {
  /** The chapter after the one that was started last, if it belongs to the lesson on show; else "". */
  checkHaveNextChap(): string;
  enterChap(chapID: string): void;
}

export interface TeachingCard extends Panel {
  show(record: object, start: () => void): void;
  showBtn(): void;
}

export interface StarScreen extends Panel {
  onClickOkCallback?: () => void;
  onClickCloseCallback?: () => void;
  onClickRestartCallback?: () => void;
  btn_Ok_Label: { text: string };
  show(stars: number, portrait: boolean): void;
}

/** Screens that the shell calls for more than opening and closing them. */
export interface LaunchScreen extends Panel {
  setData(code: string): void;
  showProgress(): void;
  showBtn(): void;
  enterClass(): void;
  enterVireoClass(): void;
  enterClassTest(): void;
  enterChallenge(): void;
}

/** Whatever can be opened by its name: a screen, a game or a pop-up. */
export type Screen = Pick<Panel, "open" | "close" | "IsShow">;

interface Known {
  InitPanel: LaunchScreen;
  TeachingPanel: TeachingCard;
  EndPanel: StarScreen;
  LessonPanel: ChapterList;
  MathLessonPanel: ChapterList;
  MathVireoLessonPanel: ChapterList;
  ZimuVireoLessonPanel: ChapterList;
  ShiziVireoLessonPanel: ChapterList;
  EnglishVireoLessonPanel: ChapterList;
}

type ScreenOf<N extends string> = N extends keyof Known ? Known[N] : Screen;

const classes = new Map<string, { readonly Ins: Screen }>();

/**
 * Screens lead to one another in circles, so they know each other by name, at the moment of the call. The app
 * registers them all at its start.
 */
export const screens = {
  register(list: Record<string, { readonly Ins: Screen }>): void {
    for (const [name, type] of Object.entries(list)) classes.set(name, type);
  },

  /** The screen, or nothing while the app has none of that name. */
  get<N extends string>(name: N): ScreenOf<N> | undefined {
    const type = classes.get(name);
    if (!type) warnOnce(`There is no screen ${name}.`);
    return type?.Ins as ScreenOf<N> | undefined;
  },

  get names(): string[] {
    return [...classes.keys()];
  },
};
