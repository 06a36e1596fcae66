/**
 * Holds the word lists for the match boards: for each topic an array of boards, and for each board
 * an array of seven or eight words. The lists are written as plain strings and split at a comma
 * with a space, so names such as "sea lion" stay whole, but a missing space would glue two words
 * together. Spelling and capitals matter, because a word is also the name of its picture and
 * voice: "orange" among the fruit and "Orange" among the colors are two different entries.
 */
const boards = (...lists: string[]) => lists.map((list) => list.split(", "));

/**
 * Used for both boards of the park, which therefore offer the same seven words.
 */
const rides = "merry-go-round, seesaw, pirate ship, Ferris wheel, roller coaster, slide, swing";
/**
 * The second family board adds "sister" to these seven, which makes eight.
 */
const parents = "father, mother, grandfather, grandmother, uncle, aunt, brother";

/** The words of the match boards, by topic; each is the name of its picture and of its voice. */
export const matchWords: Record<string, string[][]> = {
  fruit: boards(
    "apple, banana, strawberry, watermelon, pear, mango, coconut",
    "cherry, peach, grape, lemon, orange, grapefruit, pineapple, plum",
  ),
  animal: boards(
    "zebra, tiger, fox, giraffe, elephant, squirrel, kangaroo",
    "penguin, gorilla, panda, bear, wolf, deer, hippo, lion",
    "camel, crocodile, leopard, monkey, ostrich, peacock, rhinoceros",
  ),
  farm: boards(
    "cat, bull, chicken, dog, duck, bird, rabbit, frog",
    "pig, sheep, turtle, horse, mouse, ant, snail, swan",
  ),
  ocean: boards(
    "fish, shark, whale, crab, starfish, squid, shrimp",
    "turtle, jellyfish, octopus, dolphin, sea lion, seal, shrimp",
  ),
  food: boards(
    "bread, cake, hamburger, cola, ice cream, sandwich, salad",
    "carrot, milk, meat, rice, potato, soup, corn, pudding",
    "sushi, noodles, chocolate, juice, chicken wing, drumstick, cookie",
  ),
  traffic: boards(
    "car, scooter, airplane, ship, bicycle, train, subway",
    "car, scooter, train, subway, space shuttle, sailboat, motorcycle",
  ),
  park: boards(rides, rides),
  family: boards(parents, `${parents}, sister`),
  numbers: boards("one, two, three, four, five, six, seven", "four, five, six, seven, eight, nine, ten"),
  professions: boards(
    "teacher, policeman, doctor, fireman, nurse, soldier, driver, athlete",
    "workman, chef, dancer, journalist, singer, traffic police, pilot, farmer",
  ),
  sports: boards(
    "basketball, soccer, ping-pong, tennis, golf, badminton, baseball, football",
    "boxing, fencing, high jump, swimming, running, diving, hiking, jump rope",
  ),
  body: boards(
    "nose, mouth, tooth, hair, eyes, forehead, ear, eyebrow",
    "arm, knee, leg, hand, tummy, forehead, foot",
  ),
  colors: boards(
    "black, yellow, green, purple, pink, white, gray",
    "red, white, blue, Orange, brown, purple, pink",
  ),
  home: boards(
    "chair, table, door, window, sofa, lamp, coffee table",
    "computer, lamp, coffee table, TV, table, door, window",
  ),
};
