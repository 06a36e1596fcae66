import type { RoughStroke } from "#art/strokes/sketch";
import type { Line, Point } from "#games/shared/tracing/lines";
import { distance, dot, heading, least, minus, mix, plus, stretching, sum } from "./plane";
import { cellAt } from "./shape";
import type { Bone } from "./spine";

// Pulls rough strokes onto the centre lines of a glyph. In each round the glyph's ink is shared out among the strokes,
// at first loosely and then ever more strictly, and the strokes go where their share lies, as far as they can give.

/** How far a stroke looks for its ink, round by round: at first, and when something is mended. */
const SEARCH = Array.from({ length: 16 }, (_, round) => 100 * 0.895 ** round);
const MEND = [40, 40, 36, 32, 28, 24, 20, 18];
const NARROW = 16;
/** For so many rounds of mending, half a stroke takes no ink. */
const LET_GO = 4;
/** Ink so near is seen even across paper. */
const SLIP = 24;
/** What each step over paper costs. */
const GAP = 8;
/** What running across a centre line costs, against lying beside it. */
const ACROSS = 6;
/** A stroke can bend every so many units. */
const JOINT = 170;
const STEP = 26;
/** How far things give, in units: all within a neighbourhood, a part, a stroke, a single joint. */
const GIVE = { near: 35, part: 35, stretch: 0.16, stroke: 22, lengthen: 0.16, joint: 14 };
const NEIGHBOURHOOD = 260;
/** So much of a stroke's length counts as one witness for where it lies. */
const WITNESS = 45;

interface Joint {
  at: Point;
  stroke: RoughStroke;
}

/** A bone of a stroke, which lies between a joint and the next. */
interface Piece extends Bone {
  stroke: RoughStroke;
  joint: number;
  part: number;
}

/** What strokes are fitted to. */
export interface Model {
  spine: Bone[];
  ink: Set<number>;
}

export interface Fit {
  ways: Line[];
  /** How badly they lie on the glyph, and how much they had to give for it. */
  misfit: number;
}

export function fitted(strokes: RoughStroke[], { spine, ink }: Model): Fit {
  const joints = jointsOf(strokes, spine);
  const give = giveOf(joints);
  const isJoined = (from: Point, to: Point) => {
    const count = Math.ceil(distance(from, to) / 6);
    for (let i = 0; i <= count; i++) if (!ink.has(cellAt(mix(from, to, i / (count || 1))))) return false;
    return true;
  };
  const gapsIn = (pieces: Piece[]) =>
    pieces.filter(
      (piece, i) => pieces[i + 1]?.stroke === piece.stroke && !isJoined(piece.at, pieces[i + 1]!.at),
    );

  /** `sees` tells whether a piece may have the ink at a place, in a round. */
  const settle = (
    from: Line,
    reaches: number[],
    sees: (piece: Piece, at: Point, round: number) => boolean,
  ) => {
    let [places, strain] = [from, 0];
    reaches.forEach((reach, round) => {
      const pieces = piecesOf(joints, places);
      const shares = shareOut(pieces, spine, reach, (piece, at) => sees(piece, at, round));
      const forces = forcesOn(joints, give, pieces, shares, reach);
      const moves = give.map((row): Point => {
        const far = (axis: 0 | 1) => row.reduce((all, part, j) => all + part * forces[j]![axis], 0);
        return [far(0), far(1)];
      });
      places = joints.map(({ at }, i) => plus(at, moves[i]!));
      strain = sum(moves.map((move, i) => dot(move, forces[i]!)));
    });
    const pieces = piecesOf(joints, places);
    const gaps = gapsIn(pieces);
    return {
      places,
      gaps,
      misfit: astray(spine, pieces) + astray(pieces, spine) / 4 + GAP * gaps.length + strain,
    };
  };

  let best = settle(
    joints.map(({ at }) => at),
    SEARCH,
    () => true,
  );
  const attempt = (letsGo: (piece: Piece) => boolean) => {
    const sees = (piece: Piece, at: Point, round: number) =>
      !(round < LET_GO && letsGo(piece)) && (isJoined(piece.at, at) || distance(piece.at, at) < SLIP);
    best = least([best, settle(best.places, MEND, sees)], ({ misfit }) => misfit);
  };
  attempt(() => false);
  // A stroke that leaps over paper has hold of another's ink, before the leap or after it.
  for (const stroke of strokes) {
    const gap = best.gaps.find((piece) => piece.stroke === stroke);
    if (!gap) continue;
    for (const side of [1, -1]) {
      attempt(
        (piece) => piece.stroke === stroke && side * (piece.joint + piece.part - gap.joint - gap.part) > 0,
      );
    }
  }
  return {
    ways: strokes.map((stroke) => best.places.filter((_, i) => joints[i]!.stroke === stroke)),
    misfit: best.misfit,
  };
}

