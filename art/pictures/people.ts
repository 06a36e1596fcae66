/*
 * Draws people, sports and playground scenes, and close views of parts of the body, as strings of
 * SVG on a stage of 200 x 200. `person` turns a face, clothes and limbs into a figure whose head,
 * shoulders and hips have fixed places, so hats, belts and poses made for those places fit
 * everyone. Scenes then shift, scale or turn the finished figure and put things behind it or
 * before it. Strings are joined from back to front, because later shapes cover earlier ones.
 */
import { box, disc, type HueName, icon, line, polygon, solid, turned, write } from "./drawing";
import { each, moved, oval, paired, slab, thing, tube } from "./shapes";

// Whole people. Each has a pose and things of their own, so that the outline alone tells who it is.

/** Where an elbow and its hand are, or a knee and its foot. */
type Limb = [x: number, y: number, endX: number, endY: number];

/**
 * All coordinates here are those of the figure before a scene moves it. The shoulders are at (82,
 * 91) and (118, 91), the hips at (90, 134) and (110, 134), and the face fills 62 to 138 across and
 * 12 to 88 down.
 */
interface Person {
  /** The picture set's faces in their light tone have black hair. */
  face: "man" | "woman" | "boy" | "girl" | "child" | "person" | "old-man" | "old-woman";
  /**
   * Also the colour of the sleeves, unless the arms are bare, and of the whole dress or coat if
   * there is a hem.
   */
  top: HueName;
  /**
   * Navy if left out. Under a hem it shows only on the legs, and with bare legs only at the hips,
   * as shorts.
   */
  bottom?: HueName;
  /** The height of the hem of a dress or a long coat. */
  hem?: number;
  /**
   * The arms become skin and slimmer, 11 instead of 14.
   */
  bareArms?: true;
  /**
   * Besides showing skin and being slimmer, bare legs change the shoes from black to red.
   */
  bareLegs?: true;
  /** As seen: left, then right. */
  arms?: [Limb, Limb];
  /**
   * Left out, both legs are straight. A foot's y of 184 puts the sole at 195, near the lower edge
   * of the stage.
   */
  legs?: [Limb, Limb];
  /** Over the clothes, and over the head. */
  wears?: string;
  /**
   * What must cover the face goes here too, such as glasses or a beard.
   */
  hat?: string;
}

/**
 * Limbs for the left side of the picture; `other` makes the right one. The shoulder or hip is not
 * given, as `person` adds it.
 */
const down: Limb = [70, 110, 68, 130];
const onHip: Limb = [60, 110, 78, 126];
/**
 * Mirrors about the middle, x = 100: `down` becomes elbow (130, 110) and hand (132, 130).
 */
const other = ([x, y, endX, endY]: Limb): Limb => [200 - x, y, 200 - endX, endY];
const both = (limb: Limb): [Limb, Limb] => [limb, other(limb)];
/**
 * Knees at 82 and 118, feet at 76 and 124.
 */
const apart = both([82, 160, 76, 184]);

