import { afterEach, beforeAll, beforeEach, describe, expect, test, vi } from "vitest";
import { heard, openApp } from "../../../test/app";
import { tap } from "../../../test/finger";
import { MsgManager } from "../../core/buses";
import { GameManager } from "../../core/GameManager";
import type { OpenParam } from "../../core/Panel";
import { screens } from "../../core/screens";
import { DBCenter } from "../../course/DBCenter";
import { LessonManager } from "../../course/LessonManager";
import { clock } from "../../platform/clock";
import { stage } from "../../platform/stage";
import { store } from "../../platform/store";
import { goBack } from "../homes";
import { MathMainPanel } from "./MathMainPanel";
import { MathVireoMainPanel } from "./MathVireoMainPanel";

/** Stands for a screen that a home leads to, and notes what it was opened with. */
class Elsewhere {
  pageFrom = "";
  IsShow = false;
  opened: OpenParam[] = [];

  open(param?: OpenParam): void {
    this.IsShow = true;
    this.opened.push(param);
  }

  close(): void {
    this.IsShow = false;
  }
}

const names = ["MainPanel", "ChallengeMainPanel", "GameJisuanqiPanel", "MathLessonPanel", "PopUnlockNoticePage"];
let elsewhere: Record<string, Elsewhere>;
let home: MathMainPanel | MathVireoMainPanel;

beforeAll(() => openApp());

beforeEach(() => {
  elsewhere = Object.fromEntries(names.map((name) => [name, new Elsewhere()]));
  screens.register(Object.fromEntries(names.map((name) => [name, { Ins: elsewhere[name]! }])));
  DBCenter.isShowAppMarket = "1";
  DBCenter.userid = 0;
  for (const key of ["newerMoreClass", "newerSxFirstLesson"]) store.set(key, "");
});

afterEach(() => home.close());

function reach(chapID: string): void {
  DBCenter.enter("sx");
  store.set("sxLessons", `,${chapID}`);
  LessonManager.classInit();
}

function openHome(type: typeof MathMainPanel | typeof MathVireoMainPanel = MathMainPanel): void {
  home = new type();
  home.open();
  stage.draw();
}

test("debug", async () => {
  DBCenter.deviceType = "IOS";
  const real = globalThis.fetch;
  globalThis.fetch = (async () => new Response("快乐")) as never;
  reach("sx_1_1");
  openHome();
  await new Promise((r) => setTimeout(r, 50));
  globalThis.fetch = real;
  const strip = (home as MathMainPanel).scrolltips;
  console.log(strip.visible, strip.x, strip.y, strip.width, strip.height, strip.msgLabel.text, strip.msgLabel.width, strip.parent !== null);
  DBCenter.deviceType = "Android";
});
