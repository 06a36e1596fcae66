/*
 * Builds the screens of two shooting games, along with the pictures and the golden light that go
 * with them. Each skin makes its background first, then the moving parts, then the buttons, and
 * spreads the head in at the end of what it returns. Parts that must move or turn together are
 * nested in one group, while buttons are pinned to the edges.
 */
import { ItemCard } from "#games/shared/ItemCard";
import { ItemCell } from "#games/shared/ItemCell";
import { box, group, image, part, row } from "#platform/view/build";
import { Shape } from "#platform/view/Shape";
import { note, skin } from "#platform/view/skin";
import { card, roundButton, scene, soundButton } from "../kit";
import { guide } from "./archery";
import { gameBackground, gameHead, scoreHead } from "./head";

/** A golden light around something of this size. */
export function halo({ width, height }: { width: number; height: number }): Shape {
  const shape = new Shape();
  // Six rectangles, the largest first, lie over each other, so the light fades outwards. Only the
  // one with grow 24 reaches the outer rim, at 22% opacity; close to the thing all six overlap and
  // cover about 77%.
  for (let grow = 24; grow > 0; grow -= 4) {
    shape.draw
      .roundRect(-grow, -grow, width + 2 * grow, height + 2 * grow, 40 + grow)
      .fill({ color: "#fff08a", alpha: 0.22 });
  }
  return note(shape);
}

/** What the plane shoots and drops. */
export const shotPictures = {
  // These are functions, so each call makes a picture of its own. Both are centred, so a shot's
  // position is its middle.
  bullet: () => image("ball_png", { fit: 36, center: true }),
  bomb: () => image("daodan_png", { center: true }),
};

const SIDE = 130;

export const GameAirplaneSkin = skin(() => {
  const back = gameBackground("");
  // The strips join without a gap, at x 0, 1334 and 2668, and each has its own picture by number.
  const land = (i: number) =>
    group({ x: i * 1334, width: 1334, height: 240, pin: { bottom: 0 } }, image(`feiji_land${i}_png`));
  const [GP_Map0, GP_Map1, GP_Map2] = [land(0), land(1), land(2)];
  const GP_Content = group({ pin: { fill: true } });
  const GP_Cargo = group({});
  // The group has no size and its picture is centred on it, so its position is the middle of the
  // plane. The cargo is a child, so it moves along with the plane.
  const GP_Airplane = group({ y: 300, width: 0, height: 0 }, image("feiji_png", { center: true }), GP_Cargo);
  // Above the tiles on the ground, one for each thumb.
  const steer = (angle: number, bottom: number) =>
    roundButton("blue", image("play_icon_png", { fit: 76, center: true, angle }), {
      size: SIDE,
      pin: { left: 30, bottom },
    });
  const act = (icon: string, bottom: number) =>
    roundButton("orange", icon, { size: SIDE, pin: { right: 30, bottom } });
  // One icon, turned a quarter either way, serves both directions. The bottoms are 160 apart,
  // which leaves 30 between buttons of 130.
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
    ...scoreHead(),
  };
});

/**
 * As large as the plane's bullet, but not centred.
 */
export const shell = () => image("ball_png", { fit: 36 });

/** How wide the lamps are that show how strong the shot gets. */
export const LAMP = 84;

export const GameArtillerySkin = skin(() => {
  const back = gameBackground("");
  const targets = [288, 667, 1046].map((x) =>
    part(new ItemCard(card(200, 190, { tone: "violet" }), new ItemCell(190, 140, 165)), {
      x,
      y: 220,
      center: true,
    }),
  );
  const Bullet = part(shell().anchor(), { pin: { centerX: 0, bottom: 182 } });
  // With no size, the group turns about its pinned point. At angle 270 whatever is laid out along
  // x points up, so the picture at x 50 stands 50 above that point.
  const GP_Transmitter = group(
    { width: 0, height: 0, angle: 270, pin: { centerX: 0, bottom: 200 } },
    guide(156),
    image("paotong_png", { x: 50, center: true, zoom: 0.8 }),
  );
  // Beside the ways to the middles of the targets.
  const Img_Barrier = image("dangban_png", { fit: 106, pin: { centerX: -78, centerY: -10 } });
  // Later children cover earlier ones: the ball lies under the transmitter, and the two pictures
  // after it hide its lower end.
  const GP_Content = group(
    { pin: { fill: true } },
    Img_Barrier,
    Bullet,
    GP_Transmitter,
    image("paotai_png", { center: true, pin: { centerX: 0, bottom: -16 } }),
    image("paolun_png", { fit: 104, center: true, pin: { centerX: 0, bottom: 148 } }),
    scene(...targets),
  );
  const Btn_Play = soundButton({ size: 110, pin: { left: 60, bottom: 60 } });
  const Btn_Go = roundButton("orange", "ball_png", { size: 170, pin: { right: 60, bottom: 50 } });
  box(108, 164, { color: "#ffffff", alpha: 0.85, radius: 24, pin: { right: 91, bottom: 246 } });
  // The first lamp is the lowest, and each one after it stands 18 higher. At 84 wide they keep 12
  // from both sides of the box behind them.
  const GP_Dynamics = Array.from({ length: 8 }, (_, i) =>
    image("y1_png", { fit: LAMP, pin: { right: 103, bottom: 259 + i * 18 } }),
  );
  // It starts with no width. Its height leaves 14 above and below a shell of 36 in the row, and as
  // both are pinned on the right, a wider box reaches further left.
  const Img_BulletBg = box(0, 64, { color: "#ffffff", alpha: 0.85, radius: 32, pin: { right: 30, top: 40 } });
  const GP_Bullet = row(8, { pin: { right: 50, top: 54 } });
  return {
    ...back,
    targets,
    Bullet,
    GP_Transmitter,
    Img_Barrier,
    GP_Content,
    Btn_Play,
    Btn_Go,
    GP_Dynamics,
    GP_Bullet,
    Img_BulletBg,
    ...gameHead(),
  };
});
