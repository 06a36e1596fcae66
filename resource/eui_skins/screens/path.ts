import { LessonManager } from "#course/LessonManager";
import type { TableName } from "#course/records";
import { vertical } from "#platform/view/Button";
import { group, image, part } from "#platform/view/build";
import { Scroller } from "#platform/view/Scroller";
import { Shape } from "#platform/view/Shape";
import { note } from "#platform/view/skin";
import type { View } from "#platform/view/View";
import { NoticeStrip } from "#screens/homes/NoticeStrip";
import type { LessonTile } from "#screens/tiles/LessonTile";
import type { Tone } from "../kit";
import { homeTitle, musicButton, type Plants, plants } from "./homeParts";

/** From the first tile of a path to the next, and from its ends to the first and the last. */
const STEP = 160;
const MARGIN = 130;

/** Higher than any stage: the land goes on below the scene, the sky above it. */
const BEYOND = 300;

type Pair = [top: string, bottom: string];

/** The sky, the hills from the furthest to the nearest. Each course has a land of its own. */
const lands = {
  meadow: {
    sky: ["#4fb5f5", "#dcf4ff"],
    hills: [
      ["#c4ec7a", "#8fd35a"],
      ["#a8e069", "#6fc046"],
      ["#8ed957", "#3f8f27"],
    ],
  },
  blossom: {
    sky: ["#8fb4ff", "#ffe3ee"],
    hills: [
      ["#ffd3e2", "#f7a9c6"],
      ["#bfe98a", "#84cc5c"],
      ["#9ade62", "#459a2f"],
    ],
  },
  lagoon: {
    sky: ["#3fc3dd", "#e2fbf3"],
    hills: [
      ["#a9ecd2", "#63cfae"],
      ["#8be0a4", "#4fb97b"],
      ["#7fd860", "#2f8f45"],
    ],
  },
  harvest: {
    sky: ["#5cb4ee", "#fff0cf"],
    hills: [
      ["#ffe08a", "#f6bb52"],
      ["#dfe06a", "#a9c243"],
      ["#b5d84f", "#5c9a28"],
    ],
  },
} satisfies Record<string, { sky: Pair; hills: [Pair, Pair, Pair] }>;

/** The height of something along the path. */
type Line = (x: number) => number;

const winding: Line = (x) => 470 + 62 * Math.sin(x / 150 + 0.6);

/** The land below a line. */
function hill(width: number, edge: Line, colors: Pair): Shape {
  const shape = note(new Shape());
  shape.draw.moveTo(0, edge(0));
  for (let x = 20; x < width; x += 20) shape.draw.lineTo(x, edge(x));
  shape.draw
    .lineTo(width, edge(width))
    .lineTo(width, 750 + BEYOND)
    .lineTo(0, 750 + BEYOND)
    .closePath()
    .fill(vertical(...colors));
  return shape;
}

/** The path itself: sand with a light rim. */
function sand(width: number, road: Line): Shape {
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

type Land = keyof typeof lands;

/** The sky behind a home. */
export function air(land: Land): void {
  const shape = note(new Shape());
  shape.draw.rect(0, 0, 2600, 750 + 2 * BEYOND).fill(vertical(...(lands[land].sky as Pair)));
  shape.pin = { centerX: 0, centerY: 0 };
}

/** Hills with a road on the nearest, from back to front. */
export function country(width: number, land: Land, road: Line, behindRoad: View[] = []): View[] {
  const [far, middle, near] = lands[land].hills as [Pair, Pair, Pair];
  return [
    hill(width, (x) => 330 + 44 * Math.sin(x / 310), far),
    hill(width, (x) => 400 + 36 * Math.sin(x / 220 + 2), middle),
    ...behindRoad,
    hill(width, (x) => road(x) - 20, near),
    sand(width, road),
  ];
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

interface PathLook<Name extends string> {
  title: string;
  tone?: Tone;
  land?: Land;
  course: TableName;
  /** The sun's height above the middle. */
  sun?: number;
  /** The path has room for so many lessons at a time. */
  most?: number;
  tile: (isTest: boolean) => LessonTile;
  /** What lives along the path. */
  plants: Plants<Name>;
}

/** Lessons along a path through hills that scrolls under the sky. */
export function pathHome<Name extends string>(look: PathLook<Name>) {
  const keys = (LessonManager.LessonsArray[look.course] ?? []).slice(0, look.most);
  const width = 2 * MARGIN + (keys.length - 1) * STEP;
  const { land = "meadow" } = look;

  air(land);
  image("home_sun_png", { pin: { right: 200, centerY: -(look.sun ?? 245) } });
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
    return part(look.tile(key.startsWith("test")), { x, y: winding(x) - 52 });
  });
  const content = group(
    { width, height: 750 },
    ...country(width, land, winding, trees(width)),
    ...Object.values<View>(living),
    ...[...tiles].reverse(),
  );
  const GP_Content_Scroller = part(new Scroller(content, { horizontal: true }), { pin: { fill: true } });

  homeTitle(look.title, look.tone);
  const scrolltips = part(new NoticeStrip(), { pin: { centerX: 0, top: 104 } });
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
    btn_Settings: musicButton(),
  };
}
