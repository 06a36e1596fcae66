/*
 * Holds the figure and clip tables against the names that screens use. The first two tests gather
 * offenders as text and expect an empty list, so a failure prints the figure and the motion or
 * slot at fault.
 */
import { expect, test } from "vitest";
import { clips } from "../clips";
import { figures } from "./index";

const speaker = ["idle", "speak", "jump"];
const walker = [...speaker, "turnLeft", "walkLeft", "turnRight", "walkRight", "rightTurnForward"];

/** The motions that screens start by name; everybody else is asked for "idle" or nothing. */
const asked: Record<string, string[]> = {
  lion: speaker,
  cat: speaker,
  tiger: speaker,
  brother: speaker,
  sister: speaker,
  pilot: ["speak"],
  speakDog: [...walker, "LeftTurnForward"],
  rabbit: [...walker, "leftTurnForward"],
  lionJump: ["jump"],
  star: ["jump"],
  bird: ["fly"],
  heiban: ["heiban"],
  heibanmeizi: ["heibanmeizi"],
  guoguan: ["xing", "idle", "xingUpright", "idleUpright"],
  shizihuaban: ["qianjin", "tiao"],
  shouyeyun: ["yun01", "yun02"],
  xiangzi: ["open", "close"],
  beizi: ["open", "close"],
  huasheng: ["open", "close"],
  hulu: ["open", "close"],
  za: [],
  paopaoposui: [],
};

test("figures have the motions that the screens ask for", () => {
  // Names from both tables are walked, so a figure that is asked for but absent is reported too.
  // An empty list in `asked` demands nothing.
  const missing = Object.keys({ ...asked, ...figures }).flatMap((name) =>
    (asked[name] ?? ["idle"])
      .filter((motion) => !figures[name]?.motions[motion])
      .map((motion) => `${name} ${motion}`),
  );
  expect(missing).toEqual([]);
});

test("every slot hangs on one that is there", () => {
  // Slots without a parent hang on the figure itself and are passed over.
  const loose = Object.entries(figures).flatMap(([name, { slots }]) =>
    slots
      .filter(({ parent }) => parent && !slots.some((slot) => slot.name === parent))
      .map((slot) => `${name} ${slot.name}`),
  );
  expect(loose).toEqual([]);
});

test("clips have the runs that the screens ask for, within their frames", () => {
  const runs = {
    men: "open close",
    chuanghu: "open close",
    shanzi: "open close",
    hua: "open close",
    hd: "flyRight flyLeft",
  };
  for (const [name, labels] of Object.entries(runs)) {
    const { labels: found = {}, frames } = clips[name]!;
    // Compares the order of the labels as well as their names.
    expect(Object.keys(found).join(" ")).toBe(labels);
    // Frames count from 1 and the last one belongs to the run: 8 is allowed in a clip of 8 frames,
    // 0 is not.
    for (const [first, last] of Object.values(found)) expect(first >= 1 && last <= frames.length).toBe(true);
  }
});
