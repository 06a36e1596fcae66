// What the English scene course says before a lesson: its title, then what to do or a sentence to learn.

const titles = {
  dancipinxie: "单词拼写",
  dancifayinlianxi: "单词发音练习",
  dancitinglilianxi: "单词听力练习",
  yujuxuexi: "语句学习",
  yujufayinlianxi: "语句发音练习",
  duihuaxuexi: "对话学习",
  lianliankanxuedanci: "连连看学单词",
  jiguxuedanci: "击鼓学单词",
  pintuxuedanci: "拼图学单词",
  tiaoyitiaoxuedanci: "跳一跳学单词",
  xiaoxiaoleTitle: "消消乐学单词",
  fanfanleTitle: "翻翻乐学单词",
  xuexidongwudanci: "学习动物单词",
  xuexishentibuweidanci: "学习身体部位单词",
  xuexiyansedanci: "学习颜色单词",
  xuexijiarendanci: "学习家人单词",
  xuexinongchangdongwudanci: "学习农场动物单词",
  xuexishiwudanci: "学习食物单词",
  xuexishuiguodanci: "学习水果单词",
  xuexijiajudanci: "学习家具单词",
  xuexishuzidanci: "学习数字单词",
  xuexihaiyangdongwudanci: "学习海洋动物单词",
  xuexizhiyedanci: "学习职业单词",
  xuexijiaotonggongjudanci: "学习交通工具单词",
  xuexiyundongdanci: "学习运动单词",
  xuexigongyuanyouleshebeidanci: "学习游乐场单词",
};

/** How the word games go; "*" is what the topic is about. */
const games: [names: string, text: string][] = [
  ["Stick", "把*拖到一样的影子上。"],
  ["Link Lianliankan", "找到两个一样的*，把它们连起来。"],
  ["Drum Jigu", "*落到线上，就敲一敲有它的小鼓。"],
  ["Pintu", "把碎片拼一拼，拼成一幅完整的图。"],
  ["Whack", "听一听，敲一敲你听到的*。"],
  ["Sound", "听一听，选出你听到的*。"],
  ["Clean Clen Xiaoxiaole", "移动*，两个一样的碰在一起，就会消失。"],
  ["Cut", "*飞出来了，点中你听到的那一个。"],
  ["Pao Paodan", "点一下你听到的*，再按住画着炮弹的按钮，多按一会儿，松手开炮。"],
  ["Pair Fanfanle", "翻开卡片，找到两个一样的*。"],
  ["Fall", "点左右两个按钮，移动篮子，接住你听到的*。"],
  ["Spell", "跟着小手，把*写出来。"],
];

/**
 * The names in the last column do two jobs. Each must be one of the words in the first column of
 * the games, and it also becomes part of the voice's key, so the spelling counts: "Drum" and
 * "Jigu" lead to the same text but to the keys bodyDrumDesc and animalJiguDesc. "Clen" under park
 * is likewise part of the key parkClenDesc. The middle column is what the child handles on the
 * screen, which needn't be the topic itself: for colors it is a balloon.
 */
const topics: [topic: string, thing: string, games: string][] = [
  ["animal", "动物", "Stick Lianliankan Jigu Pintu"],
  ["body", "身体部位", "Stick Sound Drum Link"],
  ["colors", "气球", "Stick Clean Cut Paodan"],
  ["family", "家人", "Stick Link Sound Drum"],
  ["farm", "农场动物", "Stick Sound Pintu Pao Drum"],
  ["food", "食物", "Stick Fanfanle Xiaoxiaole Fall Sound"],
  ["fruit", "水果", "Stick Fanfanle Xiaoxiaole Fall Sound Cut"],
  ["home", "家具", "Stick Pair Clean Sound Pintu"],
  ["numbers", "数字", "Cut Fanfanle Sound Whack Spell"],
  ["ocean", "海洋动物", "Stick Sound Pao Pintu Drum"],
  ["job", "人物", "Stick Clean Link Sound"],
  ["traffic", "交通工具", "Stick Sound Cut Pintu"],
  ["sports", "运动图片", "Stick Pair Sound Drum Fall"],
  ["park", "游乐设备", "Stick Clen Sound Pao Pintu"],
];

