import {
  type Drawing,
  disc,
  drawing,
  type HueName,
  icon,
  line,
  lit,
  polygon,
  solid,
  tag,
  tinted,
  turned,
  write,
} from "./drawing";

/** What the picture set lacks: drawn, or put together from its icons. All 200 x 200. */
const thing = (...parts: string[]): Drawing => drawing(200, 200, ...parts);

const shine = (cx: number, cy: number, rx: number, ry: number, angle = -35) =>
  tag("ellipse", { cx, cy, rx, ry, fill: "#fff", opacity: 0.35, transform: `rotate(${angle} ${cx} ${cy})` });

const scaled = (factor: number, inside: string) =>
  tag("g", { transform: `translate(${100 - 100 * factor} ${100 - 100 * factor}) scale(${factor})` }, inside);

/** Head and shoulders: `before` stands in front of the chest. */
function person(head: string, coat: HueName, before = "", behind = ""): Drawing {
  const chest = solid(coat, "M20 200C20 150 55 132 100 132S180 150 180 200Z");
  return thing(behind, chest, icon(head, 33, 6, 134), before);
}

/** Somebody with what belongs to the work: it tells them apart by their outline, too. */
const worker = (who: string, thingBeside: string, size = 96, y = 100) =>
  thing(icon(who, -20, 18, 180), icon(thingBeside, 204 - size, y, size));

const collar = tag("path", { d: "M74 134L100 168L126 134L112 146H88Z", fill: "#fff" });
const tie = solid("red", "M93 156H107L104 166L112 200H88L96 166Z");

// Fruit
const slice = Array.from({ length: 8 }, (_, i) =>
  turned(solid("pink", "M100 92L82 44Q100 30 118 44Z", 8), i * 45 + 22),
);
export const grapefruit = thing(
  solid("orange", polygon(100, 104, 60, 88)),
  disc(100, 104, 76, { fill: "#fff3d9" }),
  tag("g", { transform: "translate(0 4)" }, ...slice),
  shine(66, 60, 22, 9),
);
export const plum = thing(
  line("M102 48Q104 26 122 16", "#6b4a2b", 8),
  solid("green", "M108 36Q130 8 168 26Q146 54 108 36Z"),
  solid(
    "violet",
    "M100 46C150 26 186 66 182 112C178 160 140 190 100 188C60 190 22 160 18 112C14 66 50 26 100 46Z",
  ),
  line("M100 48Q84 110 102 186", "#4a2496", 5, { opacity: 0.45 }),
  shine(56, 82, 24, 12),
);

// Animals
export const ostrich = thing(
  line("M88 134L84 188M116 134L122 188M84 188H66M122 188H104", "#f2a27c", 9),
  line("M126 96Q156 84 150 34", "#f4b393", 15),
  solid("white", "M30 92Q8 96 10 122Q26 136 52 126Z", 6),
  solid("black", "M40 104Q52 66 100 72Q146 74 144 110Q140 146 94 146Q48 144 40 104Z", 6),
  solid("white", "M60 112Q92 92 118 116Q96 142 66 132Z", 4),
  solid("skin", "M132 30A19 17 0 1 1 170 30Q192 34 194 40Q180 46 166 42Q134 50 132 30Z"),
  disc(154, 27, 5, { fill: "#14161f" }),
);
export const seaLion = thing(
  tinted(turned(icon("seal", 0, 24, 178), 0, 100, 100, true), [0.86, 0.62, 0.44]),
  icon("soccer-ball", 118, 0, 54),
);
export const starfish = thing(
  solid("orange", polygon(100, 108, 5, 74, 36), 34),
  ...[0, 72, 144, 216, 288].map((angle) =>
    turned(disc(100, 46, 6, { fill: "#ffe3a6" }) + disc(100, 66, 4.5, { fill: "#ffe3a6" }), angle, 100, 108),
  ),
  disc(84, 104, 8, { fill: "#2b2f40" }),
  disc(116, 104, 8, { fill: "#2b2f40" }),
  disc(86.5, 101, 2.5, { fill: "#fff" }),
  disc(118.5, 101, 2.5, { fill: "#fff" }),
  line("M90 120Q100 130 110 120", "#2b2f40", 5),
);

