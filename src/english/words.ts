import type { Topic } from "./topics";

export type Levels = readonly (readonly string[])[];

/** Each text is a level's words. A word is also the name of its picture and of its voice. */
export const levels = (...lists: string[]): Levels => lists.map((list) => list.split(", "));

/** The words that the course teaches. A game that cuts them otherwise gives only the topics in which it differs. */
export const topicWords: Record<Topic, Levels> = {
  fruit: levels(
    "apple, banana, strawberry, watermelon, pear, mango, coconut",
    "cherry, peach, grape, lemon, orange, grapefruit, pineapple, plum",
  ),
  animal: levels(
    "zebra, tiger, fox, giraffe, elephant, squirrel, kangaroo",
    "penguin, gorilla, panda, bear, wolf, deer, hippo, lion",
    "camel, crocodile, leopard, monkey, ostrich, peacock, rhinoceros",
  ),
  numbers: levels("one, two, three, four, five", "six, seven, eight, nine, ten"),
  colors: levels("black, yellow, green, purple, pink, gray", "red, white, blue, Orange, brown"),
  food: levels(
    "bread, cake, hamburger, cola, ice cream, sandwich, salad",
    "carrot, milk, meat, rice, potato, soup, corn, pudding",
    "sushi, noodles, chocolate, juice, chicken wing, drumstick, cookie",
  ),
  family: levels(
    "father, mother, grandfather, grandmother, uncle, aunt, brother, sister",
    "father, mother, grandfather, grandmother, uncle, aunt, brother, sister",
  ),
  ocean: levels(
    "fish, shark, whale, crab, starfish, squid",
    "turtle, jellyfish, octopus, dolphin, sea lion, seal, shrimp",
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
    "boxing, fencing, high jump, swimming, running, diving, hiking, jump rope",
  ),
  body: levels("nose, mouth, tooth, hair, eyes, forehead, ear, eyebrow", "arm, knee, leg, hand, tummy, foot"),
  home: levels("chair, table, door, window, sofa", "computer, lamp, coffee table, TV"),
  park: levels(
    "pirate ship, Ferris wheel, roller coaster, slide, swing",
    "merry-go-round, seesaw, pirate ship, Ferris wheel, roller coaster",
  ),
};

/** All of a topic's words, each once. */
export const wordsOf = (topic: Topic): string[] => [...new Set(topicWords[topic].flat())];

/** How the word is written. The colour has a capital in its key, for there is a fruit of that name. */
export const written = (word: string): string => word.replace("Orange", "orange");