/** Stands in the middle of 200 x 200, with room above for a hat. */
export function person(who: Person): string {
  const { face, top, bottom = "navy", hem, bareArms, bareLegs, wears = "", hat = "" } = who;
  const { arms = both(down), legs = both([89, 160, 89, 184]) } = who;
  // `i` is 0 for the left and 1 for the right leg, so the hips are at 90 and 110. The shoe is set
  // 3 units outwards and 4 below the end of the leg.
  const leg = ([x, y, footX, footY]: Limb, i: number) =>
    tube(bareLegs ? "peach" : bottom, `M${90 + 20 * i} 134L${x} ${y}L${footX} ${footY}`, bareLegs ? 13 : 18) +
    oval(bareLegs ? "red" : "black", footX - 3 + 6 * i, footY + 4, 12, 7);
  // The hand is painted after its sleeve and hides the end of it.
  const arm = ([x, y, handX, handY]: Limb, i: number) =>
    tube(bareArms ? "peach" : top, `M${82 + 36 * i} 91L${x} ${y}L${handX} ${handY}`, bareArms ? 11 : 14) +
    oval("peach", handX, handY, 7.5);
  // The order is what makes the figure: arms cross over what is worn, and the face covers the
  // collar. The skirt flares as it gets longer, since its edges are worked out from the hem: 156
  // gives corners at 130 and 70, 174 gives 148 and 52. It needs a hem well below 126, where the
  // two corners would meet at x 100. Without a hem, the top overlaps the trousers at the waist, so
  // no gap shows.
  return [
    ...legs.map(leg),
    hem
      ? solid(top, `M84 85H116L119 116L${hem - 26} ${hem}H${226 - hem}L81 116Z`, 9)
      : solid(bottom, "M82 128H118L120 146H80Z", 4) + solid(top, "M84 85H116L119 128H81Z", 9),
    wears,
    ...arms.map(arm),
    icon(`${face}-light`, 62, 12, 76),
    hat,
  ].join("");
}

/**
 * The inner radius 3 differs from the outer 6, which makes `polygon` return a star and not a
 * pentagon. As the hue may be left out, `each` can use this directly.
 */
const badge = (x: number, y: number, hue: HueName = "yellow") => solid(hue, polygon(x, y, 5, 6, 3), 1.5);
/**
 * This and the other clothes below are placed for `person`, so they belong in `wears` or `hat` and
 * move with the figure.
 */
const tie = (hue: HueName) =>
  solid("white", "M88 82H112L100 102Z") + solid(hue, "M97 88H103L106 114L100 121L94 114Z", 1);
/**
 * Covers 125 to 130, and with it the edge at 128 where top and trousers meet.
 */
const belt = (hue: HueName) => slab(hue, 78, 125, 44, 5, 2) + slab("yellow", 96, 124, 8, 7, 2);
/**
 * Sleeves are painted later, so the arms keep the colour of the top.
 */
const vest = (hue: HueName) =>
  slab(hue, 82, 88, 36, 38) + line("M81 116H119M89 88V116M111 88V116", "#fff", 4);
/**
 * The mark needs a hue unlike the cap's, or it can't be seen.
 */
const cap = (hue: HueName, mark: HueName = "yellow") =>
  solid(hue, "M66 18Q100 0 134 18L125 33H75Z", 5) +
  solid("black", "M74 31H126Q100 46 74 31Z", 4) +
  badge(100, 20, mark);
/**
 * The `T` mirrors the first curve's control point, (72, 6), to (128, 6), so both halves of the
 * dome are alike.
 */
const helmet = (hue: HueName) =>
  solid(hue, "M70 34Q72 6 100 6T130 34Z") + tube(hue, "M65 35H135", 7) + tube(hue, "M100 7V20", 8);
/**
 * Rings without a fill, so the eyes show through. They have to go in `hat`, because the face is
 * painted over everything in `wears`.
 */
const glasses = each([89, 51, 111, 51], (x, y) =>
  disc(x, y, 9, { fill: "none", stroke: "#2b2f40", "stroke-width": 2.2 }),
);
/**
 * `r` is half the length of a bar, but the round ends add 0.4 of it again: with 7, the cross
 * reaches 9.8 from its middle.
 */
const cross = (x: number, y: number, r: number) =>
  line(`M${x - r} ${y}h${2 * r}M${x} ${y - r}v${2 * r}`, "#f0363f", r * 0.8);
/**
 * The handle ends 24 below `y`; the head is painted over its upper end. Put before a `person`, it
 * is held by a hand at that lower end, as the journalist does with 92 + 24 = 116.
 */
const microphone = (x: number, y: number) => tube("black", `M${x} ${y}v24`, 7) + oval("gray", x, y - 2, 9);

/**
 * To be spread into a person first, so that what follows replaces it: the athlete keeps the bare
 * legs but changes face and shorts.
 */
