/** The topics in the order of their chapters, each with its page, its name, and the voices of chapter and name. */
const rows = {
  fruit: ["categoryFruitPage", "新鲜水果", "diyi", "xinxianshuiguo"],
  animal: ["categoryAnimalPage", "动物", "dier", "dongwu"],
  numbers: ["categoryNumbersPage", "数字", "disan", "shuzi"],
  colors: ["categoryColorsPage", "颜色", "disi", "yanse"],
  food: ["categoryFoodPage", "食物", "diwu", "shiwu"],
  family: ["categoryFamilyPage", "家人", "diliu", "jiaren"],
  ocean: ["categoryOceanPage", "海洋动物", "diqi", "haiyangdongwu"],
  professions: ["categoryProfessionsPage", "职业", "diba", "zhiye"],
  farm: ["categoryFarmPage", "农场动物", "dijiu", "nongchangdongwu"],
  traffic: ["categoryTrafficPage", "交通工具", "dishi", "jiaotonggongju"],
  sports: ["categorySportsPage", "运动", "dishiyi", "yundong"],
  body: ["categoryBodyPage", "身体部位", "dishier", "shentibuwei"],
  home: ["categoryHomePage", "我的家", "dishisan", "wodejia"],
  park: ["categoryParkPage", "游乐场", "dishisi", "youlechang"],
} as const;

export type Topic = keyof typeof rows;

export const topics = Object.keys(rows) as Topic[];

/** What a topic's chapter is called, and how it introduces itself. */
export function chapterOf(topic: Topic) {
  const [page, title, chapter, titleVoice] = rows[topic];
  return {
    number: topics.indexOf(topic) + 1,
    page,
    title,
    chapterVoice: `${chapter}zhangjie_mp3`,
    titleVoice: `${titleVoice}_mp3`,
  };
}

/** "animal_1" is the second set of sentences of the topic "animal". */
export const topicOf = (objType: string) => objType.replace(/_1$/, "") as Topic;
