/*
 * Holds the word lists of the cannon, the lion jump and the match boards by topic, one string for
 * each level. Each table spreads another one and replaces only some topics, so a change in
 * topicWords reaches the topics that aren't replaced.
 */
import type { Topic } from "#english/topics";
import { type Levels, levels, topicWords } from "#english/words";

type Words = Record<Topic, Levels>;

/** The cannon asks a level's words in this order. */
export const cannonWords: Words = {
  ...topicWords,
  family: levels("father, mother, grandfather, grandmother", "uncle, aunt, brother, sister"),
};

/**
 * Built on cannonWords, so its order of the family is taken over, too.
 */
export const jumpWords: Words = {
  ...cannonWords,
  body: [topicWords.body[0]!, ...levels("arm, knee, leg, hand, tummy")],
};

const rides = "merry-go-round, seesaw, pirate ship, Ferris wheel, roller coaster, slide, swing";
/**
 * Seven, as many as a new board shows. With sister there are eight: the shuffle leaves one out of
 * the first board, and it can come only with a refill.
 */
const relatives = "father, mother, grandfather, grandmother, uncle, aunt, brother";

/** A match board needs seven words or eight. */
export const matchWords: Words = {
  ...topicWords,
  ocean: [...levels("fish, shark, whale, crab, starfish, squid, shrimp"), topicWords.ocean[1]!],
  traffic: levels(
    "car, scooter, airplane, ship, bicycle, train, subway",
    "car, scooter, train, subway, space shuttle, sailboat, motorcycle",
  ),
  park: levels(rides, rides),
  family: levels(relatives, `${relatives}, sister`),
  numbers: levels("one, two, three, four, five, six, seven", "four, five, six, seven, eight, nine, ten"),
  body: [topicWords.body[0]!, ...levels("arm, knee, leg, hand, tummy, forehead, foot")],
  colors: levels(
    "black, yellow, green, purple, pink, white, gray",
    "red, white, blue, Orange, brown, purple, pink",
  ),
  home: levels(
    "chair, table, door, window, sofa, lamp, coffee table",
    "computer, lamp, coffee table, TV, table, door, window",
  ),
};