const boy: Person = { face: "boy", top: "red", bottom: "blue", bareLegs: true };
const girl: Person = { face: "girl", top: "pink", hem: 156, bareLegs: true };

/**
 * Things that are held have to meet a hand that has been moved. Under `moved(20, 40, 0.8)` the
 * sister's hand at (161, 82) lands at about (149, 106), where the balloon's string begins. The
 * grandfather leans by 7 degrees about a point near his feet, which brings his hand to about (44,
 * 126), on the stick that stands outside the turn. Whoever changes a pose or a shift must work out
 * the thing's place again.
 */
export const family = {
  father: thing(
    icon("briefcase", 116, 126, 58),
    person({
      face: "man",
      top: "navy",
      arms: [
        [60, 84, 52, 58],
        [136, 110, 144, 130],
      ],
      wears: tie("red"),
    }),
  ),
  mother: thing(
    person({
      face: "woman",
      top: "pink",
      hem: 174,
      bareLegs: true,
      arms: both([58, 108, 34, 104]),
      wears: solid("white", "M88 98H112V118L126 162H74L88 118Z", 4) + icon("red-heart", 86, 128, 28),
    }),
  ),
  grandfather: thing(
    tube("brown", "M40 192V132Q40 118 56 122", 7),
    turned(
      person({
        face: "old-man",
        top: "tan",
        bottom: "gray",
        arms: [[72, 114, 52, 118], other(onHip)],
        legs: [
          [84, 158, 86, 182],
          [110, 160, 116, 187],
        ],
        wears: line("M100 90V130", "#8a5230", 2.5),
        hat: solid("white", "M88 78Q100 82 112 78Q110 98 100 104Q90 98 88 78Z", 2),
      }),
      -7,
      110,
      190,
    ),
  ),
  grandmother: thing(
    tube("brown", "M54 76L64 186M146 76L136 186M44 180Q100 202 156 180", 9),
    slab("brown", 58, 88, 84, 70),
    moved(
      5,
      18,
      0.95,
      person({
        face: "old-woman",
        top: "violet",
        hem: 152,
        arms: both([68, 116, 90, 120]),
        legs: both([90, 156, 90, 172]),
        hat: glasses,
      }),
    ),
    icon("yarn", 82, 112, 38),
  ),
  uncle: thing(
    person({
      face: "man",
      top: "green",
      bottom: "blue",
      arms: [
        [62, 112, 84, 126],
        [138, 114, 152, 94],
      ],
      legs: both([76, 158, 62, 184]),
      hat: glasses,
    }),
    turned(icon("guitar", 72, 52, 112), 14, 128, 108),
  ),
  aunt: thing(
    tube("gray", "M146 30V104", 4),
    solid("teal", "M100 38Q146 -26 196 38Q180 28 164 38Q148 28 132 38Q116 28 100 38Z", 3),
    moved(
      -22,
      0,
      1,
      icon("handbag", 36, 122, 48),
      person({
        face: "woman",
        top: "yellow",
        hem: 150,
        bareLegs: true,
        arms: [
          [66, 108, 60, 126],
          [142, 112, 167, 100],
        ],
        legs: both([93, 160, 93, 184]),
      }),
    ),
  ),
  brother: thing(
    moved(
      -6,
      36,
      0.82,
      person({
        ...boy,
        arms: both([58, 96, 42, 76]),
        legs: [
          [86, 160, 82, 184],
          [134, 150, 158, 158],
        ],
      }),
    ),
    icon("soccer-ball", 140, 132, 54),
  ),
  sister: thing(
    line("M150 104L160 60", "#8f97a6", 2.5),
    oval("red", 162, 36, 23, 28),
    moved(
      20,
      40,
      0.8,
      person({
        ...girl,
        arms: [
          [66, 106, 52, 120],
          [140, 96, 161, 82],
        ],
      }),
    ),
  ),
};