/** The strokes, stretched over the glyph. */
function jointsOf(strokes: RoughStroke[], spine: Bone[]): Joint[] {
  const onto = stretching(
    strokes.flatMap(({ way }) => way),
    spine.map(({ at }) => at),
  );
  return strokes.flatMap((stroke) => {
    const way = stroke.way.map(onto);
    const between = way.slice(1).flatMap((to, i) => {
      const count = Math.round(distance(way[i]!, to) / JOINT) || 1;
      return Array.from({ length: count }, (_, k) => mix(way[i]!, to, (k + 1) / count));
    });
    return [way[0]!, ...between].map((at) => ({ at, stroke }));
  });
}

/** How much any two joints move together: their covariance. */
function giveOf(joints: Joint[]): number[][] {
  const give = joints.map((a) =>
    joints.map((b) => {
      const apart = distance(a.at, b.at);
      const near = GIVE.near ** 2 * Math.exp(-((apart / NEIGHBOURHOOD) ** 2) / 2);
      return a.stroke === b.stroke ? near + GIVE.joint ** 2 * Math.exp(-apart / JOINT) : near;
    }),
  );
  const tie = (isIn: (stroke: RoughStroke) => boolean, shift: number, stretch: number) => {
    const members = [...joints.keys()].filter((i) => isIn(joints[i]!.stroke));
    const middle = members.reduce((all, i) => plus(all, joints[i]!.at, 1 / members.length), [0, 0] as Point);
    const arm = (i: number) => minus(joints[i]!.at, middle);
    for (const i of members)
      for (const j of members) give[i]![j]! += shift ** 2 + stretch ** 2 * dot(arm(i), arm(j));
  };
  const strokes = new Set(joints.map(({ stroke }) => stroke));
  for (const stroke of strokes) tie((other) => other === stroke, GIVE.stroke, GIVE.lengthen);
  for (const part of new Set([...strokes].flatMap(({ parts }) => parts))) {
    tie(({ parts }) => parts.includes(part), GIVE.part, GIVE.stretch);
  }
  return give;
}

function piecesOf(joints: Joint[], places: Line): Piece[] {
  return joints.flatMap(({ stroke }, joint) => {
    if (joints[joint + 1]?.stroke !== stroke) return [];
    const [from, to] = [places[joint]!, places[joint + 1]!];
    const count = Math.max(2, Math.round(distance(from, to) / STEP));
    return Array.from({ length: count }, (_, i) => {
      const part = (i + 0.5) / count;
      const length = Math.max(STEP / 2, distance(from, to) / count);
      return { stroke, joint, part, at: mix(from, to, part), heading: heading(from, to), length };
    });
  });
}

const mismatch = (a: Bone, b: Bone, reach: number) =>
  ((a.at[0] - b.at[0]) ** 2 + (a.at[1] - b.at[1]) ** 2) / (2 * reach ** 2) +
  ACROSS * (1 - dot(a.heading, b.heading) ** 2);

