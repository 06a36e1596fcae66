import { canBeRude, isRude } from "../rude";

export interface Word {
  word: string;
  meaning: string;
}

export interface Letter {
  capital: string;
  small: string;
  /** Its place in the alphabet, from 0. */
  index: number;
  /** Its place in its unit, from 0; a sixth letter begins again. */
  place: number;
  unit: number;
  words: Word[];
  /** Those of its words that the child spells. */
  spelled: Word[];
}

/** The letters by units, with the words that each begins. A word after the bar is not spelled. */
const book: Record<string, string>[] = [
  {
    A: "apple 苹果, ant 蚂蚁 | airplane 飞机",
    B: "banana 香蕉, bear 熊, bus 公交车",
    C: "cat 猫, cake 蛋糕, cup 杯子",
    D: "dog 狗, door 门, doctor 医生",
    E: "egg 鸡蛋, ear 耳朵 | elephant 大象",
  },
  {
    F: "fish 鱼, frog 青蛙, fox 狐狸",
    G: "goat 山羊, gift 礼物 | gorilla 大猩猩",
    H: "horse 马, hand 手, hippo 河马",
    I: "ice 冰块 | insect 昆虫, island 小岛",
    J: "juice 果汁 | jellyfish 水母, jigsaw 拼图",
  },
  {
    K: "key 钥匙, kite 风筝, koala 考拉",
    L: "lion 狮子, lemon 柠檬, leaf 树叶",
    M: "milk 牛奶, moon 月亮, monkey 猴子",
    N: "nose 鼻子, nest 鸟窝 | noodles 面条",
    O: "orange 橙子, owl 猫头鹰 | octopus 章鱼",
  },
  {
    P: "pig 猪, panda 熊猫, pear 梨",
    Q: "queen 王后, quiet 安静",
    R: "rabbit 兔子, rice 米饭 | rainbow 彩虹",
    S: "sun 太阳, star 星星, snail 蜗牛",
    T: "tiger 老虎, train 火车, tomato 西红柿",
  },
  {
    U: "uncle 叔叔 | umbrella 雨伞",
    V: "van 面包车, violin 小提琴",
    W: "whale 鲸鱼, watch 手表, window 窗户",
    X: "x-ray X光",
    Y: "yarn 毛线 | yo-yo 溜溜球",
    Z: "zebra 斑马, zero 零",
  },
];

function wordsOf(row: string): Word[] {
  return row.split(/ \| |, /).map((entry) => {
    const gap = entry.lastIndexOf(" ");
    return { word: entry.slice(0, gap), meaning: entry.slice(gap + 1) };
  });
}

export const units: Letter[][] = book.map((unit, u) =>
  Object.entries(unit).map(([capital, row], place) => ({
    capital,
    small: capital.toLowerCase(),
    index: capital.charCodeAt(0) - "A".charCodeAt(0),
    place: place % 5,
    unit: u + 1,
    words: wordsOf(row),
    spelled: wordsOf(row.split(" | ")[0]!),
  })),
);

export const alphabet: Letter[] = units.flat();

/** Letters whose names sound alike: never choices for one voice. */
const alike = ["ahjk", "bcdegptvz", "flmnsx", "iy", "quw"];

/**
 * Other letters, those learned last first, that can't be taken for this one by ear. They say nothing rude beside one
 * another, nor in place of this one.
 */
export function unlike({ small, index, words }: Letter, count: number): Letter[] {
  const family = alike.find((letters) => letters.includes(small)) ?? small;
  const found: Letter[] = [];
  for (const other of [...alphabet.slice(0, index).reverse(), ...alphabet.slice(index + 1)]) {
    if (found.length === count) break;
    if (family.includes(other.small) || words.some(({ word }) => isRude(word.replace(small, other.small))))
      continue;
    // The letter itself can lie there twice.
    if (!canBeRude([small, small, ...[...found, other].map((one) => one.small)])) found.push(other);
  }
  return found;
}

/** The words learned before this letter's, the latest letter's first. The first letter looks ahead. */
export function earlierWords({ index }: Letter): Word[] {
  return (index ? alphabet.slice(0, index).reverse() : alphabet.slice(1, 3)).flatMap(({ words }) => words);
}

/** What a lesson such as "test1" tests: "A-E". Nothing for a letter's own lesson. */
export function testedIn(key: string): string | undefined {
  const letters = units.find(([first]) => key === `test${first!.unit}`);
  return letters && `${letters[0]!.capital}-${letters.at(-1)!.capital}`;
}