/**
 * Things inside `moved` use the figure's coordinates, things outside it those of the stage. The
 * teacher's hand at 156 is shifted by -50 to 106, where the pointer starts. The driver sits behind
 * the front of the vehicle, and as the steering wheel covers his hands, they are painted once more
 * on top of it. `dancer` is the bare name of an icon, unlike the others.
 */
export const professions = {
  teacher: thing(
    tube("brown", "M112 100L102 190M176 100L186 190", 7),
    slab("brown", 96, 26, 96, 76),
    box(100, 30, 88, 68, 3, { fill: "#24795a" }),
    write("ABC", "number", 36, 144, 64, { fill: "#fff" }),
    tube("tan", "M104 104L146 74", 4),
    moved(
      -50,
      0,
      1,
      person({
        face: "woman",
        top: "orange",
        hem: 158,
        bareLegs: true,
        arms: [down, [136, 108, 156, 102]],
        hat: glasses,
      }),
    ),
  ),
  policeman: thing(
    icon("police-car", 88, 96, 112),
    moved(
      -36,
      0,
      1,
      person({
        face: "man",
        top: "blue",
        arms: [[48, 78, 70, 44], other(down)],
        wears: tie("navy") + belt("black"),
        hat: cap("navy"),
      }),
    ),
  ),
  doctor: thing(
    tube("gray", "M140 142V132H160V142", 4),
    slab("white", 130, 144, 42, 30),
    cross(151, 159, 8),
    person({
      face: "man",
      top: "white",
      bottom: "teal",
      hem: 156,
      arms: [onHip, [138, 108, 150, 130]],
      wears:
        solid("teal", "M90 82H110L100 102Z") +
        line("M87 84Q84 112 100 112T113 84M100 112V126", "#2b3a67", 3.5) +
        oval("gray", 100, 130, 7),
    }),
  ),
  fireman: thing(
    icon("fire", 146, 124, 62),
    line("M142 102Q172 88 178 126M142 102Q160 102 164 130", "#63c8ff", 5),
    moved(
      -34,
      0,
      1,
      tube("gray", "M150 110L100 124Q44 128 44 186", 9),
      person({
        face: "man",
        top: "red",
        bottom: "red",
        arms: [
          [76, 116, 104, 120],
          [134, 110, 150, 110],
        ],
        legs: apart,
        wears: line("M81 106H119M73 166H88M112 166H127", "#ffe66b", 6),
        hat: helmet("red") + badge(100, 24),
      }),
      tube("yellow", "M158 108L174 103", 11),
    ),
  ),
  nurse: thing(
    icon("syringe", 120, 30, 78),
    moved(
      -16,
      0,
      1,
      person({
        face: "woman",
        top: "rose",
        hem: 160,
        bareLegs: true,
        arms: [down, [142, 108, 164, 90]],
        wears: cross(100, 108, 7),
        hat: solid("white", "M74 10Q100 0 126 10L120 28H80Z", 4) + cross(100, 17, 6),
      }),
    ),
  ),
  soldier: thing(
    tube("gray", "M136 6V190", 5),
    solid("red", "M139 8Q156 0 168 8T196 8V46Q182 54 168 46T139 46Z"),
    moved(
      -10,
      0,
      1,
      person({
        face: "man",
        top: "olive",
        bottom: "olive",
        arms: [
          [48, 78, 70, 44],
          [132, 112, 146, 106],
        ],
        legs: both([92, 160, 92, 184]),
        wears: belt("brown") + paired(slab("red", 86, 87, 8, 4, 2), oval("yellow", 91, 106, 2.5)),
        hat: cap("olive", "red"),
      }),
    ),
  ),
  driver: thing(
    paired(slab("black", 36, 168, 22, 20, 10), slab("yellow", 10, 88, 12, 14)),
    tube("yellow", "M24 122L42 16H158L176 122", 12),
    moved(
      5,
      16,
      0.95,
      person({
        face: "man",
        top: "blue",
        arms: both([64, 104, 76, 92]),
        legs: both([90, 140, 90, 146]),
        hat: cap("blue"),
      }),
    ),
    line("M74 118A26 26 0 0 1 126 118M76 114H124", "#2b2f40", 7),
    each([79, 102, 121, 102], (x, y) => oval("peach", x, y, 7)),
    slab("yellow", 24, 126, 152, 36, 18),
    paired(oval("white", 44, 142, 13)),
    line("M78 138H122M78 150H122", "#5f6675", 5),
    tube("gray", "M20 168H180", 10),
  ),
  athlete: thing(
    slab("blue", 50, 174, 100, 20),
    write("1", "number", 26, 100, 193, { fill: "#fff" }),
    moved(
      12,
      0,
      0.88,
      icon("trophy", 130, 4, 60),
      person({
        ...boy,
        face: "man",
        bottom: "red",
        bareArms: true,
        arms: both([54, 82, 42, 58]),
        legs: apart,
        wears: line("M88 84L100 106L112 84", "#fff", 4) + oval("yellow", 100, 112, 10),
      }),
    ),
  ),
  workman: thing(
    each([126, 178, 162, 178, 144, 160, 162, 142], (x, y) => slab("rust", x, y, 30, 13, 3)),
    slab("rust", 179, 160, 13, 13, 3),
    icon("hammer", 112, 30, 70),
    moved(
      -28,
      0,
      1,
      person({
        face: "man",
        top: "blue",
        arms: [onHip, [138, 108, 156, 90]],
        legs: apart,
        wears: vest("orange"),
        hat: helmet("yellow"),
      }),
    ),
  ),
  chef: thing(
    moved(
      10,
      20,
      0.9,
      icon("spoon", 128, 50, 60),
      icon("shallow-pan-of-food", -8, 52, 72),
      person({
        face: "man",
        top: "white",
        bottom: "black",
        hem: 150,
        arms: [
          [60, 116, 34, 116],
          [140, 116, 146, 100],
        ],
        wears:
          solid("red", "M84 82H116L100 100Z", 3) +
          each([93, 110, 107, 110, 93, 124, 107, 124], (x, y) => oval("black", x, y, 2.5)),
        hat:
          each([76, 2, 124, 2, 100, -3], (x, y) => oval("white", x, y, 18)) +
          slab("white", 77, 10, 46, 22, 4),
      }),
    ),
  ),
  dancer: "woman-dancing-light",
  journalist: thing(
    tube("gray", "M160 96L136 190M160 96V190M160 96L186 190", 5),
    slab("black", 146, 62, 46, 32),
    solid("gray", "M144 72L128 64V92L144 84Z", 3),
    oval("red", 182, 72, 4),
    moved(
      -44,
      0,
      1,
      microphone(146, 92),
      slab("blue", 140, 100, 12, 7, 3),
      person({
        face: "person",
        top: "tan",
        arms: [down, [130, 116, 146, 116]],
        wears: line("M90 84L100 106L110 84", "#2b90f0", 3) + slab("white", 93, 106, 14, 14, 2),
      }),
    ),
  ),
  singer: thing(
    icon("musical-notes", 140, 10, 58),
    tube("black", "M138 90V190M122 191H154", 5),
    moved(
      -10,
      0,
      1,
      person({
        face: "woman",
        top: "violet",
        hem: 178,
        bareArms: true,
        arms: [
          [54, 82, 32, 60],
          [134, 114, 147, 98],
        ],
        wears: each([100, 112, 84, 146, 112, 160, 72, 168], badge),
      }),
    ),
    oval("gray", 137, 80, 10),
  ),
  "traffic police": thing(
    tube("gray", "M172 80V192", 7),
    icon("vertical-traffic-light", 128, 2, 88),
    moved(
      -14,
      0,
      1,
      person({
        face: "man",
        top: "blue",
        arms: [
          [54, 91, 24, 91],
          [142, 78, 144, 48],
        ],
        wears: vest("green") + belt("white"),
        hat: cap("white", "blue"),
      }),
    ),
  ),
  pilot: thing(
    icon("airplane", 0, 4, 96),
    moved(
      36,
      0,
      1,
      person({
        face: "man",
        top: "navy",
        arms: [[62, 108, 42, 100], other(onHip)],
        wears: tie("black") + line("M106 104H118", "#ffc61f", 4),
        hat: cap("navy") + line("M86 21H114", "#ffc61f", 3),
      }),
    ),
  ),
  farmer: thing(
    tube("brown", "M44 56L48 192", 6),
    solid("gray", "M46 52L12 58L14 82L26 80L30 64L46 62Z", 3),
    icon("sheaf-of-rice", 122, 108, 82),
    person({
      face: "man",
      top: "cream",
      bottom: "blue",
      arms: [[64, 112, 46, 108], other(down)],
      legs: apart,
      wears: solid("blue", "M84 86H89V104H111V86H116L119 132H81Z", 2),
      hat: solid("tan", "M100 4L152 36Q100 44 48 36Z", 4),
    }),
  ),
};

