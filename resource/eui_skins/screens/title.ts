import { group, image, label } from "#platform/view/build";
import { skin } from "#platform/view/skin";
import { background, fonts, scene } from "../kit";

export const LoadingClassSkin = skin(() => {
  background("fruitBg_png");
  image("loadingClassFrontBg_png", { pin: { centerX: 0, bottom: 0 } });
  const className = label("", {
    size: 72,
    font: fonts.title,
    color: "#fff600",
    x: 365,
    y: 125,
    center: true,
  });
  const classDesc = label("", {
    size: 44,
    font: fonts.title,
    color: "#ffffff",
    align: "center",
    wrap: 620,
    x: 365,
    y: 305,
    center: true,
  });
  const figures = group({ width: 1334, height: 270, pin: { centerX: 0, bottom: 0 } });
  scene(group({ x: 302, y: 20 }, image("heiban_png"), className.atMost(600), classDesc));
  return { className, classDesc, figures };
});
