import type { Topic } from "#english/topics";
import { wordsOf } from "#english/words";
import { oneOf } from "#platform/chance";

const without = (topic: Topic, ...leftOut: string[]) =>
  wordsOf(topic).filter((word) => !leftOut.includes(word));

/** The pictures to remember, by topic. */
export const topics = {
  fruit: wordsOf("fruit"),
  animal: without("animal", "tiger", "lion"),
  farm: without("farm", "cat"),
  // One game takes only the first ten.
  ocean: [...without("ocean", "sea lion", "seal", "squid", "shrimp"), "sealion", "seal", "squid", "shrimp"],
  food: wordsOf("food"),
  traffic: wordsOf("traffic"),
  park: wordsOf("park"),
  family: wordsOf("family"),
  professions: wordsOf("professions"),
  sports: wordsOf("sports"),
  home: wordsOf("home"),
};

/** The pictures of one topic, drawn among all. */
export const anyTopic = (): string[] => oneOf(Object.values(topics));
