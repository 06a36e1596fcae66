const list = (text: string) => text.split(" ");

const marks = ["\u0304", "\u0301", "\u030c", "\u0300"];

/** A syllable in its four tones. The mark stands on a, o or e, else on the last vowel. */
export function inTones(syllable: string): string[] {
  const plain = syllable.replace("v", "ü");
  return marks.map((mark) => plain.replace(/[aoe]|[iuü](?!.*[aoeiuü])/, `$&${mark}`).normalize());
}

/** The lists and tables of the pinyin charts. In every key "v" stands for ü. */
export class pyConfig {
  static readonly Initial = list("b p m f d t n l g k h j q x zh ch sh r z c s y w");
  static readonly Vowel = list("a o e i u v ai ei ui ao ou iu ie ve er an en in un vn ang eng ing ong");
  static readonly WholeSyllable = list("zhi chi shi ri zi ci si yi wu yu ye yue yin yun yuan ying");

  private static readonly tones = new Map(
    // After j, q, x and y the final üe is written ue.
    [...pyConfig.Vowel, "ue", ...pyConfig.WholeSyllable].map((key) => [key, inTones(key)]),
  );

  /** A final or whole syllable in its four tones; nothing for any other text. */
  static getTone(key: string): readonly string[] {
    return pyConfig.tones.get(key) ?? [];
  }

  /** What can follow each initial: a final, or a medial and a final. */
  static readonly pinduConfig: Record<string, string[][]> = endings({
    b: "a o i u ai ei ao ie an en in ang eng ing i+an i+ao",
    p: "a o i u ai ei ao ou ie an en in ang eng ing i+an i+ao",
    m: "a o e i u ai ei ao ou iu ie an en in ang eng ing i+an i+ao",
    f: "a o u ei ou an en ang eng",
    d: "a e i u ai ei ui ao ou iu ie an en un ang eng ing ong i+a i+an i+ao u+an u+o",
    t: "a e i u ai ei ui ao ou ie an un ang eng ing ong i+an i+ao u+an u+o",
    n: "a e i u v ai ei ao ou iu ie ve an en in un ang eng ing ong i+an i+ang i+ao u+an u+o",
    l: "a o e i u v ai ei ao ou iu ie ve an in un ang eng ing ong i+a i+an i+ang i+ao u+an u+o",
    g: "a e u ai ei ui ao ou an en un ang eng ong u+a u+ai u+ang u+an u+o",
    "k h": "a e u ai ei ui ao ou an en un ang eng ong u+a u+ai u+an u+ang u+o",
    "j q x": "i u iu ie ue in un i+a i+an i+ang i+ao ing i+ong u+an",
    zh: "a e i u ai ei ui ao ou an en un ang eng ong u+a u+an u+ang u+ai u+o",
    ch: "a e i u ai ui ao ou an en un ang eng ong u+a u+an u+ang u+ai u+o",
    sh: "a e i u ai ei ui ao ou an en un ang eng u+a u+an u+ang u+ai u+o",
    r: "e i u ui ao ou an en un ang eng ong u+a u+an u+o",
    z: "a e i u ai ei ui ao ou an en un ang eng ong u+an u+o",
    "c s": "a e i u ai ui ao ou an en un ang eng ong u+an u+o",
    y: "a o e i u ao ou ue an in un ang ing ong u+an",
    w: "a o u ai ei an en ang eng",
  });
}

function endings(rows: Record<string, string>): Record<string, string[][]> {
  const split = (row: string) => list(row).map((ending) => ending.split("+"));
  return Object.fromEntries(
    Object.entries(rows).flatMap(([initials, row]) => list(initials).map((initial) => [initial, split(row)])),
  );
}

const names = list("bo po mo fo de te ne le ge ke he ji qi xi zhi chi shi ri zi ci si yi wu");

const alone: Record<string, string> = {
  i: "yi",
  u: "wu",
  v: "yu",
  ui: "wei",
  iu: "you",
  ie: "ye",
  ve: "yue",
  in: "yin",
  un: "wen",
  vn: "yun",
  ing: "ying",
};

/** As it is printed: the charts write "v" for "ü". */
export const printed = (pinyin: string): string => pinyin.replaceAll("v", "ü");

/** The syllable that is heard when an entry of the charts is read out: "b" is "bo", "ui" is "wei". */
export function soundOf(entry: string): string {
  return names[pyConfig.Initial.indexOf(entry)] ?? alone[entry] ?? entry;
}

/** The voice that reads an entry out. */
export function pinyinVoice(entry: string, tone = 1): string {
  return `sound_${entry}${tone > 1 ? tone : ""}_mp3`;
}
