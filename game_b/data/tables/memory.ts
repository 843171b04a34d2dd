/*
 * Holds the single memory, with its title, text and picture number.
 */
import type { MemoryRow } from "../../scripts/core/tables/rows";

export const memory: MemoryRow[] = [
  {
    MemoryId: 1,
    Name: "蓝布围嘴",
    Text: "六岁那年，爸爸教我刻第一刀。我哭，他用我的围嘴缠住刀柄，说：“不急，慢慢来。”",
    Pic: 1,
  },
];
