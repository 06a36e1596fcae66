import { shuffle } from "#platform/chance";

/** What no screen may spell, in English and Chinese, however its letters and characters come to lie. */
const words = `
  anal anus arse ass bastard bitch bollock boob bugger bum butt chink clit cock coon crap cuck cum cunt dago damn
  dick dildo dyke erotic fag fart fuck fuk gippo git gook goon hoe homo honkey hooker hoor horny incest jizz kike
  knob koon labia minge mong nazi neger negro nig nipple nonce nude orgy paki pedo penis perv pimp piss poof porn
  prick pube pussy rape rapist rectum retard semen sex shag shit slag slut smut sperm spic spunk suck tit tosser
  turd twat vagina wank whore wog
  做爱 坐爱 性爱 性交 强奸 下体 阴道 阴部 鸡巴 鸡八 几八 龟头 大奶 二奶 奶子 乳房 妓女 色狼 好色 黄片 毛片 打飞机
  王八 三八 二百五 小三 草你 草他 草她 我草 泥马 日你 日他 日她 我日 狗日 干你 干他 干她 他妈 你妈 妈的 牛比 二比
  沙比 放屁 狗屎 大便 小便 去死 骨灰 白粉 白痴 笨蛋 坏蛋 傻瓜 猪头 胖子
`
  .trim()
  .split(/\s+/);

const anyWord = new RegExp(words.join("|"), "i");

/** Whether a text that came about by chance, such as a gap filled wrongly, has a rude word in it. */
export const isRude = (text: string): boolean => anyWord.test(text);

const canSpell = (word: string, cards: readonly string[]): boolean =>
  word === "" ||
  cards.some((card, i) => word.startsWith(card) && canSpell(word.slice(card.length), cards.toSpliced(i, 1)));

/** Whether cards with these texts could come to lie side by side as a rude word. */
export function canBeRude(cards: readonly string[]): boolean {
  const small = cards.map((card) => card.toLowerCase());
  return words.some((word) => canSpell(word, small));
}

/** Shuffles a row of cards, again and again if it must, until it holds no rude word. */
export function shuffleRow<T>(row: T[], textOf: (card: T) => string): T[] {
  do shuffle(row);
  while (isRude(row.map(textOf).join("")));
  return row;
}
