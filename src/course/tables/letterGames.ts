import type {
  FindItem,
  LetterLearnItem,
  OpenCloseItem,
  PictureLinkItem,
  PictureSearchItem,
  PracticeItem,
} from "../items";
import { LGames } from "../LGames";
import type { GameRecord, LineItem, WordItem } from "../records";
import { isRude } from "../rude";
import { alphabet, earlierWords, type Letter, unlike, type Word } from "./alphabet";
import { bomb, wordItem } from "./build";

/** The styles in which a letter can be drawn. */
const STYLES = [1, 2, 3, 4, 5];

const capital = (letter: Letter): WordItem => ({
  id: letter.capital,
  img: `${letter.capital}-b_png`,
  sound: `${letter.small}_mp3`,
  type: 0,
});

const tile = (small: string, type: number): WordItem => ({ id: small, img: "", sound: `${small}_mp3`, type });

const styleOf = ({ index }: Letter, step = 0) => STYLES[(index + step) % STYLES.length]!;

const wordItems = (words: Word[]) => words.map(({ word }) => wordItem(word));

/** What most games play with: the letter, great and small, and its words. */
const group = (letter: Letter): WordItem[] => [
  capital(letter),
  tile(letter.small, styleOf(letter)),
  ...wordItems(letter.words),
];

/** The letter learned before; the first one borrows from the second. */
const neighbour = ({ index }: Letter) => alphabet[index - 1] ?? alphabet[1]!;

/** Own words first, then earlier ones up to the count. */
const fill = (own: Word[], earlier: Word[], count: number) => [...own, ...earlier].slice(0, count);

const threeWords = (letter: Letter) => fill(letter.words, earlierWords(letter), 3);

/** The letter with two of its words: once great, once small. */
function trios(letter: Letter): WordItem[][] {
  const [first, second, third] = wordItems(threeWords(letter)) as [WordItem, WordItem, WordItem];
  return [
    [capital(letter), first, second],
    [tile(letter.small, styleOf(letter)), third, { ...first }],
  ];
}

/** Every other unit shows the second scenery of the games that have two. */
const scenery = ({ unit }: Letter) => (unit % 2 ? 1 : 2);

const background = (n: number) => `dsbg${String(n).padStart(2, "0")}_png`;

export const learn = ({ capital, small, words }: Letter): GameRecord<LetterLearnItem> => ({
  gameID: LGames.ZIMULEARN,
  items: words.map(({ word, meaning }, i) => ({
    id: small,
    letter1: `${capital}-b_png`,
    letter2: `${small}_${i + 1}_png`,
    diban: `diban${i + 1}_png`,
    word,
    text: meaning,
    type: 1,
  })),
});

export const write = ({ capital, small }: Letter): GameRecord[] =>
  [capital, small].map((letter) => ({ gameID: LGames.LETTERWRITE, blood: 3, letter, time: 180 }));

export const read = (letter: Letter): GameRecord[] =>
  trios(letter).map((items) => ({ gameID: LGames.READ, items }));

/** The first lessons also show what the word means. */
export const spell = ({ index, spelled }: Letter): GameRecord[] =>
  spelled.map(({ word, meaning }) => ({
    gameID: LGames.SPELL,
    qp: word,
    text: index < 2 ? meaning : "",
    time: 120,
    items: word.match(/[a-z]/g)!.map((small, i) => tile(small, (i % 4) + 1)),
  }));

export const link = (letter: Letter): GameRecord => ({
  gameID: LGames.LINK,
  vs: false,
  row: 6,
  col: 10,
  time: 120,
  sk: 1,
  items: group(letter),
});

const popUp = (letter: Letter) => ({
  blood: 3,
  score: 200,
  time: 180,
  speed: 1,
  items: [...group(letter), tile(letter.small, styleOf(letter, 1))],
  interferenceItems: [bomb(), bomb()],
});

export const bubble = (letter: Letter): GameRecord => ({ gameID: LGames.BUBBLE, sk: 1, ...popUp(letter) });

export const seek = (letter: Letter): GameRecord => ({
  gameID: LGames.SEEK,
  sk: scenery(letter),
  ...popUp(letter),
});

export const pair = (letter: Letter): GameRecord => ({
  gameID: LGames.PAIR,
  time: 180,
  sk: scenery(letter),
  items: group(letter),
});

export const stick = (letter: Letter): GameRecord => ({
  gameID: LGames.STICK,
  time: 180,
  items: group(letter),
});

