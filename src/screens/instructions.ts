/*
 * Holds the words and voice names for the card before a game, and finds the right ones by course,
 * game and record type. Compact rows are turned into one table per course when the module loads:
 * wordGames builds the letter, pinyin and character games, and the maths rows are unfolded inside
 * the tables. instructionFor then only looks up, apart from one maths game that is kept outside
 * the tables because its types are numbered differently. allInstructions flattens the same data
 * for whoever needs every spoken text; as two courses share the letters, it holds some
 * instructions twice.
 */
import { type GameId, LGames } from "#course/LGames";
import type { CourseCode } from "#course/records";

/** What the card before a game says: its title, how to play, and the voice that reads it out. */
export interface Instruction {
  title: string;
  /**
   * The tests want the text of each instruction with a voice to break on the blackboard into lines
   * of 4 to 24 characters, each followed by ，。？ or ！, so new wording needs its punctuation in the
   * right places.
   */
  text: string;
  /**
   * Empty when there is nothing to play; allInstructions leaves such an instruction out.
   */
  voice: string;
}

/**
 * A voice left out is derived from the game's name in the maths rows and becomes empty elsewhere.
 * A voice given as "" stays empty even there, since only undefined is replaced.
 */
type Words = readonly [title: string, text: string, voice?: string];

/** The games that practise letters and words, pinyin, or characters: their titles by course. An empty one: not there. */
const WORD_GAMES: [id: GameId, name: string, zm: string, py: string, sz: string, text: string][] = [
  [LGames.LETTERWRITE, "xiezimu", "写字母", "", "", "跟着小手，一笔一笔写字母。"],
  [LGames.WRITE, "xie", "", "写拼音", "", "跟着小手，一笔一笔写拼音。"],
  [LGames.READ, "du", "读一读", "读拼音", "", "听一听，再点一点话筒，大声读出来。"],
  [LGames.SPELL, "pin", "拼单词", "拼拼音", "", "听一听，把字母拖到它的格子里。"],
  [LGames.PAIR, "fanfanle", "翻翻乐学英语", "翻翻乐学拼音", "翻翻乐学汉字", "翻一翻卡片，找出两张一样的。"],
  [
    LGames.CLEAN,
    "xiaoxiaole",
    "消消乐学英语",
    "拼音消消乐",
    "汉字消消乐",
    "按住卡片，滑到旁边，让一样的碰在一起。",
  ],
  [LGames.STICK, "tietiele", "贴贴乐学英语", "拼音贴贴乐", "汉字贴贴乐", "把贴纸拖到和它一样的影子上。"],
  [LGames.SEARCH, "zhaoyizhao", "找一找", "拼音找一找", "汉字找一找", "听一听是哪一个，找到它，点一点。"],
  [LGames.SELECT, "xuanyixuan", "选一选", "拼音选一选", "汉字选一选", "听一听是哪一个，在它溜走前点一点。"],
  [LGames.BASKET, "lanzi", "", "篮子接拼音", "篮子接汉字", "拖着篮子左右走，接住你要找的。"],
  [LGames.HAMSTER, "dadishu", "打地鼠学英语", "拼音打地鼠", "汉字打地鼠", "冒出来的，都敲一敲，别碰炸弹。"],
  [
    LGames.JUMP,
    "tiaoyitiao",
    "跳一跳学英语",
    "跳一跳学拼音",
    "跳一跳学汉字",
    "跳一步，还是跳两步？帮小狮子跳到蘑菇上。",
  ],
  [
    LGames.TONE,
    "huahuaban",
    "滑滑板学字母",
    "声调练习",
    "滑滑板学汉字",
    "小狮子往前滑，点一点，让它跳起来接东西。",
  ],
  [
    LGames.EGG,
    "zajindan",
    "砸金蛋学英语",
    "砸金蛋找拼音",
    "砸金蛋找汉字",
    "看清楚金蛋里有什么，再砸开你听到的那一个。",
  ],
  [LGames.CUT, "ting", "听力练习", "听拼音", "汉字听力练习", "听一听是哪一个，它飞起来就点一点。"],
  [LGames.DRUM, "jigu", "击鼓学英语", "击鼓学拼音", "击鼓学汉字", "掉到线上的是什么？敲一敲和它一样的小鼓。"],
  [
    LGames.ARTILLERY,
    "paodan",
    "炮弹学英语",
    "炮弹学拼音",
    "炮弹学汉字",
    "转一转大炮，按住再松开，打中你听到的。",
  ],
  [LGames.LINK, "lianliankan", "连连看学英语", "拼音连连看", "汉字连连看", "点两个一样的，连上了就会消失。"],
  [
    LGames.SEEK,
    "duomaomao",
    "躲猫猫学英语",
    "躲猫猫学拼音",
    "躲猫猫学汉字",
    "谁在躲猫猫？看到就点一点，别碰炸弹。",
  ],
  [LGames.ARCHERY, "shejian", "射箭学英语", "射箭学拼音", "射箭学汉字", "听一听是哪一个，转一转弓，射中它。"],
  [LGames.LINE, "lianxian", "单词连线", "拼音连线", "汉字连线", "左边点一个，右边点一个，把它们拼起来。"],
  [LGames.FIND, "zhaocha", "一起来找茬", "拼音来找茬", "汉字来找茬", "两幅图有什么不一样？找一找，点一点。"],
  [LGames.PYPRACTICE, "lianxi", "单词练习", "拼音练习", "", "看一看少了什么？点一点，把它补上。"],
  [LGames.BUBBLE, "paopao", "击碎泡泡", "击碎泡泡", "击碎泡泡", "点一点，戳破泡泡，别碰炸弹。"],
  [
    LGames.BASKET2,
    "jieyijie",
    "篮子接一接",
    "篮子接拼音",
    "篮子接汉字",
    "听一听是哪一个，按住箭头，用篮子接住它。",
  ],
  [LGames.TUPIANCHAZHAO, "tupianchazhao", "英语找一找", "", "", "听一听找什么，把一样的都找出来。"],
  [LGames.TUPIANLIANXIAN, "tupianlianxian", "单词图片连线", "", "", "点一点单词，再点一点它的图片。"],
  [
    LGames.OPENCLOSE,
    "kaiguan",
    "听力练习",
    "",
    "汉字听力练习",
    "看清楚后面躲着什么，再点一点你听到的那一个。",
  ],
  [LGames.TIANKONG, "tiankong", "", "", "词语填空", "看一看少了哪个字？点一点，把它补上。"],
  [LGames.HANZICHAZHAO, "chazhao", "", "", "汉字找一找", "听一听找哪个字，把它们都找出来。"],
  [LGames.KANTUPINCI, "kantuzuci", "", "", "看图组词", "看一看图，把字拖到格子里。"],
  [LGames.WRITEHANZI, "xiehanzi", "", "", "写汉字", "跟着笔画，一笔一笔写汉字。"],
];