// Sports
export const highJump = thing(
  tube("gray", "M18 190V96M182 190V96", 8),
  tube("red", "M12 116H188", 8),
  slab("blue", 40, 170, 120, 16, 12),
  moved(
    22,
    -16,
    0.82,
    turned(
      person({
        ...boy,
        bareArms: true,
        arms: [
          [70, 112, 64, 134],
          [142, 80, 150, 52],
        ],
        legs: [
          [100, 166, 78, 188],
          [120, 164, 102, 192],
        ],
      }),
      -86,
    ),
  ),
);
/**
 * Turned by 156 degrees about (100, 100), the figure points head down, with its arms stretched
 * past the head. One hand ends at about (166, 159), a little above the water at 172, so the pose,
 * the turn and the shift depend on each other.
 */
export const diving = thing(
  tube("gray", "M16 44V170M38 44V170M16 76H38M16 104H38M16 132H38", 6),
  tube("orange", "M6 42H76", 10),
  solid("blue", "M6 172Q22 160 38 172T70 172T102 172T134 172T166 172Q180 160 194 172V194H6Z", 4),
  moved(
    48,
    6,
    0.8,
    turned(
      person({
        ...boy,
        top: "navy",
        bottom: "navy",
        bareArms: true,
        arms: both([62, 44, 94, -2]),
        legs: both([93, 162, 95, 188]),
      }),
      156,
    ),
  ),
);
/**
 * Each `t` mirrors the bend before it, so crests and troughs take turns. The last piece is 26
 * wide, not 30, which ends the wave at 188, as far from the right edge as it starts from the left;
 * at a width of 20 its round ends still fit. `hue` is a colour here, not the name of one.
 */
