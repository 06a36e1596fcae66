import { group, label } from "#platform/view/build";
import { skin } from "#platform/view/skin";
import { card, fonts, ink, pill, type Tone, title } from "../kit";
import { field } from "./field";
import { closableSheet, sheetTitle } from "./sheet";

const [WIDTH, HEIGHT] = [980, 640];
const [LEFT, RIGHT] = [110, 320];

const name = (text: string, y: number) =>
  label(text, { x: LEFT, y, size: 34, font: fonts.title, color: "#8a5a1c" });
const value = (y: number) => label("", { x: RIGHT, y, size: 36, font: "sans-serif", color: ink });

/** One of the two buttons of the lower rows. */
const act = (tone: Tone, text: string, column: 0 | 1, y: number) =>
  pill(tone, text, { x: WIDTH / 2 + (column ? 200 : -200), y, width: 360, height: 92, size: 36 });

/** Covers all but the close button while an update is on its way. */
function cover() {
  const className = title("", { x: WIDTH / 2, y: 240, center: true, size: 48, tone: "blue", atMost: 800 });
  const classDesc = label("", {
    x: WIDTH / 2,
    y: 350,
    center: true,
    size: 36,
    font: "sans-serif",
    color: ink,
    atMost: 800,
  });
  const updating = group({ visible: false }, card(WIDTH, HEIGHT), className, classDesc);
  updating.touchable = true;
  return { className, classDesc, updating };
}

export const PopUserInfoSkin = skin(() => {
  const [mobile, userId, areaId] = [value(122), value(182), value(0)];
  const areaIdInput = field({ width: 300, height: 76, type: "tel", placeholder: "五位数字" });
  const areaIdConfirm = pill("blue", "确定", { x: 400, y: 35, width: 160, height: 76, size: 34 });
  const areaId1 = group({ x: RIGHT, y: 240 }, areaIdInput, areaIdConfirm);
  const areaId2 = group({ y: 258 }, areaId);
  const userInfoNotice = label("", {
    x: WIDTH / 2,
    y: 358,
    center: true,
    size: 30,
    font: "sans-serif",
    atMost: WIDTH - 100,
  });
  const feedBackBtn = act("blue", "问题反馈", 0, 440);
  const logOutBtn = act("orange", "退出登录", 1, 440);
  const unlockAllBtn = act("green", "解锁全部课程", 0, 552);
  const lockAllBtn = act("green", "恢复过关模式", 0, 552);
  const [unlockAllGroup, lockAllGroup] = [group({}, unlockAllBtn), group({}, lockAllBtn)];
  const logOffBtn = act("white", "注销用户", 1, 552);
  logOffBtn.caption.color = ink;
  const updateGameBtn = pill("violet", "更新", { x: 780, y: 170, width: 200, height: 84, size: 36 });
  const update = cover();
  const sheet = closableSheet(
    WIDTH,
    HEIGHT,
    sheetTitle("用户中心", WIDTH / 2, 62),
    name("手机号", 124),
    name("用户编号", 184),
    name("学区ID", 260),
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