export const clean = (letter: Letter): GameRecord => ({
  gameID: LGames.CLEAN,
  vs: false,
  row: 5,
  col: 4,
  score: 400,
  time: 180,
  sk: 1,
  items: [...group(letter), ...group(neighbour(letter))],
});

export const hamster = (letter: Letter): GameRecord => ({
  gameID: LGames.HAMSTER,
  time: 100,
  score: 100,
  speed: 1,
  sk: scenery(letter),
  items: group(letter),
  interferenceItems: [bomb()],
});

const beside = (items: WordItem[], interferenceNum: number) =>
  items.map((item) => ({ ...item, interferenceNum }));

export const cut = (letter: Letter): GameRecord => ({
  gameID: LGames.CUT,
  blood: 3,
  sk: scenery(letter),
  items: beside(group(letter), 2),
  interferenceItems: group(neighbour(letter)),
});

/** Every third thing, counted from `sk`, is the same on both halves of the picture. */
export const find = (letter: Letter, sk: number): GameRecord<FindItem> => ({
  gameID: LGames.FIND,
  time: 180,
  blood: 3,
  map: 0,
  sk,
  items: [...group(letter), ...group(neighbour(letter))].map((item, i) => ({ ...item, same: i % 3 === sk })),
});

export const jump = (letter: Letter): GameRecord => ({
  gameID: LGames.JUMP,
  score: 200,
  blood: 3,
  items: group(letter),
});

export const search = (letter: Letter): GameRecord => ({ gameID: LGames.SEARCH, items: group(letter) });

/** Each question has one card more than the last. */
export const select = (letter: Letter): GameRecord => ({
  gameID: LGames.SELECT,
  blood: 3,
  items: group(letter).map((item, i) => ({ ...item, interferenceNum: i + 1 })),
  interferenceItems: group(neighbour(letter)),
});

export const archery = (letter: Letter): GameRecord => ({
  gameID: LGames.ARCHERY,
  blood: 3,
  score: 300,
  time: 10,
  speed: 1,
  sk: 1,
  items: beside(group(letter), 3),
  interferenceItems: group(neighbour(letter)).slice(0, 4),
});

export const egg = (letter: Letter): GameRecord => ({
  gameID: LGames.EGG,
  blood: 3,
  sk: 1,
  items: beside(group(letter), 2),
  interferenceItems: group(neighbour(letter)).slice(0, 4),
});

export const drum = (letter: Letter): GameRecord[] =>
  trios(letter).map((items) => ({
    gameID: LGames.DRUM,
    vs: false,
    time: 180,
    score: 100,
    items,
    interferenceItems: [...group(letter), ...group(neighbour(letter))]
      .filter(({ id }) => items.every((item) => item.id !== id))
      .slice(0, 4),
  }));

export const artillery = (letter: Letter): GameRecord => ({
  gameID: LGames.ARTILLERY,
  vs: false,
  bulletCount: 8,
  difficulty: 0,
  items: group(letter),
  interferenceItems: [capital(neighbour(letter)), ...wordItems(earlierWords(letter).slice(0, 3))],
});

export const airplane = (letter: Letter): GameRecord => ({
  gameID: LGames.AIRPLANE,
  type: 1,
  time: 0,
  blood: 5,
  score: 300,
  speed: 1,
  items: [tile(letter.small, styleOf(letter))],
  interferenceItems: wordItems(threeWords(letter)),
});

export const basket = (letter: Letter): GameRecord => ({
  gameID: LGames.BASKET2,
  time: 600,
  score: 100,
  sk: 1,
  items: group(letter),
});

/** What covers the pictures, from a unit's second letter on. */
const covers = ["men", "chuanghu", "shanzi", "hua"] as const;

export function openClose(letter: Letter): GameRecord<OpenCloseItem> {
  const { small, place } = letter;
  const donghua = covers[(place + covers.length - 1) % covers.length]!;
  const letters = [letter, ...unlike(letter, 2)];
  const words = threeWords(letter).map(({ word }) => word);
  const style = styleOf(letter);
  const asked: [question: string, sound: string, lables: string[]][] = [
    [`${small}_${style}`, small, letters.map((other) => `${other.small}_${style}`)],
    [`${letter.capital}-b`, small, letters.map((other) => `${other.capital}-b`)],
    ...words.map((word): [string, string, string[]] => [word, word, [...words]]),
  ];
  return {
    gameID: LGames.OPENCLOSE,
    blood: 3,
    time: 0,
    sk: 1,
    bg: background(2 * place + 1),
    items: asked.map(([question, sound, lables]) => ({ question, sound, lables, donghua })),
  };
}

