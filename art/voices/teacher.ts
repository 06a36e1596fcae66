import { inWords } from "#course/tables/maths/arithmetic";
import { allInstructions } from "#screens/instructions";

/** The cards before the games say what they show, "5" as "五". */
const cards = Object.fromEntries(
  allInstructions.map(({ voice, text }) => [
    voice.replace(/_mp3$/, ""),
    text.replace(/\d+/g, (digits) => inWords(Number(digits))),
  ]),
);

const strokes =
  `横 竖 撇 捺 点 提 横折 横撇 横钩 竖折 竖提 竖钩 竖弯 竖弯钩 撇折 撇点 弯钩 斜钩 卧钩 横折钩 横折提 横折弯 横折折
  横折弯钩 横斜钩 横撇弯钩 横折折撇 横折折折 横折折折钩 竖折撇 竖折折 竖折折钩`.split(/\s+/);

/** Games and menus that say their name. */
const phrases = "连一连 每日挑战 益智消消乐 益智拼图 益智翻翻乐".split(" ");

/** What the launch screen says, by the course's name in its logo; the Vireo edition greets in its own words. */
const greetings = Object.fromEntries(
  Object.entries({ Zimu: "字母", Pinyin: "拼音", Math: "数学", Shizi: "识字", English: "英语" }).flatMap(
    ([course, name]) => [
      [`title${course}`, `${name}乐园，欢迎你！`],
      [`title${course}Vireo`, `快乐${name}，欢迎你！`],
    ],
  ),
);

export const spoken: Record<string, string> = {
  ...cards,
  ...greetings,
  titleNaoli: "脑力乐园，欢迎你！",
  ...Object.fromEntries(strokes.map((name) => [`${name}_write`, name])),
  ...Object.fromEntries(phrases.map((phrase) => [phrase, phrase])),

  // Where a card speaks to parents, its voice speaks to the child.
  danyuanceshi: "小朋友，来试一试吧！仔细看，慢慢选。",
  game_xuezimu: "跟着小手点一点，听老师说。",
  game_xuepinyin: "跟着小手点一点，听老师说。",
  game_renhanzi: "跟着小手点一点，听老师说。",
  game_shuyishu: "听一听数什么，数一数，选一选。",
  game_jiajianfa_1: "两个数加起来，一共是几？",
  game_jiajianfa_2: "拿走几个，还剩几个？算一算。",
  game_jiajianfa_3: "看清楚，是加还是减？算一算。",
  game_jiajianfa_4: "数字变大啦！看清加和减，慢慢算。",
  game_jiajianfa_5: "先凑成十，再加上剩下的，慢慢算。",
  game_jiajianfa_6: "先用十来减，再加上剩下的，慢慢算。",
  game_jianfadaoju: "拿走几个，还剩几个？数一数，选一选。",
  game_jianfadaoju_2: "数字零，像鸡蛋。一个也没有，就是零。",
  naolixunlian: "看一看，每样东西有几个？记在心里，等一下选一选。",
  shuzishunxuweizhixunlian: "记住数字在哪里，再从小到大，点一点。",
  "5秒记忆": "每次来一个新朋友，快快找到它，点一点。",
  jiyixunlian: "记住你看到的小动物，等一下把它们找出来。",
  nbackxunlian: "记住图片和它的位置。和前面的一样，就点一点。",
  routexunlian: "记住炸弹在哪里，画一条路绕开它。",
  // One voice for letters, syllables and characters.
  game_feijidiuzhadan1: "开着飞机，把东西送给一样的，炸弹丢给不一样的。",

  // Begun here and ended by what is asked for, or the other way round.
  请找出所有的: "找一找，所有的",
  请按笔画顺序将: "跟着笔画把",
  字写出来: "字写出来。",
  字笔画顺序: "字，这样写。",

  答对了: "答对了！",
  答错了: "没关系！",
  shengdiaolianxi: "声调练习",
  taibangle: "太棒了！",
  bucuo: "真不错！",
  zhengeili: "你真给力！",
  jiayou: "加油！",
  shibaile: "没关系，我们再来一次！",
};

export const readings: Record<string, string> = {
  转一转: "zhuàn yi zhuàn",
  数什么: "shǔ shén me",
  射中: "shè zhòng",
  谁在: "shéi zài",
  一到五: "yī dào wǔ",
  撇点: "piě diǎn",
  拼音乐园: "pīn yīn lè yuán",
  爱谁: "ài shéi",
  一会儿: "yí huì r",
};
