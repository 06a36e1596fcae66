/*
 * Draws the plants, sweets and small creatures around the homes and games, and two bursts that
 * play once. Simple ones are a picture of the set or a drawn path handed to `thing` or `standing`,
 * which give one slot called `all`; the motions therefore move `all`. Those with moving pieces
 * list their own parts, drawn in list order from back to front. Paths are laid out in the units of
 * their own drawing, whose size must hold them.
 */
import { type Drawing, drawing, icon, tinted } from "../pictures/drawing";
import { type Design, FEET, range, standing, thing } from "./design";
import { bend, breathe, crawl, float, grow, hop, loop, once, sway, through } from "./motions";
import { pairs as keys } from "./pairs";
import { oval, shade, soft, tube } from "./soft";

/**
 * `only` picks shapes of an icon by number, so that one picture can be cut into slots that move
 * apart. The pieces must still meet: the bee's wing, anchored at [0.52, 0.32] and placed at 4,
 * -112, has its square's corner at -89.6, -169.6, within half a unit of the body's at -90, -169.2.
 * Change size, anchor and place together.
 */
const of = (name: string, size: number, only?: number[]) => drawing(size, size, icon(name, 0, 0, size, only));

/** A tuft of grass; each blade is [foot, tip x, tip y, colour]. */
const tuft = (blades: [x: number, tipX: number, tipY: number, colour: string][]): Drawing =>
  drawing(
    120,
    90,
    ...blades.map(([x, tipX, tipY, colour]) =>
      soft(
        `M${x - 9} 86Q${x - 7} ${(86 + tipY) / 2} ${tipX} ${tipY}Q${x + 11} ${(96 + tipY) / 2} ${x + 9} 86Z`,
        colour,
      ),
    ),
  );

/**
 * As a tuple, `grass[0]` is known to be a string and needs no exclamation mark.
 */
const grass = ["#57b530", "#7fd048", "#469c27", "#93dc5a"] as const;

/**
 * The stem's top is near 34, 20, where `flag` and `beam` begin; moving the stem means moving them
 * too.
 */
const note = (colour: string, ...more: string[]): Drawing =>
  drawing(90, 110, tube("M34 84V18", colour, 10), soft(oval(22, 88, 19, 15), colour), ...more);
const flag = (colour: string) => tube("M34 20Q62 26 66 56", colour, 12);
/**
 * A bar, a second stem and a second head. The head reaches x 82, inside the note's width of 90.
 */
const beam = (colour: string) =>
  tube("M34 20L76 12M76 12V76", colour, 12) + soft(oval(64, 80, 18, 14), colour);

/**
 * Order matters: the knot covers the top of the string, the skin covers the tip of the knot, and
 * the gleam lies on top. Callers give each balloon its own time, so that they drift out of step.
 */
const balloon = (colour: string, ms: number) =>
  standing(
    drawing(
      110,
      170,
      tube("M55 122Q40 138 56 150T52 166", "#8a94b0", 4),
      soft("M46 126L55 112L64 126Z", colour),
      soft("M55 4C86 4 104 28 104 58C104 90 78 116 55 118C32 116 6 90 6 58C6 28 24 4 55 4Z", colour),
      `<ellipse cx="34" cy="36" rx="10" ry="16" fill="#fff" opacity=".6" transform="rotate(28 34 36)"/>`,
    ),
    { idle: float(ms) },
  );

/**
 * `x` and `y` set the top, and `half` is half the width at the foot, which lies at 250, the height
 * of the drawing in `shan`. With x 450 and half 280 the foot runs from 170 to 730, overlapping
 * both neighbours. The snow repeats the curve of the summit, so those numbers must change in both
 * paths.
 */
