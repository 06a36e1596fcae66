import { allLines } from "#english/sentences";

/** The words of the English topics; "|" parts what a topic's captions say in Chinese. */
const words: Record<string, string> = {
  fruit: `apple, banana, strawberry, watermelon, pear, mango, coconut, cherry, peach, grape, lemon, orange, grapefruit,
    pineapple, plum | 苹果 香蕉 草莓 西瓜 梨 芒果 椰子 樱桃 桃子 葡萄 柠檬 橙子 西柚 菠萝 李子`,
  animal: `zebra, tiger, fox, giraffe, elephant, squirrel, kangaroo, penguin, gorilla, panda, bear, wolf, deer, hippo, lion,
    camel, crocodile, leopard, monkey, ostrich, peacock, rhinoceros | 斑马 老虎 狐狸 长颈鹿 大象 松鼠 袋鼠 企鹅 大猩猩 熊猫 熊 狼
    鹿 河马 狮子 骆驼 鳄鱼 豹子 猴子 鸵鸟 孔雀 犀牛`,
  farm: `cat, bull, chicken, dog, duck, bird, rabbit, frog, pig, sheep, turtle, horse, mouse, ant, snail, swan | 猫 公牛 鸡 狗
    鸭子 小鸟 兔子 青蛙 猪 羊 绵羊 乌龟 马 老鼠 蚂蚁 蜗牛 天鹅`,
  ocean: `fish, shark, whale, crab, starfish, squid, turtle, jellyfish, octopus, dolphin, sea lion, seal, shrimp | 鱼 鲨鱼 鲸鱼
    螃蟹 海星 鱿鱼 海龟 水母 章鱼 海豚 海狮 海豹 虾`,
  food: `bread, cake, hamburger, cola, ice cream, sandwich, salad, carrot, milk, meat, rice, potato, soup, corn, pudding,
    sushi, noodles, chocolate, juice, chicken wing, drumstick, cookie | 面包 蛋糕 汉堡包 汉堡 可乐 冰淇淋 三明治 沙拉 胡萝卜 牛奶 肉
    米饭 土豆 汤 玉米 布丁 寿司 面条 巧克力 果汁 鸡翅 鸡腿 饼干`,
  traffic: `car, scooter, airplane, ship, bicycle, train, subway, space shuttle, sailboat, motorcycle, bus | 汽车 小型摩托车 飞机 船
    自行车 火车 地铁 航天飞机 帆船 摩托车 公交车 公共汽车`,
  park: `pirate ship, Ferris wheel, roller coaster, slide, swing, merry-go-round, seesaw | 海盗船 摩天轮 过山车 滑梯 秋千 旋转木马
    跷跷板`,
  family: `father, mother, grandfather, grandmother, uncle, aunt, brother, sister | 爸爸 妈妈 爷爷 奶奶 叔叔 阿姨 哥哥 弟弟 姐姐
    妹妹`,
  numbers: "one, two, three, four, five, six, seven, eight, nine, ten | 一 二 三 四 五 六 七 八 九 十",
  professions: `teacher, policeman, doctor, fireman, nurse, soldier, driver, athlete, workman, chef, dancer, journalist,
    singer, traffic police, pilot, farmer | 老师 警察 医生 消防员 护士 军人 士兵 司机 运动员 工人 厨师 舞蹈家 记者 歌手 交通警察 交警 飞行员
    农民`,
  sports: `basketball, soccer, ping-pong, tennis, golf, badminton, baseball, football, boxing, fencing, high jump,
    swimming, running, diving, hiking, jump rope | 篮球 足球 乒乓球 网球 高尔夫球 羽毛球 棒球 橄榄球 拳击 击剑 跳高 游泳 跑步 跳水 徒步 跳绳`,
  body: `nose, mouth, tooth, hair, eyes, forehead, ear, eyebrow, arm, knee, leg, hand, tummy, foot | 鼻子 嘴巴 牙齿 头发 眼睛 额头
    耳朵 眉毛 胳膊 膝盖 腿 手 肚子 脚`,
  colors: `Orange, yellow, green, purple, pink, gray, red, white, blue, black, brown | 橙色 黄色 绿色 紫色 粉色 粉红色 灰色 红色 白色
    蓝色 黑色 棕色`,
  home: `chair, table, door, window, sofa, computer, lamp, coffee table, TV | 椅子 桌子 门 窗户 沙发 电脑 台灯 茶几 电视`,
};

const names = Object.values(words).flatMap((row) => {
  const [english, chinese] = row.split("|").map((part) => part.trim().replace(/\s+/g, " "));
  return [...english!.split(", "), ...chinese!.split(" ")];
});

export const spoken: Record<string, string> = {
  ...Object.fromEntries(names.map((word) => [word, word])),
  big: "big.",
  small: "small.",
  // The sign at its end makes a line's melody.
  ...Object.fromEntries(allLines().map(({ voice, text, mark }) => [voice.replace(/_mp3$/, ""), text + mark])),
};
