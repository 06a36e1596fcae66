import { NumberTile } from "../../../src/games/maths/NumberTile";
import { group, image, part } from "../../../src/platform/view/build";
import { skin } from "../../../src/platform/view/skin";
import { card, scene, soundButton } from "../kit";
import { gameBackground, gameHead } from "./head";

/** Places for a crowd, in rows on the card. */
const places = (rows: number, columns: number) =>
  Array.from({ length: rows * columns }, (_, i) => ({
    x: 667 + ((i % columns) - (columns - 1) / 2) * (1000 / columns),
    y: 300 + (Math.floor(i / columns) - (rows - 1) / 2) * (366 / rows),
  }));

const crowdScene = <P extends object>(source: string, rightFace: string, crowd: () => P) => {
  const back = gameBackground(source);
  const board = card(1080, 396, { x: 127, y: 102, radius: 48 });
  const parts = crowd();
  const choose = [467, 667, 867].map((x) => part(new NumberTile(rightFace), { x, y: 600, center: true }));
  const btn_Sound = soundButton({ x: 1248, y: 560 });
  return { ...back, board, ...parts, choose, btn_Sound };
};

export const GameShuyishuSkin = skin(() => {
  const { board, ...parts } = crowdScene("dsbg01_png", "", () => ({
    imgs: places(3, 7)
      .slice(0, 20)
      .map((at) => image("", { ...at, center: true })),
  }));
  scene(board, ...parts.imgs, ...parts.choose, parts.btn_Sound);
  return { ...parts, ...gameHead() };
});

export const GameShuyishudonghuaSkin = skin(() => {
  const { board, ...parts } = crowdScene("dsbg01_png", "_1", () => ({
    aniGroups: places(2, 5).map(({ x, y }) => group({ x, y: y + 62 })),
  }));
  scene(board, ...parts.aniGroups, ...parts.choose, parts.btn_Sound);
  return { ...parts, ...gameHead() };
});
