import type { CompareItem, PictureSignItem, PlaceItem, SignCardItem, SignItem } from "#course/items";
import { LGames } from "#course/LGames";
import type { GameRecord, WordItem } from "#course/records";
import { range } from "./arithmetic";
import { game, numbered } from "./games";
import { copies, type Thing, type Vehicle, vehicles } from "./things";

/** Which has more, which has fewer, which on the right has as many as the left. */
const questions = { 1: "请选择多的", 2: "请选择少的", 3: "请从右边选择和左边同样多的" };
type Kind = keyof typeof questions;

/** The left group, then the right one; then, to find as many, a second one on the right. */
type Groups = Partial<Record<Thing, number>>;

function compareItem(type: Kind, groups: Groups): Omit<CompareItem, "id"> {
  const [left, right, lower] = Object.entries(groups) as [Thing, number][];
  const pictures = (group?: [Thing, number]) => (group ? copies(...group) : []);
  return {
    sound: `${questions[type]}_mp3`,
    type,
    l_data: left![1],
    r_data_1: right![1],
    r_data_2: lower?.[1] ?? 0,
    l_imgs_1: pictures(left),
    r_imgs_1: pictures(right),
    r_imgs_2: pictures(lower),
  };
}

/** One kind of question throughout. */
export const compareGroups = (type: Kind, ...rows: Groups[]): GameRecord =>
  game(LGames.PANDUANDUOSHAO, numbered(rows.map((groups) => compareItem(type, groups))), { type });

/** More, fewer and as many in turn. */
export const compareInTurn = (...rows: Groups[]): GameRecord =>
  game(LGames.KANTUBIDAXIAO, numbered(rows.map((groups, i) => compareItem(((i % 3) + 1) as Kind, groups))));

/** "5?3" asks for the sign between 5 and 3. */
function signItem(row: string): Omit<SignItem, "id"> {
  const [l_data, r_data] = row.split("?").map(Number) as [number, number];
  return { type: l_data > r_data ? 1 : l_data < r_data ? 2 : 3, l_data, r_data };
}

export const chooseSign = (rows: string): GameRecord =>
  game<SignItem>(LGames.XUANFUHAO, numbered(rows.split(" ").map(signItem)));

export const chooseSignFor = (rows: Partial<Record<Thing, string>>): GameRecord =>
  game<PictureSignItem>(
    LGames.Kantuxuanfuhao,
    numbered(
      (Object.entries(rows) as [Thing, string][]).map(([thing, row]) => {
        const item = signItem(row);
        return { ...item, l_imgs: copies(thing, item.l_data), r_imgs: copies(thing, item.r_data) };
      }),
    ),
  );

/** Sign, picture, voice. */
const signs = [
  [">", "dayu", "dayu"],
  ["<", "xiaoyu", "xiaoyu"],
  ["=", "dengyu", "dengyu"],
  ["+", "jiahao", "jia"],
  ["-", "jianhao", "jian"],
] as const;

const signCards: SignCardItem[] = signs.map(([, picture, voice], i) => ({
  id: String(i + 1),
  img: `${picture}_png`,
  sound: `${voice}_mp3`,
  ifn: 2,
  type: 0,
}));

/** Catch the sign that is named, in the order 1 ">" 2 "<" 3 "=" 4 "+" 5 "-" or another. */
export const catchSigns = (order = range(1, 5)): GameRecord => ({
  gameID: LGames.MATHSELECT,
  blood: 3,
  items: order.map((n) => ({ ...signCards[n - 1]! })),
});

/** Shoot at the sign that is named, among `interferenceNum` others. */
export const shootSigns = (interferenceNum: number): GameRecord =>
  game<WordItem>(
    LGames.MATHARCHERY,
    signs.map(([id, , voice], i) => ({ id, img: "", sound: `${voice}_mp3`, type: i + 1, interferenceNum })),
  );

/**
 * Vehicles by their place on the board, 0 to 8 from the upper left. The first is asked about, the second is what
 * it is compared with.
 */
type Board = Partial<Record<Vehicle, number>>;

function place(
  type: 1 | 2,
  ask: string,
  boards: Board[],
  dir: (asked: number, other: number) => number,
): GameRecord {
  const items = boards.map((board): Omit<PlaceItem, "id"> => {
    const [asked, other] = Object.entries(board) as [Vehicle, number][];
    return {
      sound: `${vehicles[asked![0]]}在${vehicles[other![0]]}的${ask}_mp3`,
      dir: dir(asked![1], other![1]),
      imgs: Object.keys(board).map((vehicle) => `${vehicle}_png`),
      inds: Object.values(board),
    };
  });
  return game(LGames.PANDUANFANGXIANG, numbered(items), { type });
}

const row = (slot: number) => Math.floor(slot / 3);

export const aboveOrBelow = (...boards: Board[]): GameRecord =>
  place(1, "上面还是下面", boards, (asked, other) => (row(asked) < row(other) ? 1 : 2));

/** Both stand in the lowest row and look to the right. */
export const beforeOrBehind = (...boards: Board[]): GameRecord =>
  place(2, "前面还是后面", boards, (asked, other) => (asked > other ? 3 : 4));

/** 1 left ear, 2 right ear, 3 left hand, 4 right hand, 5 left leg, 6 right leg. */
export const leftOrRight = (...parts: number[]): GameRecord =>
  game(
    LGames.PANDUANZUOYOU,
    parts.map((part) => ({ id: String(part) })),
  );
