import { pinyinVoice, printed, pyConfig } from "../pinyin";
import type { Question } from "../records";

/** How a question is asked, and what its choices sound like. Any other is a text whose choices are read out. */
export const Kind = { PICTURE: 1, VOICE: 2, FINAL: 3, SOUND: 4, SILENT: 5 } as const;

/** "ai_2" is the final ai in its third tone. */
function toned(choice: string): [final: string, tone: number] {
  const [final = "", tone = 0] = choice.split("_");
  return [final, Number(tone)];
}

/** What the child reads on a choice. After j, q, x and y, where they are asked for, ve and vn lose their dots. */
export function textOf({ type }: Question, choice: string | number): string {
  if (type === Kind.SOUND) return printed(String(choice));
  if (type !== Kind.FINAL) return String(choice);
  const [final, tone] = toned(String(choice));
  return pyConfig.getTone(final.replace(/^v(?=[en])/, "u"))[tone] ?? "";
}

/** What the child hears when it touches a choice. */
export function voiceOf({ type }: Question, choice: string | number): string {
  if (type === Kind.SILENT) return "";
  if (type === Kind.SOUND) return pinyinVoice(String(choice));
  if (type !== Kind.FINAL) return `${choice}_mp3`;
  const [final, tone] = toned(String(choice));
  return pinyinVoice(final, tone + 1);
}

export const isRight = ({ chosen, answer }: Question): boolean => String(chosen) === String(answer);
