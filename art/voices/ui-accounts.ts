export const spoken: Record<string, string> = {
  parentOperation: "请家长来操作。",
  meiyouxuewankecheng: "小朋友，你还有没有学完的课程，学完一个课程才能解锁下一个课程哦！",
};
