/*
 * Lists the buildings as tuples and names their columns. Unlock and Unlock2 hold task ids, or 0
 * for none; the task tests fail if one of these ids is not in the task table.
 */
import type { BuildRow } from "../../scripts/core/tables/rows";

const ROWS: [BuildId: number, name: string, Unlock: number, Unlock2: number, Yield: number][] = [
  [1, "家（初始）", 0, 0, -1],
  [2, "石巷", 0, 0, -1],
  [3, "富人区", 10075, 0, -1],
  [4, "杂货铺", 0, 0, -1],
  [5, "石料堆", 10006, 0, -1],
  [6, "地摊", 0, 10005, -1],
  [7, "许愿树", 12015, 0, -1],
  [8, "种植园", 10054, 0, 50],
  [9, "渔场", 10021, 0, 30],
  [10, "后山狩猎", 0, 10021, -1],
  [11, "蓝调酒吧", 11076, 0, -1],
  [12, "琳琅玉市", 10088, 0, 120],
  [13, "宝玉鉴真", 10106, 0, 150],
  [14, "美玉精雕", 10113, 0, 200],
  [15, "拍卖行", 10176, 0, 300],
  [16, "任务后山", 0, 0, -1],
  [17, "任务-鉴石会外", 0, 0, 0],
  [18, "桥洞", 0, 0, 0],
];

export const build: BuildRow[] = ROWS.map(([BuildId, name, Unlock, Unlock2, Yield]) => ({
  BuildId,
  name,
  Unlock,
  Unlock2,
  Yield,
}));