/**
 * Each topic yields one pair of key and text for each of its games. From "animal", "动物" and
 * "Stick" comes animalStickDesc with "把动物拖到一样的影子上。" A single space has to stand between two names,
 * since a double one would give an empty name, which no game bears.
 */
const gameTexts = topics.flatMap(([topic, thing, names]) =>
  names.split(" ").map((name) => {
    // The known names are split before the search, so that only a whole name counts. Searched as
    // plain text, a piece such as "Pa" would already match "Pao Paodan". The first game that bears
    // the name wins, so a name should stand in one row only.
    const game = games.find(([known]) => known.split(" ").includes(name));
    // The table is worked out while the module loads, so a name that no game bears stops the
    // import at once, before a voice could be made with no words. The message gives the name to
    // look for in the topics.
    if (!game) throw new Error(`The table of games doesn't say how ${name} goes.`);
    // A string pattern replaces the first star only, which is enough while no text holds more than
    // one. The text of Pintu has none and stays the same for each topic. The "as const" keeps the
    // pair a tuple, so that its two places keep their own types.
    return [`${topic}${name}Desc`, game[1].replace("*", thing)] as const;
  }),
);

/** Voices with a sentence to learn, and its meaning. */
const sentences = `
animalSentenceI like | I like tigers. | 我喜欢老虎。
animalSentence I see a | I see a tiger. | 我看见一只老虎。
animalDialogue What animal do you see | What animal do you see? I see a tiger. | 你看见了什么动物？我看见一只老虎。
animalDialogueWhat animal do you like | What animal do you like? I like tigers. | 你喜欢什么动物？我喜欢老虎。
bodySentence This is my | This is my nose. | 这是我的鼻子。
bodySentence The nose is part of our body | The nose is part of our body. | 鼻子是我们身体的一部分。
bodyDialogue Is this part of our body | Is this part of our body? Yes. No. | 这是我们身体的一部分吗？是的。不是。
bodyDialogue What's this | What's this? This is my nose. | 这是什么？这是我的鼻子。
colorsSentens It's | It's yellow. | 它是黄色。
colorsSentence I like | I like yellow. | 我喜欢黄色。
colorsDialogue What color do you like | What color do you like? I like yellow. | 你喜欢什么颜色？我喜欢黄色。
colorsDialogue What color is it | What color is it? It's yellow. | 这是什么颜色？它是黄色。
familySentence I love my | I love my mother. | 我爱我的妈妈。
familySentence he is my | He is my father. | 他是我的爸爸。
familyDialogue Who is he | Who is he? He is my father. | 他是谁？他是我的爸爸。
familyDialogue Who do you love | Who do you love? I love my mother. | 你爱谁？我爱我的妈妈。
farmSentence This is a | This is a pig. | 这是一头猪。
farmSentence I see a | I see a duck. | 我看见一只鸭子。
farmDialogue What do you see | What do you see? I see a duck. | 你看见了什么？我看见一只鸭子。
farmDialogue What's this | What's this? This is a pig. | 这是什么？这是一头猪。
foodSentence is yummy | Cake is yummy. | 蛋糕很好吃。
foodSentence I like | I like cake. | 我喜欢蛋糕。
foodDialogue do you like | Do you like cake? Yes, I do. No, I don't. | 你喜欢蛋糕吗？我喜欢。我不喜欢。
foodDialogue What food do you like | What food do you like? I like cake. | 你喜欢什么食物？我喜欢蛋糕。
fruitSentenceIt's a | It's a pear. | 它是一个梨。
fruitSentenceThis is a | This is a pear. | 这是一个梨。
fruitDialogueWhat's this | What's this? This is a pear. | 这是什么？这是一个梨。
fruitDialogueWhat's that | What's that? It's a pear. | 那是什么？它是一个梨。
homeSentence I have a sofa at home | I have a sofa at home. | 我家里有一个沙发。
homeSentence This is a | This is a sofa. | 这是一个沙发。
homeDialogue What do you have at home | What do you have at home? I have a sofa at home. | 你家里有什么？我家里有一个沙发。
homeDialogue What's this | What's this? This is a sofa. | 这是什么？这是一个沙发。
numbersSentence I'm years old | I'm three years old. | 我三岁了。
numbersDialogue How old are you | How old are you? I'm three years old. | 你几岁了？我三岁了。
numbersSentence There are | There are three apples. | 有三个苹果。
numbersDialogue How many | How many apples are there? There are three apples. | 有几个苹果？有三个苹果。
oceanSentence I see a | I see a shark. | 我看见一条鲨鱼。
oceanSentence is big | The whale is big. | 鲸鱼很大。
oceanDialogue What do you see | What do you see? I see a shark. | 你看见了什么？我看见一条鲨鱼。
oceanDialogue is the whale big | Is the whale big? Yes. No. | 鲸鱼大吗？是的。不是。
jobSentence I'm a | I'm a teacher. | 我是一名老师。
jobSentence I want to be a | I want to be a teacher. | 我想当一名老师。
jobDialogue What's your job | What's your job? I'm a teacher. | 你做什么工作？我是一名老师。
jobDialogue What do you want to be | What do you want to be? I want to be a teacher. | 你长大了想做什么？我想当一名老师。
trafficSentence I go home by | I go home by bus. | 我坐公共汽车回家。
trafficSentence I go to school by | I go to school by bus. | 我坐公共汽车去上学。
trafficDialogue How do you go home | How do you go home? I go home by bus. | 你怎么回家？我坐公共汽车回家。
trafficDialogue How do you go to school | How do you go to school? I go to school by bus. | 你怎么去上学？我坐公共汽车去上学。
sportsSentence I like | I like basketball. | 我喜欢打篮球。
sportsSentence I play | I play basketball. | 我打篮球。
sportsDialogue What sports do you play | What sports do you play? I play basketball. | 你做什么运动？我打篮球。
sportsDialogue What sports do you like | What sports do you like? I like basketball. | 你喜欢什么运动？我喜欢打篮球。
parkSentence I like playing | I like playing on the swing. | 我喜欢荡秋千。
parkSentence That's a | That's a slide. | 那是一个滑梯。
parkDialogue What do you like in the park | What do you like in the park? I like playing on the swing. | 你在公园喜欢玩什么？我喜欢荡秋千。
parkDialogue What's that | What's that? That's a slide. | 那是什么？那是一个滑梯。
`;

