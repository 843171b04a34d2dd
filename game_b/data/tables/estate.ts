/*
 * Lists the three homes for sale, from cheapest to dearest, with price and description.
 */
import type { EstateRow } from "../../scripts/core/tables/rows";

export const estate: EstateRow[] = [
  { EstateId: 1, Name: "老破小", Cost: 10000, Des: "窗漏风，床瘸腿，地板下住着一只老鼠。人家先来的。" },
  { EstateId: 2, Name: "温馨小家", Cost: 180000, Des: "沙发是现成的，坐两个人刚好。" },
  { EstateId: 3, Name: "轻奢享受", Cost: 1600000, Des: "名字俗，客厅大，坐得下整条巷子。就一个毛病：没装门。" },
];
