import type { FindItem, PracticeItem, WriteItem } from "../items";
import { type GameId, LGames } from "../LGames";
import { pinyinVoice, pyConfig, soundOf } from "../pinyin";
import type { GameRecord, WordItem } from "../records";
import { bomb } from "./build";
import { entries, exampleOf } from "./pinyinRows";

export const letter = (id: string): WriteItem => ({ id, img: `1_${id}`, sound: pinyinVoice(id) });

/** Tiles in one letter style after the other. */
export const tiles = (ids: string[], style = 0): WordItem[] =>
  ids.map((id, i) => ({ ...letter(id), type: ((style + i) % 5) + 1 }));

/** The entries taught last before this one. No two sound alike, since the child mostly chooses by ear. */
export function before(entry: string, count: number): string[] {
  const found: string[] = [];
  for (let i = entries.indexOf(entry) - 1; i >= 0 && found.length < count; i--) {
    const other = entries[i]!;
    if (![entry, ...found].some((one) => soundOf(one) === soundOf(other))) found.unshift(other);
  }
  return found;
}

const group = (entry: string, others = 3) => tiles([...before(entry, others), entry]);

/** The lesson's entry asked again and again, each time followed by another. */
function inTurn(entry: string, rounds: number): WordItem[] {
  const others = before(entry, 3);
  return tiles(Array.from({ length: rounds }, (_, i) => (i % 2 ? others[(i >> 1) % others.length]! : entry)));
}

/** Lets each item bring so many distractors. */
const among = (interferenceNum: number, items: WordItem[]) =>
  items.map((item) => ({ ...item, interferenceNum }));

type Play = (entry: string) => GameRecord[];

/** A game that a lesson plays twice, the second time harder. */
const play =
  (
    gameID: GameId,
    easy: Partial<GameRecord>,
    hard: Partial<GameRecord>,
    both: (entry: string) => Partial<GameRecord>,
  ): Play =>
  (entry) =>
    [easy, hard].map((level) => ({ gameID, ...both(entry), ...level }));

/** The child hears what to look for. */
const listening: Play[] = [
  play(LGames.CUT, { blood: 4, score: 100, sk: 1 }, { blood: 3, score: 120, sk: 2 }, (entry) => {
    // The first letter has nothing before it, and flies beside a bomb.
    const isFirst = entry === entries[0];
    return {
      speed: 1,
      items: among(2, inTurn(entry, isFirst ? 1 : 4)),
      interferenceItems: isFirst ? [bomb()] : group(entry),
    };
  }),
  play(LGames.SELECT, { blood: 3, sk: 1 }, { blood: 2, sk: 2 }, (entry) => ({
    items: among(before(entry, 2).length, inTurn(entry, 5)),
    interferenceItems: tiles([...before(entry, 3), entry], 2),
  })),
  play(LGames.ARCHERY, { blood: 3, sk: 1 }, { blood: 2, sk: 2 }, (entry) => ({
    items: among(2, inTurn(entry, 4)),
    interferenceItems: group(entry),
  })),
  play(LGames.ARTILLERY, { bulletCount: 5 }, { bulletCount: 4 }, (entry) => ({
    vs: false,
    difficulty: 0,
    sk: 1,
    items: inTurn(entry, 4),
    interferenceItems: group(entry),
  })),
  play(LGames.EGG, { blood: 3 }, { blood: 2 }, (entry) => ({
    sk: 1,
    items: among(2, inTurn(entry, 4)),
    interferenceItems: group(entry),
  })),
  play(LGames.SEARCH, { blood: 3 }, { blood: 2 }, (entry) => ({ items: group(entry, 4) })),
  // A row can't be hurried, and falls longer on a squarer screen: faultless play must fit into a third of the time.
  play(LGames.BASKET2, { time: 450, score: 100 }, { time: 450, score: 120 }, (entry) => ({
    speed: 1,
    sk: 1,
    items: group(entry),
  })),
];

