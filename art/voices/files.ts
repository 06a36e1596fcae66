/** Sounds whose file can't bear their name, or would differ from another's in capitals only. */
export const soundFiles: Record<string, string> = {
  Orange: "orange colour",
  ">": "dayu",
  "<": "xiaoyu",
  "=": "dengyu",
  "Apples and bananas": "Apples and Bananas",
};

export const fileOf = (name: string): string => soundFiles[name] ?? name;