/** How much of some bones lies far from all the others. */
const astray = (bones: Bone[], others: Bone[]) =>
  sum(
    bones.map(
      (bone) =>
        (bone.length / STEP) * others.reduce((low, other) => Math.min(low, mismatch(bone, other, NARROW)), 6),
    ),
  );

/** Gives each piece about as much ink as it is long, and all ink to some piece (Sinkhorn's scaling). */
function shareOut(
  pieces: Piece[],
  spine: Bone[],
  reach: number,
  sees: (piece: Piece, at: Point) => boolean,
): Bone[] {
  const links = pieces.map((piece) => {
    const own: { index: number; weight: number }[] = [];
    spine.forEach((bone, index) => {
      const cost = mismatch(piece, bone, reach);
      if (cost < 9 && sees(piece, bone.at)) own.push({ index, weight: Math.exp(-cost) * bone.length });
    });
    return own;
  });
  // What is left over lets a piece go without ink, as it must in a crossing.
  const spare = reach * 0.003;
  const ink = sum(spine.map(({ length }) => length)) / sum(pieces.map(({ length }) => length));
  const strictness = 0.9;
  let offers = spine.map(() => 1);
  let claims: number[] = [];
  for (let turn = 0; turn < 8; turn++) {
    const claimed = spine.map(() => spare);
    claims = links.map((own, i) => {
      let offered = spare;
      for (const { index, weight } of own) offered += weight * offers[index]!;
      const claim = (ink / offered) ** strictness * pieces[i]!.length;
      for (const { index, weight } of own) claimed[index]! += (claim * weight) / spine[index]!.length;
      return claim;
    });
    offers = claimed.map((all) => all ** -strictness);
  }
  return links.map((own, i) => {
    let [x, y, length] = [0, 0, 1e-9];
    for (const { index, weight } of own) {
      const share = claims[i]! * weight * offers[index]!;
      x += share * spine[index]!.at[0];
      y += share * spine[index]!.at[1];
      length += share;
    }
    return { at: [x / length, y / length], heading: pieces[i]!.heading, length };
  });
}

/** The forces on the joints at which the pull of the ink and the strokes' stiffness are even. */
function forcesOn(
  joints: Joint[],
  give: number[][],
  pieces: Piece[],
  shares: Bone[],
  reach: number,
): Point[] {
  const count = joints.length;
  // A row for each joint: its equation, then what that equals for x and for y.
  const rows = joints.map((_, i) => Float64Array.from({ length: count + 2 }, (_, j) => Number(i === j)));
  pieces.forEach(({ joint, part }, i) => {
    const pull = minus(shares[i]!.at, mix(joints[joint]!.at, joints[joint + 1]!.at, part));
    const trust = shares[i]!.length / WITNESS / (reach * 0.6) ** 2;
    const [before, after] = [give[joint]!, give[joint + 1]!];
    [1 - part, part].forEach((lever, side) => {
      const row = rows[joint + side]!;
      for (let j = 0; j < count; j++) row[j]! += trust * lever * ((1 - part) * before[j]! + part * after[j]!);
      row[count]! += trust * lever * pull[0];
      row[count + 1]! += trust * lever * pull[1];
    });
  });
  return solve(rows).map((row): Point => [row[count]!, row[count + 1]!]);
}

/** Gauss and Jordan's elimination. */
function solve(rows: Float64Array[]): Float64Array[] {
  for (let i = 0; i < rows.length; i++) {
    for (let j = i + 1; j < rows.length; j++) {
      if (Math.abs(rows[j]![i]!) > Math.abs(rows[i]![i]!)) [rows[i], rows[j]] = [rows[j]!, rows[i]!];
    }
    const pivot = rows[i]!;
    for (let k = pivot.length - 1; k >= i; k--) pivot[k]! /= pivot[i]!;
    for (const row of rows) {
      if (row !== pivot) for (let k = pivot.length - 1; k >= i; k--) row[k]! -= row[i]! * pivot[k]!;
    }
  }
  return rows;
}