/** What a voice's name begins with. */
const PREFIXES = { zm: "", py: "pinyin", sz: "hanzi" } as const;

/**
 * Picks the course's column as the title and drops the rows where it is empty, so an empty title
 * is what keeps a game out of a course. The voice is put together from prefix and name:
 * LGames.BASKET has no entry for "zm", but for "py" it gets the title "篮子接拼音" and the voice
 * "game_pinyinlanzi_mp3". The text is the same in each course that has the game.
 */
function wordGames(course: "zm" | "py" | "sz"): Partial<Record<GameId, Instruction>> {
  return Object.fromEntries(
    WORD_GAMES.map(([id, name, zm, py, sz, text]) => ({ id, name, title: { zm, py, sz }[course], text }))
      .filter(({ title }) => title)
      .map(({ id, name, title, text }) => [
        id,
        { title, text, voice: `game_${PREFIXES[course]}${name}_mp3` },
      ]),
  );
}

/**
 * Shared by the letter, pinyin and maths tables, so a change here shows in all of them.
 */
const UNIT_TEST: Words = [
  "单元测试",
  "对已学过的课程进行测试，请小朋友按照题目内容认真测试。",
  "danyuanceshi_mp3",
];

/**
 * The title for all three types. The third, with the text below, has an empty voice and so is not
 * among allInstructions.
 */
const PLANE = "飞机丢炸弹";
const PLANE_ALL =
  "丢炸弹、投物资、射击三种玩法同时进行，可以锻炼小朋友的协同操作能力和反应能力，达到过关分数才能过关哦。";

/** The plane game by its record's type: bombs, supplies, all at once. */
const plane = (thing: string, prefix: string): Words[] => [
  [PLANE, `开着飞机，把东西送给一样的${thing}，炸弹丢给不一样的。`, "game_feijidiuzhadan1_mp3"],
  [PLANE, `开着飞机，接住一样的${thing}，打掉不一样的。`, `game_${prefix}feijidiuzhadan2_mp3`],
  [PLANE, PLANE_ALL, ""],
];