// Food
export const chickenWing = thing(
  solid("brown", "M148 70Q176 30 190 44Q196 62 166 92Z", 6),
  solid("orange", "M14 62Q20 22 62 34Q96 52 104 104Q106 140 78 140Q48 136 14 62Z", 8),
  solid("orange", "M70 138Q64 104 100 92Q146 74 168 66Q184 74 176 92Q152 130 108 154Q80 162 70 138Z", 8),
  line("M44 62L66 92M62 58L78 82M116 118L146 100M108 138L132 124", "#a9480c", 6, { opacity: 0.45 }),
  shine(40, 48, 16, 7, 20),
  shine(104, 104, 18, 7, -30),
);

// Traffic
export const spaceShuttle = thing(
  scaled(
    0.86,
    turned(
      solid("orange", "M84 168H116Q112 192 100 198Q88 192 84 168Z") +
        solid("white", "M76 80L22 158Q22 168 34 168H76ZM124 80L178 158Q178 168 166 168H124Z", 6) +
        solid("black", "M24 160H76V170H24ZM124 160H176V170H124Z") +
        solid("white", "M100 8Q130 34 130 78V166Q100 178 70 166V78Q70 34 100 8Z") +
        solid("black", "M100 8Q118 22 124 46Q100 34 76 46Q82 22 100 8Z") +
        solid("blue", "M82 62Q100 54 118 62L114 78Q100 72 86 78Z") +
        solid("red", "M94 110H106V172H94Z"),
      42,
    ),
  ),
);

// The park
export const pirateShip = thing(
  line("M28 188L100 26L172 188", "#8a55e8", 12),
  line("M100 30L56 118M100 30L144 118", "#8f97a6", 7),
  solid("brown", "M14 98Q36 120 60 118H140Q164 120 186 98Q180 160 132 162H68Q20 160 14 98Z", 4),
  solid("yellow", "M22 118Q40 130 62 130H138Q160 130 178 118L174 132Q156 142 138 142H62Q44 142 26 132Z"),
  icon("boy", 66, 82, 38),
  icon("girl", 98, 82, 38),
  disc(100, 28, 13, { fill: "#ffc61f" }),
);
export const swing = thing(
  line("M24 190L48 22L72 190M128 190L152 22L176 190", "#f0363f", 11),
  line("M42 22H158", "#2b90f0", 13),
  line("M78 24V138M122 24V138", "#8f97a6", 6),
  icon("child", 66, 62, 68),
  solid("yellow", "M66 134H134V146H66Z", 8),
);
export const seesaw = thing(
  solid("green", "M100 122L134 182H66Z", 10),
  turned(
    solid("orange", "M8 118H192V130H8Z", 8) + line("M46 114V92M154 114V92", "#2b90f0", 8),
    -14,
    100,
    124,
  ),
  icon("bear", 4, 82, 62),
  icon("rabbit-face", 134, 26, 62),
);

// People
export const father = person("man", "blue", collar + tie + icon("briefcase", 122, 118, 80));
export const mother = person(
  "woman",
  "pink",
  line("M76 142Q100 166 124 142", "#fff", 7) + icon("bouquet", 112, 104, 92),
);
export const grandfather = person(
  "old-man",
  "brown",
  collar + line("M172 196V122Q172 104 156 104", "#5c321b", 10),
);
export const grandmother = person("old-woman", "violet", icon("yarn", 118, 128, 70));
export const uncle = person("man-beard", "green", icon("guitar", 92, 100, 104));
export const aunt = person("woman-red-hair", "orange", icon("handbag", 118, 120, 80));
export const brother = person("boy", "red", icon("soccer-ball", 126, 130, 66));
export const sister = person("girl", "yellow", icon("teddy-bear", 118, 112, 84));

