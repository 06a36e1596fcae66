import { topics } from "./topics";

const more =
  "lion, tiger, cat, sea lion, " +
  "nose, mouth, tooth, hair, eyes, forehead, ear, eyebrow, arm, knee, leg, hand, tummy, foot, " +
  "black, yellow, green, purple, pink, red, white, blue, Orange, brown, gray";

/** The words of all topics but the numbers. The turtle lives on the farm and in the ocean. */
export const pairWords: readonly string[] = [
  ...Object.values(topics)
    .flat()
    .filter((word) => word !== "sealion"),
  ...more.split(", "),
];