/** Maths games: by game, or where the record's type decides, by type from 1 on. */
const MATHS: [id: GameId, name: string, ...words: Words[]][] = [
  [LGames.XIESHUZI, "xieshuzi", ["写数字", "跟着小手，一笔一笔写数字。"]],
  [LGames.SHUYISHUDONGHUA, "shuyishudonghua", ["数一数", "听一听数什么，数一数，选一选。"]],
  [LGames.SHUZIDAOJULIANXIAN, "lianyilian", ["连一连", "点一点数字，再点一点和它一样多的图片。"]],
  [LGames.SHUYISHU, "shuyishu", ["数一数", "根据听到的提示，数一数有多少听到的物品，然后选择正确的答案。"]],
  [LGames.FIND, "chazhaoyouxi", ["查找游戏", "两幅图有什么不一样？找一找，点一点。"]],
  [LGames.MATHSELECT, "fuhaoxuanze", ["符号选择", "听一听是哪个符号，在它溜走前点一点。"]],
  [LGames.MATHARCHERY, "fuhaoshejian", ["符号选择", "听一听是哪个符号，转一转弓，射中它。"]],
  [LGames.CHOICE, "kantuxuanshuzi", ["看图选数字", "数一数图上有几个，点一点那个数字。"]],
  [LGames.PANDUANZUOYOU, "panduanzuoyou", ["左右", "左边还是右边？听一听，在小狮子身上点一点。"]],
  [LGames.KANTUBIDAXIAO, "kantubidaxiao", ["认识 > < =", "听一听要找哪一边，数一数，点一点。"]],
  [LGames.Kantuxuanfuhao, "kantuxuanfuhao", ["做一做", "数一数，比一比。大嘴巴朝着多的一边。"]],
  [LGames.XUANFUHAO, "xuanfuhao", ["练一练", "比一比两个数字。大嘴巴朝着大的那个。"]],
  [LGames.XUANDIJI, "xuandiji", ["认识序数", "听一听是第几个，数一数，再点一点。"]],
  [LGames.XUSHUXUANDIJI, "xushuxuandiji", ["做一做", "数一数它排第几，点一点那个数字。"]],
  [LGames.SHUNXULIANXIAN, "shunxulianxian", ["连一连", "听一听从哪里开始，按顺序点一点数字。"]],
  [LGames.FENDAOJU, "fendaoju", ["分", "分成两份，一份在这里，另一份是哪个？"]],
  [LGames.HEDAOJU, "hedaoju", ["合", "两份合在一起，一共有多少？"]],
  [LGames.JIAFADAOJU, "jiafadaoju", ["实物相加", "两边加起来，一共有多少？"]],
  [LGames.LIANHUNDAOJU, "lianhundaoju", ["加减混合", "先算前面，再算后面，一步一步来。"]],
  [LGames.LIANJIAJIANFA, "lianjiajianfa_lianxi", ["练一练", "从左边开始，一步一步算。"]],
  [LGames.SHUGUN, "shugun", ["数一数", "一捆是十根。数一数，一共有几根小棒？"]],
  [LGames.GESHIWEIDAOJU, "geshiweidaoju", ["认识个位十位", "先看个位有几个，再看十位有几个。"]],
  [LGames.GESHIWEI, "geshiwei", ["读一读", "十位一颗是十，个位一颗是一。数一数，选一选。"]],
  [LGames.GESHIBAIWEI, "geshibaiwei", ["读一读", "百位一颗是一百，十位一颗是十。数一数，选一选。"]],
  [LGames.COUSHIFA, "coushifa", ["凑十法", "先凑成十，再加上剩下的，一步一步来。"]],
  [LGames.POSHIFA, "poshifa", ["破十法", "先用十来减，再加上剩下的，一步一步来。"]],
  [LGames.PINGSHIFA, "pingshifa", ["平十法", "先减到十，再减去剩下的，一步一步来。"]],
  [LGames.YUANJIAO, "yuanjiao", ["圆角转换", "一元等于十角。数一数，一共是几角？"]],
  [LGames.CLOCKXUAN, "clockxuan", ["认一认", "看看时针和分针，现在几点了？"]],
  [LGames.CLOCKLIANXIAN, "clocklianxian", ["连一连", "点一点钟表，再点一点它的时间。"]],
  [LGames.MATHTUPIANLIANXIAN, "tuxinglianxian", ["图形连线", "点一点图形，再点一点和它形状一样的东西。"]],
  [LGames.TUPIANCHAZHAO, "zhaotuxing", ["找一找", "听一听找什么形状，把它们都找出来。"]],
  [LGames.CLOCK, "clock", ["认识分针时针", "跟着小手点一点，看看时针和分针怎么走。"]],
  [
    LGames.NUMBERDONGHUA,
    "numberdonghua",
    ["认识1-5", "跟着小手点一点，看看1到5像什么。"],
    ["认识6-10", "跟着小手点一点，看看6到10像什么。"],
  ],
  [
    LGames.STICK,
    "stick",
    ["认识图形", "把图形拖到一样的影子上。", "game_stick_1_mp3"],
    ["认识图形", "把图形拖到一样的影子上。", "game_stick_1_mp3"],
    ["认识人民币", "把钱拖到一样的影子上。"],
  ],
  [
    LGames.PANDUANDUOSHAO,
    "panduanduoshao",
    ["多", "数一数，点一点多的那一边。"],
    ["少", "数一数，点一点少的那一边。"],
    ["同样多", "左边有几个？在右边找到一样多的。"],
  ],
  [
    LGames.PANDUANFANGXIANG,
    "panduanfangxiang",
    ["上下", "听一听，看一看，它在上面还是下面？"],
    ["前后", "听一听，看一看，它在前面还是后面？"],
  ],
  [
    LGames.FENYUHE,
    "fenyuhe",
    ["练一练", "一个数分成两个数，少了哪一个？"],
    ["分与合", "一个数分成两个数，少了哪一个？"],
    ["10的分与合", "10可以分成几和几？少了哪一个？"],
    ["11-20的分与合", "大数字也能分成两个，少了哪一个？"],
  ],
  [
    LGames.JIAJIANFA,
    "jiajianfa",
    ["练一练", "5以内加法练习，熟练掌握5以内的加法。"],
    ["练一练", "5以内减法练习，熟练掌握5以内的减法。"],
    ["练一练", "10以内加减法练习，熟练掌握10以内的加减法。"],
    ["练一练", "20以内加减法练习，熟练掌握20以内的加减法。"],
    ["练一练", "20以内进位加法练习，熟练掌握20以内的进位加法。"],
    ["练一练", "20以内退位减法练习，熟练掌握20以内的退位减法。"],
  ],
  [
    LGames.LIANJIADAOJU,
    "lianjiadaoju",
    ["连加", "三份东西，一份一份加起来。"],
    ["连减", "拿走一份，再拿走一份，还剩几个？"],
  ],
];

