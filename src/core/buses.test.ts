/*
 * Checks who hears a notice on the two buses, and from when on.
 */
import { expect, test } from "vitest";
import { MsgManager, NotificationManager } from "./buses";
import type { Notice } from "./EventBus";

class Receiver {
  heard: unknown[] = [];

  constructor(readonly then = () => {}) {}

  hear({ args }: Notice): void {
    this.heard.push(args);
    this.then();
  }
}

/**
 * Shared by all receivers, so only the third argument of `on` and `off` tells them apart.
 */
const { hear } = Receiver.prototype;

test("a notice reaches each subscriber of its own bus once", () => {
  const [one, other] = [new Receiver(), new Receiver()];
  // `one` subscribes twice, yet hears 5 once, and a single `off` ends it.
  for (const receiver of [one, one, other]) MsgManager.on("progress", hear, receiver);
  MsgManager.emit("progress", 5);
  NotificationManager.sendMsg("progress", 6);
  MsgManager.off("progress", hear, one);
  MsgManager.emit("progress");
  expect([one.heard, other.heard]).toEqual([[5], [5, undefined]]);
});

test("who comes or goes during a notice counts from the next one on", () => {
  const [late, leaving] = [new Receiver(), new Receiver()];
  // Runs in the middle of notice 1: `leaving` still hears that one, while `late` hears only 2, and
  // once, though it is subscribed again then.
  const first = new Receiver(() => {
    MsgManager.off("change", hear, leaving);
    MsgManager.on("change", hear, late);
  });
  for (const receiver of [first, leaving]) MsgManager.on("change", hear, receiver);
  MsgManager.emit("change", 1);
  MsgManager.emit("change", 2);
  expect([leaving.heard, late.heard]).toEqual([[1], [2]]);
});
