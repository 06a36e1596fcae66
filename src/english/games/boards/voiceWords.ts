/*
 * Chooses the words for the speaking games, by topic or by sentence set, as a list for each level.
 * A set either names its words outright or gives a number, which cuts that many from the start of
 * each level of its topic's spoken words. Lists that are not cut are handed out as they are, not
 * copied, so callers must not change them.
 */
import type { SentenceSet } from "#english/sentences";
import { type Topic, topicOf } from "#english/topics";
import { type Levels, levels, topicWords, wordsOf } from "#english/words";

/** The words that the child says, always in two levels. */
export function spokenWords(topic: Topic): Levels {
  // These three are split anew into halves; the others keep the levels they have.
  if (!["animal", "food", "family"].includes(topic)) return topicWords[topic];
  const words = wordsOf(topic);
  // With an odd number slice drops the fraction in both places, so no word is lost or doubled: 7
  // words give 3 and 4.
  return [words.slice(0, words.length / 2), words.slice(words.length / 2)];
}

const foods = levels("bread, cake, hamburger, ice cream", "rice, chocolate, juice, cookie");
const vehicles = levels("car, bicycle, bus", "train, subway, scooter");
const rides = levels("slide, swing, seesaw", "merry-go-round, Ferris wheel, roller coaster");

/** For each set the words that suit its sentence, or how many of each level's first words do. */
const ofSentences: Record<SentenceSet, Levels | number> = {
  fruit: 7,
  fruit_1: 5,
  animal: 4,
  animal_1: 4,
  numbers: levels("two, three, four", "five, six, seven"),
  colors: 4,
  colors_1: 3,
  food: foods,
  food_1: foods,
  family: 4,
  family_1: 4,
  ocean: levels("whale, shark, crab, starfish", "dolphin, seal, jellyfish, shrimp"),
  ocean_1: 4,
  professions: 3,
  professions_1: 3,
  farm: 4,
  farm_1: 4,
  traffic: vehicles,
  traffic_1: vehicles,
  sports: levels("basketball, soccer, tennis", "swimming, running, hiking"),
  sports_1: levels("basketball, soccer, ping-pong", "tennis, badminton, baseball"),
  body: 4,
  body_1: 3,
  home: 3,
  home_1: 3,
  park: rides,
  park_1: rides,
};

export function sentenceWords(set: SentenceSet): Levels {
  // For example, "animal" has 4: the first four words of each half.
  const words = ofSentences[set];
  return typeof words === "number" ? spokenWords(topicOf(set)).map((level) => level.slice(0, words)) : words;
}