const wave = (y: number, hue: string, width: number) =>
  line(`M12 ${y}q15 -16 30 0t30 0t30 0t30 0t30 0t26 -2`, hue, width);
/** The waves leave the outline of a swimmer free. */
export const swimming = thing(
  tube("peach", "M140 126L184 110", 14),
  solid("peach", "M92 90Q128 90 150 116L146 143H96Q78 118 92 90Z", 4),
  solid("red", "M136 102Q150 110 158 126L150 143H130Z", 4),
  tube("peach", "M104 98Q128 32 84 32L46 44", 15),
  oval("peach", 44, 45, 9.5),
  turned(
    icon("boy-light", 28, 60, 76) + solid("blue", "M33 92Q30 58 66 58T99 92Q66 76 33 92Z", 3),
    -62,
    66,
    98,
  ),
  wave(147, "#2b90f0", 20),
  wave(177, "#55bdf7", 13),
);
/**
 * The rope's ends, 46 and 154 at y 118, lie at the hands, which the shift and scale bring to about
 * (47, 119) and (153, 119). Its top is at y 7, clear of the head, and the feet are off the ground.
 */
export const jumpRope = thing(
  line("M46 118C-24 -30 224 -30 154 118", "#8a55e8", 6),
  moved(15, 20, 0.85, person({ ...girl, arms: both([62, 108, 38, 116]), legs: both([86, 160, 92, 176]) })),
);
/**
 * The right foot is 10 higher than the left, as the ground rises to that side. The right hand
 * lands at about (156, 96), on the stick. The pack comes before the person to be behind the back,
 * and only its straps are worn.
 */
