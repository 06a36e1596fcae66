export interface Character {
  zi: string;
  /** Its reading, and the syllable without the tone. */
  py: string;
  sound: string;
  words: [string, string];
  /** What its picture is named by: the character itself or one of its words. */
  picture: string;
  /** Whether a child names the picture at sight. Any other only goes with the character. */
  clear: boolean;
  /** Its place in the course, from 0. */
  index: number;
}

/**
 * One character a line, in the order of teaching: its reading, then two words in which it has this reading.
 * A star marks what a picture shows clearly. Pictures and the teacher's sentences are in art/.
 */
const book = [
  // The sky, the land and what a child sees first
  `
天 tiān 天空* 今天
人* rén 大人 好人
大 dà 大象* 大家
日* rì 日出 生日
月 yuè 月亮* 月饼
山* shān 高山 爬山
水* shuǐ 喝水 水果
火* huǒ 火车 火锅
木 mù 木头* 积木
石 shí 石头* 宝石
土 tǔ 土豆* 泥土
田 tián 田地 种田
口 kǒu 门口 口水
耳 ěr 耳朵* 木耳
目 mù 节目 题目
手* shǒu 小手 洗手
足 zú 足球* 踢足球
云 yún 白云* 云朵
雨 yǔ 下雨* 雨衣
地 dì 地球* 草地
`,
  // Counting
  `
一* yī 一个 一起
二* èr 二月 第二
三* sān 三个 三明治
四* sì 四个 四季
五* wǔ 五个 五月
六* liù 六个 六月
七* qī 七个 七天
八* bā 八个 八月
九* jiǔ 九个 九月
十* shí 十个 十月
零* líng 零食 零钱
百 bǎi 一百* 百宝箱
千 qiān 一千 秋千
两 liǎng 两个 两只
双 shuāng 双手* 一双
半 bàn 一半 半天
个 gè 一个 个子
几 jǐ 几个 几岁
数 shù 数字* 数学
万 wàn 一万 千万
`,
  // Where things are, and how big
  `
上* shàng 上面 上学
下* xià 下面 下雪
左* zuǒ 左手 左边
右* yòu 右手 右边
中 zhōng 中间 中国
小 xiǎo 小鸡* 大小
多 duō 很多 多少
少 shǎo 很少 多少
前 qián 前面 以前
后 hòu 后面 最后
里 lǐ 里面 家里
外 wài 外面 外婆
东 dōng 东方 东西
西 xī 西瓜* 西方
南 nán 南瓜* 南方
北 běi 北极熊* 北方
高 gāo 高兴* 高大
矮 ǎi 矮小 高矮
长 cháng 长颈鹿* 长短
短 duǎn 短裤* 长短
`,
  // Weather, water and green things
  `
风 fēng 风筝* 大风
雷 léi 打雷* 雷声
电 diàn 电话* 电灯
雪 xuě 雪人* 下雪
冰 bīng 冰块* 冰箱
星 xīng 星星* 星期
光 guāng 阳光 月光
太 tài 太阳* 太空
阳 yáng 太阳 阳光
江 jiāng 长江 江水
河 hé 河马* 小河
海 hǎi 大海* 海豚
湖 hú 湖水 湖边
沙 shā 沙滩* 沙子
草 cǎo 草莓* 小草
花* huā 红花 开花
树 shù 大树* 树叶
叶 yè 叶子* 树叶
竹 zhú 竹子* 竹笋
林 lín 树林 林子
森 sēn 森林* 森林里
果 guǒ 苹果* 水果
米 mǐ 米饭* 大米
瓜 guā 黄瓜* 西瓜
豆 dòu 豆子* 豆浆
麦 mài 麦子* 小麦
苗 miáo 树苗* 小苗
根 gēn 树根 一根
泥 ní 泥土 泥巴
种 zhǒng 种子 一种
池 chí 池塘 水池
`,
  // Animals
  `
牛 niú 奶牛* 牛奶
羊* yáng 山羊 羊毛
马* mǎ 小马 骑马
鸟* niǎo 小鸟 鸟窝
虫 chóng 毛毛虫* 虫子
鱼* yú 小鱼 金鱼
鸡 jī 公鸡* 鸡蛋
鸭 yā 鸭子* 小鸭
鹅 é 天鹅* 白鹅
兔 tù 兔子* 小兔
狗 gǒu 小狗* 热狗
猫 māo 小猫* 花猫
猪 zhū 小猪* 野猪
鼠 shǔ 松鼠* 老鼠
虎 hǔ 老虎* 小老虎
龙 lóng 恐龙* 龙舟
蛇* shé 小蛇 长蛇
猴 hóu 猴子* 小猴
狮 shī 狮子* 小狮子
象 xiàng 大象* 小象
熊 xióng 熊猫* 小熊
狼* láng 大灰狼 小狼
鹿 lù 小鹿* 鹿角
蜂 fēng 蜜蜂* 蜂蜜
蜜 mì 蜂蜜* 甜蜜
蝶 dié 蝴蝶* 花蝴蝶
蛙 wā 青蛙* 小青蛙
龟 guī 乌龟* 海龟
虾* xiā 大虾 虾仁
蟹 xiè 螃蟹* 大螃蟹
蚁 yǐ 蚂蚁* 小蚂蚁
鹰 yīng 老鹰* 小鹰
鸽 gē 鸽子* 白鸽
鲸 jīng 鲸鱼* 蓝鲸
狐 hú 狐狸* 小狐狸
羽 yǔ 羽毛* 羽毛球
窝 wō 鸟窝* 狗窝
巴 bā 尾巴 巴士*
鲨 shā 鲨鱼* 大鲨鱼
`,
  // Family and the people around us
  `
爸 bà 爸爸* 爸妈
妈 mā 妈妈* 爸妈
爷 yé 爷爷* 老爷爷
奶 nǎi 奶奶* 牛奶
哥 gē 哥哥 大哥
姐 jiě 姐姐 姐妹
弟 dì 弟弟 兄弟
妹 mèi 妹妹 姐妹
叔 shū 叔叔 大叔
姑 gū 姑姑 姑娘
姨 yí 阿姨 小姨
舅 jiù 舅舅 舅妈
伯 bó 伯伯 大伯
婆 pó 外婆 婆婆
公 gōng 公主* 公园
主 zhǔ 主人 公主
宝 bǎo 宝宝* 宝石
贝 bèi 贝壳* 宝贝
儿 ér 儿子 女儿
女 nǚ 女孩* 女生
男 nán 男孩* 男生
孩 hái 小孩 孩子
王 wáng 王冠* 国王
子 zǐ 王子* 瓜子
家* jiā 回家 大家
我 wǒ 我们 我的
你 nǐ 你好 你们
他 tā 他们 他的
她 tā 她们 她的
它 tā 它们 它的
们 men 我们 你们
朋 péng 朋友 小朋友
友 yǒu 朋友 友好
老 lǎo 老师* 老人
师 shī 厨师* 老师
医 yī 医生* 医院
警 jǐng 警察* 警车
工 gōng 工人* 工具
农 nóng 农民 农场
`,
  // Our body
  `
头 tóu 头发 点头
发 fà 理发* 头发
脸 liǎn 笑脸* 洗脸
眼 yǎn 眼睛* 眼泪
鼻 bí 鼻子* 鼻孔
嘴 zuǐ 嘴巴* 嘴唇
牙 yá 牙齿* 刷牙
舌 shé 舌头* 伸舌头
脖 bó 脖子 围脖
背 bēi 背包* 背书包
肚 dù 肚子 肚皮
腿* tuǐ 大腿 火腿
脚* jiǎo 小脚 脚印
指 zhǐ 手指* 指甲
心 xīn 爱心* 开心
身 shēn 身体 身高
体 tǐ 身体 体操*
毛 máo 毛线* 毛巾
皮 pí 皮鞋* 皮球
骨 gǔ 骨头* 排骨
笑 xiào 大笑* 笑话
哭 kū 大哭* 爱哭
力 lì 力气* 用力
`,
  // Colours
  `
红 hóng 红色* 红花
黄 huáng 黄色* 黄瓜
蓝 lán 蓝色* 蓝天
绿 lǜ 绿色* 绿叶
白 bái 白色* 白天
黑 hēi 黑色* 黑板
紫 zǐ 紫色* 紫菜
橙 chéng 橙色* 橙汁
粉 fěn 粉色* 粉笔
灰 huī 灰色 灰尘
青 qīng 青菜* 青草
金 jīn 金牌* 金鱼
色 sè 颜色 彩色
彩 cǎi 彩虹* 彩色
`,
  // Little words: to be, to have, to want
  `
是 shì 是的 不是
不 bù 不要 不是
有 yǒu 没有 有用
没 méi 没有 没了
的 de 我的 你的
了 le 好了 来了
在 zài 在家 正在
和 hé 我和你 和好
也 yě 也是 也好
很 hěn 很好 很多
都 dōu 都是 都好
要 yào 想要 不要
会 huì 学会 不会
能 néng 能干 不能
可 kě 可以 可爱
以 yǐ 可以 以后
`,
  // Food and fruit
  `
吃 chī 好吃* 吃饭
喝 hē 喝水 喝奶
饭 fàn 饭团* 吃饭
菜 cài 青菜* 白菜
面 miàn 面条* 面粉
包 bāo 面包* 包子
蛋 dàn 鸡蛋* 蛋壳
糕 gāo 蛋糕* 年糕
肉* ròu 牛肉 肉丸
糖 táng 棒棒糖* 糖果
饼 bǐng 饼干* 煎饼
饺 jiǎo 饺子* 水饺
粥 zhōu 喝粥 白粥
汤 tāng 喝汤 鸡汤
茶* chá 喝茶 茶叶
油 yóu 油条 加油
盐* yán 加盐 海盐
桃 táo 桃子* 桃花
梨* lí 梨子 大鸭梨
橘 jú 橘子* 橘色
蕉 jiāo 香蕉* 芭蕉
葡 pú 葡萄* 葡萄干
莓 méi 蓝莓* 草莓
椒 jiāo 辣椒* 青椒
葱 cōng 洋葱* 小葱
茄 qié 茄子* 番茄
薯 shǔ 薯条* 红薯
萝 luó 菠萝* 萝卜
玉 yù 玉米* 玉兔
菇 gū 蘑菇* 香菇
芒 máng 芒果* 光芒
汁 zhī 果汁* 橙汁
甜 tián 甜甜圈* 甜瓜
酸 suān 酸奶 很酸
辣 là 很辣 辣椒
苦 kǔ 苦瓜 很苦
香 xiāng 香水 很香
臭 chòu 很臭 臭袜子
汉 hàn 汉堡* 汉字
`,
  // What things are like
  `
好 hǎo 好人 你好
坏 huài 坏了 好坏
美 měi 美丽 美食
新 xīn 新衣 新书
旧 jiù 旧书 旧衣服
快 kuài 快乐 快跑
慢 màn 慢慢 快慢
热 rè 热水 很热
冷 lěng 冷水 很冷
温 wēn 温水 体温
暖 nuǎn 温暖 暖和
干 gān 干净 晒干
净 jìng 干净 洗净
湿 shī 湿了 潮湿
脏 zāng 脏了 脏手
软 ruǎn 软糖 很软
硬 yìng 硬币* 很硬
轻 qīng 轻轻 很轻
`,
  // Day and year
  `
早 zǎo 早上 早饭
晚 wǎn 晚上* 晚安
午 wǔ 中午 午饭
夜 yè 夜晚 黑夜
今 jīn 今天 今年
明 míng 明天 明亮
昨 zuó 昨天 昨晚
年 nián 过年 新年
春 chūn 春天 春节
夏 xià 夏天 夏日
秋 qiū 秋天 秋千
冬 dōng 冬天 冬瓜
期 qī 星期 日期
时 shí 时间 小时
间 jiān 房间 时间
秒 miǎo 秒表* 一秒
点 diǎn 点心 三点
节 jié 节日 春节
末 mò 周末 末尾
岁 suì 几岁 三岁
生 shēng 生日* 花生
`,
  // What we do
  `
看 kàn 看书 好看
听 tīng 听歌* 好听
说 shuō 说话* 说笑话
读 dú 读书* 朗读
写 xiě 写字* 写信
画 huà 画画* 图画
唱 chàng 唱歌* 合唱
走 zǒu 走路* 走开
跑 pǎo 跑步* 赛跑
跳 tiào 跳舞* 跳绳
飞 fēi 飞机* 飞鸟
爬 pá 爬山* 爬树
游 yóu 游泳* 游戏
泳 yǒng 泳衣* 游泳
骑 qí 骑车* 骑马
坐 zuò 坐下 请坐
站 zhàn 车站* 站好
睡 shuì 睡觉* 午睡
醒 xǐng 睡醒 醒来
玩 wán 玩具* 好玩
洗 xǐ 洗澡* 洗手
穿 chuān 穿衣 穿鞋
戴 dài 戴帽子 戴上
开 kāi 开门 开心
关 guān 关门 关灯
来 lái 过来 来了
去 qù 出去 去玩
回 huí 回家 回来
进 jìn 进来 走进
出 chū 日出* 出门
拿 ná 拿走 拿笔
放 fàng 放学 放下
打 dǎ 打球* 打鼓
拍 pāi 拍手* 拍照
抱 bào 抱抱* 拥抱
拉 lā 拉手 拉车
推 tuī 推车* 推开
`,
  // Things at home
  `
门* mén 大门 开门
窗 chuāng 窗户* 窗帘
床* chuáng 大床 起床
桌 zhuō 桌子 书桌
椅 yǐ 椅子* 椅背
灯 dēng 电灯* 开灯
碗 wǎn 饭碗 洗碗
杯 bēi 茶杯 杯子*
勺 sháo 勺子* 小勺
筷 kuài 筷子* 碗筷
刀 dāo 小刀 刀叉*
盘 pán 盘子 果盘
锅* guō 火锅 饭锅
瓶 píng 奶瓶* 花瓶
盒 hé 饭盒* 盒子
箱 xiāng 箱子* 冰箱
伞 sǎn 雨伞* 小伞
钟 zhōng 闹钟* 时钟
表 biǎo 手表* 表演
镜 jìng 镜子* 眼镜
梳 shū 梳子* 梳头
巾 jīn 围巾* 毛巾
皂 zào 肥皂* 香皂
衣 yī 衣服* 毛衣
裤 kù 裤子* 长裤
裙 qún 裙子* 短裙
鞋 xié 鞋子* 球鞋
袜 wà 袜子* 短袜
帽 mào 帽子* 草帽
线* xiàn 毛线 针线
针 zhēn 打针 针线*
被 bèi 被子 棉被
视 shì 电视* 视力
扇 shàn 扇子* 电扇
锁* suǒ 门锁 锁门
墙* qiáng 墙上 围墙
桶 tǒng 水桶* 铁桶
盆 pén 花盆 脸盆
篮 lán 篮球* 篮子
球 qiú 气球* 皮球
气 qì 生气* 天气
`,
  // Little words: to ask and to tell
  `
这 zhè 这里 这个
那 nà 那里 那个
哪 nǎ 哪里 哪个
什 shén 什么 为什么
么 me 什么 怎么
为 wèi 为什么 因为
谁 shéi 谁的 是谁
怎 zěn 怎么 怎样
样 yàng 一样 怎样
吗 ma 好吗 是吗
呢 ne 你呢 人呢
吧 ba 好吧 走吧
就 jiù 就是 就要
还 hái 还有 还要
又 yòu 又大 又来了
从 cóng 从前 从来
到 dào 到家 看到
过 guò 过来 过河
起 qǐ 起床 一起
您 nín 您好 谢谢您
`,
  // Shapes, sounds and opposites
  `
重 zhòng 很重 体重
胖 pàng 胖胖 很胖
瘦 shòu 很瘦 瘦小
细 xì 细心 很细
远 yuǎn 很远 远方
近 jìn 很近 附近
深 shēn 很深 深海
直 zhí 直线 直直
弯 wān 弯弯 转弯
圆 yuán 圆形* 圆圈
方 fāng 方形* 地方
平 píng 平地 天平*
尖 jiān 尖尖 笔尖
空 kōng 天空 空气
满 mǎn 装满 满月*
真 zhēn 真好 认真
假 jiǎ 假花 真假
对 duì 对了 对不起
错 cuò 错了 认错
亮 liàng 月亮 明亮
静 jìng 安静* 静静
声 shēng 大声 声音
音 yīn 音乐* 声音
`,
  // At school, and for fun
  `
书* shū 书包 看书
本 běn 书本 本子*
笔 bǐ 铅笔* 毛笔
纸* zhǐ 白纸 折纸
尺 chǐ 尺子* 直尺
字 zì 写字 汉字
文 wén 语文 文具
语 yǔ 语文 英语
课 kè 上课 课本
校 xiào 学校* 校车
学 xué 学生 上学
同 tóng 同学 一同
班 bān 上班 班长
板 bǎn 滑板* 黑板
图 tú 地图* 图画
故 gù 故事 故事书
诗 shī 古诗 诗人
歌 gē 儿歌 唱歌*
舞 wǔ 跳舞 舞台
琴 qín 钢琴* 小提琴
鼓* gǔ 打鼓 小鼓
笛 dí 笛子* 吹笛子
号 hào 小号* 几号
铃 líng 铃铛* 门铃
棋 qí 棋子* 下棋
具 jù 工具* 玩具
拼 pīn 拼图* 拼一拼
奖 jiǎng 奖杯* 奖品
第 dì 第一 第二
名 míng 名字 姓名
分 fēn 分开 分享
戏 xì 游戏* 看戏
乐 lè 快乐 乐园
`,
  // Little words: one of each
  `
把 bǎ 一把 把手
给 gěi 送给 给你
让 ràng 让开 让座
比 bǐ 比赛 比一比
用 yòng 用力 不用
最 zuì 最好 最大
别 bié 别怕 别人
每 měi 每天 每个
些 xiē 一些 这些
条 tiáo 面条 一条
张 zhāng 一张 张开
朵 duǒ 花朵 一朵
片 piàn 一片 卡片
座 zuò 座位 一座
块 kuài 一块 冰块
事 shì 故事 没事
知 zhī 知道 知了
正 zhèng 正好 正在
只 zhī 一只 两只
`,
  // What we do together
  `
找 zhǎo 找到 寻找
踢 tī 踢球 踢腿
追 zhuī 追上 追赶
采 cǎi 采花 采蘑菇
浇 jiāo 浇花 浇水
切 qiē 切菜 切蛋糕
炒 chǎo 炒菜 炒饭
扫 sǎo 扫地 打扫
擦 cā 擦手 擦桌子
修 xiū 修车 修理
剪 jiǎn 剪刀* 剪纸
刷 shuā 牙刷* 刷牙
吹 chuī 吹泡泡* 吹气
钓 diào 钓鱼* 钓竿
滑 huá 滑梯* 滑冰
想 xiǎng 想一想* 想家
做 zuò 做饭 做操
叫 jiào 大叫 叫人
问 wèn 问题 问好
答 dá 回答 答对
买 mǎi 买菜 买东西
卖 mài 卖菜 卖花
送 sòng 送花 送礼
谢 xiè 谢谢* 感谢
请 qǐng 请坐 请进
再 zài 再见* 再来
见 jiàn 看见 再见
等 děng 等车 等一等
帮 bāng 帮忙 帮妈妈
忙 máng 帮忙 很忙
讲 jiǎng 讲故事 听讲
记 jì 记住 日记
认 rèn 认识 认真
变 biàn 变大 变魔术
摇 yáo 摇头 摇一摇
猜 cāi 猜谜 猜一猜
藏 cáng 躲藏 捉迷藏
`,
  // On the way
  `
车* chē 汽车 坐车
船* chuán 小船 划船
机 jī 手机* 飞机
路 lù 马路* 走路
桥* qiáo 小桥 大桥
轮 lún 轮子* 轮船
铁 tiě 地铁* 铁路
票* piào 车票 门票
汽 qì 汽车* 汽水
箭 jiàn 火箭* 射箭
救 jiù 救护车* 救火
停 tíng 停车 停下
自 zì 自行车* 自己
行 xíng 行人 步行
动 dòng 运动 动物
运 yùn 运动* 好运
消 xiāo 消防车* 消失
卡 kǎ 卡车* 卡片
升 shēng 直升机* 升旗
`,
  // How we feel
  `
喜 xǐ 喜欢* 喜事
欢 huān 喜欢 欢乐
爱 ài 可爱 爱妈妈
怕 pà 害怕* 不怕
累 lèi 累了 很累
饿 è 饿了 很饿
渴 kě 口渴 很渴
饱 bǎo 吃饱 饱了
困 kùn 困了 很困
疼 téng 头疼* 牙疼
病 bìng 生病* 看病
药* yào 吃药 药水
安 ān 平安 晚安
全 quán 安全 全家
梦 mèng 做梦 好梦
`,
  // Out and about
  `
国 guó 中国 国家
城 chéng 城市* 长城
市 shì 超市 城市
村 cūn 村子 农村
园 yuán 公园 花园
店 diàn 商店 书店
厂 chǎng 工厂* 厂房
院 yuàn 医院* 院子
房 fáng 房子* 房间
屋 wū 小屋* 屋顶
街 jiē 大街 逛街
道 dào 街道 知道
塔 tǎ 铁塔* 宝塔
井 jǐng 水井 井水
场 chǎng 操场 广场
洞 dòng 山洞 树洞
住 zhù 住在 住房
步 bù 散步 跑步
`,
  // Feasts, work and wonders
  `
礼 lǐ 礼物* 敬礼
物 wù 动物 礼物
笼 lóng 灯笼* 笼子
旗 qí 旗子* 红旗
钱* qián 零钱 花钱
信 xìn 信封* 写信
报 bào 报纸* 看报
相 xiàng 相机* 照相
影 yǐng 电影* 影子
民 mín 农民* 人民
兵 bīng 士兵* 小兵
士 shì 护士 女士
器 qì 机器人* 乐器
魔 mó 魔术 魔法
仙 xiān 小仙女* 神仙
宇 yǔ 宇宙 宇航员
航 háng 宇航员* 航海
丑 chǒu 丑小鸭 小丑
堡 bǎo 城堡* 汉堡
帐 zhàng 帐篷* 蚊帐
勇 yǒng 勇敢 勇士
聪 cōng 聪明 聪明人
加 jiā 加法 加油
减 jiǎn 减法 减少
泡 pào 泡泡* 泡澡
刺 cì 刺猬* 鱼刺
袋 dài 袋鼠* 口袋
斑 bān 斑马* 斑点
企 qǐ 企鹅* 小企鹅
考 kǎo 考拉* 考试
孔 kǒng 孔雀* 鼻孔
章 zhāng 章鱼* 图章
贴 tiē 贴纸 贴画
喷 pēn 喷水 喷泉*
松 sōng 松树* 松鼠
荷 hé 荷花* 荷叶
福 fú 幸福 福字
楼 lóu 高楼* 楼房
`,
];

export const characters: Character[] = book.flatMap((part) => part.trim().split("\n")).map(parse);

function parse(line: string, index: number): Character {
  const [zi, py, ...words] = line.replace("*", "").split(" ") as [string, string, string, string];
  const starred = line.match(/(\S+)\*/)?.[1];
  const sound = py.normalize("NFD").replace(/[\u0300\u0301\u0304\u030c]/g, "");
  return { zi, py, sound, words, picture: starred ?? zi, clear: starred !== undefined, index };
}
