/*
 * Builds the screens from which a child goes on to courses, puzzles, pinyin exercises and tests.
 * Three of them describe rows of doors as tables, which doors turns into centred views by name;
 * NaoliMainSkin1 sets a grid of tiles and a column of doors by hand. Each skin hands its doors to
 * scene, adds the title and the buttons, and returns the views by name for its user to work with.
 */
import { box, group, image, part } from "#platform/view/build";
import { skin } from "#platform/view/skin";
import type { View } from "#platform/view/View";
import { NoticeStrip } from "#screens/homes/NoticeStrip";
import { BrainTile } from "#screens/tiles/BrainTile";
import { background, closeButton, scene, type Tone, title } from "../kit";
import {
  byName,
  door,
  doorPicture,
  homeLinks,
  homeTitle,
  musicButton,
  parentLinks,
  plants,
  waysOn,
  waysOut,
} from "./homeParts";
import { locked } from "./tiles";

/** Doors side by side, about the middle of the scene. */
function doors<Name extends string>(
  all: Record<Name, [tone: Tone, name: string, sign?: string]>,
  size: { y: number; width: number; height: number; zoom?: number; gap?: number },
): Record<Name, View> {
  const { y, width, height, zoom = 1, gap = 14 } = size;
  const names = Object.keys(all) as Name[];
  const step = width * zoom + gap;
  // Six doors of 250 at zoom 0.82 with a gap of 12 step by 217 and start at 22. The gap is added
  // back because the last door has none after it, which leaves 22 at the right too.
  const left = (1334 - names.length * step + gap) / 2;
  // The order of the table's keys is the order from left to right.
  return byName(names, (name, i) => {
    const [tone, text, sign] = all[name];
    const view = door(
      tone,
      text,
      { x: left + i * step, y, width, height },
      ...(sign ? [doorPicture(sign, width, height)] : []),
    );
    // The door and its picture are laid out unscaled; the step above already counts the zoom.
    view.zoom = zoom;
    return view;
  });
}

export const MainSkin = skin(() => {
  background("launchBg_png");
  // Each teacher stands in the door.
  const teachers = doors(
    {
      zmBtn: ["pink", "字母乐园"],
      pyBtn: ["green", "拼音乐园"],
      sxBtn: ["blue", "数学乐园"],
      szBtn: ["orange", "识字乐园"],
      enBtn: ["violet", "英语乐园"],
      nlBtn: ["pink", "脑力乐园"],
    },
    { y: 130, width: 250, height: 296, zoom: 0.82, gap: 12 },
  );
  const vireo = doors(
    {
      zmVireoBtn: ["pink", "快乐字母", "letters"],
      pyVireoBtn: ["green", "快乐拼音", "pinyin"],
      sxVireoBtn: ["blue", "快乐数学", "sums"],
      szVireoBtn: ["orange", "快乐识字", "characters"],
      enVireoBtn: ["violet", "快乐英语", "english"],
    },
    { y: 388, width: 200, height: 156 },
  );
  const rabbits = plants({
    tuzi1: [110, 690],
    tuzi2: [320, 690],
    tuzi3: [850, 690],
    tuzi4: [1100, 690],
  });
  scene(...Object.values<View>(teachers), ...Object.values<View>(vireo), ...Object.values<View>(rabbits));
  title("小狮子学堂", { pin: { centerX: 0, top: 16 }, size: 72, tone: "orange" });
  return {
    ...teachers,
    ...vireo,
    ...rabbits,
    btn_Settings: musicButton(),
    ...homeLinks("LB_Yhxy", "LB_Yszc", "btn_Market", "shareBtn"),
    btn_Close: closeButton(),
  };
});

export const PinyinZimuSkin = skin(() => {
  background("launchBg_png");
  const GP_Content = group({ pin: { fill: true } });
  const size = { width: 250, height: 190, gap: 26 };
  const letters = doors(
    {
      btn_Initial: ["blue", "声母", "initials"],
      btn_Vowel: ["orange", "韵母", "vowels"],
      btn_WholeSyllable: ["pink", "整体认读", "syllables"],
      btn_Spell: ["green", "写一写", "write"],
    },
    { y: 166, ...size },
  );
  const more = doors(
    {
      btn_Alphabet: ["violet", "字母表", "letters"],
      pypdBtn: ["blue", "点读", "point"],
      btn_Games: ["orange", "小游戏", "games"],
    },
    { y: 380, ...size },
  );
  scene(...Object.values<View>(letters), ...Object.values<View>(more));
  homeTitle("快乐拼音", "green");
  // At 0.72 the 750 by 70 strip of NoticeStripSkin measures 540 by 50, the size of noticeGroup.
  const scrolltips = part(new NoticeStrip(), { zoom: 0.72 });
  return {
    GP_Content,
    ...letters,
    ...more,
    scrolltips,
    noticeGroup: group({ width: 540, height: 50, pin: { centerX: 0, top: 106 } }, scrolltips),
    ...waysOn("challengeGroup", "testGroup"),
    btn_Settings: musicButton(),
    ...homeLinks("kcjsBtn", "wuxing", "btn_Market", "popYhxyBtn", "popYszcBtn", "popFeedBackBtn", "LB_Jbts"),
    ...waysOut(),
  };
});

export const NaoliMainSkin1 = skin(() => {
  background("launchBg_png");
  const tiles = Array.from({ length: 6 }, () => part(new BrainTile()));
  // Three to a row: the fifth tile, i = 4, stands at x 481, y 516.
  tiles.forEach((tile, i) => {
    tile.position.set(205 + (i % 3) * 276, 254 + Math.floor(i / 3) * 262);
  });
  const puzzles = {
    xiaoxiaoleBtn: door("orange", "益智消消乐", { x: 970, y: 136 }, doorPicture("blocks")),
    pintuBtn: door("green", "益智拼图", { x: 970, y: 310 }, doorPicture("jigsaw")),
    fanfanleBtn: door("pink", "益智翻翻乐", { x: 970, y: 484 }, doorPicture("pairs")),
  };
  scene(...tiles, ...Object.values(puzzles));
  homeTitle("脑力乐园", "violet");
  return { tiles, ...puzzles, ...parentLinks("LB_Yhxy", "LB_Yszc"), btn_Close: closeButton() };
});

/** The ability tests, one for each course; the characters are for those who have logged in. */
export const ClassTestSkin = skin(() => {
  background("launchBg_png");
  const tests = doors(
    {
      pyBtn: ["green", "拼音", "pinyin"],
      zmBtn: ["pink", "字母", "letters"],
      sxBtn: ["blue", "数学", "sums"],
      szBtn: ["orange", "识字", "characters"],
    },
    { y: 230, width: 270, height: 290, gap: 30 },
  );
  // The lock covers szBtn, whatever its own name says. Its box repeats the 270 by 290 of the doors
  // above and must change with them.
  const pyBtnSuo = group(
    {},
    box(270, 290, { ...locked, radius: 40 }),
    image("lock_png", { x: 226, y: 240, fit: 84, center: true }),
  );
  // Added last, it lies over the card, name and picture; as a child it moves with the door, and it
  // is returned on its own so that it can be hidden alone.
  tests.szBtn.addChild(pyBtnSuo);
  scene(...Object.values<View>(tests));
  title("能力测试", { pin: { centerX: 0, top: 60 }, size: 76, tone: "blue" });
  // Without names homeLinks still gives the login button and the account.
  return { ...tests, pyBtnSuo, btn_Settings: musicButton(), ...homeLinks(), btn_Close: closeButton() };
});
