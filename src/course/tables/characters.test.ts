/*
 * Checks the character course by walking its lesson records and the tables behind them, without
 * running a game. Most tests gather the offending entries into a list and expect it to be empty,
 * so a failure prints what is wrong. The helpers in the middle turn a game record into ids and
 * sounds. The rules table uses them to judge a game by its id, with the check for cards as the
 * fallback.
 */
import { pinyin } from "pinyin-pro";
import { expect, it } from "vitest";
import { words as pictures } from "#art/pictures/words/characters";
import { readings, spoken } from "#art/voices/words-characters";
import type { CharacterSearchItem, OpenCloseItem, PracticeItem, WordBuildItem } from "../items";
import { type GameId, LGames } from "../LGames";
import type { GameRecord, WordItem } from "../records";
import { joinBoards } from "./characterJoins";
import { type Character, characters } from "./characterRows";
import { ShiziLessonConfig, ShiziVireoLessonConfig } from "./characters";

const { sz } = ShiziLessonConfig;
const { szVireo } = ShiziVireoLessonConfig;

const byZi = new Map(characters.map((character) => [character.zi, character]));
const distinct = (values: unknown[]) => new Set(values).size === values.length;
/**
 * Drops the four tone marks but keeps the two dots of ü, so nǚ becomes nü. It must strip the same
 * marks as the parser of the rows.
 */
const plain = (py: string) => py.normalize("NFD").replace(/[\u0300\u0301\u0304\u030c]/g, "");

it("leads from the first character to the last, and opens the first chapter alone", () => {
  const chaps = sz.flatMap((lesson) => lesson.chaps);
  expect([chaps[0]!.chapID, chaps.at(-1)!.chapID]).toEqual(["sz_天_learn", "sz_楼_spell"]);
  expect(chaps.filter(({ chapIsUnLock }) => chapIsUnLock)).toEqual([chaps[0]]);
  expect(distinct(sz.map(({ lessonID }) => lessonID))).toBe(true);
  // The home has six slices of a hundred tiles.
  expect(sz.length).toBeGreaterThan(500);
  expect(sz.length).toBeLessThanOrEqual(600);
  expect(szVireo.flatMap((lesson) => lesson.chaps).every(({ chapIsUnLock }) => chapIsUnLock)).toBe(true);
});

it("reads each character the same way in both of its words", () => {
  const wrong = characters.flatMap(({ zi, py, words }) =>
    words.filter((word) => {
      // A reading written down for the voices wins over the library's. Tone sandhi is off because
      // the rows give 一 and 不 their own tones, which would otherwise change in words such as 一个.
      const read = readings[word]?.split(" ") ?? pinyin(word, { type: "array", toneSandhi: false });
      // The second half of many words is spoken lightly, and 哪 rises before the third tone that 里 has by itself.
      return ![word === "哪里" && zi === "哪" ? "ná" : py, plain(py)].includes(read[word.indexOf(zi)]!);
    }),
  );
  expect(wrong).toEqual([]);
});

it("has a picture and a sentence for each character, and none left over", () => {
  // Compared as sets, since characters can share a picture: 青 and 菜 both use 青菜.
  expect(new Set(Object.keys(pictures))).toEqual(new Set(characters.map(({ picture }) => picture)));
  const described = Object.keys(spoken).filter((name) => name.endsWith("_desc"));
  // This compares lists, so the sentences must also stand in the order of teaching.
  expect(described).toEqual(characters.map(({ zi }) => `sz_${zi}_desc`));
  expect(characters.filter(({ zi }) => !spoken[`sz_${zi}_desc`]!.includes(zi))).toEqual([]);
});

it("shows no two words by one picture", () => {
  const shown = Object.values(pictures).map((picture) => JSON.stringify(picture));
  // A picture equal to an earlier one finds that one's position instead of its own, so the later
  // word is reported.
  expect(Object.keys(pictures).filter((_, i) => shown.indexOf(shown[i]!) !== i)).toEqual([]);
});

/**
 * The bomb is left out because it is no character, and the lookup by index further down would
 * throw on it.
 */
const idsOf = ({ items = [], interferenceItems = [] }: GameRecord) =>
  [...(items as WordItem[]), ...interferenceItems].map(({ id }) => id).filter((id) => id !== "boom");

/**
 * Gives undefined for whatever is not a single character of the course, and two of those count as
 * the same sound.
 */
const soundOf = (zi: string) => byZi.get(zi)?.sound;

/** Games of cards: the child hears one and must not be able to take another for it. */
const cards = (game: GameRecord) => distinct(idsOf(game).map(soundOf));

const joins = (left: string[], right: string[]) => left.flatMap((a) => right.map((b) => a + b));
const allWords = new Set(characters.flatMap(({ words }) => words));

const dictionary = new Intl.Segmenter("zh", { granularity: "word" });
/**
 * A pair the course doesn't teach still counts as a word if the segmenter keeps it in one piece.
 */
