import type { Topic } from "./topics";

export type Levels = readonly (readonly string[])[];

/** Each text is a level's words. A word is also the name of its picture and of its voice. */
export const levels = (...lists: string[]): Levels => lists.map((list) => list.split(", "));

const RELATIVES =
  "father, mother (she), grandfather, grandmother (she), uncle, aunt (she), brother, sister (she)";

/**
 * The words that the course teaches. In brackets stands what their sentences must know: "she", "big", "do" for a sport
 * that isn't played, or the plural: of food that is counted, of animals where it is irregular, of what is one already.
 */
const rows: Record<Topic, Levels> = {
  fruit: levels(
    "apple, banana, strawberry, watermelon, pear, mango, coconut",
    "cherry, peach, grape, lemon, orange, grapefruit, pineapple, plum",
  ),
  animal: levels(
    "zebra, tiger, fox, giraffe, elephant, squirrel, kangaroo",
    "penguin, gorilla, panda, bear, wolf (wolves), deer (deer), hippo, lion",
    "camel, crocodile, leopard, monkey, ostrich, peacock, rhinoceros",
  ),
  numbers: levels("one, two, three, four, five", "six, seven, eight, nine, ten"),
  colors: levels("black, yellow, green, purple, pink, gray", "red, white, blue, Orange, brown"),
  food: levels(
    "bread, cake, hamburger (hamburgers), cola, ice cream, sandwich (sandwiches), salad",
    "carrot (carrots), milk, meat, rice, potato (potatoes), soup, corn, pudding",
    "sushi, noodles (noodles), chocolate, juice, chicken wing (chicken wings), drumstick (drumsticks), cookie (cookies)",
  ),
  family: levels(RELATIVES, RELATIVES),
  ocean: levels(
    "fish, shark (big), whale (big), crab, starfish, squid",
    "turtle, jellyfish, octopus, dolphin (big), sea lion (big), seal (big), shrimp",
  ),
  professions: levels(
    "teacher, policeman, doctor, fireman, nurse, soldier, driver, athlete",
    "workman, chef, dancer, journalist, singer, traffic police, pilot, farmer",
  ),
  farm: levels(
    "cat, bull, chicken, dog, duck, bird, rabbit, frog",
    "pig, sheep, turtle, horse, mouse, ant, snail, swan",
  ),
  traffic: levels(
    "car, scooter, airplane, ship, bicycle",
    "train, subway, space shuttle, sailboat, motorcycle",
  ),
  sports: levels(
    "basketball, soccer, ping-pong, tennis, golf, badminton, baseball, football",
    "boxing, fencing, high jump (do), swimming, running, diving, hiking, jump rope",
  ),
  body: levels(
    "nose, mouth, tooth, hair, eyes (eyes), forehead, ear, eyebrow",
    "arm, knee, leg, hand, tummy, foot",
  ),
  home: levels("chair, table, door, window, sofa", "computer, lamp, coffee table, TV"),
  park: levels(
    "pirate ship, Ferris wheel, roller coaster, slide, swing",
    "merry-go-round, seesaw, pirate ship, Ferris wheel, roller coaster",
  ),
};

/** Without the brackets. A game that cuts them otherwise gives only the topics in which it differs. */
export const topicWords = Object.fromEntries(
  Object.entries(rows).map(([topic, all]): [string, Levels] => [
    topic,
    all.map((level) => level.map((word) => word.replace(/ \(.*/, ""))),
  ]),
) as Record<Topic, Levels>;

/** What stands in brackets, by word. */
export const notesOf = (topic: Topic): Record<string, string> =>
  Object.fromEntries(
    rows[topic]
      .flat()
      .filter((word) => word.includes("("))
      .map((word) => word.split(/ \(|\)/)),
  );

/** All of a topic's words, each once. */
export const wordsOf = (topic: Topic): string[] => [...new Set(topicWords[topic].flat())];

/** How the word is written. The colour has a capital in its key, for there is a fruit of that name. */
export const written = (word: string): string => word.replace("Orange", "orange");