/** Twelve pictures: those looked for, and others to fill the board. */
function board(id: string, sound: string, right: string[], others: string[]): PictureSearchItem {
  const rest = Array.from({ length: 12 - right.length }, (_, i) => others[i % others.length]!);
  return {
    id,
    questionImg: right[0]!,
    questionSound: sound,
    answer: [...new Set(right)],
    total: right.length,
    imgs: [...right, ...rest],
  };
}

export function pictureSearch(letter: Letter): GameRecord<PictureSearchItem> {
  const { small } = letter;
  const card = `${letter.capital}-b`;
  const letters = [...STYLES.map((style) => `${small}_${style}`), card, card];
  const otherLetters = unlike(letter, 5).map((other, i) => `${other.small}_${STYLES[i]}`);
  const words = fill(letter.words, earlierWords(letter), 7).map(({ word }) => word);
  return {
    gameID: LGames.TUPIANCHAZHAO,
    blood: 3,
    time: 0,
    sk: 1,
    bg: background(1),
    items: [
      board("1", small, letters, otherLetters),
      ...words.slice(0, 3).map((word, i) =>
        board(
          String(i + 2),
          word,
          Array.from({ length: 6 }, () => word),
          words.filter((other) => other !== word),
        ),
      ),
    ],
  };
}

/** The first lesson has one board; the others look back on a second one. */
export function pictureLink(letter: Letter): GameRecord<PictureLinkItem> {
  const earlier = earlierWords(letter);
  const boards = [fill(letter.words, earlier, 4), fill(letter.words.slice(-2), earlier.slice(1), 4)];
  return {
    gameID: LGames.TUPIANLIANXIAN,
    blood: 3,
    time: 0,
    sk: 1,
    bg: background(2 * (letter.place + 1)),
    items: boards.slice(0, letter.index ? 2 : 1).map((words) => ({
      id: "1",
      choose: words.map(({ word }) => [word, `${word}_png`, word]),
    })),
  };
}

/** Each of the letter's words with the letter left out. */
export const practice = (letter: Letter): GameRecord<PracticeItem> => ({
  gameID: LGames.PYPRACTICE,
  blood: 3,
  vs: false,
  time: 0,
  items: letter.words.map(({ word }) => {
    const py = word.split(new RegExp(`(${letter.small})`)).filter(Boolean);
    return { id: word, text: word, sound: "", py, ind: py.map((part) => (part === letter.small ? 0 : 1)) };
  }),
  interferenceItems: unlike(letter, 4).map(({ small }, i) => tile(small, i + 1)),
});

/** What the halves of two words make and a reader takes for a third: the game would call it wrong, so no board has it. */
const strays = new Set(
  "bake bat cnt cog cress far fog gorse grog lite loon noon rig run tun wan warn".split(" "),
);

const isStray = (made: string) => strays.has(made) || isRude(made);

const goTogether = (words: Word[]) =>
  !words.some((a) => words.some((b) => isStray(a.word[0] + b.word.slice(1))));

/** Three words to be joined. They don't all begin alike, or no join could be wrong. */
function boardsOf(letter: Letter): Word[][] {
  const own = letter.words;
  const earlier = earlierWords(letter);
  const latest = earlier.slice(0, 3);
  // Beside words that go with one of the letter's own only, that one would be all there is to practise.
  const isFit = latest.some(
    (word) => own.filter((one) => goTogether([one, word])).length >= Math.min(2, own.length),
  );
  const all = [...own, ...(isFit ? latest : earlier.slice(3, 6))];
  return own
    .flatMap((a, i) => all.flatMap((b, j) => all.flatMap((c, k) => (i < j && j < k ? [[a, b, c]] : []))))
    .filter((board) => board.some((word) => !own.includes(word)))
    .filter(goTogether);
}

/** Words to be joined from their first letter and the rest: first mostly the lesson's, then mostly earlier ones. */
export function line(letter: Letter): GameRecord[] {
  const boards = boardsOf(letter);
  return [boards[0]!, boards.at(-1)!].map((words) => {
    const cards = (textOf: (word: string) => string): LineItem[] =>
      words.map(({ word }, i) => ({ id: String(i + 1), text: textOf(word), img: "", sound: "" }));
    return {
      gameID: LGames.LINE,
      blood: 3,
      vs: false,
      items: cards((word) => word).map((card) => ({ ...card, hz: "" })),
      left: cards((word) => word.charAt(0)),
      right: cards((word) => word.slice(1)),
    };
  });
}