/**
 * Subtraction with objects: the second entry is for type 2, the first for any other type, 0
 * included. In the maths table a game with several entries would find nothing for type 0, which is
 * why this one stays apart. Its voices are written out, as no name is derived for them.
 */
const TAKE_AWAY: Words[] = [
  ["实物相减", "掌握5以内的减法，根据物品提示，逐步掌握5以内的减法。", "game_jianfadaoju_mp3"],
  ["认识 0", "数字0长得像鸡蛋，数字0表示没有。", "game_jianfadaoju_2_mp3"],
];

/** For each course and game: one instruction, or one for each type of the record, from type 0 on. */
type Table = Partial<Record<GameId, Instruction | (Instruction | undefined)[]>>;

/**
 * Takes just the one argument, so it can be handed to map directly; the index that map adds is
 * ignored.
 */
const instruction = ([title, text, voice = ""]: Words): Instruction => ({ title, text, voice });

/**
 * Serves "en" as it is and "zm" with the plane game added, so an entry made here reaches both
 * courses.
 */
const letters: Table = {
  ...wordGames("zm"),
  [LGames.ZIMULEARN]: instruction([
    "学字母",
    "根据手指提示点击屏幕听讲解，听完所有讲解才能过关哦。",
    "game_xuezimu_mp3",
  ]),
  [LGames.UNITTEST]: instruction(UNIT_TEST),
};

/**
 * The same game may stand in several courses with different words: LGames.FIND is "一起来找茬" for "zm"
 * but "查找游戏" for "sx". Within a course, entries written after a spread replace those it brought
 * in.
 */
