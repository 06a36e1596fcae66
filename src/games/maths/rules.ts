import type { QuestionRules } from "../QuestionGame";

/** What most of the number games have in common. */
export const numberRules = {
  music: "spring_festival_2019_normal_mp3",
  shuffles: true,
  winMs: 1000,
} satisfies QuestionRules;

export const chooseRight = ["请选择正确答案_mp3", 1000] as const;
