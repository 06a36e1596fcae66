/** What is counted, compared and shared out: the word that names the picture, and how it is said. */
export const things = {
  apple: "苹果",
  pear: "梨",
  peach: "桃子",
  banana: "香蕉",
  orange: "橙子",
  strawberry: "草莓",
  pineapple: "菠萝",
  carrot: "胡萝卜",
  egg: "鸡蛋",
  cookie: "饼干",
  candy: "糖果",
  balloon: "气球",
  flower: "花",
  rabbit: "兔子",
  fox: "狐狸",
  panda: "熊猫",
  bear: "小熊",
  monkey: "猴子",
  dog: "小狗",
  cat: "小猫",
  pig: "小猪",
  duck: "鸭子",
  chick: "小鸡",
  fish: "小鱼",
  crab: "螃蟹",
  turtle: "乌龟",
  elephant: "大象",
} as const;

/** Figures that move while they are counted. */
export const figures = {
  ou: "海鸥",
  mifeng: "蜜蜂",
  woniu: "蜗牛",
  hudie: "蝴蝶",
  wugui: "乌龟",
  qingwa: "青蛙",
  xiongmao: "熊猫",
  houzi: "猴子",
  xiaoji: "小鸡",
  qie: "企鹅",
  pangxie: "螃蟹",
  pingguo: "苹果",
  xiangjiao: "香蕉",
  caomei: "草莓",
} as const;

/** On the board the first five look to the right. */
export const vehicles = {
  bus: "公交车",
  train: "火车",
  bicycle: "自行车",
  ship: "轮船",
  sailboat: "帆船",
  car: "小汽车",
  airplane: "飞机",
  "space shuttle": "航天飞机",
} as const;

export const shapes = {
  circle: "圆形",
  square: "正方形",
  triangle: "三角形",
  rectangle: "长方形",
  oval: "椭圆形",
  diamond: "菱形",
  pentagram: "五角星",
  heartShape: "心形",
} as const;

/** Everyday things, by the shape that a child sees in them. */
export const shaped = {
  circle: { wheel: "车轮", cookie: "饼干", doughnut: "甜甜圈" },
  square: { window: "窗户", gift: "礼物", photo: "照片" },
  triangle: { pizza: "披萨", "set square": "三角尺", "rice ball": "饭团" },
  rectangle: { door: "门", phone: "手机", envelope: "信封" },
} as const;

export const money = {
  "1jiaocoin": "一角",
  "5jiaocoin": "五角",
  "1yuancoin": "一元",
  "5yuannote": "五元",
  "10yuannote": "十元",
} as const;

export type Thing = keyof typeof things;
export type Figure = keyof typeof figures;
export type Vehicle = keyof typeof vehicles;

/** So many pictures of one thing. */
export const copies = (thing: Thing, count: number): string[] => Array(count).fill(`${thing}_png`);
