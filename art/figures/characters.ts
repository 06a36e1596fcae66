/*
 * Turns a table of looks into jointed figures that can idle, speak and jump, and some of them
 * walk. A look picks an icon for the head and colours for the rest; small functions draw each limb
 * from it, and character hangs the drawings on one another by name. Positions count from the
 * parent's anchor, with negative y upwards. All figures share the same skeleton, so that one set
 * of motions fits them.
 */
import { type Drawing, drawing, icon, polygon } from "../pictures/drawing";
import { type Design, type Part, range } from "./design";
import { jump, lively, speak, walking } from "./motions";
import { oval, rounded, shade, soft, tube } from "./soft";

/** Somebody with a head from the picture set on a body of ours. */
interface Look {
  icon: string;
  /** Shapes of the icon that make the face; it slides over the head when that turns. People's heads are whole. */
  face?: number[];
  /** Shapes of the head behind it. */
  head?: number[];
  /** Where the mouth opens and how wide, in the icon's 32 units. */
  mouth: [x: number, y: number, width: number];
  /**
   * Drawn over the head in its 150 units, not in the icon's 32. The function head adds it to any
   * part of the icon it draws, so it belongs to looks without a face of their own.
   */
  hat?: string;
  fur: string;
  /**
   * Needed where there is no chest, as the body shows one or the other.
   */
  belly?: string;
  /** What people wear on the chest. */
  chest?: string;
  /** Hands and feet; fur when absent. */
  paws?: string;
  legs?: string;
  shoes?: string;
  tail?: "tuft" | "long" | "bob" | "short";
  stripes?: string;
  /** Turns to the sides and walks. */
  walks?: boolean;
}

const HEAD = 150;
const SKIN = "#fbc8ac";

/**
 * For the animals, face and head together name each shape of the icon once: the lion has 27 to 45
 * in the face, and 0 to 26 and 46 to 49 in the head. A shape in neither would vanish, and one in
 * both would stay behind on the head when the face slides.
 */
const looks: Record<string, Look> = {
  lion: {
    icon: "lion",
    face: range(27, 45),
    head: [...range(0, 26), ...range(46, 49)],
    mouth: [16, 21.6, 6],
    fur: "#f7a23b",
    belly: "#ffd98f",
    tail: "tuft",
  },
  cat: {
    icon: "cat-face",
    face: range(11, 36),
    head: [...range(0, 10), ...range(37, 43)],
    mouth: [16, 23.4, 8],
    fur: "#f6b62c",
    belly: "#ffe59a",
    tail: "long",
  },
  tiger: {
    icon: "tiger-face",
    face: [...range(13, 26), ...range(31, 48)],
    head: [...range(0, 12), ...range(27, 30)],
    mouth: [16, 24.6, 6],
    fur: "#f97b2c",
    belly: "#efe6f7",
    tail: "long",
    stripes: "#4a4260",
  },
  rabbit: {
    icon: "rabbit-face",
    face: range(24, 43),
    head: range(0, 23),
    mouth: [16, 24.6, 5],
    fur: "#dfd9e8",
    belly: "#ffffff",
    tail: "bob",
    walks: true,
  },
  speakDog: {
    icon: "dog-face",
    face: [...range(12, 22), ...range(32, 44)],
    head: [...range(0, 11), ...range(23, 31)],
    mouth: [16, 22.5, 6],
    fur: "#e6a67c",
    belly: "#fbe0c4",
    paws: "#8d5a4c",
    tail: "short",
    walks: true,
  },
  brother: {
    icon: "boy-light",
    mouth: [16, 22, 7],
    fur: "#3fa2f2",
    chest: soft(polygon(50, 54, 5, 22, 11), "#ffd84a"),
    paws: SKIN,
    legs: "#4a57a8",
    shoes: "#e8504a",
  },
  sister: {
    icon: "girl-light",
    mouth: [16, 22.6, 7],
    fur: "#f56fa6",
    chest: soft("M50 76C20 56 26 34 39 34Q47 34 50 43Q53 34 61 34C74 34 80 56 50 76Z", "#ffffff"),
    paws: SKIN,
    shoes: "#8a55e8",
  },
  // A boy who plays at it: he says that he is ten.
  pilot: {
    icon: "boy-light",
    mouth: [16, 22, 7],
    hat:
      soft("M22 54L8 24Q6 14 20 10Q75 -6 130 10Q144 14 142 24L128 54Z", "#5c5489") +
      soft(rounded(20, 38, 110, 12, 5), "#ffd23e") +
      soft("M18 48H132Q128 62 75 62T18 48Z", "#2b2f40") +
      soft("M45 16H105Q98 27 75 28Q52 27 45 16Z", "#ffd23e") +
      soft(oval(75, 21, 9), "#fff3b8"),
    fur: "#5c5489",
    chest:
      soft("M28 4H72L50 66Z", "#ffffff") +
      soft("M45 14H55L58 44L50 58L42 44Z", "#d33a46") +
      soft(oval(30, 62, 5), "#ffd23e"),
    paws: SKIN,
    legs: "#463f6b",
    shoes: "#2b2f40",
  },
};

/**
 * Drawn once for everybody; character scales it to the width that the look gives.
 */
