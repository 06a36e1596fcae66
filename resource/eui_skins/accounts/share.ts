/*
 * Builds a sheet with two ways to share, each a round picture button with its name below. Each is
 * returned as a whole group, caption included.
 */
import { group, image, label } from "#platform/view/build";
import { skin } from "#platform/view/skin";
import { fonts, ink, roundButton } from "../kit";
import { closableSheet, sheetTitle } from "./sheet";

const [WIDTH, HEIGHT] = [760, 480];

const way = (tone: "green" | "blue", sign: string, name: string, x: number) =>
  group(
    { x, y: 140, width: 240, height: 270 },
    roundButton(tone, image(`${sign}_png`, { fit: 104, center: true }), { x: 120, y: 95, size: 180 }),
    label(name, { x: 120, y: 236, center: true, size: 38, font: fonts.title, color: ink }),
  );

export const PopShareSkin = skin(() => {
  // Here x is a left edge. The groups reach from 100 to 340 and from 420 to 660, which leaves 100
  // free on both sides of the card.
  const haoyou = way("green", "sign_friend", "发给好友", WIDTH / 2 - 280);
  const pyq = way("blue", "sign_friends", "分享到朋友圈", WIDTH / 2 + 40);
  const heading = sheetTitle("分享给其他家长", WIDTH / 2, 72);
  return { haoyou, pyq, ...closableSheet(WIDTH, HEIGHT, heading, haoyou, pyq) };
});
