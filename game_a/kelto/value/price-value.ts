/** The contents of a part of a stone. Jade areas are listed by grade: plain, "nuo", "boli". */
export interface Areas {
  jadeAreas: readonly number[];
  /** By the grade of the jade below the colour. */
  colorAreas: readonly number[];
  /** Two values: shallow cracks, deep cracks. */
  crackAreas: readonly number[];
}

export interface JadeAreaRecord extends Areas {
  area: number;
  /** Price factor of the type of carving. */
  price: number;
  scale: number;
}

/** Smaller fractions are ignored. */
const MIN_FRACTION = 1e-6;

/**
 * Converts fractions of a stone to gold. Each table holds the price of a stone that consists only of that material. The
 * game replaces these tables by those of `assets/kelto/stone/prices.ts`.
 */
export class KeltoPriceValue {
  // The raw stone
  gradeRatio = [5000, 8000, 10000, 20000];
  gradeArea = [100, 200, 300, 400];
  colorRatio = [80000, 150000, 300000];
  colorArea = [1000, 2000, 3000];
  crackPrice = [200000, 300000];
  /** Weights of the part that is already visible, and of the price expected for the rest. */
  openRatio = 0.8;
  expeRatio = 0.1;
  /** One factor for each base shape. */
  areaRatios = [1, 1.5, 2, 2.5];

  // Carvings
  jadeGradeRatio = [5000, 8000, 10000, 20000];
  jadeColorRatio = [80000, 150000, 300000];
  jadeCrackRatio = [200000, 300000];

  constructor(tables: Partial<KeltoPriceValue> = {}) {
    Object.assign(this, tables);
  }

  getPrice(totalArea: number, openArea: number, { jadeAreas, colorAreas, crackAreas }: Areas, shape: number): number {
    if (openArea <= 0) return 0;
    const worth = weigher(totalArea);
    const seen =
      worth(jadeAreas, this.gradeRatio) + worth(colorAreas, this.colorRatio) - worth(crackAreas, this.crackPrice);
    const bulk = worth(jadeAreas, this.gradeArea) + worth(colorAreas, this.colorArea);
    const openShare = openArea / totalArea;
    const opened = Math.max(0, openShare * seen * this.openRatio);
    const hoped = opened > 0 ? (seen / openShare) * this.expeRatio : 0;
    return wholeGold(opened + hoped + Math.max(0, bulk * this.areaRatios[shape % this.areaRatios.length]));
  }

  getJadePrice({ area, jadeAreas, colorAreas, crackAreas, price, scale }: JadeAreaRecord): number {
    if (area <= 0) return 0;
    const worth = weigher(area);
    const jade =
      worth(jadeAreas, this.jadeGradeRatio) +
      worth(colorAreas, this.jadeColorRatio) -
      worth(crackAreas, this.jadeCrackRatio);
    return wholeGold(jade * price * scale);
  }
}

export const wholeGold = (gold: number): number => Math.max(0, Math.floor(gold));

function weigher(whole: number) {
  return (areas: readonly number[], table: number[]) =>
    areas.reduce((sum, area, index) => (area / whole > MIN_FRACTION ? sum + (area / whole) * table[index] : sum), 0);
}