export const policeman = worker("police-officer", "police-car", 110, 96);
export const doctor = worker("health-worker", "thermometer", 100, 20);
export const fireman = worker("firefighter", "fire-extinguisher", 90, 6);
export const nurse = thing(
  icon("woman-health-worker", -14, 18, 180),
  solid("white", "M42 44Q76 26 110 44L105 66Q76 54 47 66Z", 6),
  solid("pink", "M76 60L66 50A6 6 0 0 1 76 44A6 6 0 0 1 86 50Z"),
  icon("baby", 112, 112, 88),
);
export const workman = worker("construction-worker", "ladder", 130, 30);
export const pilot = worker("pilot", "small-airplane", 96, 0);
export const soldier = person(
  "man",
  "green",
  turned(icon("military-helmet", 38, -4, 112, [0, 2, 3, 4, 5]), 18, 92, 42) +
    line("M168 196V56", "#8f97a6", 8) +
    solid("red", "M172 58L200 72L172 88Z", 4),
);
export const driver = thing(icon("man", 46, 0, 108), icon("oncoming-automobile", 18, 58, 164));
export const athlete = thing(icon("person-running", 0, 0, 176), icon("1st-place-medal", 116, 112, 84));
export const journalist = person(
  "man-red-hair",
  "cream",
  icon("camera-with-flash", 8, 118, 84) + turned(icon("microphone", 118, 106, 88), -90, 162, 150),
);
export const singer = person(
  "woman-curly-hair",
  "violet",
  turned(icon("microphone", 64, 116, 84), 0),
  icon("musical-notes", 140, 0, 60),
);
export const trafficPolice = thing(
  icon("police-officer", -26, 16, 184),
  icon("vertical-traffic-light", 104, 10, 116),
);

// Sports
export const highJump = thing(
  line("M22 190V70M178 190V70", "#8f97a6", 10),
  line("M14 96H186", "#f0363f", 9),
  solid("blue", "M44 166H156V186H44Z", 12),
  turned(icon("man-cartwheeling", 40, -12, 124), 20, 102, 50),
);
export const jumpRope = thing(
  line("M78 118C-40 -18 240 -18 122 118", "#f0569b", 8),
  icon("woman-standing", 26, 26, 148),
  line("M78 108V124M122 108V124", "#2b90f0", 11),
  line("M66 190H134", "#c3c9dc", 7),
);
export const hiking = thing(
  line("M160 72V190", "#8a5230", 9),
  icon("man-walking-facing-right", 16, 4, 190),
  icon("backpack", 32, 56, 70),
);
export const baseball = thing(
  turned(solid("brown", "M92 6Q106 0 114 10L108 150H98Z", 14), 40, 100, 100),
  icon("baseball", 4, 78, 118),
);
export const soccer = thing(icon("goal-net", 10, -10, 190), icon("soccer-ball", 52, 92, 106));

// The body: where a part can't be shown alone, a ring shows it.
const ring = (cx: number, cy: number, rx: number, ry = rx) =>
  tag("ellipse", {
    cx,
    cy,
    rx,
    ry,
    fill: "#fff",
    "fill-opacity": 0.35,
    stroke: "#f0363f",
    "stroke-width": 9,
  });
export const hair = thing(icon("woman", 0, 0, 200, [0, 28, 29]));
export const forehead = thing(icon("man-bald"), ring(100, 44, 54, 27));
export const eyebrow = thing(
  icon("eyes", 20, 52, 160),
  solid("brown", "M28 50Q56 18 92 42L90 54Q58 38 32 60ZM108 42Q144 18 172 50L168 60Q142 38 110 54Z", 8),
);
export const knee = thing(icon("leg"), ring(141, 93, 36));
export const tummy = thing(
  solid("blue", "M46 16H154L186 78L160 92L152 72H48L40 92L14 78Z", 10),
  solid("skin", "M50 74H150Q168 118 146 158H54Q32 118 50 74Z"),
  solid("red", "M50 156H150L154 190H46Z", 8),
  line("M96 116Q100 124 104 116", "#b4520c", 7),
  line("M70 98Q62 120 70 140", "#fff", 7, { opacity: 0.35 }),
);

