import { LessonManager } from "../../../src/course/LessonManager";
import type { TableName } from "../../../src/course/records";
import { vertical } from "../../../src/platform/view/Button";
import { box, group, image, label, part } from "../../../src/platform/view/build";
import { Scroller } from "../../../src/platform/view/Scroller";
import { Shape } from "../../../src/platform/view/Shape";
import { note, skin } from "../../../src/platform/view/skin";
import type { View } from "../../../src/platform/view/View";
import { NoticeStrip } from "../../../src/screens/homes/NoticeStrip";
import { MusicButton } from "../../../src/screens/MusicButton";
import type { LessonTile } from "../../../src/screens/tiles/LessonTile";
import { MathMainGrid, MathTestGrid, MathVireoGrid } from "../../../src/screens/tiles/lessonTiles";
import { background, card, closeButton, fonts, roundButton, scene, type Tone, title, tones } from "../kit";

/** From the first tile of a path to the next, and from its ends to the first and the last. */
const STEP = 160;
const MARGIN = 130;

/** Higher than any stage: the land goes on below the scene, the sky above it. */
const BEYOND = 300;

/** The height of something along the path. */
type Line = (x: number) => number;

const road: Line = (x) => 470 + 62 * Math.sin(x / 150 + 0.6);

/** The land below a line. */
function hill(width: number, edge: Line, top: string, bottom: string): Shape {
  const shape = note(new Shape());
  shape.draw.moveTo(0, edge(0));
  for (let x = 20; x <= width; x += 20) shape.draw.lineTo(x, edge(x));
  shape.draw
    .lineTo(width, 750 + BEYOND)
    .lineTo(0, 750 + BEYOND)
    .closePath()
    .fill(vertical(top, bottom));
  return shape;
}

/** The path itself: sand with a light rim. */
function sand(width: number): Shape {
  const shape = note(new Shape());
  for (const [color, breadth] of [
    ["#fff6d8", 84],
    ["#f3e0a9", 70],
  ] as const) {
    shape.draw.moveTo(-60, road(-60));
    for (let x = -40; x <= width + 60; x += 20) shape.draw.lineTo(x, road(x));
    shape.draw.stroke({ color, width: breadth, join: "round" });
  }
  return shape;
}

/** What stands behind the path, again and again: its picture, how far from the one before, and where its foot is. */
const woods = [
  ["home_tree_png", 90, 430],
  ["home_pine_png", 480, 440],
  ["home_pine_png", 110, 460],
  ["home_house_png", 420, 430],
  ["home_tree_png", 400, 425],
  ["home_tulip_png", 180, 420],
] as const;

function trees(width: number): View[] {
  const views: View[] = [];
  for (let i = 0, x = 0; x < width; i++) {
    const [source, gap, foot] = woods[i % woods.length]!;
    x += gap;
    const tree = image(source, { x });
    tree.y = foot - tree.height;
    views.push(tree);
  }
  return views;
}

/** A way on that isn't a lesson: a round button, with its name below for whoever can read. */
const way = (tone: Tone, sign: string, name: string, x = 0): View =>
  group(
    { x, width: 110, height: 122 },
    roundButton(tone, `sign_${sign}_png`, { x: 55, y: 46, size: 84 }),
    label(name, {
      x: 55,
      y: 107,
      center: true,
      size: 21,
      font: fonts.title,
      color: "#ffffff",
      outline: { color: "#3f7f2a", width: 5 },
    }),
  );

/** More courses: the home puts a moving picture on it. */
const moreCourses = () =>
  group(
    { width: 230, height: 230, zoom: 0.56, pin: { right: 30, top: 22 } },
    card(230, 230, { tone: "pink", radius: 60 }),
  );

/** Its tip stands a little to the left of where it is put. */
const finger = () => image("finger_png").anchor(0.35, 0.45);

const LINK = 128;

