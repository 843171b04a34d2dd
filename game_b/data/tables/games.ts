/*
 * Lists the special actions that tasks refer to by GameId. The ids are written out, so rows can be
 * reordered but not renumbered. Text is null where there is no label. The task tests check that a
 * task for handing over a gift points to a row of the matching Type.
 */
import type { GameRow } from "../../scripts/core/tables/rows";

const ROWS: [GameId: number, Type: number, Name: string, Text: string | null][] = [
  [1, 1, "任务后山拾取木板", null],
  [2, 1, "修复破损的家", null],
  [3, 1, "收购产业", null],
  [4, 1, "与大舅舅打架", null],
  [5, 2, "给女友喂药", "喂药"],
  [6, 1, "房产（装修）", null],
  [7, 2, "给女友化妆品", "塞给她"],
  [8, 1, "乞讨玩法", null],
  [9, 2, "给女友物品", "一起布置"],
  [10, 2, "给女友物品2", "点灯"],
  [11, 2, "给女友物品3", "倒茶"],
  [12, 2, "给女友物品4", "交给她"],
  [13, 1, "下楼", "下楼"],
  [14, 2, "给女友物品4", "披上"],
  [15, 2, "给女友物品5", "摆花"],
  [16, 1, "展示酒吧收购提示动画", null],
  [17, 2, "给女友物品6", "放沙发上"],
  [18, 1, "躲避点", "躲避点"],
  [19, 2, "给女友包扎", "包扎"],
  [20, 1, "拍卖行剧情", null],
  [21, 1, "玉市开业剧情动画", null],
  [22, 1, "随机订单商人", null],
];

export const games: GameRow[] = ROWS.map(([GameId, Type, Name, Text]) => ({ GameId, Type, Name, Text }));