const peak = (x: number, y: number, half: number, colour: string) =>
  soft(
    `M${x - half} 250Q${x - half * 0.35} ${y + 60} ${x - 24} ${y + 10}Q${x} ${y - 12} ${x + 24} ${y + 10}Q${x + half * 0.4} ${y + 70} ${x + half} 250Z`,
    colour,
  ) +
  soft(
    `M${x - 24} ${y + 10}Q${x} ${y - 12} ${x + 24} ${y + 10}L${x + 46} ${y + 46}Q${x + 26} ${y + 34} ${x + 10} ${y + 52}Q${x - 8} ${y + 32} ${x - 22} ${y + 50}Q${x - 32} ${y + 36} ${x - 45} ${y + 44}Z`,
    "#ffffff",
  );

/**
 * Expects wings named `far` and `near`, since the motion moves those slots. A part without a y is
 * centred half the size above the ground: the bird's body of 200 sits at -100 and so ends at 0.
 * Parts are spread last, so a wing's own y wins.
 */
const flying = (wings: Design["parts"], size: number, ms = 420): Design => {
  // Seen from the side, a wing that beats grows short and points the other way.
  const flap = { scaleY: through(ms * 4, ...Array(4).fill([1, -0.55]).flat(), 1) };
  // One loop holds four wing beats and a single rise of the whole figure. At 420 ms a beat that is
  // 1680 ms, with nine flap keys 210 ms apart; the closing 1 joins the end to the start.
  return {
    width: size,
    height: size,
    parts: [{ name: "all" }, ...wings.map((part) => ({ parent: "all", y: -size * 0.5, ...part }))],
    motions: {
      fly: loop(ms * 4, { all: { y: through(ms * 4, 0, -8, 0) }, far: flap, near: flap }),
    },
  };
};

/** A wing held up; its root is at the middle of the lower edge. */
const wing = (colour: string) =>
  drawing(
    90,
    100,
    soft("M24 98Q2 52 44 4Q54 2 58 14Q70 12 72 26Q84 28 82 44Q84 78 62 98Q42 106 24 98Z", colour),
    soft("M34 92Q20 58 46 24Q66 60 56 92Q44 98 34 92Z", shade(colour, 0.2)),
  );

/** A small round bird without its wings, flying to the left. */
const chick = drawing(
  200,
  200,
  soft("M134 112Q160 84 192 84Q196 98 184 106Q198 112 192 126Q162 142 136 134Z", "#d3104f"),
  soft(
    "M26 106C26 78 50 64 78 66C114 68 142 92 154 120C138 148 98 158 68 150C40 143 26 130 26 106Z",
    "#f0416a",
  ),
  soft("M36 126Q66 116 102 130Q120 138 128 142Q98 156 68 150Q46 144 36 126Z", "#ffd3d0"),
  soft("M30 92Q10 94 4 106Q14 116 30 112Z", "#ffb02e"),
  soft(oval(54, 94, 9, 10), "#3a2440"),
  soft(oval(51, 90, 3), "#ffffff"),
);

/** Long, grey and bent, with a black tip; its root is at the middle of the lower edge. */
const gullWing = (colour: string) =>
  drawing(
    200,
    130,
    soft("M72 128Q62 84 84 52Q128 16 194 6Q166 44 128 68Q132 98 128 128Z", colour),
    soft("M146 18Q168 10 194 6Q180 26 160 43Q158 28 146 18Z", "#2b2f40"),
  );

/**
 * Drawn twice, as a grey line and then as a white shape over it; one constant keeps the two on the
 * same outline.
 */
const gullBody =
  "M40 134C42 108 78 102 94 124Q150 118 196 142L248 138L236 164L196 168C160 200 84 196 62 160Q42 154 40 134Z";

/**
 * Kept apart because `ou` needs its `fly` motion under the name `idle`. The wings are anchored at
 * their lower edge, so each beat folds them about the root. The far one is darker and comes first,
 * behind the body.
 */
