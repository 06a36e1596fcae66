/*
 * Builds the lesson scripts of the dialogue and sentence games out of plain strings, and works out
 * the true answer to a yes-or-no question. script() cuts the strings into levels and fills in a
 * default background. Several word and speaker lists are shared, so an edit to one reaches each
 * lesson that names it. The scripts are made once, as the module loads, so a list must stand
 * before the first script that uses it.
 */
import { counted, isBig, type Line, line, questionOf, type SentenceSet } from "#english/sentences";
import { type Topic, topicOf } from "#english/topics";
import { type Levels, levels } from "#english/words";
import { shuffle } from "#platform/chance";

/** What a lesson talks about, and who talks. */
export interface Script {
  set: SentenceSet;
  /** Each word is a round. */
  words: Levels;
  /**
   * One name for each round in some lists, an asker and an answerer for the whole level in others.
   */
  speakers: Levels;
  background: string;
}

/** "|" parts the levels; speakers that are named once serve both. */
export function script(
  set: SentenceSet,
  words: string,
  speakers: string,
  background = `${topicOf(set)}Bg_png`,
): Script {
  // "rabbit | lion" gives the levels "rabbit" and "lion", while "cat, lion" has no bar and is
  // taken twice. The spaces belong to the separator: "rabbit|lion" would stay one level. A third
  // level of speakers would be dropped, though one of words is kept.
  const [first = "", second = first] = speakers.split(" | ");
  return { set, words: levels(...words.split(" | ")), speakers: levels(first, second), background };
}

/**
 * The first match wins. The list must hold a script for the topic, or the result is undefined
 * despite its type.
 */
export const scriptFor = (topic: Topic, scripts: readonly Script[]): Script =>
  scripts.find(({ set }) => topicOf(set) === topic)!;

/** The same, with the words of its first level in any order. */
export function shuffledFirst(script: Script): Script {
  // A copy is shuffled, because the scripts are constants that live as long as the module; the
  // given one keeps its order.
  const [first = [], ...others] = script.words;
  return { ...script, words: [shuffle([...first]), ...others] };
}

/**
 * Goes with PEOPLE position by position: the sister has three, the pilot ten and the brother five,
 * in both levels. Reorder one list and the other must follow, or the speakers change their ages.
 */
const AGES = "three, ten, five | ten, five, three";
const PEOPLE = "sister, pilot, brother | pilot, brother, sister";
const PETS = "elephant, monkey, deer | giraffe, panda, zebra";
const COLORS = "black, yellow, green, purple | pink, gray, red, white";
const LIKED_COLORS = "pink, purple, red | yellow, gray, green";
const RELATIVES = "father, mother, grandfather | grandmother, uncle, aunt";
const JOBS = "teacher, dancer, doctor | nurse, soldier, pilot";
const BALL_GAMES = "basketball, ping-pong, tennis | badminton, baseball, golf";
const FURNITURE = "chair, table, sofa | computer, lamp, TV";
const RIDES = "slide, swing, pirate ship | Ferris wheel, seesaw, merry-go-round";
const SEEN = "fox, hippo, lion, tiger | zebra, bear, gorilla, camel";
const SEEN_AT_SEA = "shark, starfish, turtle, shrimp | crab, whale, jellyfish, dolphin";
const SEEN_ON_THE_FARM = "bull, chicken, duck, rabbit | frog, pig, horse, swan";
const FARM_ANIMALS = "dog, duck, bird, frog | rabbit, pig, sheep, horse";
const BODY = "nose, mouth, hair, ear | arm, leg, hand, foot";
const NAMED_FRUIT = "pear, peach, pineapple, mango | watermelon, lemon, coconut, grapefruit";
/**
 * Joined into the form that script() cuts up again, so the numbers are listed only in counted. The
 * order of its keys becomes the order of the words.
 */
const COUNTS = counted.map((level) => Object.keys(level).join(", ")).join(" | ");

// The lion asks; each round has an answerer of its own.

const THREE = "cat, tiger, rabbit | tiger, speakDog, cat";

