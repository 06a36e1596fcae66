/*
 * Builds the home screens of the courses from the lessons that LessonManager.LessonsArray holds
 * for each, so that table must be filled before a skin is built. Some homes pass a title, a land,
 * a tile maker and plants to pathHome, which lays the lessons along a scrolling path; the Vireo
 * homes place their own tiles in a strip or a grid. Each home adds the ways, the parents' links
 * and the ways out, and returns its views by name in one flat object, in which a later view would
 * replace an earlier one of the same name.
 */
import { LessonManager } from "#course/LessonManager";
import { group, image, label, part } from "#platform/view/build";
import { Scroller } from "#platform/view/Scroller";
import { skin } from "#platform/view/skin";
import {
  EnglishVireoMainGrid,
  MainGrid,
  MathMainGrid,
  MathTestGrid,
  MathVireoGrid,
  PinyinMainGrid,
  PinyinTestGrid,
  ShiziMainGrid,
  ShiziVireoMainGrid,
  ZimuTestGrid,
  ZimuVireoGrid,
} from "#screens/tiles/lessonTiles";
import { background, fonts, scene, type Tone } from "../kit";
import {
  closedUp,
  door,
  doorPicture,
  homeLinks,
  homeTitle,
  type Plants,
  waysAlong,
  waysOn,
  waysOut,
} from "./homeParts";
import { pathHome } from "./path";

/** Grass and creatures along the first stretch of a path. */
const garden = {
  GP_Anim_Cao: [330, 640],
  GP_Anim_Cao1: [900, 620],
  GP_Anim_Cao3: [1900, 640],
  GP_Anim_Cao4: [3100, 620],
  GP_Anim_Dahongshu: [1060, 700, 0, 0.5],
  GP_Anim_Woniu1: [2300, 690, 400, 0.6],
  GP_Anim_Mifeng: [300, 300, 300],
  GP_Anim_Mifeng1: [1500, 280, 400],
  GP_Anim_Mifeng2: [2900, 300, 400],
} satisfies Plants<string>;

const wood = {
  ...garden,
  GP_Anim_Woniu: [560, 690, 300, 0.6],
  GP_Anim_Piaochong: [1250, 680, 0, 0.5],
  GP_Anim_Dashuye: [1560, 660, 0, 0.6],
  GP_Anim_Hongye: [2750, 660],
} satisfies Plants<string>;

/** Clear of what some homes have below their title: a notice, or tabs. */
const LOW_SUN = 135;

export const ZimuMainSkin = skin(() => ({
  ...pathHome({
    title: "字母乐园",
    tone: "pink",
    land: "blossom",
    course: "zm",
    // pathHome calls this once for each lesson, with true where the lesson's key starts with
    // "test", so tests and lessons stand mixed in the order of the keys.
    tile: (isTest) => (isTest ? new ZimuTestGrid() : new MainGrid()),
    plants: {
      ...garden,
      GP_Anim_Mogu: [640, 690, 0, 0.5],
      GP_Anim_Tang3: [1500, 690, 0, 0.6],
      GP_Anim_Tang2: [2750, 690, 0, 0.6],
    },
  }),
  ...waysOn("challengeGroup"),
  ...homeLinks("kcjsBtn", "wuxing", "LB_Yhxy", "LB_Yszc"),
  ...waysOut(),
}));

export const PinyinMainSkin = skin(() => ({
  ...pathHome({
    title: "拼音乐园",
    tone: "green",
    land: "lagoon",
    course: "py",
    sun: LOW_SUN,
    tile: (isTest) => (isTest ? new PinyinTestGrid() : new PinyinMainGrid()),
    plants: {
      ...wood,
      GP_Anim_Mogu: [2050, 690, 0, 0.5],
      GP_Anim_Tang1: [3500, 690, 0, 0.6],
      GP_Anim_Tang2: [4200, 690, 0, 0.6],
    },
  }),
  ...waysOn("btn_Py", "testGroup", "Btn_Test"),
  ...homeLinks("kcjsBtn", "wuxing", "LB_Yhxy", "LB_Yszc"),
  ...waysOut(),
}));

