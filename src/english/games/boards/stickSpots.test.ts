/*
 * Checks the layout data of the stick game, scene by scene, for each topic and level. Every scene
 * needs a picture and a spot for each word, and the spots must lie where a piece can be seen,
 * dropped and told from its neighbours. All boxes are squares or rectangles around a middle point,
 * compared by one overlap test in which touching edges don't count.
 */
import { describe, expect, test } from "vitest";
import { stickScenes } from "#art/pictures/stick/scenes";
import { topics } from "#english/topics";
import { topicWords } from "#english/words";
import { middleOf, sceneName, spotsOf, stickSpots } from "#skins/english/stickSpots";

type Box = readonly [x: number, y: number, width: number, height: number];

/** Boxes are given by their middles. */
const meet = (a: Box, b: Box) =>
  2 * Math.abs(a[0] - b[0]) < a[2] + b[2] && 2 * Math.abs(a[1] - b[1]) < a[3] + b[3];

const CLOSE: Box = [76, 72, 84, 84];
const CLOCK: Box = [1239, 64, 150, 80];
const PLATE: Box = [667, 66, 560, 94];
/**
 * Fills the corner of the stage exactly: 1232 + 102 = 1334 and 648 + 102 = 750.
 */
const TRAY = { x: 1232, y: 648, size: 204 };

const scenes = topics.flatMap((topic) => stickSpots[topic].map((_, level) => ({ topic, level })));

describe.each(scenes)("$topic, level $level", ({ topic, level }) => {
  const spots = Object.entries(spotsOf(topic, level)).map(([word, spot]) => ({
    word,
    size: spot[2],
    ...middleOf(spot),
  }));
  const boxAt = ({ x, y }: { x: number; y: number }, size: number): Box => [x, y, size, size];

  test("is drawn, and has a spot for each word", () => {
    expect(stickScenes[topic]).toHaveProperty(sceneName(topic, level));
    // Further spots and another order are allowed, but no word may lack one.
    expect(spots.map(({ word }) => word)).toEqual(expect.arrayContaining([...topicWords[topic][level]!]));
  });

  test("keeps its spots on the stage, and clear of the controls and of a piece that is only lifted", () => {
    const hidden = spots.filter(({ x, y, size }) => {
      const isOut = Math.abs(x - 667) + size / 2 > 667 || Math.abs(y - 375) + size / 2 > 375;
      // A piece larger than the tray sticks out of it, so the space kept clear grows with the
      // spot's own size.
      const covers = [CLOSE, CLOCK, PLATE, boxAt(TRAY, Math.max(size, TRAY.size))];
      return isOut || covers.some((cover) => meet(cover, [x, y, size, size]));
    });
    expect(hidden).toEqual([]);
  });

  test("makes a drop squarely on another silhouette a miss", () => {
    // Both boxes get the size of the dragged piece, so each pair is tried both ways. With sizes
    // 200 and 100, 150 apart in a row, the large one on the small one is reported, but not the
    // reverse.
    const near = spots.flatMap((own) =>
      spots
        .filter((other) => other !== own && meet(boxAt(own, own.size), boxAt(other, own.size)))
        .map((other) => `${own.word} on ${other.word}`),
    );
    expect(near).toEqual([]);
  });
});
