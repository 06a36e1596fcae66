import { type Drawing, type HueName, solid, tag } from "#art/pictures/drawing";
import { moved, oval, thing, tube } from "#art/pictures/shapes";
import { block, bubble, hanzi, put } from "./kit";

// The people of the little scenes: the set's black-haired heads on bodies that can be posed.

export interface Who {
  head: string;
  shirt: HueName;
  skirt?: true;
  grown?: true;
}

export const boy: Who = { head: "boy-light", shirt: "blue" };
export const girl: Who = { head: "girl-light", shirt: "pink", skirt: true };
export const friend: Who = { head: "child-light", shirt: "green" };
export const father: Who = { head: "man-light", shirt: "teal", grown: true };
export const mother: Who = { head: "woman-light", shirt: "red", skirt: true, grown: true };
export const grandpa: Who = { head: "old-man-light", shirt: "brown", grown: true };
export const grandma: Who = { head: "old-woman-light", shirt: "violet", grown: true };

/** From the shoulder by the elbow to the hand, and from the hip by the knee to the foot; x counts outwards. */
const arms = {
  down: [10, 18, 11, 42],
  hold: [12, 22, 30, 32],
  out: [20, 10, 44, 2],
  up: [26, -6, 34, -38],
  front: [16, 34, -12, 26],
  chest: [24, 34, -16, 10],
  hip: [34, 20, 6, 38],
};
const legs = {
  stand: [0, 25, 1, 50],
  step: [10, 22, 18, 49],
  kick: [26, 22, 48, 14],
  sit: [12, -4, 6, 30],
};

export interface Pose {
  /** As they are seen: the left one first. */
  arms?: [keyof typeof arms, keyof typeof arms];
  legs?: (keyof typeof legs)[];
  /** Before the body and behind the hands, counted from between the feet. */
  holds?: string;
}

/** Somebody 190 tall, counted from between the feet. */
function body({ head, shirt, skirt, grown }: Who, pose: Pose): string {
  const [face, neck, hip, reach] = grown ? [66, -133, -72, 1.26] : [88, -112, -58, 1];
  const limb = (
    side: number,
    x: number,
    y: number,
    way: number[],
    draw: (d: string, x: number, y: number) => string,
  ) => {
    const [a, b, c, d] = way.map((n) => n * reach) as [number, number, number, number];
    return tag(
      "g",
      { transform: `scale(${side ? 1 : -1} 1)` },
      draw(`M${x} ${y}q${a} ${b} ${c} ${d}`, x + c, y + d),
    );
  };
  const leg = (d: string, x: number, y: number) =>
    tube(skirt ? "peach" : "black", d, skirt ? 13 : 18) + oval(skirt ? "red" : "orange", x + 3, y + 1, 13, 8);
  const arm = (d: string, x: number, y: number) => tube(shirt, d, 14) + oval("peach", x, y, 9);
  const [hem, flare] = skirt ? [hip + 18, 32] : [hip, 21];
  return [
    ...(pose.legs ?? ["stand", "stand"]).map((name, side) => limb(side, 11, hip, legs[name], leg)),
    block("peach", -8, neck - 10, 16, 18),
    solid(shirt, `M-17 ${neck + 7}H17L${flare} ${hem}H${-flare}Z`, 10),
    put(head, 0, neck - face * 0.41, face),
    pose.holds ?? "",
    ...(pose.arms ?? ["down", "down"]).map((name, side) => limb(side, 21, neck + 11, arms[name], arm)),
  ].join("");
}

export const stand = (who: Who, x: number, scale = 1, pose: Pose = {}, y = 196) =>
  moved(x, y, scale, body(who, pose));

/** From the waist up, on the picture's lower edge. */
export const bust = (who: Who, x: number, scale = 1, pose: Pose = {}) =>
  stand(who, x, scale, { ...pose, legs: [] }, 200 + (who.grown ? 78 : 60) * scale);

/** For a word that names no thing: somebody says it, of what stands beside. */
export const saying = (who: Who, text: string, ...beside: string[]): Drawing =>
  thing(
    ...beside,
    bust(who, 48, 1, { arms: ["down", beside.length ? "hold" : "up"] }),
    bubble(128, 34, 130, 54, hanzi(text, 128, 34, Math.min(40, 116 / text.length))),
  );