export const MathMainSkin = skin(() => ({
  ...pathHome({
    title: "数学乐园",
    course: "sx",
    sun: LOW_SUN,
    tile: (isTest) => (isTest ? new MathTestGrid() : new MathMainGrid()),
    plants: wood,
  }),
  ...waysOn("challengeGroup", "testGroup", "fenyuheGroup", "jiajianfaGroup"),
  ...homeLinks("kcjsBtn", "wuxing", "LB_Yhxy", "LB_Yszc", "LB_Wtfk", "LB_Jbts"),
  ...waysOut(),
}));

/** So many characters stand along the path at a time. */
export const SLICE = 100;
const TAB = 166;

/**
 * The figures are spread further than in wood, for a longer path. The last stands at x 8800, which
 * a path reaches from 55 lessons on: 260 + 54 × 160 = 8900.
 */
const park = {
  ...wood,
  GP_Anim_Mogu: [700, 690, 0, 0.5],
  GP_Anim_Mogu1: [4300, 690, 0, 0.5],
  GP_Anim_Dahongshu1: [5200, 700, 0, 0.5],
  GP_Anim_Qiqiu01: [1900, 330],
  GP_Anim_Qiqiu02: [3700, 310],
  GP_Anim_Qiqiu03: [6100, 330],
  GP_Anim_Qiqiu04: [8800, 310],
} satisfies Plants<string>;

/** The characters' home before it had tabs: all of them along one path. */
export const ShiziMainSkin = skin(() => ({
  ...pathHome({
    title: "识字乐园",
    tone: "orange",
    land: "harvest",
    course: "sz",
    tile: () => new ShiziMainGrid(),
    plants: park,
  }),
  ...waysOn("btn_Py", "testGroup"),
  ...homeLinks("btn_Market", "LB_Yhxy", "LB_Yszc"),
  ...waysOut(),
}));

export const ShiziMainSkin1 = skin(() => {
  // pathHome lays no more than the first 100 lessons, while the tabs below count the whole course.
  const home = pathHome({
    title: "识字乐园",
    tone: "orange",
    land: "harvest",
    course: "sz",
    sun: LOW_SUN,
    most: SLICE,
    tile: () => new ShiziMainGrid(),
    plants: park,
  });
  // 250 lessons give three tabs, 1-100, 101-200 and 201-300: the last is named for its full
  // hundred. Without lessons there is no tab.
  const count = Math.ceil((LessonManager.LessonsArray.sz ?? []).length / SLICE);
  const tabPictures = Array.from({ length: count }, () => image("purpleCubeBottom_png", { fit: TAB - 8 }));
  const tabs = tabPictures.map((picture, i) =>
    group(
      { x: i * TAB, width: TAB, height: 76 },
      picture,
      label(`${i * SLICE + 1}-${(i + 1) * SLICE}`, {
        x: TAB / 2 - 4,
        y: 28,
        center: true,
        size: 30,
        font: fonts.round,
        color: "#ffffff",
      }),
    ),
  );
  group({ width: count * TAB, height: 76, pin: { centerX: -20, top: 112 } }, ...tabs);
  return {
    ...home,
    tabs,
    tabPictures,
    ...waysOn("challengeGroup", "testGroup"),
    ...homeLinks("kcjsBtn", "wuxing", "LB_Yhxy", "LB_Yszc"),
    ...waysOut(),
  };
});

/** What the Vireo homes have around their lessons, and above them their name. */
const around = (name: string, tone: Tone) => {
  homeTitle(name, tone);
  return {
    ...waysOn("challengeGroup", "testGroup"),
    ...homeLinks("kcjsBtn", "wuxing", "LB_Yhxy", "LB_Yszc", "LB_Wtfk", "LB_Jbts"),
    ...waysOut(),
  };
};

/** A strip as wide as the stage. */
const strip = (width: number, tiles: ReturnType<typeof part>[]) =>
  part(new Scroller(group({ width, height: 750 }, ...tiles), { horizontal: true }), { pin: { fill: true } });

