/** A chapter of the scene course: its topic, its page, and how that introduces itself. */
export interface Topic {
  topic: string;
  page: string;
  chapterVoice: string;
  titleVoice: string;
}

const topic = (topic: string, page: string, chapter: string, title: string): Topic => ({
  topic,
  page: `category${page}Page`,
  chapterVoice: `${chapter}zhangjie_mp3`,
  titleVoice: `${title}_mp3`,
});

/** In the order of the chapters. */
export const topics: Topic[] = [
  topic("fruit", "Fruit", "diyi", "xinxianshuiguo"),
  topic("animal", "Animal", "dier", "dongwu"),
  topic("numbers", "Numbers", "disan", "shuzi"),
  topic("colors", "Colors", "disi", "yanse"),
  topic("food", "Food", "diwu", "shiwu"),
  topic("family", "Family", "diliu", "jiaren"),
  topic("ocean", "Ocean", "diqi", "haiyangdongwu"),
  topic("professions", "Professions", "diba", "zhiye"),
  topic("farm", "Farm", "dijiu", "nongchangdongwu"),
  topic("traffic", "Traffic", "dishi", "jiaotonggongju"),
  topic("sports", "Sports", "dishiyi", "yundong"),
  topic("body", "Body", "dishier", "shentibuwei"),
  topic("home", "Home", "dishisan", "wodejia"),
  topic("park", "Park", "dishisi", "youlechang"),
];
