/*
 * Sets how many items a hunt yields, by weight. Type 1 gives nothing in 10 of 60 parts; type 2
 * totals 300 and has no empty row.
 */
import type { HuntPoolRow } from "../../scripts/core/tables/rows";

export const huntPool: HuntPoolRow[] = [
  { Id: 1, Type: 1, Name: "没有", Weight: 10, PoolId: 0, Num: 0 },
  { Id: 2, Type: 1, Name: "一件", Weight: 50, PoolId: 100, Num: 1 },
  { Id: 3, Type: 2, Name: "四件", Weight: 100, PoolId: 101, Num: 4 },
  { Id: 4, Type: 2, Name: "三件", Weight: 100, PoolId: 101, Num: 3 },
  { Id: 5, Type: 2, Name: "两件", Weight: 80, PoolId: 101, Num: 2 },
  { Id: 6, Type: 2, Name: "五件", Weight: 20, PoolId: 101, Num: 5 },
];