/** Voices that ask the child to say a sentence. */
const repeated = `
animalVoice I like | I like tigers.
animalVoice I see a | I see a tiger.
bodyVoice This is my | This is my nose.
bodyVoice The nose is part of our body | The nose is part of our body.
colorsVoice It's | It's yellow.
colorsVoice I like | I like yellow.
familyVoice I love my | I love my mother.
familyVoice He is my | He is my father.
farmVoice I see a | I see a duck.
farmVoice This is a | This is a pig.
foodVoice is yummy | Cake is yummy.
foodVoice I like | I like cake.
fruitVoiceIt's a | It's a pear.
fruitVoiceThis is a | This is a pear.
homeVoice I have a | I have a sofa at home.
homeVoiceThis is a | This is a sofa.
numbersVoice I'm years old | I'm three years old.
numbersVoice There are | There are three apples.
oceanVoice is big | The whale is big.
oceanVoice I see a | I see a shark.
jobVoice I'm a | I'm a teacher.
jobVoice I want to be a | I want to be a teacher.
trafficVoice I go home by | I go home by bus.
trafficVoice I go to school by | I go to school by bus.
sportsVoice I like | I like basketball.
sportsVoice I play | I play basketball.
parkVoice I like playing | I like playing on the swing.
parkVoice That's a | That's a slide.
`;

const rows = (table: string) =>
  table
    .trim()
    .split("\n")
    .map((row) => row.split(" | "));

export const spoken: Record<string, string> = {
  ...titles,
  ...Object.fromEntries(gameTexts),
  animalWhackDesc: "敲一敲冒出来的动物，别敲到炸弹。",
  farmWhackDesc: "敲一敲冒出来的农场动物，别敲到炸弹。",
  dancipinxieDesc: "把字母按顺序放好，拼出单词。",
  voiceDesc: "按住喇叭，大声把单词读出来。",
  tiaoyitiaoDesc: "按一跳一格，按二跳两格，不要掉下去哦。",
  ...Object.fromEntries(rows(sentences).map(([name, english, chinese]) => [name, `${english} ${chinese}`])),
  ...Object.fromEntries(rows(repeated).map(([name, english]) => [name, `按住喇叭，大声说：${english}`])),
};
