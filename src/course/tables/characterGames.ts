import type {
  CharacterLearnItem,
  CharacterSearchItem,
  CharacterWriteItem,
  FindItem,
  OpenCloseItem,
  PracticeItem,
  WordBuildItem,
} from "../items";
import { LGames } from "../LGames";
import type { GameRecord, LineItem, WordItem } from "../records";
import { canBeRude, isRude } from "../rude";
import { bomb } from "./build";
import { joinBoards } from "./characterJoins";
import { type Character, characters } from "./characterRows";

const byZi = new Map(characters.map((character) => [character.zi, character]));

/** How many lessons ago the characters were new that come back to be practised. */
const REVIEW = [1, 2, 3, 5, 8, 13, 21, 34, 55, 89];

/**
 * The character with others that the child knows. No two sound alike, since it often chooses by ear, and they say
 * nothing rude in any order. The first lessons borrow from those ahead.
 */
function company(character: Character, count: number): Character[] {
  const { index } = character;
  const known = characters.slice(0, index).reverse();
  const found = [character];
  for (const other of [...REVIEW.map((ago) => known[ago - 1]), ...known, ...characters.slice(index + 1)]) {
    if (found.length === count) break;
    if (!other || found.some(({ sound }) => sound === other.sound)) continue;
    if (!canBeRude([...found, other].map(({ zi }) => zi))) found.push(other);
  }
  return found;
}

const voice = (text: string) => `${text}_mp3`;

const card = ({ zi }: Character): WordItem => ({ id: zi, img: "", sound: voice(zi), type: 1 });

type Play = (character: Character) => GameRecord;

/** A game with so many cards, the lesson's first, and so many others that mislead. */
const play =
  (game: GameRecord, cards: number, others = 0, own: Partial<WordItem> = {}): Play =>
  (character) => {
    const all = company(character, cards + others).map(card);
    return {
      sk: 1,
      ...(others > 0 && { interferenceItems: all.slice(cards) }),
      ...game,
      items: all.slice(0, cards).map((item) => ({ ...item, ...own })),
    };
  };

const covers = [
  { donghua: "men", bg: "dsbg03_png" },
  { donghua: "chuanghu", bg: "dsbg05_png" },
  { donghua: "shanzi", bg: "dsbg07_png" },
  { donghua: "hua", bg: "dsbg09_png" },
] as const;

/** Three characters hide, and the child remembers where. */
function openClose(character: Character): GameRecord<OpenCloseItem> {
  const { donghua, bg } = covers[character.index % covers.length]!;
  const hidden = company(character, 6).map(({ zi }) => zi);
  return {
    gameID: LGames.OPENCLOSE,
    blood: 3,
    sk: 1,
    bg,
    items: hidden.slice(0, 4).map((question, i) => {
      const lables = [0, 1, 2].map((step) => hidden[(i + step) % hidden.length]!);
      return { question, sound: question, lables, donghua };
    }),
  };
}

/** Every third character stands on both sides. */
function find(character: Character): GameRecord<FindItem> {
  const items = company(character, 10).map((other, i) => ({ ...card(other), same: i % 3 === 1 }));
  return { gameID: LGames.FIND, blood: 3, time: 180, map: 0, sk: 1, items };
}

/** The plane flies gently through the first hundred characters, and at full speed from the third hundred on. */
function fly(character: Character): GameRecord {
  const speed = [0.6, 0.8][Math.floor(character.index / 100)] ?? 1;
  return play({ gameID: LGames.AIRPLANE, blood: 5, time: 180, score: 200, speed, type: 1 }, 1, 3)(character);
}

/** The child hears what to look for. */
const listening: Play[] = [
  play({ gameID: LGames.SEARCH, blood: 3 }, 5),
  openClose,
  play({ gameID: LGames.SELECT, blood: 3 }, 5, 3, { interferenceNum: 2 }),
  play({ gameID: LGames.EGG, blood: 3 }, 4, 3, { interferenceNum: 2 }),
  play({ gameID: LGames.CUT, blood: 3, score: 100 }, 4, 3, { interferenceNum: 2 }),
  play({ gameID: LGames.BASKET2, time: 360, score: 100, speed: 1 }, 5),
  play({ gameID: LGames.ARCHERY, blood: 3 }, 4, 3, { interferenceNum: 2 }),
  play({ gameID: LGames.ARTILLERY, bulletCount: 8, difficulty: 1 }, 3, 3),
];

