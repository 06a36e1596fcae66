/** The items of the games that don't play with plain WordItems, by game. Bare names take "_png" or "_mp3". */

/** ZIMULEARN: one word that begins with the letter. */
export interface LetterLearnItem {
  id: string;
  /** Picture keys of the capital, the small letter and the plate below it. */
  letter1: string;
  letter2: string;
  diban: string;
  word: string;
  /** The word's Chinese meaning. */
  text: string;
  type: number;
}

/** PINYINLEARN */
export interface PinyinLearnItem {
  id: string;
  img: string;
  sound: string;
  type: number;
  /** An example word, in pinyin with its tones and in characters. */
  qp: string;
  text: string;
}

/** WRITE, XIESHUZI */
export interface WriteItem {
  id: string;
  img: string;
  sound: string;
}

/** PYPRACTICE, TIANKONG: a word cut into pieces. */
export interface PracticeItem {
  id: string;
  text: string;
  sound: string;
  py: string[];
  /** One flag a piece: 0 for a piece that the child fills in. */
  ind: number[];
}

/** FIND */
export interface FindItem {
  id: string;
  img: string;
  sound: string;
  type: number;
  /** Shown on both halves of the picture. */
  same: boolean;
}

/** OPENCLOSE */
export interface OpenCloseItem {
  question: string;
  sound: string;
  lables: string[];
  donghua: "men" | "chuanghu" | "shanzi" | "hua";
}

/** TUPIANCHAZHAO */
export interface PictureSearchItem {
  id: string;
  questionImg: string;
  questionSound: string;
  /** What to look for, as the maths course says it. */
  question?: string;
  answer: string[];
  total: number;
  imgs: string[];
}

/** TUPIANLIANXIAN: word, picture key, voice. */
export interface PictureLinkItem {
  id: string;
  choose: [string, string, string][];
}

/** NUMBERDONGHUA */
export interface NumberShowItem {
  id: string;
  number: number;
  sound: string;
}

/** SHUYISHUDONGHUA, SHUYISHUNAOLI: count the figures of one kind. */
export interface CountFiguresItem {
  id: string;
  questionSound: string;
  choose: number[];
  answer: number;
  anis: string[];
}

/** SHUYISHU: count the pictures of one kind. */
export interface CountPicturesItem {
  id: string;
  questionImg: string;
  questionSound: string;
  choose: number[];
  answer: number;
  imgs: string[];
}

/** JIAFADAOJU, HEDAOJU, JIANFADAOJU, FENDAOJU: a sum shown with things; the last two ask for `answer`, not `total`. */
export interface PropSumItem {
  id: string;
  img: string;
  total: number;
  left: number;
  right: number;
  answer?: number;
  choose: number[];
  /** Spoken when the question shows; FENDAOJU and HEDAOJU. */
  sound?: string;
}

/** JIAJIANFA: type 1 adds, 0 subtracts. */
export interface SumItem {
  id: string;
  type: number;
  left: number;
  right: number;
  answer: number;
  choose: number[];
}

/** XUANFUHAO: type 1 is ">", 2 "<", 3 "=". */
export interface SignItem {
  id: string;
  type: number;
  l_data: number;
  r_data: number;
}

/** Kantuxuanfuhao */
export interface PictureSignItem extends SignItem {
  l_imgs: string[];
  r_imgs: string[];
}

/** KANTUBIDAXIAO, PANDUANDUOSHAO: type 1 asks for more, 2 for fewer, 3 for as many. */
export interface CompareItem {
  id: string;
  sound: string;
  type: number;
  l_data: number;
  r_data_1: number;
  r_data_2: number;
  l_imgs_1: string[];
  r_imgs_1: string[];
  r_imgs_2: string[];
}

/** PANDUANFANGXIANG: dir 1 above, 2 below, 3 in front, 4 behind. */
export interface PlaceItem {
  id: string;
  sound: string;
  dir: number;
  imgs: string[];
  /** The slot of each picture on the board of three by three. */
  inds: number[];
}

