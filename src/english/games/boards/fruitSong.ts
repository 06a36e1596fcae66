import { evenly, type SongLine } from "#english/pieces/songLine";

/** Ten syllables each, for the ten notes of the waltz. Every line is sung twice. */
const words = [
  "Ap-ples, red ap-ples, are grow-ing on trees.",
  "Yel-low ba-na-nas, oh, give me one, please!",
  "One for the rab-bit and one is for me.",
  "Come, let us count them now: one, two and three!",
  "Ap-ples are crun-chy, ba-na-nas are sweet.",
  "Fruit is so yum-my, so come on, let's eat!",
];

const seconds = [11, 17, 23, 29, 41, 47, 53, 60, 71, 78, 84, 90];

export const fruitSong = {
  key: "Apples and bananas_mp3",
  ms: 104_000,
  lines: seconds.map((at, i): SongLine => ({ at: at * 1000, text: words[i >> 1]!, beats: evenly(10) })),
};
