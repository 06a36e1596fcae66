import { along, type Line } from "#games/shared/tracing/lines";
import type { Hanzi } from "#hanzi/StrokeView";
import { borrows } from "./mend";
import { distance, dot, heading, nearestOn } from "./plane";
import { type Contour, cellAt, cellsIn, contoursOf, middleOf, notchBefore } from "./shape";

/** Where the pen goes in each kind of stroke. */
const courses: Record<string, string> = {
  横: "→",
  竖: "↓",
  撇: "↙",
  点: "↘",
  捺: "↘",
  提: "↗",
  横折: "→↓",
  横撇: "→↙",
  横钩: "→↙",
  竖钩: "↓↖",
  弯钩: "↘↓↖",
  竖提: "↓↗",
  竖折: "↓→",
  竖弯: "↓→",
  撇点: "↙↘",
  撇折: "↙→",
  斜钩: "↘↑",
  卧钩: "↘→↖",
  横折钩: "→↓↖",
  横折提: "→↓↗",
  横折弯: "→↓→",
  横斜钩: "→↓↘↑",
  竖弯钩: "↓→↑",
  横折弯钩: "→↓→↑",
  横撇弯钩: "→↙↘↖",
  横折折撇: "→↙↘↙",
  竖折折钩: "↓→↓↖",
  横折折折钩: "→↙→↓↖",
};
const ARROWS = "→↘↓↙←↖↑↗";
/** By how many degrees the pen may differ from its arrow; a dot leans either way. */
const [LEEWAY, DOT_LEEWAY] = [48, 88];
/** The rest of a way is the brush settling, and its corners. */
const ON_COURSE = 0.66;
/** In cells: what of the glyph may stay bare, and what of a stroke may lie outside it. */
const [BARE, SPILT] = [25, 10];
/** No ink of a stroke is further from the way of its pen, but for the heel that the font gives some corners. */
const [FURTHEST, HEEL] = [90, 250];
const HEELED = ["竖提", "竖折", "撇折", "撇点", "横折提", "竖折折钩", "横折弯钩", "横折折折钩"];
/** So much of a stroke at least is no other stroke's. */
const OWN = 0.45;
/** In radians. */
const NOTCH = 0.85;

/** A stroke has one at most for each of its turns, and one behind a heel. */
const notchesIn = (outline: Contour) => outline.filter((_, i) => notchBefore(outline, i) > NOTCH).length;

function keepsCourse(way: Line, name: string): boolean {
  const arrows = [...courses[name]!].map((arrow) => (ARROWS.indexOf(arrow) * Math.PI) / 4);
  const leeway = Math.cos(((name === "点" ? DOT_LEEWAY : LEEWAY) * Math.PI) / 180);
  const places = along(way, 12);
  // For each arrow: the most steps that agree with the arrows up to it, each of which has had one.
  let agreed = arrows.map(() => -Infinity);
  places.slice(1).forEach((to, i) => {
    agreed = arrows.map((angle, leg) => {
      const agrees = dot(heading(places[i]!, to), [Math.cos(angle), Math.sin(angle)]) > leeway;
      return agrees ? 1 + Math.max(agreed[leg]!, agreed[leg - 1] ?? 0) : agreed[leg]!;
    });
  });
  return agreed.at(-1)! >= ON_COURSE * (places.length - 1);
}

/** What is wrong with an entry, held against the ink of its glyph and the names of its strokes. */
export function flawsOf(zi: string, { strokes, medians, ch }: Hanzi, ink: Set<number>): string[] {
  const isOwn = !borrows(zi);
  const names = ch!.split("、");
  const outlines = strokes.map((path) => contoursOf(path)[0]!);
  const inked = outlines.map((outline) => cellsIn([outline]));
  const flaws = inked.flatMap((own, i) => {
    const [cells, way] = [[...own], medians[i]!];
    const alone = cells.filter((cell) => !inked.some((other) => other !== own && other.has(cell)));
    const isFar = (cell: number) =>
      distance(middleOf(cell), nearestOn(way, middleOf(cell))) >
      (HEELED.includes(names[i]!) ? HEEL : FURTHEST);
    const found = {
      "leaves the glyph": isOwn && cells.filter((cell) => !ink.has(cell)).length > SPILT,
      "has a piece of another":
        notchesIn(outlines[i]!) >= courses[names[i]!]!.length + Number(HEELED.includes(names[i]!)),
      "hides under others": alone.length < OWN * cells.length,
      "has ink far from its way": cells.some((cell, k) => k % 5 === 0 && isFar(cell)),
      "has its way outside": along(way, 12).filter((at) => !own.has(cellAt(at))).length > 1,
      [`doesn't run like a ${names[i]}`]: !keepsCourse(way, names[i]!),
    };
    return Object.keys(found).flatMap((flaw) => (found[flaw] ? [`stroke ${i + 1} ${flaw}`] : []));
  });
  const bare = [...ink].filter((cell) => !inked.some((own) => own.has(cell)));
  return isOwn && bare.length > BARE ? [...flaws, "part of the glyph stays bare"] : flaws;
}