/** What only parents look for, in small print along the lower edge. */
function parentLinks() {
  const text = (words: string, x = 0) =>
    label(words, { x, y: 20, center: true, size: 22, font: fonts.title, color: "#ffffff", atMost: LINK });
  const link = (i: number, ...content: View[]) => group({ x: i * LINK, width: LINK, height: 40 }, ...content);
  const [mobile, userid] = [text("", LINK / 2), text("", LINK * 1.5)];
  const parts = {
    userInfo: group({ width: 2 * LINK, height: 40 }, mobile, userid),
    btn_Login: link(1, text("登录", LINK / 2)),
    kcjsBtn: link(2, text("课程介绍", LINK / 2)),
    wuxing: link(3, text("给个好评", LINK / 2)),
    LB_Yhxy: link(4, text("用户协议", LINK / 2)),
    LB_Yszc: link(5, text("隐私政策", LINK / 2)),
    LB_Wtfk: link(6, text("问题反馈", LINK / 2)),
    LB_Jbts: link(7, text("举报投诉", LINK / 2)),
  };
  box(2600, 40, { color: "#2c5c22", alpha: 0.35, pin: { centerX: 0, bottom: 0 } });
  group({ width: 8 * LINK, height: 40, pin: { centerX: 0, bottom: 0 } }, ...Object.values(parts));
  return { ...parts, mobile, userid };
}

type Plants<Name extends string> = Record<Name, [x: number, y: number, width?: number, zoom?: number]>;

/** Places for the scenery's figures, which stand on them; the walkers need room. */
const plants = <Name extends string>(places: Plants<Name>): Record<Name, View> =>
  Object.fromEntries(
    Object.entries<Plants<Name>[Name]>(places).map(([name, [x, y, width = 0, zoom = 1]]) => [
      name,
      group({ x, y, width, height: 0, zoom }),
    ]),
  ) as Record<Name, View>;

interface PathLook<Name extends string> {
  title: string;
  course: TableName;
  tile: (isTest: boolean) => LessonTile;
  /** What lives along the path. */
  plants: Plants<Name>;
}

/** Lessons along a path through hills that scrolls under the sky. */
function pathHome<Name extends string>(look: PathLook<Name>) {
  const keys = LessonManager.LessonsArray[look.course] ?? [];
  const width = 2 * MARGIN + (keys.length - 1) * STEP;

  const sky = note(new Shape());
  sky.draw.rect(0, 0, 2600, 750 + 2 * BEYOND).fill(vertical("#4fb5f5", "#dcf4ff"));
  sky.pin = { centerX: 0, centerY: 0 };
  image("home_sun_png", { pin: { right: 200, centerY: -245 } });
  const mountains = plants({ GP_Anim_Shan: [-420, 440] });
  const GP_Shan = group({}, mountains.GP_Anim_Shan);
  const Img_Yun1 = image("home_cloud_png", { x: 150, y: 130 });
  const Img_Yun2 = image("home_cloud_png", { x: 860, y: 60, zoom: 0.7 });
  const donghuaGroup = group({ y: 235 });
  group(
    { width: 1334, height: 750, pin: { left: 0, centerY: 0 } },
    GP_Shan,
    Img_Yun1,
    Img_Yun2,
    donghuaGroup,
  );

  const living = plants(look.plants);
  const tiles = keys.map((key, i) => {
    const x = MARGIN + i * STEP;
    return part(look.tile(key.startsWith("test")), { x, y: road(x) - 52 });
  });
  const content = group(
    { width, height: 750 },
    hill(width, (x) => 330 + 44 * Math.sin(x / 310), "#c4ec7a", "#8fd35a"),
    hill(width, (x) => 400 + 36 * Math.sin(x / 220 + 2), "#a8e069", "#6fc046"),
    ...trees(width),
    hill(width, (x) => road(x) - 20, "#8ed957", "#3f8f27"),
    sand(width),
    ...Object.values<View>(living),
    ...[...tiles].reverse(),
  );
  const GP_Content_Scroller = part(new Scroller(content, { horizontal: true }), { pin: { fill: true } });

  title(look.title, { pin: { centerX: 0, top: 16 }, size: 68 });
  const scrolltips = part(new NoticeStrip(), { pin: { centerX: 0, top: 92 } });
  return {
    ...mountains,
    ...living,
    GP_Shan,
    Img_Yun1,
    Img_Yun2,
    donghuaGroup,
    GP_Content_Scroller,
    tiles,
    scrolltips,
    btn_Settings: part(new MusicButton(), { pin: { right: 30, bottom: 56 } }),
    ...parentLinks(),
    moreGroup: moreCourses(),
    btn_Close: closeButton(),
    Img_Finger: finger(),
  };
}

