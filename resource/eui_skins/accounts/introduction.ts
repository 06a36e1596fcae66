/*
 * Builds the sheet on which parents read about the courses, with a tab and a text for each.
 * Everything comes from one table: an entry's first string names the tab, its second picks the
 * picture, and the rest are paragraphs. The texts share one place in one scroller, and it is left
 * to the sheet's user to show another when a tab is tapped.
 */
import { group, image, label } from "#platform/view/build";
import { Scroller } from "#platform/view/Scroller";
import { note, skin } from "#platform/view/skin";
import { fonts } from "../kit";
import { byName } from "../screens/homeParts";
import { closableSheet, sheetTitle } from "./sheet";
import { column, fade } from "./text";

const [WIDTH, HEIGHT] = [1180, 690];
const TEXT_WIDTH = 760;
const TAB = 204;

/** What parents read about a course. Keep it true: it changes with the lessons. */
const courses = {
  sz: [
    "识字",
    "characters",
    "从“天、人、大”开始，一共 600 个常用字。",
    "每个字先听读音、看图、认词语，再按笔顺写一写，然后在小游戏里反复练习。",
    "字按主题编排：自然、数字、方位、动物、家人、身体、食物、学校……孩子学到的字，生活里马上能见到。",
    "每天学一两个字就够了。和孩子一起在路牌、包装和图画书上找一找学过的字，会记得更牢。",
  ],
  sx: [
    "数学",
    "sums",
    "从数一数开始，一步一步学到 20 以内的加减法，最后认识 100 以内的数。",
    "先比多少、分前后左右、排第几，再学分与合、加法和减法，中间还会认识图形、钟表和人民币。",
    "新的内容先用图画和实物演示，再出题练习。每种练习都会先讲怎么玩，孩子不识字也能自己做。",
    "孩子卡住的时候，可以用积木或者手指摆一摆，不用急着说出答案。",
  ],
  py: [
    "拼音",
    "pinyin",
    "从 a、o、e 开始，学会声母、韵母、整体认读音节和四个声调。",
    "每个音都有一个熟悉的词语和图画。先听、跟着读，再写一写，然后用小游戏分辨容易混淆的音。",
    "每个单元最后有测验，可以看看哪些音还要多听几遍。",
    "读的时候请孩子看清您的口型。一次练两三个音，比一次学很多更有效。",
  ],
  zm: [
    "字母",
    "letters",
    "从 A 到 Z，认识 26 个字母的大写和小写，会读，也会写。",
    "每个字母配几个常见的英语单词，有图画，也有读音。",
    "先认识字母，再按笔顺描一描，然后在小游戏里找字母、拼单词。",
    "可以请孩子在家里找一找：包装、衣服和玩具上，有没有今天学的字母？",
  ],
  en: [
    "英语",
    "english",
    "从水果、动物这些孩子熟悉的事物学起，一个主题一个主题地学单词。",
    "每个单词都有图画和读音。先听一听、看一看，再在小游戏里听音找图。",
    "不用翻译，也不用背。孩子听到单词能指出图画，就是学会了。",
    "吃水果、看动物的时候，和孩子用英语说一说学过的单词。",
  ],
};

type Course = keyof typeof courses;
/**
 * The order of the table is the order of the tabs, from left to right.
 */
const codes = Object.keys(courses) as Course[];

export const PopKcjsSkin = skin(() => {
  const tabs = byName(codes, (code, i) => {
    const img = image("purpleCubeBottom_png", { fit: TAB - 16 });
    const name = label(courses[code][0]!, {
      x: TAB / 2 - 8,
      y: 33,
      center: true,
      size: 34,
      font: fonts.title,
      color: "#ffffff",
    });
    // Tabs stand 204 apart and are 188 wide, so the third begins at 80 + 2 * 204 = 488. The
    // picture is attached as img so that it can be reached from outside.
    return Object.assign(group({ x: 80 + i * TAB, y: 104, width: TAB - 16, height: 76 }, img, name), { img });
  });
  const texts = byName(codes, (code) => {
    const [, sign, ...paragraphs] = courses[code];
    const text = column(paragraphs, TEXT_WIDTH);
    // Leaves room for the picture, which is centred on 110 and fitted to 180, and so ends at about
    // 200.
    text.x = 250;
    // Only this course is visible at first; with a second one their texts would lie on top of each
    // other.
    return group(
      { visible: code === "sz" },
      image(`sign_${sign}_png`, { x: 110, y: 110, center: true, fit: 180 }),
      text,
    );
  });
  const kcScroller = note(new Scroller(group({}, ...codes.map((code) => texts[code])), { vertical: true }));
  kcScroller.pin = { fill: true };
  // A tab goes by its code with Btn, such as szBtn, and its text by the bare code, sz, which comes
  // from spreading texts.
  return {
    szBtn: tabs.sz,
    sxBtn: tabs.sx,
    pyBtn: tabs.py,
    zmBtn: tabs.zm,
    enBtn: tabs.en,
    ...texts,
    kcScroller,
    ...closableSheet(
      WIDTH,
      HEIGHT,
      sheetTitle("课程介绍", WIDTH / 2, 56),
      ...codes.map((code) => tabs[code]),
      group({ x: 80, y: 212, width: TEXT_WIDTH + 250, height: 450 }, kcScroller, fade(TEXT_WIDTH + 250)),
    ),
  };
});
