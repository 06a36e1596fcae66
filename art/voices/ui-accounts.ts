/**
 * Words for calling an adult and for a lesson still locked.
 */
export const spoken: Record<string, string> = {
  parentOperation: "这里要请大人来帮忙。",
  meiyouxuewankecheng: "小朋友，你还有没有学完的课程，学完一个课程才能解锁下一个课程哦！",
};
