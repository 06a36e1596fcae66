import { LScore } from "../../../src/core/widgets/LScore";
import { group, image, part } from "../../../src/platform/view/build";
import { Shape } from "../../../src/platform/view/Shape";
import { note, skin } from "../../../src/platform/view/skin";
import { roundButton } from "../kit";
import { gameBackground, ratedHead } from "./head";

/** A golden light around something of this size. */
export function halo({ width, height }: { width: number; height: number }): Shape {
  const shape = new Shape();
  for (let grow = 24; grow > 0; grow -= 4) {
    shape.draw
      .roundRect(-grow, -grow, width + 2 * grow, height + 2 * grow, 40 + grow)
      .fill({ color: "#fff08a", alpha: 0.22 });
  }
  return note(shape);
}

/** What the plane shoots and drops. */
export const shotPictures = {
  bullet: () => image("ball_png", { fit: 36, center: true }),
  bomb: () => image("daodan_png", { center: true }),
};

const SIDE = 130;

export const GameAirplaneSkin = skin(() => {
  const back = gameBackground("");
  const [GP_Map0, GP_Map1, GP_Map2] = [0, 1, 2].map((i) =>
    group({ x: i * 1334, width: 1334, height: 240, pin: { bottom: 0 } }, image(`feiji_land${i}_png`)),
  ) as [Shape, Shape, Shape];
  const GP_Content = group({ pin: { fill: true } });
  const GP_Cargo = group({});
  const GP_Airplane = group({ y: 300, width: 0, height: 0 }, image("feiji_png", { center: true }), GP_Cargo);
  // Above the tiles on the ground, one for each thumb.
  const steer = (angle: number, bottom: number) =>
    roundButton("blue", image("play_icon_png", { fit: 76, center: true, angle }), {
      size: SIDE,
      pin: { left: 30, bottom },
    });
  const act = (icon: string, bottom: number) =>
    roundButton("orange", icon, { size: SIDE, pin: { right: 30, bottom } });
  const Btn_ToUp = steer(-90, 330);
  const Btn_ToDwon = steer(90, 170);
  const Btn_Shoot = act("ball_png", 170);
  const Btn_DropBomb = act("boom_png", 330);
  const Btn_DropCargo = act("xiangzi_png", 490);
  return {
    ...back,
    GP_Map0,
    GP_Map1,
    GP_Map2,
    GP_Content,
    GP_Cargo,
    GP_Airplane,
    Btn_ToUp,
    Btn_ToDwon,
    Btn_Shoot,
    Btn_DropBomb,
    Btn_DropCargo,
    ...ratedHead(),
    L_Score: part(new LScore(), { width: 210, height: 64, pin: { left: 150, top: 40 } }),
  };
});
