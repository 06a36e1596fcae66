/*
 * Builds three screens around a game: one that explains it before the start, one for its end, and
 * a single picture for a pass. Texts that start empty are left for the screen's user to set.
 */
import { group, image, label } from "#platform/view/build";
import { skin } from "#platform/view/skin";
import { background, closeButton, fonts, pill, scene, title } from "../kit";

export const TeachingSkin = skin(() => {
  const Img_bg = background("mathTeachingbg_png");
  const heiBanDongHua = group({ x: 790, y: 390 });
  const LB_Title = title("", { x: 790, y: 275, center: true, size: 66, tone: "orange", atMost: 640 });
  const LB_Desc = label("", {
    x: 790,
    y: 415,
    center: true,
    size: 36,
    font: fonts.title,
    color: "#ffffff",
    align: "center",
    wrap: 620,
    lineHeight: 54,
  });
  const GP_Content = group({ x: 60, y: 250, width: 360, height: 440, zoom: 1 });
  const btn_Ok = pill("green", "开始", {
    x: 790,
    y: 665,
    width: 300,
    height: 110,
    size: 52,
    sign: "play_icon_png",
  });
  scene(heiBanDongHua, LB_Title, LB_Desc, GP_Content, btn_Ok);
  return { Img_bg, heiBanDongHua, LB_Title, LB_Desc, GP_Content, btn_Ok };
});

/** A small cross beside the way on; where there is no other, it is the way on itself. */
function wayOut({ y, width, height }: { y: number; width: number; height: number }) {
  const cross = closeButton({ size: height });
  const done = pill("green", "完成啦", { width, height, size: 48, sign: "play_icon_png" });
  const button = group({ y }, cross, done);
  // Call this before the button is shown: until then cross and pill are both visible on one spot,
  // and x is not set. Alone, the pill stands in the scene's middle at 667; otherwise the cross at
  // 450 ends at 500, 25 before the wide button.
  const dress = (isAlone: boolean) => {
    cross.visible = !isAlone;
    done.visible = isAlone;
    button.x = isAlone ? 667 : 450;
  };
  return Object.assign(button, { dress });
}

export const EndSkin = skin(() => {
  const GP_Anim = group({ x: 667, y: 455 });
  // Both pills take this same place, so they are alternatives and the later one lies on top.
  // `wayOut` uses only the height, width and y; its x comes from `dress`.
  const on = { x: 750, y: 545, width: 450, height: 100 };
  const btn_Ok = pill("green", "", { ...on, size: 36, sign: "play_icon_png" });
  const btn_Restart = pill("green", "再来一次", { ...on, size: 42, sign: "again_icon_png" });
  const btn_Close = wayOut(on);
  scene(GP_Anim, btn_Ok, btn_Restart, btn_Close);
  return { GP_Anim, btn_Ok, btn_Restart, btn_Close };
});

export const PassTipsSkin = skin(() => ({
  img: image("pass_png", { center: true, pin: { centerX: 0, centerY: 0 } }),
}));