const mouth = drawing(
  40,
  30,
  soft("M1 3q19 -5 38 0a19 24 0 0 1 -38 0Z", "#7c1433"),
  soft(oval(20, 22, 10, 6), "#ff6f8f"),
);

const head = ({ icon: name, hat = "" }: Look, only?: number[]) =>
  drawing(HEAD, HEAD, icon(name, 0, 0, HEAD, only), hat);

function body({ fur, belly, chest, stripes }: Look): Drawing {
  const stripe = (y: number) =>
    soft(`M3 ${y}q16 2 20 8q-10 3 -20 1ZM97 ${y}q-16 2 -20 8q10 3 20 1Z`, stripes!);
  return drawing(
    100,
    96,
    soft("M50 2C78 2 97 34 97 62C97 84 80 95 50 95C20 95 3 84 3 62C3 34 22 2 50 2Z", fur),
    chest ?? soft(oval(50, 64, 28, 27), belly!),
    ...(stripes ? [stripe(46), stripe(64)] : []),
  );
}

/**
 * Each colour falls back on one before it: shoes on paws, paws and legs on fur. The dog thus gets
 * brown feet on legs of fur colour, and the lion is one colour throughout.
 */
const leg = ({ fur, legs = fur, paws = fur, shoes = paws }: Look) =>
  drawing(
    40,
    44,
    soft(rounded(7, 0, 26, 40, 12), legs),
    soft(rounded(1, 26, 38, 17, 8.5), shade(shoes, 0.12)),
  );

const arm = ({ fur, paws = fur }: Look) =>
  drawing(
    28,
    62,
    soft(rounded(3, 0, 22, 56, 11), shade(fur, -0.06)),
    soft(oval(14, 48, 12.5), shade(paws, 0.12)),
  );

/**
 * All tails use a square of 80 with the root at the lower left. The anchor 0.1, 0.9 puts the joint
 * at 8, 72, where the tubes begin, so a new tail should begin there too.
 */
const tails: Record<NonNullable<Look["tail"]>, (look: Look) => Drawing> = {
  tuft: ({ fur }) =>
    drawing(
      80,
      80,
      tube("M8 72Q50 74 58 34", fur, 11),
      soft("M58 40C40 32 48 8 64 4C80 14 78 38 58 40Z", "#7a4048"),
    ),
  // The bands are as wide as the tail and follow its curve, so they have to change along with its
  // path.
  long: ({ fur, stripes }) =>
    drawing(
      80,
      80,
      tube("M8 72Q62 76 56 40Q52 18 68 14", fur, 14),
      stripes ? tube("M57 44L56 40M64 15L68 14", stripes, 14) : "",
    ),
  bob: () => drawing(80, 80, soft(oval(26, 62, 16), "#ffffff")),
  short: ({ fur }) => drawing(80, 80, tube("M8 72Q40 66 46 40", fur, 15)),
};

/** Stands on two legs, 240 high, and can all that speakers do. */
export function character(look: Look): Design {
  // One unit of the icon is 150 / 32 = 4.6875. The mouth counts from the face's anchor at 75, 141:
  // the cat's 16, 23.4 comes to 75 - 75 = 0 and 109.7 - 141 = -31.3, and its width of 8 to 37.5.
  const unit = HEAD / 32;
  const [x, y, width] = look.mouth;
  // Limbs turn near their upper end. What is passed in at comes last and wins, which is how the
  // tail gets its own anchor.
  const limb = (name: string, parent: string, drawing: Drawing, at: Partial<Part>): Part => ({
    name,
    parent,
    drawing,
    anchor: [0.5, 0.12],
    ...at,
  });
  // Parts are listed from back to front, so the tail comes before the body although it hangs on
  // it. The head's top ends at -20 - 74 - 141 = -235, within the height of 240. The mouth starts
  // with alpha 0 and stays unseen until a motion changes that.
  return {
    width: 170,
    height: 240,
    parts: [
      { name: "all" },
      ...(look.tail
        ? [limb("tail", "body", tails[look.tail](look), { x: 26, y: -14, anchor: [0.1, 0.9] })]
        : []),
      limb("legL", "all", leg(look), { x: -22, y: -36 }),
      limb("legR", "all", leg(look), { x: 22, y: -36 }),
      { name: "body", parent: "all", drawing: body(look), y: -20, anchor: [0.5, 1] },
      limb("armL", "body", arm(look), { x: -38, y: -62, rotation: 24 }),
      limb("armR", "body", arm(look), { x: 38, y: -62, rotation: -24, flip: true }),
      { name: "head", parent: "body", drawing: head(look, look.head), y: -74, anchor: [0.5, 0.94] },
      { name: "face", parent: "head", drawing: look.face && head(look, look.face), anchor: [0.5, 0.94] },
      {
        name: "mouth",
        parent: "face",
        drawing: mouth,
        x: x * unit - HEAD / 2,
        y: y * unit - HEAD * 0.94,
        anchor: [0.5, 0],
        width: width * unit,
        alpha: 0,
      },
    ],
    motions: { idle: lively(), speak: speak(), jump: jump(), ...(look.walks && walking()) },
  };
}

export const characters = Object.fromEntries(
  Object.entries(looks).map(([name, look]) => [name, character(look)]),
);
