/*
 * Checks spellings whose letters mislead: spell reads the u of juan as v and rewrites yun to vn
 * before looking up finals.
 */
import { expect, test } from "vitest";
import { spell } from "./spelling";

test.each([
  ["zhi", "ㄓ", "ꭧɨ0"],
  ["xi", "ㄒㄧ", "ɕi0"],
  ["juan", "ㄐㄩㄢ", "ʨɥɛ0n"],
  ["luan", "ㄌㄨㄢ", "lwa0n"],
  ["yun", "ㄩㄣ", "y0n"],
  ["you", "ㄧㄡ", "jou0"],
  ["wei", "ㄨㄟ", "wei0"],
  ["weng", "ㄨㄥ", "wə0ŋ"],
  ["dong", "ㄉㄨㄥ", "tʊ0ŋ"],
])("%s is not spoken as it is spelt", (syllable, zhuyin, phonemes) => {
  const spelt = spell(syllable)!;
  expect([spelt.zhuyin, spelt.phonemes.join("")]).toEqual([zhuyin, phonemes]);
});