export const hiking = thing(
  solid("green", "M6 194L194 158V194Z", 6),
  tube("brown", "M156 80L164 166", 6),
  slab("orange", 46, 76, 30, 44, 16),
  moved(
    6,
    0,
    0.94,
    person({
      face: "boy",
      top: "teal",
      bottom: "brown",
      arms: [
        [74, 112, 90, 120],
        [138, 108, 160, 102],
      ],
      legs: [
        [80, 160, 62, 184],
        [130, 146, 130, 174],
      ],
      wears: line("M87 84V120M113 84V120", "#ff8a1f", 5),
      hat: helmet("tan"),
    }),
  ),
);

// The park
export const swing = thing(
  tube("red", "M8 190L26 14L44 190M156 190L174 14L192 190", 9),
  tube("blue", "M20 14H180", 12),
  line("M66 18V140M134 18V140", "#8f97a6", 5),
  slab("yellow", 62, 138, 76, 7, 8),
  moved(30, 42, 0.7, person({ ...boy, arms: both([64, 106, 52, 88]) })),
);
/**
 * At half size the figure's middle, 100, becomes 50, so `x` is where the rider's middle will be.
 * The hips, 134, land at 62 + 67 = 129, just on the board's top at 130. Arms and legs given in
 * `who` are replaced.
 */
const rider = (x: number, who: Person) =>
  moved(x - 50, 62, 0.5, person({ ...who, arms: both([70, 112, 94, 122]), legs: both([72, 146, 76, 174]) }));
/**
 * The riders are seated on a level board and then turned along with it about its middle, (100,
 * 134). This lifts the girl's end by about 24 and lowers the boy's as much.
 */
export const seesaw = thing(
  solid("green", "M100 138L126 186H74Z", 10),
  turned(slab("orange", 6, 130, 188, 8, 8) + rider(32, boy) + rider(168, girl), -15, 100, 134),
);

// Parts of the body that need the rest of it: an arrow points at them.
const arrow = (x: number, y: number, degrees: number) =>
  turned(solid("red", `M${x} ${y}l20 -17v10h22v14h-22v10Z`, 5), degrees, x, y);
/**
 * An ellipse about a middle, drawn as two half arcs there and back, because one arc can't end
 * where it starts. The look replaces the empty fill of `line` with a thin yellow, so what was
 * painted before still shows through.
 */
const marked = (cx: number, cy: number, rx: number, ry: number) =>
  line(`M${cx - rx} ${cy}a${rx} ${ry} 0 1 0 ${2 * rx} 0a${rx} ${ry} 0 1 0 ${-2 * rx} 0`, "#f0363f", 4, {
    fill: "#ffe66b",
    "fill-opacity": 0.35,
  });
/**
 * A face without its outline, placed by the point between the eyes: they are 19 to either side,
 * the brows 14 above, the nose 14 and the mouth 26 below. The head has to be painted first.
 */
const smile = (x: number, y: number) =>
  each(
    [x - 19, y, x + 19, y],
    (eyeX, eyeY) =>
      oval("black", eyeX, eyeY, 5, 6.5) + line(`M${eyeX - 8} ${eyeY - 14}q8 -5 16 0`, "#2b2f40", 3),
  ) +
  line(`M${x - 3} ${y + 14}q3 3 6 0`, "#d98d72", 3) +
  line(`M${x - 13} ${y + 26}q13 12 26 0`, "#c8324a", 4);

/**
 * Hair is painted twice: the whole mass behind the face, then the fringe over the forehead. The
 * arrow's tip is at (152, 44), on the hair.
 */