export const ZimuVireoMainSkin = skin(() => {
  background("launchBg_png");
  // The course must be in the table: unlike pathHome, the Vireo homes have no empty list to fall
  // back on.
  const keys = LessonManager.LessonsArray.zmVireo!;
  // Up and down, so that the eye takes them in their order.
  const tiles = keys.map((_, i) => part(new ZimuVireoGrid(200), { x: 160 + i * 134, y: i % 2 ? 478 : 262 }));
  // 160 before the first tile and after the last: three tiles stand at 160, 294 and 428 in a strip
  // of 588.
  const GP_Content = strip(320 + (keys.length - 1) * 134, tiles);
  return { tiles, GP_Content, ...around("快乐字母", "pink") };
});

export const EnglishVireoMainSkin = skin(() => {
  background("launchBg_png");
  // Each tile stands in the middle of its own 380, and the backgrounds repeat after four: the
  // fifth tile, at 1710, has diban1_png again.
  const tiles = LessonManager.LessonsArray.enVireo!.map((_, i) =>
    part(new EnglishVireoMainGrid(320, `diban${(i % 4) + 1}_png`), { x: 380 * i + 190, y: 350 }),
  );
  const GP_Content = strip(380 * tiles.length, tiles);
  return { tiles, GP_Content, ...around("快乐英语", "orange") };
});

const CHARACTERS_A_ROW = 7;

export const ShiziVireoMainSkin = skin(() => {
  background("launchBg_png");
  const tiles = LessonManager.LessonsArray.szVireo!.map((_, i) => {
    const line = Math.floor(i / CHARACTERS_A_ROW);
    return part(new ShiziVireoMainGrid(140, `diban${(line % 4) + 1}_png`), {
      x: 80 + (i % CHARACTERS_A_ROW) * 162,
      y: 20 + 70 + line * 150,
    });
  });
  // It runs on under the lower edge, however high the stage is; below the last line it has as much room.
  const hidden = 125;
  // The height follows the last tile, so there must be at least one. Eight lessons end at y 240,
  // which gives 240 + 130 + 125 = 495.
  const hzList = group({ width: 1140, height: tiles.at(-1)!.y + 130 + hidden }, ...tiles);
  const GP_Content = part(new Scroller(hzList, { vertical: true }), {
    x: 136,
    y: 146,
    width: 1140,
    height: 604 + hidden,
  });
  scene(GP_Content);
  homeTitle("快乐识字", "orange");
  return {
    tiles,
    GP_Content,
    // One above the other, beside the characters.
    ...waysAlong("y", "challengeGroup", "testGroup"),
    ...homeLinks("kcjsBtn", "wuxing", "popYhxyBtn", "popYszcBtn", "popFeedBackBtn", "LB_Jbts"),
    ...waysOut(),
  };
});

export const MathVireoMainSkin1 = skin(() => {
  background("launchBg_png");
  const tiles = LessonManager.LessonsArray.sxVireo!.map((_, i) =>
    part(new MathVireoGrid(216), { x: 200 + (i % 3) * 258, y: 222 + Math.floor(i / 3) * 234 }),
  );
  // No place is given here because closedUp sets each y. A door counts 150 high, its 160 less 10,
  // so the three stand at 0, 174 and 348; with nlBtn hidden the other two close up to 0 and 174.
  const doors = {
    nlBtn: door("violet", "脑力训练", {}),
    pyVireoBtn: door("green", "快乐拼音", {}, doorPicture("pinyin")),
    zmVireoBtn: door("pink", "快乐字母", {}, doorPicture("letters")),
  };
  const side = closedUp("y", 24, { width: 250, pin: { left: 910, centerY: -8 } }, ...Object.values(doors));
  scene(...tiles, side);
  homeTitle("快乐数学");
  return {
    tiles,
    ...doors,
    ...waysOn("challengeGroup", "testGroup", "fenhezhuangxiangGroup", "jisuanqiGroup"),
    ...homeLinks("kcjsBtn", "wuxing", "LB_Yhxy", "LB_Yszc", "LB_Wtfk", "LB_Jbts"),
    ...waysOut(),
  };
});
