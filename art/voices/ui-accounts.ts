export const spoken: Record<string, string> = {
  parentOperation: "这里要请大人来帮忙。",
  meiyouxuewankecheng: "还没轮到它。先学完前面的，它就会打开啦！",
};
