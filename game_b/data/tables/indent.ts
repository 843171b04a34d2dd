/*
 * Defines the nine large orders: who supplies them, which items they ask for and what is said. The
 * mapping at the end adds the columns that follow from the others and turns the braces of each
 * talk into rich text colours.
 */
import { BUILDING_ID } from "../../scripts/core/enums";
import type { IndentRow, ItemPair } from "../../scripts/core/tables/rows";
import { each } from "../items";

/**
 * Short names for the buildings that supply the orders, to keep the rows readable.
 */
const { wish, hunt, fishery, farm, pub, jade } = BUILDING_ID;

/** The words in braces are highlighted. */
const ROWS: [IndentId: number, Title: string, BuildId: BUILDING_ID, Request: ItemPair[], talk: string][] = [
  [
    1,
    "后山许愿树",
    wish,
    each("平安符", "长命锁", "同心结", "开口石榴"),
    "苗老爷要好彩头，{四样许愿好物}，挂在树上的不算，摘下来才算！",
  ],
  [
    2,
    "后山狩猎",
    hunt,
    each("渔场旧钥匙", "船老大的烟斗", "防水地契", "铜鱼哨"),
    "买渔场差钱？好说好说！{山里的动物}借走四样渔场旧物，说了还，没说哪天。你去催！",
  ],
  [
    3,
    "渔场",
    fishery,
    each("金鳞鲤", "胭脂鲈", "墨玉鳜", "银袍鲳"),
    "新娘在路上，菜不能凉。{四样好鱼}，少一样，司仪就得自己躺盘子里！",
  ],
  [
    4,
    "五种茶",
    wish,
    each("云雾茶", "茉莉银针", "桂花乌龙", "陈年普洱", "岩骨红茶"),
    "买地的钱，好说！富人区爱喝茶，{五种好茶}，许愿树都替你留着呢！",
  ],
  [
    5,
    "种植园",
    farm,
    each("金顶南瓜", "胖娃萝卜", "紫玉茄", "长寿豆"),
    "罗博士在富人区出名了！{四样丰收货}，歪的也要，歪的有学问！",
  ],
  [
    6,
    "琳琅玉市",
    pub,
    each("开市红绸", "镇店铜狮", "玉秤砣", "老柜台锁", "迎客香炉"),
    "开玉市得有排场！{五件开市物}都押在酒吧，你赢到就走，我在门口等着数钱！",
  ],
  [
    7,
    "宝玉鉴真",
    hunt,
    each("鉴玉灯", "测石尺", "老切刀图", "石皮样本", "鉴定印"),
    "宝玉鉴真的{五样老家什}叫山里的动物借去垫窝了。窝暖和了，刀凉了，快追！",
  ],
  [
    8,
    "美玉精雕",
    jade,
    each("黑蜡皮原石", "细砂皮原石", "得乃卡皮原石", "翻砂皮原石", "黄蜡皮原石"),
    "有位大主顾，专爱长得丑的！{五种丑皮原石}，玉市里碰上就别放手！",
  ],
  [
    9,
    "收购拍卖行",
    pub,
    each("拍卖木槌", "首席座牌", "丝绒幕布", "成交铜钟", "贵宾名册"),
    "最后一单啦！{五件拍卖行旧物}凑齐了，那把木槌，归你敲！",
  ],
];

/** The order whose items are only available after refreshing the jade stall by videos. */
const RARE = 8;

/**
 * AD_Num runs parallel to Request, so order 8 gets five ones and order 1 gets four zeros. The
 * pattern expects one pair of braces on a single line: the text before and after it turns brown,
 * the part inside bold and red. A talk without braces would not match and would stay uncoloured.
 */
export const indent: IndentRow[] = ROWS.map(([IndentId, Title, BuildId, Request, talk]) => ({
  IndentId,
  Title,
  Request,
  AD_Num: Request.map(() => (IndentId === RARE ? 1 : 0)),
  BuildId,
  Percent: 10,
  Talk: talk.replace(/(.*){(.*)}(.*)/, `${brown("$1")}<b><color=#FF3030>$2</color></b>${brown("$3")}`),
}));

function brown(text: string): string {
  // Receives the placeholders $1 and $3, not the final text; replace fills them in afterwards.
  return `<color=#7B3828>${text}</color>`;
}
