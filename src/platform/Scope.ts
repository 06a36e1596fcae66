import type { FederatedPointerEvent } from "pixi.js";
import { type Clock, clock, type Timer } from "./clock";
import { Motion } from "./Motion";
import { stage } from "./stage";
import type { View } from "./view/View";

export interface Touch {
  /** Where the finger is on the stage. */
  x: number;
  y: number;
  /** Tells the fingers apart. */
  finger: number;
  /** When it was there, in milliseconds of the browser's: the stage may hear of it later. */
  at: number;
}

export interface TouchHandlers {
  begin?(touch: Touch): void;
  move?(touch: Touch): void;
  /** The finger was lifted, wherever it is by then, or the system took the touch away. */
  end?(touch: Touch): void;
}

/**
 * Owns what a screen, a game run, a question or a pop-up has going: timers, motions, touches, listeners,
 * voices. Ending it ends them all, so nothing speaks, scores or moves for somebody who has gone.
 */
export class Scope {
  #owned = new Set<Timer>();
  #ended = false;
  readonly #time: Clock;

  /** Its timers may go by another clock than the app's, such as that of a song. */
  constructor(time: Clock = clock) {
    this.#time = time;
  }

  get ended(): boolean {
    return this.#ended;
  }

  /** How many things are still going. */
  get alive(): number {
    return this.#owned.size;
  }

  after(ms: number, run: () => void): Timer {
    const timer = this.#own(
      this.#time.after(ms, () => {
        this.#owned.delete(timer);
        run();
      }),
    );
    return timer;
  }

  every(ms: number, run: () => void): Timer {
    return this.#own(this.#time.every(ms, run));
  }

  frame(run: () => void): Timer {
    return this.#own(this.#time.frame(run));
  }

  /** Starts a chain of moves; see Motion. */
  move<T extends object>(target: T): Motion<T> {
    return this.#own(new Motion(target));
  }

  /** Lets a view grow and shrink again, over and over, to catch the eye. */
  pulse(view: View, zoom: number, ms: number): Motion<View> {
    return this.move(view).to({ zoom }, ms).to({ zoom: 1 }, ms).loop();
  }

  /** A finger that goes down and up again on the same object. One that was down before doesn't tap. */
  tap(view: View, run: (touch: Touch) => void): Timer {
    const fingers = new Set<number>();
    return this.#group([
      this.#listen(view, "pointerdown", ({ finger }) => void fingers.add(finger)),
      this.#listen(view, "pointertap", (touch) => {
        if (fingers.delete(touch.finger)) run(touch);
      }),
    ]);
  }

  /** The finger went down on the view; moves and the end follow it wherever it goes. */
  touch(view: View, on: TouchHandlers): Timer {
    const fingers = new Set<number>();
    const end = (touch: Touch) => {
      if (fingers.delete(touch.finger)) on.end?.(touch);
    };
    return this.#group([
      this.#listen(view, "pointerdown", (touch) => {
        fingers.add(touch.finger);
        on.begin?.(touch);
      }),
      this.#listen(view, "globalpointermove", (touch) => {
        if (fingers.has(touch.finger)) on.move?.(touch);
      }),
      ...(["pointerup", "pointerupoutside"] as const).map((type) => this.#listen(view, type, end)),
    ]);
  }

  /** As `touch`, for what only one finger can hold: until that is lifted, no other is heard. */
  hold(view: View, on: TouchHandlers): Timer {
    let holder: number | undefined;
    return this.touch(view, {
      begin: (touch) => {
        if (holder !== undefined) return;
        holder = touch.finger;
        on.begin?.(touch);
      },
      move: (touch) => {
        if (touch.finger === holder) on.move?.(touch);
      },
      end: (touch) => {
        if (touch.finger !== holder) return;
        holder = undefined;
        on.end?.(touch);
      },
    });
  }

  /** A finger lifted above the view, wherever it went down. */
  release(view: View, run: (touch: Touch) => void): Timer {
    return this.#listen(view, "pointerup", run);
  }

  /** What this finger does until it is lifted is no tap. */
  keepFromTapping(finger: number): void {
    stage.scrolling.add(finger);
  }

  /** What is in the view takes no touch for so long, or until the scope ends. */
  rest(view: View, ms: number): void {
    const rest = this.child();
    view.interactiveChildren = false;
    rest.own(() => {
      view.interactiveChildren = true;
    });
    rest.after(ms, () => rest.end());
  }

  /** Ends something of the caller's together with the scope. */
  own(end: () => void): Timer {
    return this.#own({ stop: end });
  }

  /** A scope that ends with this one, or before it. */
  child(time = this.#time): Scope {
    const child = new Scope(time);
    const link = this.own(() => child.end());
    child.own(() => this.#owned.delete(link));
    return child;
  }

  end(): void {
    this.#ended = true;
    const owned = [...this.#owned].reverse();
    this.#owned.clear();
    for (const thing of owned) thing.stop();
  }

  #listen(view: View, type: string, run: (touch: Touch) => void): Timer {
    const heard = ({ global, pointerId: finger, nativeEvent }: FederatedPointerEvent) => {
      if (this.#ended || (type === "pointertap" && stage.scrolling.has(finger))) return;
      run({ ...stage.point(global), finger, at: (nativeEvent as PointerEvent).timeStamp });
    };
    view.touchable = true;
    view.on(type as "pointertap", heard);
    return this.#own({ stop: () => void view.off(type as "pointertap", heard) });
  }

  #group(parts: Timer[]): Timer {
    return {
      stop: () => {
        for (const part of parts) part.stop();
      },
    };
  }

  /** Whatever is started in a scope that has ended is ended at once. */
  #own<T extends Timer>(thing: T): T {
    if (this.#ended) thing.stop();
    else {
      this.#owned.add(thing);
      const stop = thing.stop.bind(thing);
      thing.stop = () => {
        this.#owned.delete(thing);
        stop();
      };
    }
    return thing;
  }
}
