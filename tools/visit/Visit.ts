import type { Browser, Page } from "playwright";
import { openPage } from "../browser";

/** A place on the page. */
export interface Place {
  x: number;
  y: number;
}

/** A place in a part, in shares of its width and height. */
export type Spot = readonly [across: number, down: number];

declare global {
  interface Window {
    /** See eyes.js. */
    eyes: {
      has(paths: string[]): boolean;
      find(paths: string[], spot?: Spot): Place | undefined;
      read(path: string): string;
      scrollTo(path: string): void;
      isWhole(): boolean;
      decoded(): number;
      mostDecoded: number;
      hurry(): void;
    };
  }
}

const PATIENCE_MS = 200_000;

/** What the app says of something that it lacks. */
const LACK = /^There is no|can.t be had|can.t start|Content Security Policy/;

/** Members that only a running game has: one of a lesson, or of the English scenes. */
export const GAME = ["OnEnd", "objType"];
/** A member that only an English chapter's page has. */
export const CHAPTER = "categoryType";

/**
 * Somebody who uses a build with the browser's own finger and mouse. Parts are named as members of the topmost
 * screen, such as "tiles.0"; a screen is known by a member that only it has.
 */
export class Visit {
  /** A small screen, for there is no graphics card. */
  static async begin(browser: Browser): Promise<Visit> {
    const page = await openPage(browser, { viewport: { width: 534, height: 300 }, hasTouch: true });
    page.setDefaultTimeout(PATIENCE_MS);
    await page.addInitScript({ path: "tools/visit/eyes.js" });
    return new Visit(page);
  }

  /** Errors, and all that was asked for in vain. */
  readonly faults: string[] = [];

  private constructor(readonly page: Page) {
    page.on("pageerror", (error) => this.faults.push(error.message));
    page.on("console", (line) => LACK.test(line.text()) && this.faults.push(line.text()));
  }

  /** Plays a native app that lets the app show all it has. */
  async bringHost(): Promise<void> {
    await this.page.addInitScript(() => {
      window.sendToNative = (message) => {
        if (message === "isShowAppMarket|0") setTimeout(() => window.sendToJS!("isShowAppMarket|1"));
      };
    });
  }

  /** Tells the build for all front doors which it is to be. */
  async comeBy(course: string, edition: string): Promise<void> {
    const door = { course, vireo: edition === "vireo" ? "1" : "" };
    await this.page.addInitScript((door) => Object.assign(window, { door }), door);
  }

  /** What the phone has stored from earlier visits. */
  async remember(stored: Record<string, string>): Promise<void> {
    await this.page.addInitScript((stored) => Object.assign(localStorage, stored), stored);
  }

  async hurry(): Promise<void> {
    await this.page.addInitScript(() => window.eyes.hurry());
  }

  /** Waits until one of the parts is to be seen, with all pictures around it. */
  async see(...parts: string[]): Promise<void> {
    await this.#wait(parts, (parts) => window.eyes.find(parts) && window.eyes.isWhole());
  }

  /** Waits for a screen with one of these members, and for its pictures. */
  async reach(members: string[]): Promise<void> {
    await this.#wait(members, (members) => window.eyes.has(members) && window.eyes.isWhole());
  }

  /** Touches each part, one after the other, until it has made room for the next screen. */
  async go(...way: string[]): Promise<void> {
    for (const part of way) {
      await this.see(part);
      await this.touchUntil([part], async () => !(await this.#find([part])));
    }
  }

  /** Brings a part into the middle of the row that it scrolls in. */
  async scrollTo(part: string): Promise<void> {
    await this.see(part);
    await this.page.evaluate((part) => window.eyes.scrollTo(part), part);
  }

  /** Touches the first of the parts that is there, again and again, as a child does when nothing happens. */
  async touchUntil(parts: string[], isDone: () => Promise<boolean>): Promise<void> {
    const end = Date.now() + PATIENCE_MS;
    while (!(await isDone())) {
      if (Date.now() > end) throw this.#stuck(parts);
      const at = await this.#find(parts);
      if (at) await this.page.touchscreen.tap(at.x, at.y);
      await this.#linger();
    }
  }

  /** Clicks a part once, with the mouse. */
  async click(part: string): Promise<void> {
    await this.see(part);
    await this.#linger();
    const { x, y } = await this.place(part);
    await this.page.mouse.click(x, y);
  }

  /** A finger goes down, along the line, and up. */
  async draw(line: Place[]): Promise<void> {
    const screen = await this.page.context().newCDPSession(this.page);
    for (const [i, place] of line.entries())
      await screen.send("Input.dispatchTouchEvent", {
        type: i === 0 ? "touchStart" : "touchMove",
        touchPoints: [place],
      });
    await screen.send("Input.dispatchTouchEvent", { type: "touchEnd", touchPoints: [] });
    await screen.detach();
  }

  /** Works out the sum that keeps children from the parents' pages. */
  async passGate(): Promise<void> {
    await this.see("question");
    const [a, b] = (await this.read("question")).match(/\d/g)!;
    for (const digit of String(Number(a) * Number(b))) await this.click(`numbers.${digit}`);
  }

  async place(part: string, spot?: Spot): Promise<Place> {
    const place = await this.#find([part], spot);
    if (!place) throw this.#stuck([part]);
    return place;
  }

  /** The text of a label or a field. */
  read(part: string): Promise<string> {
    return this.page.evaluate((part) => window.eyes.read(part), part);
  }

  has(...members: string[]): Promise<boolean> {
    return this.page.evaluate((members) => window.eyes.has(members), members);
  }

  #find(parts: string[], spot?: Spot) {
    return this.page.evaluate(({ parts, spot }) => window.eyes.find(parts, spot), { parts, spot });
  }

  /** In a hurry, so long that the next touch isn't the last one's second half. */
  #linger(): Promise<void> {
    return this.page.evaluate(async () => {
      for (let frame = 0; frame < 8; frame++) await new Promise(requestAnimationFrame);
    });
  }

  async #wait(parts: string[], isSo: (parts: string[]) => unknown): Promise<void> {
    await this.page.waitForFunction(isSo, parts, { polling: 50 }).catch((cause) => {
      throw this.#stuck(parts, cause);
    });
  }

  #stuck(parts: string[], cause?: unknown): Error {
    return new Error(`Stuck at ${parts.join(", ")}. ${this.faults.join(" ")}`, { cause });
  }
}
