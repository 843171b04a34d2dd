/** Picture and name of each item. */
export const WARES = [
  ["teapot", "茶壶"],
  ["amphora", "陶瓶"],
  ["red-paper-lantern", "灯笼"],
  ["abacus", "算盘"],
  ["gem-stone", "宝石"],
  ["scroll", "卷轴"],
  ["bell", "铜铃"],
  ["old-key", "钥匙"],
  ["ring", "戒指"],
  ["coin", "铜钱"],
];