export const choiceScripts = [
  script("numbers", AGES, PEOPLE, "numbersDialogueChoiceBg_png"),
  script("animal", PETS, "cat, tiger, rabbit | tiger, cat, speakDog", "animalDialogueChoiceBg_png"),
  script(
    "food_1",
    "cake, bread, milk | cookie, sandwich, hamburger",
    "cat, tiger, rabbit | cat, tiger, speakDog",
  ),
  script("family", RELATIVES, "sister, brother, pilot | brother, pilot, sister", "familySimpleBack_jpg"),
  script("traffic", "car, bicycle, subway | motorcycle, scooter, train", THREE, "trafficSimpleBack_jpg"),
  script("sports_1", BALL_GAMES, "tiger, cat, rabbit | cat, tiger, speakDog"),
  script("park", RIDES, THREE),
];

const WITH_LION = "cat, lion, rabbit | tiger, lion, cat";
/**
 * The words of PETS with the first two of each level swapped, so the two lists don't start alike.
 */
const HIDDEN_PETS = "monkey, elephant, deer | panda, giraffe, zebra";

export const windowScripts = [
  script("numbers", AGES, PEOPLE, "numbersDialogueChuanghuBg_png"),
  script("animal", HIDDEN_PETS, WITH_LION, "animalDialogueChuanghuBg_png"),
  script("colors_1", LIKED_COLORS, WITH_LION, "colorsDialogueChuanghuBg_png"),
  script("professions", JOBS, "tiger, cat, speakDog | cat, speakDog, tiger"),
  script("traffic_1", "car, bicycle, subway | motorcycle, scooter, bus", THREE),
  script("home", FURNITURE, THREE),
];

export const doorScripts = [
  script("numbers", AGES, PEOPLE, "numbersDialogueDoorBg_png"),
  script("animal", HIDDEN_PETS, WITH_LION, "animalDialogueDoorBg_png"),
  script("colors_1", LIKED_COLORS, "cat, speakDog, rabbit | tiger, speakDog, cat"),
  script("professions_1", JOBS, "speakDog, cat, tiger | rabbit, lion, speakDog"),
  script("sports", BALL_GAMES, "tiger, cat, rabbit | cat, speakDog, tiger"),
  script("home_1", FURNITURE, "cat, tiger, rabbit | speakDog, tiger, cat"),
];

// The first speaker asks and the second answers, all through a level.

const PAIR = "lion, cat | lion, tiger";

export const seeScripts = [
  script("animal_1", SEEN, PAIR, "animalSimpleBack_jpg"),
  script("ocean_1", SEEN_AT_SEA, PAIR, "oceanSimpleBack_jpg"),
  script("farm", SEEN_ON_THE_FARM, PAIR, "farmSimpleBack_jpg"),
];

export const whatScripts = [
  script(
    "animal_1",
    "zebra, fox, hippo, lion | bear, gorilla, camel, tiger",
    "cat, lion",
    "animalDialogueWhatBg_png",
  ),
  script("family_1", RELATIVES, "sister, brother", "familySimpleBack_jpg"),
  script("farm_1", FARM_ANIMALS, "lion, rabbit | lion, tiger", "farmSimpleBack_jpg"),
  script("body", BODY, PAIR),
  script("park_1", RIDES, "lion, cat"),
];

/**
 * yesOrNo says yes to a word unless ANSWERED_NO has it, so a new word that needs a no goes there,
 * too.
 */
export const yesScripts = [
  script("food", "cake, bread, milk, hamburger | cookie, sandwich, cola, juice", PAIR),
  script("ocean", "whale, crab, seal, shrimp | starfish, dolphin, jellyfish, shark", PAIR),
  script("body_1", "nose, ear, hair, drumstick | arm, leg, chicken wing, foot", PAIR),
];

export const boxScript = script("fruit_1", "mango, peach, pineapple, lemon", "speakDog, rabbit");
export const stickScript = script("fruit", NAMED_FRUIT, PAIR);
export const trueScript = script("colors", COLORS, "lion");
export const howManyScript = script(
  "numbers",
  COUNTS,
  "lion, rabbit | cat, tiger",
  "numbersDialogueNumbersBg_png",
);

// One speaker says a sentence.

export const thereAreScript = script("numbers", COUNTS, "rabbit | lion", "numbersSentenceNumbersBg_png");
export const ageScript = script("numbers", AGES, PEOPLE);

