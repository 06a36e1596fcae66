import { inWords } from "../../src/course/tables/maths/arithmetic";
import { allInstructions } from "../../src/screens/instructions";

/** The cards before the games say what they show, "5" as "五". */
const cards = Object.fromEntries(
  allInstructions.map(({ voice, text }) => [
    voice.replace(/_mp3$/, ""),
    text.replace(/\d+/g, (digits) => inWords(Number(digits))),
  ]),
);

export const spoken: Record<string, string> = {
  ...cards,

  // Where a card speaks to parents, its voice speaks to the child.
  danyuanceshi: "小朋友，我们来试一试，看看你学会了多少。仔细听，慢慢选。",
  game_xuezimu: "跟着小手点一点，听老师说，一个一个听完哦。",
  game_xuepinyin: "跟着小手点一点，听老师说，一个一个听完哦。",
  game_renhanzi: "跟着小手点一点，听老师说，一个一个听完哦。",
  game_shuyishu: "听一听要数什么，数一数有几个，再选一选。",
  game_jiajianfa_1: "一起算一算，两边加起来，一共是几？",
  game_jiajianfa_2: "一起算一算，拿走几个，还剩几个？",
  game_jiajianfa_3: "看清楚是加号还是减号，算一算，选一选。",
  game_jiajianfa_4: "数字变大啦，看清楚加号和减号，慢慢算。",
  game_jiajianfa_5: "先凑成十，再加上剩下的，慢慢算。",
  game_jiajianfa_6: "先用十来减，再加上剩下的，慢慢算。",
  game_jianfadaoju: "拿走几个，还剩几个？数一数，选一选。",
  game_jianfadaoju_2: "数字零，像鸡蛋。一个也没有，就是零。",
  naolixunlian: "看一看，每样东西有几个？记住它们，等一会儿来选。",
  shuzishunxuweizhixunlian: "记住数字在哪里，再从小到大，一个一个点出来。",
  "5秒记忆": "仔细看，又来了一个新朋友，是哪一个？快点一点。",
  jiyixunlian: "记住你看到的东西，等一会儿把它们找出来。",
  nbackxunlian: "看一看，它和前面出现过的一样吗？位置一样吗？一样就点一点。",
  routexunlian: "记住炸弹在哪里，绕开它，走一条安全的路。",

  taibangle: "太棒了！",
  bucuo: "真不错！",
  zhengeili: "你真给力！",
  jiayou: "加油！",
  shibaile: "没关系，我们再来一次！",
};