/** The child plays with what it knows by now. */
const drilling: Play[] = [
  play({ gameID: LGames.HAMSTER, time: 100, score: 100, speed: 1, interferenceItems: [bomb()] }, 5),
  play({ gameID: LGames.PAIR, time: 180 }, 5),
  play({ gameID: LGames.BUBBLE, blood: 3, time: 120, score: 100, speed: 1, interferenceItems: [bomb()] }, 4),
  play({ gameID: LGames.STICK, time: 180 }, 5),
  play({ gameID: LGames.SEEK, blood: 3, time: 120, score: 100, speed: 1, interferenceItems: [bomb()] }, 4),
  play({ gameID: LGames.JUMP, blood: 3, score: 100 }, 5),
  play({ gameID: LGames.LINK, time: 240, row: 4, col: 8 }, 6),
  play({ gameID: LGames.BASKET, time: 180, score: 100, speed: 3 }, 3, 3),
  find,
  play({ gameID: LGames.CLEAN, time: 180, score: 300, row: 5, col: 4 }, 8),
  play({ gameID: LGames.DRUM, time: 180, score: 100, speed: 3 }, 3, 4),
  fly,
];

const tone = play({ gameID: LGames.TONE, speed: 0.5, type: 0, tones: [1, 2, 3, 4, 1, 2, 3, 4] }, 3);

/** The lessons take the games in turn. */
const inTurn = (plays: Play[], character: Character) => plays[character.index % plays.length]!(character);

/** Twelve cards, the character asked for on four of them. */
function search(character: Character): GameRecord<CharacterSearchItem> {
  const shown = company(character, 6);
  const asked = shown.slice(0, 3).filter(({ index }) => index <= character.index);
  return {
    gameID: LGames.HANZICHAZHAO,
    blood: 3,
    items: asked.map(({ zi: question }) => {
      const others = shown.map(({ zi }) => zi).filter((zi) => zi !== question);
      const lables = [...Array<string>(4).fill(question), ...others, ...others.slice(0, 3)];
      return { question, lables, total: 4 };
    }),
  };
}

/** The words with a clear picture, in the order in which the child comes to know all their characters. */
const readable = [...new Set(characters.filter(({ clear }) => clear).map(({ picture }) => picture))]
  .map((picture) => ({
    picture,
    from: Math.max(...[...picture].map((zi) => byZi.get(zi)?.index ?? Number.POSITIVE_INFINITY)),
  }))
  .sort((a, b) => a.from - b.from);

/** Words that the course doesn't teach. Most would fit some of its pictures; the last are rude or sad. */
const names = `
  树木 果树 豆苗 瓜苗 麦苗 大河 大江 大湖 海滩 冰片 圆月 今晚 晚间 道路 车轮 大楼 房屋 木屋 小店 钟表 用具 圆桶 衣裙 奖牌
  油菜 包菜 炒面 水盆 金黄 金色 指头 腿脚 腿骨 公子 男子 医师 喜爱 歌舞 游乐 书写 写生 文字 图片 饭菜 天亮 出来 明晚 两手 手背
  住院 小院 小村 全城 游玩 瓜果 剪切 表盘 机车 行车 心动 工友 错字 写真 好甜 好香 好辣 花苗
  蓝海 云彩 男的 公猫 公猪 公象 老鸡 老猫 老猪 舅爷 伯爷 师奶 奶婆 女友 女主 黄豆 黄麦 玩笑 要笑 帮工 菜瓜 暖色 葱绿 甜橙 间色 米粥 糖饺
  面饺 面点 净菜 硬骨 行医 灯具 纸扇 舞扇 空杯 杯具 真亮 板子 民舞 写歌 铁剪 机具 车路 机器 走步 消气 旧窝 黄蜜 黄狮 听鼓 巴狗 山石 手工
  外裤 沙果 暖窝 空白 黄牛 肉包 树干 婆妈 明色 明橙 净白 净色 飞羽 软包 生瓜 有云 飞云 飞船 直裤 直裙 路图 铁车 星子 夏阳 金阳 游鱼 老鲨 甜橘
  唱戏 听戏 房车 铁道 地道 圆球 糕饼 冷菜 干菜 红脸 脸红 名校 冰人 软蛋 臭蛋 臭包 窗门 白饭 白米 奶妈 蜂窝 嘴皮 姨妈 姑妈 姑奶 菜饺 蛋饺 油桃
  甜桃 甜果 甜汁 糖盐 鼻头 红嘴 男宝 女宝 宝儿 孩儿 线袜 中雨 雨中 球裤 真静 要吃 鹰窝 学舞 学唱 学歌 老鸭 小虎 老爸 想吃 猫儿 狗儿 奶狗 金瓜
  绿瓜 绿蛙 绿毛 雨具 鸽窝 软饭 热饭 圆饼 疼爱 灰兔 爬泳 小雨 秋雨 绿树 星光 听琴 街舞 轮滑 二两 要饭 没饭 没奶 被打 末日 打手 包夜 色心 色眼 美色
  白骨 欢爱 丑相 嘴脸 老头 人肉 吃人 肉鸽 脏人 踢人 洞房 老子 硬鸡 干鸡 胖头 老狗
  矮人 臭宝 胖孩 脏孩 奶头 人奶 狼人 黑人 种猪 太妹 坏鸟 打头 分手 行刺 累病 面瓜 臭鸭 牛蛋 买人 人头 狗种 龟子 心累 跳车 日人 山火 戏子
  毛子 马子 小姐 种马 龟妈 龟爸 妈皮 你奶 不男 老土 表子 回子 坏奶 苦奶 鸡爸 沙瓜 沙人 鸡妹 妈哭 爷哭 乐色 小妈 软鸟 骑脸 婆子 日天 胖奶
  奶跳 奶妹 色吧 色蛋 黄吧 黄体 日骑 点鸡 猪女 警猪 拉子 蛋子 坏子 走粉 湿硬 大比 妈巴 矮子 猪男 冷脸 冷笑
`;
const allWords = new Set([...characters.flatMap(({ words }) => words), ...names.trim().split(/\s+/)]);

