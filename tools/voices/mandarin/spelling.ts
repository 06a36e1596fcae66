/** A sound in zhuyin, which names the recorded syllables, and in the model's phonemes, where 0 stands for the tone. */
type Written = [zhuyin: string, phonemes: string];

const table = (rows: string): Record<string, Written> =>
  Object.fromEntries(
    rows.split(",").map((row) => {
      const [spelling, ...written] = row.trim().split(" ");
      return [spelling, written];
    }),
  );

const initials = table(`
  zh ㄓ ꭧ, ch ㄔ ꭧʰ, sh ㄕ ʂ, r ㄖ ɻ, z ㄗ ʦ, c ㄘ ʦʰ, s ㄙ s, j ㄐ ʨ, q ㄑ ʨʰ, x ㄒ ɕ,
  b ㄅ p, p ㄆ pʰ, m ㄇ m, f ㄈ f, d ㄉ t, t ㄊ tʰ, n ㄋ n, l ㄌ l, g ㄍ k, k ㄎ kʰ, h ㄏ x`);

const finals = table(`
  a ㄚ a0, o ㄛ wo0, e ㄜ ɤ0, ê ㄝ ɛ0, er ㄦ ɚ0, ai ㄞ ai0, ei ㄟ ei0, ao ㄠ au0, ou ㄡ ou0,
  an ㄢ a0n, en ㄣ ə0n, ang ㄤ a0ŋ, eng ㄥ ə0ŋ, ong ㄨㄥ ʊ0ŋ,
  i ㄧ i0, ia ㄧㄚ ja0, io ㄧㄛ jɔ0, ie ㄧㄝ je0, iao ㄧㄠ jau0, iu ㄧㄡ jou0,
  ian ㄧㄢ jɛ0n, in ㄧㄣ i0n, iang ㄧㄤ ja0ŋ, ing ㄧㄥ i0ŋ, iong ㄩㄥ jʊ0ŋ,
  u ㄨ u0, ua ㄨㄚ wa0, uo ㄨㄛ wo0, uai ㄨㄞ wai0, ui ㄨㄟ wei0, uir ㄨㄟ wə0ɻ,
  uan ㄨㄢ wa0n, un ㄨㄣ wə0n, uang ㄨㄤ wa0ŋ, ueng ㄨㄥ wə0ŋ,
  v ㄩ y0, ve ㄩㄝ ɥe0, van ㄩㄢ ɥɛ0n, vn ㄩㄣ y0n`);

/** Finals as they are spelt without an initial. */
const unspelt = (syllable: string) =>
  syllable
    .replace(/^yu/, "v")
    .replace(/^yi?/, "i")
    .replace(/^wu?/, "u")
    .replace(/^iou$/, "iu")
    .replace(/^ue([in])$/, "u$1");

export interface Spelt {
  initial: string;
  zhuyin: string;
  /** The phonemes of the initial and of the final. */
  phonemes: [string, string];
}

/** Takes apart a syllable written without its tone ("lv" for lü); undefined when there is no such syllable. */
export function spell(syllable: string): Spelt | undefined {
  const initial = Object.keys(initials).find((letters) => syllable.startsWith(letters)) ?? "";
  const rest = initial ? syllable.slice(initial.length) : unspelt(syllable);
  const head = initials[initial] ?? ["", ""];
  let tail = finals[/[jqx]/.test(initial) ? rest.replace(/^u/, "v") : rest];
  if (/^([zcs]h?|r)i$/.test(syllable)) tail = ["", "ɨ0"];
  if (syllable === "o") tail = ["ㄛ", "ɔ0"];
  return tail && { initial, zhuyin: head[0] + tail[0], phonemes: [head[1], tail[1]] };
}