/** SHUZIDAOJULIANXIAN: a number and as many things. */
export interface NumberLinkItem {
  id: string;
  sound: string;
  type: number;
  img: string;
  imgs: string[];
}

/** MATHSELECT: ifn others stand beside the one asked for. */
export interface SignCardItem {
  id: string;
  img: string;
  sound: string;
  ifn: number;
  type: number;
}

/** XUSHUXUANDIJI: a question on a picture, answered with a number. */
export interface OrdinalItem {
  img: string;
  sound: string;
  choose: number[];
  answer: number;
}

/** CHOICE: the numbers of `ind` are offered, `id` is how many pictures there are. */
export interface ChoiceItem {
  id: string;
  sound: string;
  imgs: string[];
  ind: number[];
  type: number;
}

/** FENYUHE: type 0 splits, 1 combines. The part that is asked for is 0. */
export interface BondItem {
  type: number;
  total: number;
  left: number;
  right: number;
  answer: number;
  choose: number[];
}

/** LIANJIAJIANFA: two steps, "+" or "-" each. */
export interface ChainItem {
  number1: number;
  yunsuanfu1: string;
  number2: number;
  yunsuanfu2: string;
  number3: number;
  answer: number;
  choose: number[];
}

/** LIANJIADAOJU, LIANHUNDAOJU: a chain shown with things and answered step by step. */
export interface PropChainItem extends Omit<ChainItem, "choose"> {
  step1Answer: number;
  choose1: number[];
  choose2: number[];
  /** The thing, the scene behind it, and which way each part faces: 1, or -1 for mirrored. */
  daoju: { img: string; bg: string; part1ScaleX: number; part2ScaleX: number; part3ScaleX: number };
}

/** COUSHIFA, POSHIFA, PINGSHIFA: a sum across ten in three steps. */
export interface TenStepsItem {
  number1: number;
  number2: number;
  step1Answer: number;
  step2Answer: number;
  answer: number;
  choose1: number[];
  choose2: number[];
  choose3: number[];
}

/** SHUGUN, GESHIWEI: bundles of ten and single rods. */
export interface TensItem {
  kunGun: number;
  danGun: number;
  choose: number[];
  answer: number;
}

/** GESHIWEIDAOJU: asks for the ones, then for the tens. */
export interface TensStepsItem {
  kunGun: number;
  danGun: number;
  choose1: number[];
  choose2: number[];
}

/** GESHIBAIWEI */
export interface HundredsItem {
  baiwei: number;
  shiwei: number;
  gewei: number;
  choose: number[];
  answer: number;
}

/** YUANJIAO: what the coins are worth in jiao. */
export interface MoneyItem {
  yuan: number;
  jiao: number;
  choose: number[];
  answer: number;
}

/** CLOCKXUAN: the angles of the hands, and times such as "07:15". */
export interface ClockItem {
  fenzhenRotation: number;
  shizhenRotation: number;
  choose: string[];
  answer: string;
  sound: string;
}

/** CLOCKLIANXIAN: angle of the hour hand, angle of the minute hand, time. */
export interface ClockLinkItem {
  choose: [number, number, string][];
}

/** MATHTUPIANLIANXIAN: upper picture, lower picture, and what both are. */
export interface PicturePairItem {
  choose: [string, string, string][];
}

/** How a character or a word is shown: type 1 by a picture, 2 by a figure, 3 by a run of a clip. */
interface Shown {
  type: number;
  tu?: string;
  scale?: number;
  offSet?: number;
  action?: string;
}

/** LEARNHANZI: without `tu` it shows what is named like the character. */
export interface CharacterLearnItem extends Shown {
  zi: string;
  py: string;
  ci1: string;
  ci2: string;
}

/** WRITEHANZI */
export interface CharacterWriteItem {
  zi: string;
}

/** HANZICHAZHAO: `question` stands `total` times among the cards. */
export interface CharacterSearchItem {
  question: string;
  lables: string[];
  total: number;
}

/** KANTUPINCI: the word, and the characters offered for it. */
export interface WordBuildItem extends Shown {
  ci: string;
  zi: string[];
}