const seagull = flying(
  [
    { name: "far", drawing: gullWing("#7f8ca6"), anchor: [0.5, 1], x: -14, y: -124, rotation: -28 },
    {
      name: "body",
      drawing: drawing(
        260,
        260,
        tube("M168 182L196 196M154 186L180 204", "#ff8a1f", 7),
        soft("M46 126L14 130Q2 134 6 146L14 141L48 146Z", "#ffc61f"),
        tube(gullBody, "#aab6cc", 5),
        soft(gullBody, "#ffffff"),
        soft(oval(62, 129, 5.5), "#2b2f40"),
      ),
    },
    { name: "near", drawing: gullWing("#a3b0c7"), anchor: [0.5, 1], x: 4, y: -112 },
  ],
  260,
);

/** Creatures, plants and sweets that live about the homes and games. Whatever walks faces left. */
export const scenery: Record<string, Design> = {
  woniu: thing("snail", 150, { idle: crawl() }),
  piaochong: thing("lady-beetle", 150, { idle: loop(900, { all: { rotation: sway(900, 5) } }) }),
  mifeng: {
    width: 180,
    height: 180,
    parts: [
      { name: "all" },
      {
        name: "body",
        parent: "all",
        drawing: of("honeybee", 180, [...range(0, 39), ...range(46, 54)]),
        anchor: [0.5, FEET],
      },
      {
        name: "wing",
        parent: "all",
        drawing: of("honeybee", 180, range(40, 45)),
        x: 4,
        y: -112,
        anchor: [0.52, 0.32],
      },
    ],
    motions: {
      idle: loop(1200, {
        all: { y: through(1200, 0, -12, 0), rotation: sway(1200, 3) },
        wing: { rotation: through(1200, ...Array(8).fill([0, 24]).flat(), 0) },
      }),
    },
  },
  bird: flying(
    [
      { name: "far", drawing: wing("#d3104f"), anchor: [0.5, 0.94], x: 12, y: -126 },
      { name: "body", drawing: chick },
      { name: "near", drawing: wing("#e0285a"), anchor: [0.5, 0.94], x: -2, y: -106 },
    ],
    200,
  ),
  ou: { ...seagull, motions: { idle: seagull.motions.fly! } },
  sun: {
    width: 130,
    height: 130,
    parts: [
      { name: "rays", drawing: of("sun-with-face", 130, [0]), y: -65 },
      { name: "face", drawing: of("sun-with-face", 130, range(1, 17)), y: -65 },
    ],
    motions: {
      idle: loop(6000, {
        rays: {
          rotation: keys(0, 0, 6000, 60),
          ...grow(through(6000, 1, 1.06, 1, 1.06, 1)),
        },
        face: { rotation: sway(6000, 6) },
      }),
    },
  },

  mogu: thing("mushroom", 240),
  cao: standing(
    tuft([
      [26, 6, 34, grass[0]],
      [50, 40, 6, grass[1]],
      [72, 86, 14, grass[2]],
      [94, 114, 40, grass[3]],
    ]),
    { idle: bend(2600, 5) },
  ),
  cao1: standing(
    tuft([
      [34, 18, 22, grass[1]],
      [60, 60, 2, grass[2]],
      [86, 104, 26, grass[0]],
    ]),
    { idle: bend(3200, 6) },
  ),
  /** The picture set's tree in autumn: its trunk, and its crown in red. */
  dahongshu: standing(
    drawing(
      290,
      290,
      icon("deciduous-tree", 0, 0, 290, [...range(0, 5), 7, 8]),
      tinted(icon("deciduous-tree", 0, 0, 290, [6, ...range(9, 16)]), [2, 0.65, 0.4], 0),
    ),
    { idle: bend(4200, 1.5) },
  ),
  dashuye: thing("leafy-green", 200, { idle: bend(3400, 4) }),
  hongye: thing("maple-leaf", 110, {
    idle: loop(3000, { all: { rotation: sway(3000, 14), x: sway(3000, 6) } }),
  }),
  shan: standing(
    drawing(
      900,
      250,
      peak(220, 70, 230, "#8fb7e8"),
      peak(690, 90, 210, "#9fc4ee"),
      peak(450, 20, 280, "#7aa5de"),
    ),
    { idle: breathe("all", 5000, 0.015) },
  ),
  qiqiu01: balloon("#f0414f", 3000),
  qiqiu02: balloon("#ffc61f", 3400),
  qiqiu03: balloon("#5cb82c", 2700),
  qiqiu04: balloon("#2b90f0", 3800),

  yinfu01: standing(note("#f0569b", flag("#f0569b")), { idle: float(2200, 16) }),
  yinfu02: standing(note("#2b90f0", beam("#2b90f0")), { idle: float(2600, 14) }),
  yinfu03: standing(note("#ff8a1f", flag("#ff8a1f")), { idle: float(3000, 16) }),
  yinfu04: standing(note("#8a55e8", beam("#8a55e8")), { idle: float(2400, 12) }),

  tang1: thing("lollipop", 190, { idle: bend(2600, 5) }),
  tang2: thing("cupcake", 150),
  tang3: thing("soft-ice-cream", 180, { idle: bend(3000, 4) }),
  tangguo1: thing("lollipop", 110, { idle: bend(2200, 8) }),
  tangguo2: thing("candy", 100, { idle: hop(2400, 14) }),
  tangguo3: thing("doughnut", 100),
  tangguo4: thing("cookie", 100, { idle: hop(2800, 12) }),
  tangguo5: thing("cupcake", 110),
  tangguo6: thing("chocolate-bar", 100, { idle: bend(2600, 6) }),
};

