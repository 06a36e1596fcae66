/*
 * Checks, in one app opened beforehand, which pictures the tiles choose and how a line of the
 * chart answers touches. The drawing checks fill a tile through setData and read the names of its
 * pictures back from GP_Content. The current course is state that they share, so each check of a
 * PyGrid enters its course first.
 */
import type { Text } from "pixi.js";
import { beforeAll, expect, test } from "vitest";
import { DBCenter } from "#course/DBCenter";
import { Scope } from "#platform/Scope";
import type { Label } from "#platform/view/Label";
import type { Picture } from "#platform/view/Picture";
import { heard, openApp } from "#test/app";
import { tap } from "#test/finger";
import { takeMissing } from "#test/missing";
import { MsgManager } from "../buses";
import type { Notice } from "../EventBus";
import { UIManager } from "../UIManager";
import { DianduGrid } from "./DianduGrid";
import type { GlyphRow } from "./GlyphRow";
import { ItemGrid } from "./ItemGrid";
import { PyGrid } from "./PyGrid";

beforeAll(() => openApp());

const shown = ({ GP_Content }: GlyphRow) =>
  GP_Content.children.map((one) => (one as Picture).source).join(" ");

const apple = { id: "apple", img: "apple_png", sound: "apple_mp3", type: 0 };

test.each([
  ["py", undefined, "lv", "l_2_png py_v_2_png"],
  ["sx", undefined, "v", "v_2_png"],
  ["zm", apple, "apple", "apple_png"],
  ["zm", { ...apple, img: "" }, "ab", "a_2_png b_2_png"],
  ["py", apple, "a", "a_2_png"],
])("in course %s a word is drawn its own way", (course, record, text, pictures) => {
  DBCenter.enter(course);
  const tile = new PyGrid();
  // A first word is drawn so that the second has to replace its pictures, not join them.
  tile.setData(record, "zz", 1);
  tile.setData(record, text, 2);
  expect(shown(tile)).toBe(pictures);
  expect(tile.width).toBeGreaterThan(0);
});

test("a tile whose pictures are missing stays in order", () => {
  const tile = new ItemGrid();
  tile.setData({ id: "3", type: 9 });
  // With no picture the tile is 0 wide, so setSize must skip its division and leave the zoom at 1.
  tile.setSize(100, 100);
  expect([tile.zoom, takeMissing()]).toEqual([1, ["There is no picture number_9_3."]]);
});

test("a character that is shown small takes little memory", () => {
  DBCenter.enter("sz");
  const tile = new PyGrid();
  tile.setData(undefined, "天", 1);
  tile.setSize(84, 84);
  const { width, resolution } = (tile.GP_Content.children[0] as Label).children[0] as Text;
  // Width times resolution is the width in real pixels. setSize sharpens for twice the zoom at
  // most, so a tile fitted into 84 may take up to 168.
  expect(width * resolution).toBeLessThanOrEqual(2 * 84);
});

test("a sum is drawn sign by sign", () => {
  const tile = new ItemGrid();
  tile.setData({ id: "3+4=?", type: 1 });
  expect(shown(tile)).toBe("number_1_3 number_1_a number_1_4 number_1_c number_1_f");
});

test("a tone is said and spelled, unless no character has it", () => {
  const spelled: unknown[] = [];
  MsgManager.on("dianduMsg", ({ args }: Notice) => spelled.push(args));
  const line = new DianduGrid();
  UIManager.showUI(line);
  line.setData("bian biān bián biǎn biàn".split(" "), ["1", "2", "3", "4"], new Scope(), true);
  // Emptied in place, because the list is shared with the helper that fills it.
  heard.length = 0;
  for (const box of line.boxes) tap(box);
  // The second tone is shut by onlyWritten and its box gets no tap handler, so touching it neither
  // emits nor sounds.
  expect(spelled).toEqual(["1", "3", "4"]);
  expect(heard).toEqual(["bian1", "bian3", "bian4"]);
});