export const hair = thing(
  solid(
    "black",
    "M100 8C160 8 164 70 164 110Q166 150 190 172Q160 196 132 180L118 130H82L68 180Q40 196 10 172Q34 150 36 110C36 70 40 8 100 8Z",
  ),
  oval("peach", 100, 100, 42, 46),
  smile(100, 100),
  solid("black", "M54 98Q46 34 100 34T146 98Q132 76 112 62Q92 84 54 98Z"),
  line(
    "M52 70Q58 30 90 22M48 112Q48 148 32 170M152 112Q152 148 168 170M62 136L56 174M138 136L144 174",
    "#7b819b",
    3,
  ),
  arrow(152, 44, -32),
);
/**
 * Everything is centred on x 78 to leave room for the arrow on the right. The mark ends at y 106,
 * above the brows at about 120, so it takes in the forehead alone.
 */
export const forehead = thing(
  each([16, 126, 140, 126], (x, y) => oval("peach", x, y, 11, 14)),
  oval("black", 78, 80, 66, 66),
  oval("peach", 78, 114, 60, 76),
  solid("black", "M16 100Q14 24 78 24T140 100Q132 46 78 46T16 100Z"),
  smile(78, 134),
  marked(78, 84, 44, 22),
  arrow(130, 78, -22),
);
/**
 * Closed eyes are drawn here instead of `smile`, which would bring brows of its own. The brows
 * come after the mark, so that its yellow doesn't tint them; only the right one, 109 to 152, lies
 * within it, 99 to 161.
 */
export const eyebrow = thing(
  paired(oval("peach", 28, 132, 11, 14), oval("black", 44, 44, 28), tube("yellow", "M46 72L72 52", 8)),
  oval("peach", 100, 124, 70, 70),
  solid("black", "M32 108Q36 50 100 50T168 108Q156 70 100 68T32 108Z"),
  line("M62 140q12 9 24 0M114 140q12 9 24 0", "#2b2f40", 3.5),
  line("M88 168q12 10 24 0", "#c8324a", 4),
  marked(130, 111, 31, 18),
  paired(solid("black", "M48 118Q66 96 91 109L90 117Q68 109 48 118Z", 4)),
  arrow(154, 96, -28),
);
/**
 * The mark is set about the bend of the leg at (112, 66) and has to move with it. Trousers and
 * shoe cover the two ends of the limb.
 */
export const knee = thing(
  tube("peach", "M40 96L112 66L104 166", 34),
  solid("blue", "M10 80L58 62L74 106L24 126Z", 8),
  solid("red", "M86 158H122Q160 164 160 186H86Z", 6),
  marked(114, 68, 24, 24),
  arrow(146, 56, -24),
);
/**
 * One outline and not a tube, since the leg's width changes from thigh to ankle. The blue cloth
 * comes last and hides the flat upper edge at y 40.
 */
export const leg = thing(
  solid(
    "peach",
    "M66 40H126Q124 80 116 106Q116 140 108 168L146 182Q152 194 138 194H84Q76 190 82 168Q68 134 80 106Q68 76 66 40Z",
  ),
  line("M102 100Q110 106 104 114", "#e3a088", 3),
  solid("blue", "M64 10H128L132 50H60Z", 8),
);
/**
 * The belly, 80 to 164 down, is painted over the trousers and under the shirt, so a bare strip is
 * left between them for the arrow to point at. The head comes after the shirt and covers its neck.
 */
export const tummy = thing(
  tube("peach", "M82 164V188H72M118 164V188H128", 17),
  solid("blue", "M60 146H140L134 174H66Z", 6),
  oval("peach", 100, 122, 50, 42),
  solid("green", "M76 66H124L144 94Q100 80 56 94Z", 8),
  paired(tube("green", "M72 72L46 88", 17), tube("peach", "M44 92L32 114L56 122", 13)),
  line("M96 128Q100 137 105 128", "#c4775c", 4),
  icon("boy-light", 64, 0, 72),
  arrow(138, 140, 24),
);