// The home
export const table = thing(
  line("M34 88V180M166 88V180", "#8a5230", 16),
  line("M60 88V150M140 88V150", "#5c321b", 12),
  solid("brown", "M16 66H184V86H16Z", 14),
  shine(60, 70, 34, 4, 0),
  icon("potted-plant", 66, 0, 62),
);
export const coffeeTable = thing(
  line("M44 128L32 172M156 128L168 172", "#5c321b", 12),
  tag("ellipse", { cx: 100, cy: 122, rx: 92, ry: 24, fill: "#5c321b" }),
  solid("brown", "M8 114A92 24 0 0 1 192 114A92 24 0 0 1 8 114Z"),
  icon("hot-beverage", 52, 34, 90),
);
const couchLamp = {
  lamp: [17, 18, 19, 21, 22, 23, 24, 25],
  couch: [0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 13, 14, 15, 16, 20, 26, 27, 28, 29, 30, 31],
};
export const sofa = thing(icon("couch-and-lamp", -30, -96, 300, couchLamp.couch));
export const lamp = thing(
  line("M100 96V170", "#8f97a6", 11),
  solid("blue", "M62 172H138V182H62Z", 14),
  tag("path", { d: "M44 104L20 160H180L156 104Z", fill: "#ffe66b", opacity: 0.35 }),
  solid("yellow", "M72 22H128L158 100H42Z", 12),
);

/** Each colour has a shape of its own, so that it can also be told by its outline. */
const heart = "M100 176C20 118 12 78 30 52C50 26 84 32 100 62C116 32 150 26 170 52C188 78 180 118 100 176Z";
const flower = Array.from({ length: 6 }, (_, i) => {
  const angle = (i * Math.PI) / 3;
  const [x, y] = [100 + 50 * Math.cos(angle), 100 + 50 * Math.sin(angle)];
  return `M${(x - 34).toFixed(1)} ${y.toFixed(1)}a34 34 0 1 0 68 0a34 34 0 1 0 -68 0`;
}).join("");
const cloud = "M52 158A36 36 0 0 1 44 88A44 44 0 0 1 122 62A38 38 0 0 1 166 106A28 28 0 0 1 156 158Z";
const paint = (hue: HueName, d: string, round = 0) => thing(solid(hue, d, round), shine(70, 64, 20, 10));
export const colors = {
  red: paint("red", heart),
  Orange: paint("orange", polygon(100, 100, 60, 84)),
  yellow: paint("yellow", polygon(100, 106, 5, 76, 38), 30),
  green: paint("green", polygon(100, 118, 3, 84), 34),
  blue: paint("blue", "M100 14Q166 92 160 130A61 61 0 0 1 40 130Q34 92 100 14Z"),
  purple: paint("violet", "M38 38H162V162H38Z", 30),
  pink: thing(solid("pink", flower), disc(100, 100, 24, { fill: "#ffe66b" })),
  white: paint("white", cloud),
  gray: paint("gray", polygon(100, 100, 6, 72), 30),
  brown: paint("brown", "M20 66H180V134H20Z", 30),
  black: paint("black", polygon(100, 100, 4, 78), 26),
};

const numberHues: HueName[] = [
  "red",
  "orange",
  "yellow",
  "green",
  "teal",
  "blue",
  "violet",
  "pink",
  "brown",
  "red",
];
const numeral = (n: number): Drawing => {
  const { defs, fill } = lit(numberHues[n - 1]!);
  return thing(defs, write(String(n), "number", n === 10 ? 176 : 220, 100, n === 10 ? 162 : 178, { fill }));
};
export const numbers = Object.fromEntries(
  ["one", "two", "three", "four", "five", "six", "seven", "eight", "nine", "ten"].map((word, i) => [
    word,
    numeral(i + 1),
  ]),
);