export const MathMainSkin = skin(() => {
  const home = pathHome({
    title: "数学乐园",
    course: "sx",
    tile: (isTest) => (isTest ? new MathTestGrid() : new MathMainGrid()),
    plants: {
      GP_Anim_Dahongshu: [1060, 700, 0, 0.5],
      GP_Anim_Cao: [330, 640],
      GP_Anim_Cao1: [900, 620],
      GP_Anim_Cao3: [1900, 640],
      GP_Anim_Cao4: [3100, 620],
      GP_Anim_Woniu: [560, 690, 300, 0.6],
      GP_Anim_Woniu1: [2300, 690, 400, 0.6],
      GP_Anim_Piaochong: [1250, 680, 0, 0.5],
      GP_Anim_Dashuye: [1560, 660, 0, 0.6],
      GP_Anim_Hongye: [2750, 660],
      GP_Anim_Mifeng: [300, 300, 300],
      GP_Anim_Mifeng1: [1500, 280, 400],
      GP_Anim_Mifeng2: [2900, 300, 400],
    },
  });
  const ways = {
    challengeGroup: way("orange", "challenge", "每日挑战"),
    Btn_Test: way("violet", "games", "小游戏", 112),
    testGroup: way("blue", "test", "能力测试", 224),
    fenyuheGroup: way("pink", "bonds", "分与合", 336),
    jiajianfaGroup: way("green", "sums", "加减法", 448),
  };
  group({ width: 560, height: 122, pin: { left: 24, bottom: 44 } }, ...Object.values(ways));
  return { ...home, ...ways };
});

/** The way into another course: a card, with a picture or a figure standing on its lower edge. */
const door = (tone: Tone, name: string, y: number, ...content: View[]): View =>
  group(
    { x: 910, y, width: 250, height: 160 },
    card(250, 160, { tone }),
    label(name, { x: 125, y: 32, center: true, size: 28, font: fonts.title, color: tones[tone][2] }),
    ...content,
  );
const doorPicture = (sign: string) => image(`sign_${sign}_png`, { fit: 92, x: 125, y: 98, center: true });

export const MathVireoMainSkin1 = skin(() => {
  background("launchBg_png");
  const tiles = LessonManager.LessonsArray.sxVireo!.map((_, i) =>
    part(new MathVireoGrid(216), { x: 200 + (i % 3) * 258, y: 222 + Math.floor(i / 3) * 234 }),
  );
  const doors = {
    nlBtn: door("violet", "脑力训练", 118),
    pyVireoBtn: door("green", "快乐拼音", 292, doorPicture("pinyin")),
    zmVireoBtn: door("pink", "快乐字母", 466, doorPicture("letters")),
  };
  scene(...tiles, ...Object.values(doors));
  title("快乐数学", { pin: { centerX: 0, top: 16 }, size: 68 });
  const ways = {
    challengeGroup: way("orange", "challenge", "每日挑战"),
    testGroup: way("blue", "test", "能力测试", 112),
    fenhezhuangxiangGroup: way("pink", "bonds", "分与合", 224),
    jisuanqiGroup: way("green", "sums", "加减法", 336),
  };
  group({ width: 448, height: 122, pin: { left: 24, bottom: 44 } }, ...Object.values(ways));
  return {
    tiles,
    ...doors,
    ...ways,
    ...parentLinks(),
    moreGroup: moreCourses(),
    btn_Close: closeButton(),
    Img_Finger: finger(),
  };
});