const LION_FIRST = "lion, cat, tiger, rabbit";
const CAT_FIRST = "cat, lion, tiger, rabbit";
const TIGER_LAST = "cat, lion, rabbit, tiger";
/**
 * Basketball and ping-pong come in both levels, as slide and swing do in MORE_RIDES: a word alone
 * doesn't tell which round of a script is meant.
 */
const SPORTS = "basketball, soccer, ping-pong, tennis | badminton, baseball, basketball, ping-pong";
const MORE_RIDES = "slide, swing, pirate ship, Ferris wheel | seesaw, merry-go-round, slide, swing";
const MEALS = "cake, bread, milk, hamburger | cookie, sandwich, ice cream, juice";

/**
 * sentencesOf filters this list, so its results keep the order here and not that of its arguments:
 * asked for "home" and "fruit", it gives fruit first. A set named twice still comes once.
 */
const sentenceScripts = [
  script("fruit", NAMED_FRUIT, "rabbit, lion, cat, tiger"),
  script("fruit_1", "pear, banana, strawberry, mango | peach, lemon, cherry, pineapple", LION_FIRST),
  script("animal", "tiger, elephant, monkey, deer | giraffe, panda, zebra, lion", TIGER_LAST),
  script("animal_1", SEEN, CAT_FIRST),
  script("colors", COLORS, LION_FIRST),
  script("colors_1", LIKED_COLORS, CAT_FIRST),
  script("food", "cake, bread, rice, chocolate | cookie, ice cream, pudding, soup", TIGER_LAST),
  script("food_1", MEALS, LION_FIRST),
  script("family", RELATIVES, "brother, sister, brother"),
  script("family_1", RELATIVES, "brother, brother, brother"),
  script(
    "ocean",
    "whale, crab, seal, shrimp | starfish, dolphin, jellyfish, shark",
    "tiger, lion, tiger, lion",
  ),
  script("ocean_1", SEEN_AT_SEA, TIGER_LAST),
  script("professions", "teacher, dancer, doctor, chef | nurse, soldier, pilot, farmer", CAT_FIRST),
  script("professions_1", JOBS, "lion, rabbit, tiger"),
  script("farm", SEEN_ON_THE_FARM, TIGER_LAST),
  script("farm_1", FARM_ANIMALS, TIGER_LAST),
  script("traffic", "bus, car, bicycle, subway | motorcycle, train, bus, bicycle", LION_FIRST),
  script("traffic_1", "bus, car, bicycle, subway | scooter, train, bus, car", TIGER_LAST),
  script("sports", SPORTS, LION_FIRST),
  script("sports_1", SPORTS, LION_FIRST),
  script("body", BODY, "lion, rabbit, tiger, cat"),
  script("body_1", "nose, mouth, ear | hand, nose, ear", "tiger, lion, speakDog"),
  script("home", FURNITURE, CAT_FIRST),
  script("home_1", "chair, table, sofa, window | computer, lamp, chair, sofa", TIGER_LAST),
  script("park", MORE_RIDES, LION_FIRST),
  script("park_1", MORE_RIDES, TIGER_LAST),
];

/** The sentence lessons of these sets. */
export const sentencesOf = (...sets: SentenceSet[]): Script[] =>
  sentenceScripts.filter(({ set }) => sets.includes(set));

/**
 * Looked up by the word alone, so a word here is answered no in whatever set and level it is
 * asked.
 */
const ANSWERED_NO =
  "bread, hamburger, sandwich, juice, shrimp, dolphin, shark, drumstick, chicken wing".split(", ");

/** A question about a word, and its true answer. The second level has recordings of its own. */
export function yesOrNo(set: SentenceSet, word: string, level: number) {
  const isYes = !ANSWERED_NO.includes(word);
  // In the ocean the size is chosen to fit the answer: the true one for a yes, the opposite for a
  // no. A crab isn't big and gets a yes, so the question says "small"; a shark is big and gets a
  // no, so it says "small" as well.
  const question: Line =
    set === "ocean"
      ? line(`Is the ${word} ${isBig(word) === isYes ? "big" : "small"}`)
      : questionOf(set, word);
  const [yes, no] = set === "food" ? ["Yes I do", "No I don't"] : ["yes", "No"];
  return {
    question,
    answer: line((isYes ? yes : no) + (level > 0 ? "_1" : "")),
    choice: isYes ? "yes" : "no",
  };
}
