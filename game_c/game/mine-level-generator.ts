import { random } from "#engine/time";
import { CutFace, type JadeLevel } from "./names";
import { MineLevelTable, type MineRow } from "./tables/mine-level-table";

export interface StoneConf {
  mesh: string;
  lv: JadeLevel;
  cutLeft: CutFace;
  cutCenter: CutFace;
  cutRight: CutFace;
  /** Probability that the stone shows a crack. */
  lh: number;
  scale: number;
}

export interface MineBatch {
  level: number;
  name: string;
  price: number;
  stone: StoneConf[];
}

export const SUPER_MINE = "超级矿区";
const [RICHEST_ROW, SUPER_ROW] = [9, 10];

/** Creates the random raw stones for one round. */
export class MineLevelGenerator {
  static readonly I = new MineLevelGenerator();

  getLevelData(level = 1, isSuper = false): MineBatch {
    const row = rowOf(level, isSuper);
    return {
      level,
      name: isSuper ? SUPER_MINE : nameOf(row),
      price: priceOf(row),
      stone: Array.from({ length: row.num }, (_, index) => drawStone(row, index)),
    };
  }

  getLevelData2Price(level = 1, isSuper = false): number {
    return priceOf(rowOf(level, isSuper));
  }
}

function rowOf(level: number, isSuper: boolean): MineRow {
  return MineLevelTable[isSuper ? SUPER_ROW : Math.min(level + 1, RICHEST_ROW)];
}

function nameOf({ num }: MineRow): string {
  if (num > 6) return "高级矿区";
  return num > 3 ? "中级矿区" : "初级矿区";
}

function priceOf({ num }: MineRow): number {
  if (num >= 9) return 2000;
  return num === 8 ? 1300 : 500;
}

/** Uses four random numbers: size, grade, left end, right end. */
function drawStone({ rate, lh }: MineRow, index: number): StoneConf {
  const scale = 1 + 0.3 * random();
  const luck = random();
  const { lv } = rate.find((entry) => entry.rate >= luck)!;
  const [cutLeft, cutRight] = [drawEnd(lv > 0), drawEnd(lv > 0)];
  const cutCenter = lv > 0 ? CutFace.yes : CutFace.no;
  return { mesh: `ST${(index % 9) + 1}`, lv, cutLeft, cutCenter, cutRight, lh, scale };
}

function drawEnd(hasJade: boolean): CutFace {
  const luck = random();
  if (luck < (hasJade ? 0.33 : 0.5)) return CutFace.no;
  return hasJade && luck >= 0.67 ? CutFace.yes : CutFace.half;
}
