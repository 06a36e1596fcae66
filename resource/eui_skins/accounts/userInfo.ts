/*
 * Builds the user sheet, 1060 by 620, with its account fields, the entry of the area number, a
 * notice and the buttons. Small helpers fix the look of names, values and the middle row of
 * buttons, and a cover for updates is made apart. The parts are made first, then handed to the
 * sheet from back to front, and returned together with those of the sheet and the cover. The
 * values start empty, so whoever uses the skin fills them and decides which of two parts sharing a
 * place is shown.
 */
import { group, label } from "#platform/view/build";
import { skin } from "#platform/view/skin";
import { card, fonts, ink, pill, type Tone, title } from "../kit";
import { field } from "./field";
import { closableSheet, sheetTitle } from "./sheet";

const [WIDTH, HEIGHT] = [1060, 620];
const [LEFT, RIGHT] = [70, 600];

const name = (text: string, x: number, y: number) =>
  label(text, { x, y, size: 34, font: fonts.title, color: "#8a5a1c" });
const value = (x: number, y: number) =>
  label("", { x, y, size: 36, font: fonts.round, color: ink, atMost: 260 });

/** What can't be undone stands above the middle: below it a finger may still be tapping the gate's keys. */
const act = (tone: Tone, text: string, column: -1 | 0 | 1) =>
  pill(tone, text, { x: WIDTH / 2 + column * 316, y: 238, width: 290, height: 88, size: 36 });

/** Covers all but the close button while an update is on its way. */
function cover() {
  const className = title("", { x: WIDTH / 2, y: 240, center: true, size: 48, tone: "blue", atMost: 800 });
  const classDesc = label("", {
    x: WIDTH / 2,
    y: 350,
    center: true,
    size: 36,
    font: fonts.title,
    color: ink,
    atMost: 800,
  });
  // The card comes first, so that it hides the sheet while both labels stand in front of it.
  const updating = group({ visible: false }, card(WIDTH, HEIGHT), className, classDesc);
  updating.touchable = true;
  return { className, classDesc, updating };
}

export const PopUserInfoSkin = skin(() => {
  // areaId has y 0 because its group areaId2 brings the 346. Its x is 70 + 140 = 210, the same as
  // that of areaId1, so number and input share one place and should not be shown together.
  const [mobile, userId, areaId] = [value(LEFT + 140, 118), value(RIGHT + 160, 118), value(LEFT + 140, 0)];
  const areaIdInput = field({ width: 300, height: 76, type: "tel", placeholder: "五位数字" });
  const areaIdConfirm = pill("blue", "确定", { x: 400, y: 35, width: 160, height: 76, size: 34 });
  const areaId1 = group({ x: LEFT + 140, y: 330 }, areaIdInput, areaIdConfirm);
  const areaId2 = group({ y: 346 }, areaId);
  const userInfoNotice = label("", {
    x: WIDTH / 2,
    y: 450,
    center: true,
    size: 30,
    font: fonts.title,
    atMost: WIDTH - 100,
  });
  const feedBackBtn = pill("blue", "问题反馈", { x: WIDTH / 2, y: 535, width: 290, height: 88, size: 36 });
  const logOutBtn = act("orange", "退出登录", 0);
  const unlockAllBtn = act("green", "解锁全部课程", -1);
  // Takes the same column as unlockAllBtn, 530 - 316 = 214, so one of the two groups has to be
  // hidden while the other shows.
  const lockAllBtn = act("green", "恢复过关模式", -1);
  const [unlockAllGroup, lockAllGroup] = [group({}, unlockAllBtn), group({}, lockAllBtn)];
  const logOffBtn = act("white", "注销用户", 1);
  logOffBtn.caption.color = ink;
  const updateGameBtn = pill("violet", "更新", { x: 890, y: 365, width: 200, height: 84, size: 36 });
  const update = cover();
  // Later parts lie above earlier ones. The cover has to stay last, or buttons would stick out of
  // it during an update.
  const sheet = closableSheet(
    WIDTH,
    HEIGHT,
    sheetTitle("用户中心", WIDTH / 2, 62),
    name("手机号", LEFT, 122),
    name("用户编号", RIGHT, 122),
    name("学区ID", LEFT, 350),
    mobile,
    userId,
    areaId1,
    areaId2,
    userInfoNotice,
    feedBackBtn,
    logOutBtn,
    unlockAllGroup,
    lockAllGroup,
    updateGameBtn,
    logOffBtn,
    update.updating,
  );
  return {
    mobile,
    userId,
    areaId,
    areaIdInput,
    areaIdConfirm,
    areaId1,
    areaId2,
    userInfoNotice,
    feedBackBtn,
    logOutBtn,
    unlockAllBtn,
    lockAllBtn,
    unlockAllGroup,
    lockAllGroup,
    updateGameBtn,
    logOffBtn,
    ...sheet,
    ...update,
  };
});
