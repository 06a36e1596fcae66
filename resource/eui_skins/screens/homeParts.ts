import { box, group, image, label, type Place, part } from "#platform/view/build";
import type { View } from "#platform/view/View";
import { MusicButton } from "#screens/MusicButton";
import { card, closeButton, fonts, ink, roundButton, type Tone, title, tones } from "../kit";

/** What homes and hubs have around their lessons. */

export const byName = <Name extends string, V extends View>(
  names: Name[],
  make: (name: Name, i: number) => V,
): Record<Name, V> => Object.fromEntries(names.map((name, i) => [name, make(name, i)])) as Record<Name, V>;

export const homeTitle = (name: string, tone?: Tone) =>
  title(name, { pin: { centerX: 0, top: 16 }, size: 68, tone });

export const musicButton = () => part(new MusicButton(), { pin: { right: 30, bottom: 56 } });

/** Puts those that show side by side, or one below the other: what the mode or the login hides leaves no hole. */
export function closedUp(axis: "x" | "y", gap: number, at: Place, ...parts: View[]): View {
  const length = axis === "x" ? "width" : "height";
  const all = group({ ...at, [length]: 0 }, ...parts);
  const closeUp = () => {
    let end = -gap;
    for (const part of parts.filter(({ visible }) => visible)) {
      part[axis] = end + gap;
      end += gap + part[length];
    }
    if (all[length] !== end) all[length] = end;
  };
  closeUp();
  all.onRender = closeUp;
  return all;
}

/** Ways on that aren't lessons: a tone, a sign, and a name for whoever can read. */
const ways = {
  challengeGroup: ["orange", "challenge", "每日挑战"],
  Btn_Test: ["violet", "games", "小游戏"],
  testGroup: ["blue", "test", "能力测试"],
  letterBtn: ["pink", "letters", "字母"],
  pyBtn: ["green", "pinyin", "拼音"],
  btn_Py: ["green", "pinyin", "快乐拼音"],
  fenyuheGroup: ["pink", "bonds", "分与合"],
  fenhezhuangxiangGroup: ["pink", "bonds", "分与合"],
  jiajianfaGroup: ["green", "sums", "加减法"],
  jisuanqiGroup: ["green", "sums", "加减法"],
} satisfies Record<string, [Tone, string, string]>;

const WAY = { width: 112, height: 122 };

const way = ([tone, sign, name]: [Tone, string, string]): View =>
  group(
    WAY,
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

/** Round buttons in the lower left corner. */
export const waysOn = <Name extends keyof typeof ways>(...names: Name[]) => waysAlong("x", ...names);

export function waysAlong<Name extends keyof typeof ways>(
  axis: "x" | "y",
  ...names: Name[]
): Record<Name, View> {
  const parts = byName(names, (name) => way(ways[name]));
  closedUp(axis, 0, { ...WAY, pin: { left: 24, bottom: 44 } }, ...Object.values<View>(parts));
  return parts;
}

/**
 * The way out, and the one to more courses: the home puts a moving picture on it, and a pointing finger at its right
 * end, for which it is wider than its card.
 */
export const waysOut = () => ({
  moreGroup: group(
    { width: 320, height: 230, zoom: 0.56, pin: { right: -20, top: 22 } },
    card(230, 230, { tone: "pink", radius: 60 }),
  ),
  btn_Close: closeButton(),
  // Its tip stands a little to the left of where it is put.
  Img_Finger: image("finger_png", { fit: 110 }).anchor(0.2, 0.45),
});

const links = {
  kcjsBtn: "课程介绍",
  wuxing: "给个好评",
  LB_Yhxy: "用户协议",
  popYhxyBtn: "用户协议",
  LB_Yszc: "隐私政策",
  popYszcBtn: "隐私政策",
  LB_Wtfk: "问题反馈",
  popFeedBackBtn: "问题反馈",
  LB_Jbts: "举报投诉",
  btn_Market: "更多应用",
  shareBtn: "分享",
};

const LINK = 128;

const print = (words: string, x: number, color = "#ffffff", atMost = LINK) =>
  label(words, { x, y: 20, center: true, size: 22, font: fonts.title, color, atMost });

const link = (words: string) => group({ width: LINK, height: 40 }, print(words, LINK / 2));

/** A light key in the strip. */
const key = (width: number, ...content: View[]) =>
  group(
    { width, height: 40 },
    box(width, 34, { y: 5, color: tones.orange[2], radius: 17 }),
    box(width, 33, { y: 2, color: "#fff4d6", radius: 17 }),
    ...content,
    print(">", width - 20, tones.orange[2]),
  );

function edge(...cells: View[]): void {
  box(2600, 40, { color: "#4f8f35", alpha: 0.94, pin: { centerX: 0, bottom: 0 } });
  closedUp("x", 0, { height: 40, pin: { centerX: 0, bottom: 0 } }, ...cells);
}

/** What only parents look for, in small print along the lower edge. */
export function parentLinks<Name extends keyof typeof links>(...names: Name[]): Record<Name, View> {
  const parts = byName(names, (name) => link(links[name]));
  edge(...Object.values<View>(parts));
  return parts;
}

/** The same after the login button, or whose account it is. */
export function homeLinks<Name extends keyof typeof links>(...names: Name[]) {
  const parts = byName(names, (name) => link(links[name]));
  const [mobile, userid] = [print("", 182, ink), print("", 304, "#8a5a1c", 96)];
  const btn_Login = key(110, print("登录", 44, ink));
  const userInfo = key(384, print("我的账号", 62, ink), mobile, userid);
  edge(btn_Login, userInfo, ...Object.values<View>(parts));
  return { ...parts, btn_Login, userInfo, mobile, userid };
}

export type Plants<Name extends string> = Record<Name, [x: number, y: number, width?: number, zoom?: number]>;

/** Places for the scenery's figures, which stand on them; the walkers need room. */
export const plants = <Name extends string>(places: Plants<Name>): Record<Name, View> =>
  byName(Object.keys(places) as Name[], (name) => {
    const [x, y, width = 0, zoom = 1] = places[name];
    return group({ x, y, width, height: 0, zoom });
  });

/** The way into a course: a card, with a picture or a figure standing on its lower edge. */
export const door = (
  tone: Tone,
  name: string,
  { x, y, width = 250, height = 160 }: { x?: number; y?: number; width?: number; height?: number },
  ...content: View[]
): View =>
  group(
    // A figure stands on the inner edge of the border.
    { x, y, width, height: height - 10 },
    card(width, height, { tone }),
    label(name, {
      x: width / 2,
      y: 32,
      center: true,
      size: 28,
      font: fonts.title,
      color: tones[tone][2],
      atMost: width - 40,
    }),
    ...content,
  );
export const doorPicture = (sign: string, width = 250, height = 160) =>
  image(`sign_${sign}_png`, {
    fit: [width - 60, height - 68],
    x: width / 2,
    y: height / 2 + 18,
    center: true,
  });