/** The word's characters, and two that mislead: they make no other word, or that might name the picture too. */
function cardsFor(word: string, character: Character): string[] {
  const cards = [...word];
  const isFit = (zi: string) =>
    !canBeRude([...cards, zi]) && !cards.some((one) => allWords.has(one + zi) || allWords.has(zi + one));
  const sounds = cards.map((zi) => byZi.get(zi)?.sound);
  for (const { zi, sound } of company(character, 12).slice(4)) {
    if (cards.length < word.length + 2 && !sounds.includes(sound) && isFit(zi)) cards.push(zi);
  }
  return cards;
}

/** Builds words below their pictures: the lesson's own, and three that the child can read. */
function buildWords(character: Character): GameRecord<WordBuildItem> {
  // A single character is no word to build, but a beginner knows few others.
  const isWord = (text: string) => character.index < 100 || text.length > 1;
  const known = readable.filter(({ picture, from }) => from <= character.index && isWord(picture));
  const own = character.clear ? [character.picture] : [];
  // Until a new word can be read, each lesson steps further back, round and round, or many would ask for the same.
  const back = 17 * (character.index - (known.at(-1)?.from ?? 0));
  const old = [1, 2, 8]
    .filter((ago) => ago <= known.length)
    .map((ago) => known.at(-(ago + back) % known.length)!.picture);
  const words = new Set([...own, ...old]);
  return {
    gameID: LGames.KANTUPINCI,
    time: 180,
    items: [...words].map((ci) => ({ ci, zi: cardsFor(ci, character), type: 1, tu: ci })),
  };
}

const withGap = (word: string, gap: string): PracticeItem => {
  const py = [...word];
  return { id: word, text: word, sound: "", py, ind: py.map((_, i) => (i === word.indexOf(gap) ? 0 : 1)) };
};

/** One character is missing from each word. */
function fillGaps(character: Character): GameRecord<PracticeItem> {
  const met = company(character, 3).filter(({ index }) => index < character.index);
  const items = [
    ...character.words.map((word) => withGap(word, character.zi)),
    ...met.map(({ zi, words }) => withGap(words[0], zi)),
  ];
  const isFit = ({ zi }: Character) =>
    items.every(({ id, py, ind }) => !isRude(id.replace(py[ind.indexOf(0)]!, zi)));
  return {
    gameID: LGames.TIANKONG,
    blood: 3,
    sk: 1,
    items,
    interferenceItems: company(character, 12).slice(3).filter(isFit).slice(0, 4).map(card),
  };
}

/** Joins three words from their two characters, where the child knows enough of them for a board. */
function joinWords({ zi }: Character): GameRecord | undefined {
  const chosen = joinBoards.get(zi);
  if (!chosen) return undefined;
  const cards = (textOf: (word: string) => string): LineItem[] =>
    chosen.map((word, i) => {
      const text = textOf(word);
      return { id: String(i + 1), text, img: "", sound: voice(text) };
    });
  return {
    gameID: LGames.LINE,
    blood: 3,
    items: cards((word) => word),
    left: cards((word) => word.charAt(0)),
    right: cards((word) => word.slice(1)),
  };
}

function learn({ zi, py, words, picture }: Character): GameRecord<CharacterLearnItem> {
  const tu = picture === zi ? {} : { tu: picture };
  return { gameID: LGames.LEARNHANZI, items: [{ zi, py, type: 1, ...tu, ci1: words[0], ci2: words[1] }] };
}

const write = ({ zi }: Character): GameRecord<CharacterWriteItem> => ({
  gameID: LGames.WRITEHANZI,
  items: [{ zi }],
});

/** The child reads the character and its words aloud, and finds them again by its own voice. */
const read = ({ zi, words }: Character): GameRecord<WordItem> => ({
  gameID: LGames.READ,
  blood: 3,
  sk: 1,
  items: [zi, ...words].map((id) => ({ id, img: "", sound: voice(id), type: 1 })),
});

/** What the chapters of a lesson play, by kind. */
export const chapters: Record<string, (character: Character) => GameRecord[]> = {
  learn: (character) => [learn(character)],
  write: (character) => [write(character)],
  tone: (character) => [tone(character)],
  drill: (character) => [search(character), inTurn([...drilling, ...listening, tone], character)],
  listen: (character) => [inTurn(listening, character)],
  spell: (character) => [buildWords(character), joinWords(character) ?? fillGaps(character)],
  read: (character) => [read(character)],
};
