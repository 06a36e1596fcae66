import { topicOf } from "./topics";
import { notesOf, wordsOf, written } from "./words";

/** Something that is said. What is shown and what is recorded both come from `text`, so they can't differ. */
export interface Line {
  /** Right English, without the sign at its end. */
  readonly text: string;
  readonly mark: "." | "?";
  /** The key of its recording: a name, which need not be right English. */
  readonly voice: string;
}

/** Each topic's two sets: the sentence, in which "*" is a word of the topic, and the question that it answers. */
const sets = {
  fruit: ["It's a *", "What's that"],
  fruit_1: ["This is a *", "What's this"],
  animal: ["I like *s", "What animal do you like"],
  animal_1: ["I see a *", "What animal do you see"],
  numbers: ["I'm * years old", "How old are you"],
  colors: ["It's *", "What color is it"],
  colors_1: ["I like *", "What color do you like"],
  food: ["* is yummy", "Do you like *"],
  food_1: ["I like *", "What food do you like"],
  family: ["I love my *", "Who do you love"],
  family_1: ["He is my *", "Who is he"],
  ocean: ["The * is big", "Is the * big"],
  ocean_1: ["I see a *", "What do you see"],
  professions: ["I'm a *", "What's your job"],
  professions_1: ["I want to be a *", "What do you want to be"],
  farm: ["I see a *", "What do you see"],
  farm_1: ["This is a *", "What's this"],
  traffic: ["I go home by *", "How do you go home"],
  traffic_1: ["I go to school by *", "How do you go to school"],
  sports: ["I like *", "What sports do you like"],
  sports_1: ["I play *", "What sports do you play"],
  body: ["This is my *", "What's this"],
  body_1: ["The * is part of our body", "Is this part of our body"],
  home: ["I have a * at home", "What do you have at home"],
  home_1: ["This is a *", "What's this"],
  park: ["I like playing *", "What do you like in the park"],
  park_1: ["That's a *", "What's that"],
} as const;

export type SentenceSet = keyof typeof sets;

const relatives = notesOf("family");
const seaAnimals = notesOf("ocean");
const sports = notesOf("sports");
const body = notesOf("body");
const animals = notesOf("animal");

const plural = (word: string) =>
  animals[word] ?? `${word.replace(/([^aeiou])y$/, "$1ie").replace(/(s|x|ch|sh)$/, "$1e")}s`;
const capital = (text: string) => text[0]!.toUpperCase() + text.slice(1);

type Correction = [wrong: RegExp, right: (...found: string[]) => string];

/** From a recording's name to right English, one after another. */
const corrections: Correction[] = [
  ...wordsOf("animal").map((one): Correction => [RegExp(`like ${one}s$`), () => `like ${plural(one)}`]),
  ...Object.entries(notesOf("food")).flatMap(([one, many]): Correction[] => [
    [RegExp(`like ${one}$`), () => `like ${many}`],
    [RegExp(`^${one}s? is`, "i"), () => `${capital(many)} are`],
  ]),
  [/The (.+) is part/, (all, part) => (part in body ? `The ${part} are part` : all)],
  [/This is my (.+)/, (all, part) => (part in body ? `These are my ${part}` : all)],
  [/one years/, () => "one year"],
  [/Orange/, written],
  [/traffic police/, () => "traffic police officer"],
  [/like playing/, () => "like playing on the"],
  [/play (.+)/, (all, sport) => (sport in sports ? `do ${sport}` : all)],
  [/high jump/, () => "the high jump"],
  [/play jump rope/, () => "jump rope"],
  [/like jump rope/, () => "like jumping rope"],
  [/play (.+ing)$/, (_, sport) => `go ${sport}`],
  [/^(Yes|No) I/, (_, answer) => `${answer}, I`],
  [/_1$/, () => ""],
];

/** The line whose recording has this name. */
export function line(name: string): Line {
  const text = capital(corrections.reduce((text, [wrong, right]) => text.replace(wrong, right), name));
  return { text, mark: /^(What|Who|How|Is|Do|Can|May)\b/.test(text) ? "?" : ".", voice: `${name}_mp3` };
}

function fill(form: string, word: string): Line {
  const name = form
    .replace("a *", /^(?!uni)[aeiou]/.test(word) ? "an *" : "a *")
    .replace("*", word === "cookie" ? "cookies" : word);
  return line(capital(relatives[word] === "she" ? name.replace(/^He/, "She").replace(/ he$/, " she") : name));
}

export const isBig = (seaAnimal: string) => seaAnimals[seaAnimal] === "big";

/** What a set says of any word of its topic: "It's an apple", "She is my aunt", "The crab is small". */
export function sentenceOf(set: SentenceSet, word: string): Line {
  const [form] = sets[set];
  return fill(isBig(word) ? form : form.replace("big", "small"), word);
}

export const questionOf = (set: SentenceSet, word: string): Line => fill(sets[set][1], word);

/** How many there are of what, level by level. */
export const counted: readonly Readonly<Record<string, string>>[] = [
  { three: "apple", two: "peach", four: "pear", six: "lemon" },
  { two: "tiger", three: "fox", four: "lion", five: "monkey" },
];

export const howMany = (thing: string): Line => line(`How many ${plural(thing)} are there`);
export const thereAre = (count: string, thing: string): Line => line(`There are ${count} ${plural(thing)}`);

/** All that can be said, and so has a recording. */
export function allLines(): Line[] {
  const saidOf = (set: SentenceSet) =>
    [...wordsOf(topicOf(set)), ...(set.startsWith("traffic") ? ["bus"] : [])].flatMap((word) => [
      sentenceOf(set, word),
      questionOf(set, word),
    ]);
  return [
    ...(Object.keys(sets) as SentenceSet[]).flatMap(saidOf),
    ...wordsOf("ocean").map((animal) => line(`Is the ${animal} small`)),
    ...counted.flatMap(Object.entries).flatMap(([count, thing]) => [howMany(thing), thereAre(count, thing)]),
    ...["Yes I do", "No I don't", "yes", "No"].flatMap((answer) => [answer, `${answer}_1`]).map(line),
    ...["can I help you", "May I have some apples"].map(line),
  ];
}
