import { oneOf } from "#platform/chance";

const words = (list: string) => list.split(", ");

/** The pictures to remember, by topic. */
export const topics = {
  fruit: words(
    "apple, banana, strawberry, watermelon, pear, mango, cherry, peach, grape, lemon, orange, grapefruit, " +
      "coconut, pineapple, plum",
  ),
  animal: words(
    "zebra, fox, giraffe, elephant, squirrel, kangaroo, penguin, gorilla, panda, bear, wolf, deer, hippo, " +
      "camel, crocodile, leopard, monkey, ostrich, peacock, rhinoceros",
  ),
  farm: words(
    "bull, chicken, dog, duck, horse, mouse, pig, sheep, turtle, bird, rabbit, frog, ant, snail, swan",
  ),
  ocean: words(
    "fish, shark, whale, crab, starfish, turtle, jellyfish, octopus, dolphin, sealion, seal, squid, shrimp",
  ),
  food: words(
    "bread, cake, hamburger, cola, ice cream, sandwich, salad, carrot, milk, meat, rice, potato, soup, corn, " +
      "pudding, sushi, noodles, chocolate, juice, chicken wing, drumstick, cookie",
  ),
  traffic: words("car, scooter, airplane, ship, bicycle, train, subway, space shuttle, sailboat, motorcycle"),
  park: words("pirate ship, Ferris wheel, roller coaster, slide, swing, merry-go-round, seesaw"),
  family: words("father, mother, grandfather, grandmother, uncle, aunt, brother, sister"),
  professions: words(
    "teacher, policeman, doctor, fireman, nurse, soldier, driver, athlete, workman, chef, dancer, journalist, " +
      "singer, traffic police, pilot, farmer",
  ),
  sports: words(
    "basketball, soccer, ping-pong, tennis, golf, badminton, baseball, football, boxing, fencing, high jump, " +
      "swimming, running, diving, hiking, jump rope",
  ),
  home: words("chair, table, door, window, sofa, computer, lamp, coffee table, TV"),
};

/** The pictures of one topic, drawn among all. */
export const anyTopic = (): string[] => oneOf(Object.values(topics));
