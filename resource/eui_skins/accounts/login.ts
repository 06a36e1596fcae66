/*
 * Builds the sheets for signing in and for registering from one form, which differs in its number
 * of rows, its words and its links. The form sets its rows from the top, puts the consent, the
 * button and the links below them, and makes the card as high as that needs. Each skin makes its
 * own links, hands them to the form and returns them with the form's parts.
 */
import { box, group, label } from "#platform/view/build";
import { Shape } from "#platform/view/Shape";
import { note, skin } from "#platform/view/skin";
import type { View } from "#platform/view/View";
import { fonts, ink, pill, tones } from "../kit";
import { field } from "./field";
import { closableSheet, link, sheetTitle } from "./sheet";

const WIDTH = 900;
const MIDDLE = WIDTH / 2;
const LEFT = 120;
const ROOM = WIDTH - 2 * LEFT;
const ROW = 80;
const FIRST_ROW = 178;
const NEXT_ROW = 92;

/**
 * Rows begin at 178, 270 and 362; with a height of 80 that leaves 12 between them.
 */
const row = (i: number) => ({ x: LEFT, y: FIRST_ROW + i * NEXT_ROW, height: ROW });

function tickMark(): Shape {
  const shape = note(new Shape());
  // Drawn in the coordinates of the box of 44 by 44 that it lies on.
  shape.draw
    .moveTo(9, 22)
    .lineTo(18, 31)
    .lineTo(35, 11)
    .stroke({ color: tones.green[1], width: 8, cap: "round", join: "round" });
  return shape;
}

/** A number, a code or a password below it, the consent, and a button that sends it all. */
function form(rows: number, heading: string, act: string, ...links: View[]) {
  const mobile = field({ ...row(0), width: ROOM, type: "tel", placeholder: "请输入手机号" });
  // Ends at 120 + 400 = 520; the button beside it is centred on 660 and reaches from 540 to 780,
  // where the full rows end.
  const code = field({ ...row(1), width: ROOM - 260, type: "tel", placeholder: "请输入验证码" });
  // The password takes the last row. With three rows that is below the code; with two it is the
  // code's own row, so the sheet's user has to show one or the other.
  const pwd = field({ ...row(rows - 1), width: ROOM, type: "password", placeholder: "请输入密码" });
  const sendCode = pill("blue", "发送验证码", {
    x: WIDTH - LEFT - 120,
    y: row(1).y + ROW / 2 - 3,
    width: 240,
    height: 76,
    size: 32,
  });
  // Centred on 133 and held to a height of 80, it ends at 173, just above the first row.
  const notice = label("", {
    x: MIDDLE,
    y: 133,
    center: true,
    size: 28,
    font: fonts.title,
    color: "#c0392b",
    align: "center",
    wrap: WIDTH - 80,
    lineHeight: 33,
  }).noHigherThan(80);

  // Everything further down hangs on this: two rows give 362 and a card 618 high, three give 454
  // and 710.
  const below = row(rows).y;
  const tick = tickMark();
  const agreeXyCheck = group(
    { x: LEFT, y: below, width: 270, height: 64 },
    group(
      { y: 10 },
      box(44, 44, { color: "#ffffff", radius: 12, border: { color: "#ffc14d", width: 4 } }),
      tick,
    ),
    label("我已阅读并同意", { x: 58, y: 14, size: 28, font: fonts.title, color: ink }),
  );
  const popYhxyBtn = link("《用户协议》", LEFT + 350, below + 32, 28);
  const popYszcBtn = link("《隐私政策》", LEFT + 535, below + 32, 28);
  const submitBtn = pill("green", act, { x: MIDDLE, y: below + 120, width: 360, height: 92, size: 44 });
  // The callers make their links with y 0, since only the form knows how far down it reaches.
  for (const one of links) one.y = below + 210;
  const sheet = closableSheet(
    WIDTH,
    below + 256,
    sheetTitle(heading, MIDDLE, 58),
    notice,
    mobile,
    code,
    sendCode,
    pwd,
    agreeXyCheck,
    popYhxyBtn,
    popYszcBtn,
    submitBtn,
    ...links,
  );
  return {
    mobile,
    code,
    pwd,
    sendCode,
    notice,
    tick,
    agreeXyCheck,
    popYhxyBtn,
    popYszcBtn,
    submitBtn,
    ...sheet,
  };
}

export const PopLoginSkin = skin(() => {
  const loginTypeBtn = link("手机密码登陆", MIDDLE - 160, 0, 32);
  const regBtn = link("注册新用户", MIDDLE + 160, 0, 32);
  const parts = form(2, "家长登陆", "登陆", loginTypeBtn, regBtn);
  // The caption is returned as well, so that the link's words can be changed without building it
  // anew.
  return { ...parts, loginTypeBtn, loginTypeDesc: loginTypeBtn.caption, regBtn };
});

export const PopRegSkin = skin(() => {
  const loginBtn = link("已有账号，去登陆", MIDDLE, 0, 32);
  return { ...form(3, "注册新用户", "注册", loginBtn), loginBtn };
});