const isWord = (text: string) => allWords.has(text) || [...dictionary.segment(text)].length === 1;

/** What each game needs of its record to be fair and to end; any other game plays with cards. */
const rules: Partial<Record<GameId, (game: GameRecord) => boolean>> = {
  [LGames.LEARNHANZI]: () => true,
  [LGames.WRITEHANZI]: () => true,
  // Compares ids and not sounds, because the two words have no entry among the characters.
  [LGames.READ]: (game) => distinct(idsOf(game)) && idsOf(game).length === 3,
  [LGames.HANZICHAZHAO]: ({ items }) =>
    (items as CharacterSearchItem[]).every(
      ({ question, lables, total }) =>
        lables.length <= 18 &&
        lables.filter((zi) => zi === question).length === total &&
        distinct([...new Set(lables)].map(soundOf)),
    ),
  [LGames.OPENCLOSE]: ({ items }) =>
    (items as OpenCloseItem[]).every(
      ({ question, lables }) =>
        lables.length === 3 && distinct(lables.map(soundOf)) && lables.includes(question),
    ),
  [LGames.KANTUPINCI]: ({ items }) =>
    (items as WordBuildItem[]).every(({ ci, zi }) => {
      // Takes away one card for each character of the word, so 爸爸 uses up two. The splice works on
      // a copy and leaves the record as it is.
      const others = [...ci].reduce((left, one) => left.toSpliced(left.indexOf(one), 1), zi);
      // A second word might name the picture too, and would be refused.
      const isLost = (one: string) =>
        !ci.includes(one) &&
        !zi.some((other) => other !== one && (allWords.has(one + other) || allWords.has(other + one)));
      // Six cards fill the row.
      return zi.length <= 6 && others.length === 2 && others.every(isLost);
    }),
  [LGames.TIANKONG]: ({ items, interferenceItems }) =>
    (items as PracticeItem[]).every(({ id, py, ind }) => {
      // A 0 in ind marks the gap. The missing character must differ in sound from the misleading
      // ones too.
      const gaps = py.filter((_, i) => ind[i] === 0);
      const choices = [...gaps, ...interferenceItems!.map((item) => item.id)];
      return py.join("") === id && gaps.length === 1 && distinct(choices.map(soundOf));
    }),
  [LGames.LINE]: ({ items, left, right }) => {
    const texts = (cards: object[]) => (cards as { text: string }[]).map(({ text }) => text);
    // Three cards on each side give nine pairs, of which exactly the three listed may be words.
    const made = joins(texts(left!), texts(right!)).filter(isWord);
    return made.length === 3 && made.every((word) => texts(items as object[]).includes(word));
  },
};

it("gives every game what it needs", () => {
  const wrong = [...sz, ...szVireo]
    .flatMap(({ chaps }) => chaps)
    .flatMap(({ chapID, games }) =>
      games
        .filter((game) => !(rules[game.gameID] ?? cards)(game))
        .map(({ gameID }) => `${chapID}: ${gameID}`),
    );
  expect(wrong).toEqual([]);
});

it("never asks for the same three words in two lessons on end, and after a hundred for three real ones", () => {
  const built = sz.map(({ chaps }) => {
    const game = chaps.flatMap(({ games }) => games).find(({ gameID }) => gameID === LGames.KANTUPINCI);
    return (game!.items as WordBuildItem[]).map(({ ci }) => ci);
  });
  // The first lesson has none before it, so nothing counts as repeated there.
  const again = built.map((words, i) => words.filter((word) => built[i - 1]?.includes(word)));
  expect(again.filter((words) => words.length > 2)).toEqual([]);
  // From index 100 on, review words have two characters or more, but a lesson's own picture may
  // still be a single one, so only longer texts count.
  const few = built.slice(100).filter((words) => words.filter((word) => word.length > 1).length < 3);
  expect(few).toEqual([]);
});

it("practises what was taught before, once there is enough", () => {
  // Games with a rule of their own are passed over, as their items may carry words or no id at
  // all.
  const tooEarly = (game: GameRecord, { index }: Character) =>
    !rules[game.gameID] && idsOf(game).some((zi) => byZi.get(zi)!.index > index);
  // The first twenty lessons are exempt, since they may borrow characters from those ahead.
  const wrong = sz.slice(20).flatMap(({ lessonName, chaps }) => {
    const character = byZi.get(lessonName)!;
    return chaps.flatMap(({ games }) =>
      games.filter((game) => tooEarly(game, character)).map(() => lessonName),
    );
  });
  expect(wrong).toEqual([]);
});

it("joins words of the course, from characters that have been learned", () => {
  const wrong = [...joinBoards].filter(([zi, words]) => {
    // The lesson's own character counts as known, and one outside the course never does.
    const isKnown = (other: string) => (byZi.get(other)?.index ?? Infinity) <= byZi.get(zi)!.index;
    return !words[0]!.includes(zi) || !words.every((word) => allWords.has(word) && [...word].every(isKnown));
  });
  expect(wrong).toEqual([]);
});
