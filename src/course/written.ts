/** For each tone the syllables that no character is read as. */
const unwritten = [
  "mu mai mei miu min ming mian fo fou dei den dia nai nei nen neng niao nin ning nu nv nve nou nun " +
    "nuan nuo lai lan leng lia liang ling long luan lv lve gei gun ken kuai kuo hen huai qiong zhei " +
    "shei shui shun ran rao re ren rong ru rua rou ruan rui run ruo ze zei zen zui ce cou se",
  "bei ban ben bin bang bing bian biao pie miu mie fou dai dan dang dei den deng dia dian diao ding " +
    "diu dong dou duan dui dun ta te tie nai nei nen niao nv nve le lia lie lo lve gai gan gang gao gei " +
    "geng gong gou gu gua guai guan guang gui gun ka kai kan kao kei ken keng kong kou ku kua kuai kuan " +
    "kun kuo hei jian jiang jin jing jiu jiong juan jun zhan zhang zhei zhen zheng zhong zhua zhuai " +
    "zhuan zhuang zhui zhun che chua chuo shai shan shang shua shuai shuan shuang shun shuo re run zai " +
    "zang zen zeng zong zou zuan zui zun ca ce cou cui sa sai san sang sao se sen seng song sou suan " +
    "sun suo yo wai weng wo xiu",
  "bin pa pei pan pen miu mie men fo de den die diu dui tai te teng ne nen neng niang nie nin nong " +
    "nve nou nun lai le lo lve kang kei keng kuo hang he hei heng hua huai hun jun qiong que qun zhei " +
    "zhui zhuo chua chui chuo shei shuan shuo reng rua rou run ruo ze zei zeng cang ce cen ceng cong " +
    "cou cu cuan sai se sen seng su suan yo xia xiong xun",
  "pou pie mou min mang fo fou de dei dia die diu teng neng nin nun lia lo gei ka kei keng kuan " +
    "hei qiong qiu qun zhua zhun zhuo chua chui chun shei shuang ran reng rong rua ruan za zei zu zun " +
    "ca cang cao cen cong sen seng sun suo yo",
].map((row) => new Set(row.split(" ")));

/** Whether there is a character for the syllable in that tone, 1 to 4. */
export const isWritten = (syllable: string, tone: number): boolean => !unwritten[tone - 1]!.has(syllable);
