/*
 * Builds the sheet of other apps: two shelves of picture buttons that scroll sideways, one for
 * each edition, or a text when there is nothing to list. The shelves' keys are looked up in the
 * market's settings, and each app found becomes a button that carries its market id. The skin
 * returns all the buttons in one array, plain editions first.
 */
import { DBCenter } from "#course/DBCenter";
import { Config } from "#platform/Config";
import { group, label, row } from "#platform/view/build";
import { Scroller } from "#platform/view/Scroller";
import { note, skin } from "#platform/view/skin";
import type { View } from "#platform/view/View";
import { fonts, ink, type Tone } from "../kit";
import { door, doorPicture } from "../screens/homeParts";
import { closableSheet, sheetTitle } from "./sheet";

const [WIDTH, HEIGHT] = [1180, 600];
/** So wide that a longer list is seen to go on. */
const APP = 228;

/** By their names in the setting: the plain editions, then the Vireo ones. */
const shelves: Record<string, [tone: Tone, name: string, sign: string]>[] = [
  {
    zm: ["pink", "字母乐园", "letters"],
    py: ["green", "拼音乐园", "pinyin"],
    sx: ["blue", "数学乐园", "sums"],
    sz: ["orange", "识字乐园", "characters"],
    en: ["violet", "英语乐园", "english"],
    nl: ["pink", "脑力乐园", "jigsaw"],
  },
  {
    zmVireo: ["pink", "快乐字母", "letters"],
    pyVireo: ["green", "快乐拼音", "pinyin"],
    sxVireo: ["blue", "快乐数学", "sums"],
    szVireo: ["orange", "快乐识字", "characters"],
    enVireo: ["violet", "快乐英语", "english"],
  },
];

/**
 * Must have the form of the shelves' keys, such as "zm" or "zmVireo"; otherwise this app would not
 * be left out of its own list.
 */
const own = DBCenter.DefaultProject + (DBCenter.isVireo ? "Vireo" : "");

/** One button for each app that the phone's market has, but for this one. */
const shelf = (apps: (typeof shelves)[number]) =>
  Object.entries(apps).flatMap(([key, [tone, name, sign]]) => {
    // False for this app, and falsy for one without a market id; either way the empty array below
    // makes flatMap drop the entry.
    const id = key !== own && Config.marketApps[key];
    return id
      ? Object.assign(door(tone, name, { x: 0, y: 0, width: APP }, doorPicture(sign, APP)), { id })
      : [];
  });

const list = (y: number, buttons: View[]): View => {
  // The window is 1180 - 100 = 1080 wide, while six doors alone take 6 * 228 = 1368, so a full
  // shelf has to scroll.
  const scroller = note(new Scroller(row(20, {}, ...buttons), { horizontal: true }));
  scroller.pin = { fill: true };
  return group({ x: 50, y, width: WIDTH - 100, height: 200 }, scroller);
};

export const PopAppPkgSkin = skin(() => {
  const [free = [], pay = []] = shelves.map(shelf);
  const apps = [...free, ...pay];
  // Whether this shows is settled once, when the skin is built, and only if both shelves are
  // empty.
  const none = label("目前还没有其他应用", {
    x: WIDTH / 2,
    y: HEIGHT / 2,
    center: true,
    size: 40,
    font: fonts.title,
    color: ink,
    visible: apps.length === 0,
  });
  const heading = sheetTitle("更多应用", WIDTH / 2, 62);
  return { apps, ...closableSheet(WIDTH, HEIGHT, heading, none, list(130, free), list(350, pay)) };
});