const tables: Record<CourseCode, Table> = {
  zm: { ...letters, [LGames.AIRPLANE]: plane("字母", "").map(instruction) },
  en: letters,
  py: {
    ...wordGames("py"),
    [LGames.PINYINLEARN]: instruction([
      "学拼音",
      "根据手指提示点击屏幕听讲解，听完所有讲解才能过关哦。",
      "game_xuepinyin_mp3",
    ]),
    [LGames.UNITTEST]: instruction(UNIT_TEST),
    [LGames.AIRPLANE]: plane("拼音", "pinyin").map(instruction),
  },
  sz: {
    ...wordGames("sz"),
    [LGames.READ]: wordGames("zm")[LGames.READ],
    [LGames.LEARNHANZI]: instruction([
      "认汉字",
      "根据手指提示点击屏幕听讲解，听完所有讲解才能过关哦。",
      "game_renhanzi_mp3",
    ]),
    [LGames.AIRPLANE]: plane("汉字", "hanzi").map(instruction),
  },
  sx: {
    ...Object.fromEntries(
      MATHS.map(([id, name, ...words]) => {
        // A number joins the voice's name only when the game has several entries: "xieshuzi" gives
        // "game_xieshuzi_mp3", the third entry of "fenyuhe" gives "game_fenyuhe_3_mp3". Entries
        // are therefore tied to their place, and putting one in between renames the voices after
        // it. A voice that is given wins, as where two entries of "stick" share one recording.
        const told = words.map(([title, text, voice], i) =>
          instruction([title, text, voice ?? `game_${name}${words.length > 1 ? `_${i + 1}` : ""}_mp3`]),
        );
        // Types count from 1 here, so undefined fills place 0 and type 1 finds the first entry. A
        // single entry is stored bare and then holds for every type.
        return [id, told.length > 1 ? [undefined, ...told] : told[0]];
      }),
    ),
    [LGames.UNITTEST]: instruction(UNIT_TEST),
  },
  nl: {
    [LGames.SHUYISHUNAOLI]: instruction([
      "数量记忆力",
      "在规定时间内记住每个物体的数量，倒计时结束，物体消失，然后再选择列出物体的数量。",
      "naolixunlian_mp3",
    ]),
    [LGames.SHUZISHUNXU]: instruction([
      "数字顺序位置训练",
      "在规定时间内记住每个数字的位置，然后按照从小到大的顺序找出来。",
      "shuzishunxuweizhixunlian_mp3",
    ]),
    [LGames.SHANJI]: instruction(["5秒记忆", "在规定时间内找出最新出现的物体。", "5秒记忆_mp3"]),
    [LGames.APPEAR]: instruction([
      "记忆训练",
      "请记住界面上的每个物体，然后选出出现过的物体。",
      "jiyixunlian_mp3",
    ]),
    [LGames.BACK]: instruction([
      "N-Back 训练",
      "请记住前N个出现物体是什么和出现的位置，N>=1,然后确定是否点击位置一致或者物体一致，正确率达到60%以上才能过关。",
      "nbackxunlian_mp3",
    ]),
    [LGames.ROUTE]: instruction([
      "Route 训练",
      "请记住炸弹的位置，选择没有炸弹的路径将两个物体连接起来。",
      "routexunlian_mp3",
    ]),
  },
};

/**
 * One object for all lookups that find nothing, so callers must not write to it.
 */
const NONE: Instruction = { title: "", text: "", voice: "" };

/** What the card says before a game; empty when the course's table has nothing for it. */
export function instructionFor(course: string, game: GameId, type = 0): Instruction {
  // Has to come before the lookup, since the maths table has no entry for this game.
  if (course === "sx" && game === LGames.JIANFADAOJU) return instruction(TAKE_AWAY[type === 2 ? 1 : 0]!);
  const found = Object.hasOwn(tables, course) ? tables[course as CourseCode][game] : undefined;
  // A list is read by type, anything else is taken whatever the type. An unknown course, a game
  // without an entry and a type beyond the list all end as undefined and so as NONE; so does a
  // maths game with several entries when the type is left at 0.
  return (Array.isArray(found) ? found[type] : found) ?? NONE;
}

/** All instructions, for those who speak them. */
export const allInstructions: Instruction[] = [
  ...Object.values(tables).flatMap((table) => Object.values(table).flat()),
  ...TAKE_AWAY.map(instruction),
].filter((one): one is Instruction => one?.voice !== undefined && one.voice !== "");