/** What bursts plays once, about its middle, and is gone. */
const burst = (
  size: number,
  parts: Design["parts"],
  ms: number,
  tracks: Parameters<typeof once>[1],
): Design => ({
  width: size,
  height: size,
  above: 0.5,
  parts,
  motions: { burst: once(ms, tracks) },
});

/**
 * Eight directions, 45 degrees apart and turned by 0.2 radians. Parts and tracks both read this
 * list, so that each drop flies on along the line on which it was placed.
 */
const drops = range(0, 7).map((i) => ({ name: `drop${i}`, angle: (i * Math.PI) / 4 + 0.2 }));
/**
 * Opaque for 55 percent of the time, then fading to nothing: a burst of 460 ms starts to fade at
 * 253.
 */
const gone = (ms: number) => keys(0, 1, ms * 0.55, 1, ms, 0);

/**
 * Separate from `scenery` because `groups.ts` packs that table by its names, while these two load
 * with the teachers. In the bubble each drop starts 60 from the middle; its track adds 60 more in
 * the same direction and 14 downwards, as if it fell.
 */
export const bursts: Record<string, Design> = {
  za: burst(
    220,
    [
      { name: "glow", drawing: drawing(220, 220, soft(oval(110, 110, 100), "#ffd23e")), alpha: 0 },
      { name: "bang", drawing: of("collision", 220) },
    ],
    460,
    {
      glow: {
        alpha: keys(0, 0.8, 300, 0),
        ...grow(keys(0, 0.2, 300, 1.3)),
      },
      bang: {
        ...grow(keys(0, 0.2, 170, 1.15, 460, 1)),
        rotation: keys(0, -20, 170, 0),
        alpha: gone(460),
      },
    },
  ),
  paopaoposui: burst(
    200,
    [
      {
        name: "ring",
        drawing: drawing(
          160,
          160,
          `<circle cx="80" cy="80" r="70" fill="none" stroke="#fff" stroke-width="9"/>`,
        ),
      },
      ...drops.map(({ name, angle }) => ({
        name,
        drawing: drawing(30, 30, soft(oval(15, 15, 13), "#a9e4ff")),
        x: 60 * Math.cos(angle),
        y: 60 * Math.sin(angle),
      })),
    ],
    420,
    {
      ring: {
        ...grow(keys(0, 0.8, 420, 1.35)),
        alpha: keys(0, 0.9, 300, 0),
      },
      ...Object.fromEntries(
        drops.map(({ name, angle }) => [
          name,
          {
            x: keys(0, 0, 420, 60 * Math.cos(angle)),
            y: keys(0, 0, 420, 60 * Math.sin(angle) + 14),
            alpha: gone(420),
          },
        ]),
      ),
    },
  ),
};
