/*
 * Lists the auction lots with their draw weights, which add up to 780, so a weight of 5 is a very
 * small share. TaskId 0 ties no lot to a task.
 */
import type { AuctionRow } from "../../scripts/core/tables/rows";
import { named, type Thing } from "../items";

const ROWS: [item: Thing, Weight: number][] = [
  ["留声机", 100],
  ["虫蛀古书", 100],
  ["缺珠算盘", 100],
  ["歪嘴画像", 100],
  ["断弦吉他", 70],
  ["缺角金币", 70],
  ["蛇腹相机", 70],
  ["菱花铜镜", 70],
  ["猴子邮票", 30],
  ["三脚铜炉", 30],
  ["太师椅", 30],
  ["小鸡酒杯", 5],
  ["胖陶马", 5],
];

export const auction: AuctionRow[] = ROWS.map(([item, Weight], at) => ({
  ShopId: at + 1,
  ...named(item),
  Weight,
  TaskId: 0,
}));