/** The child plays with what it knows by now. */
const drilling: Play[] = [
  // Neither bubbles nor what hides can be hurried: faultless play must fit into a third of the time.
  play(LGames.BUBBLE, { blood: 4, score: 100, sk: 1 }, { blood: 3, score: 120, sk: 2 }, (entry) => ({
    time: 150,
    speed: 1,
    items: group(entry),
    interferenceItems: [bomb()],
  })),
  play(LGames.SEEK, { time: 150, sk: 1 }, { time: 120, sk: 2 }, (entry) => ({
    blood: 3,
    score: 100,
    speed: 1,
    items: group(entry),
    interferenceItems: [bomb()],
  })),
  play(LGames.HAMSTER, { time: 100, sk: 1 }, { time: 80, sk: 2 }, (entry) => ({
    score: 100,
    speed: 1,
    items: group(entry),
    interferenceItems: [bomb()],
  })),
  play(LGames.AIRPLANE, { score: 300 }, { score: 400 }, (entry) => ({
    type: 1,
    time: 180,
    blood: 5,
    speed: 1,
    sk: 2,
    items: group(entry),
    interferenceItems: group(entry),
  })),
  play(LGames.PAIR, { time: 180, sk: 1 }, { time: 90, sk: 2 }, (entry) => ({ items: group(entry, 4) })),
  play(LGames.STICK, { time: 180 }, { time: 120 }, (entry) => ({ items: group(entry, 4) })),
  play(LGames.JUMP, { blood: 3, score: 100 }, { blood: 2, score: 120 }, (entry) => ({
    items: group(entry, 4),
  })),
  play(LGames.CLEAN, { score: 300 }, { score: 400 }, (entry) => ({
    vs: false,
    row: 5,
    col: 4,
    time: 180,
    sk: 1,
    items: group(entry, 9),
  })),
  play(LGames.LINK, { time: 240 }, { time: 180 }, (entry) => ({
    vs: false,
    row: 6,
    col: 10,
    sk: 1,
    items: group(entry, 8),
  })),
  play(LGames.FIND, { blood: 3, time: 180, sk: 1 }, { blood: 2, time: 120, sk: 2 }, (entry) => ({
    map: 0,
    items: group(entry, 9).map((item, i): FindItem => ({ ...item, same: i % 3 === 1 })),
  })),
];

export const isInitial = (entry: string) => pyConfig.Initial.includes(entry);

const initialsUpTo = (entry: string) => entries.slice(0, entries.indexOf(entry) + 1).filter(isInitial);

/** The initials of three words are missing, the lesson's last. */
const practice = play(LGames.PYPRACTICE, { blood: 3 }, { blood: 2 }, (entry) => {
  const known = initialsUpTo(entry);
  return { vs: false, items: known.slice(-3).map(withGap), interferenceItems: tiles(known.slice(-7, -3)) };
});

function withGap(initial: string): PracticeItem {
  const { qp, text } = exampleOf(initial);
  const at = ` ${qp}`.indexOf(` ${initial}`);
  const py = [qp.slice(0, at), initial, qp.slice(at + initial.length)].filter(Boolean);
  return { id: qp, text, sound: "", py, ind: py.map((piece) => (piece === initial ? 0 : 1)) };
}

/** What the first lessons give their games instead, once and again; the very first bubbles have no clock. */
const firstTimes: Record<string, number[]> = { a: [0, 90], o: [90, 60] };

/** The lessons take the games in turn. */
export function listen(entry: string): GameRecord[] {
  const plays = isInitial(entry) && initialsUpTo(entry).length >= 7 ? [...listening, practice] : listening;
  return plays[entries.indexOf(entry) % plays.length]!(entry);
}

export function drill(entry: string): GameRecord[] {
  const games = drilling[entries.indexOf(entry) % drilling.length]!(entry);
  const times = firstTimes[entry];
  return times ? games.map((game, i) => ({ ...game, time: times[i] })) : games;
}
