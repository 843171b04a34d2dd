/** How much of each thing lies in a part of a stone. Jade is listed by its grade: plain, "nuo", "boli". */
export interface Areas {
  jadeAreas: readonly number[];
  /** By the grade of the jade under the colour. */
  colorAreas: readonly number[];
  /** Shallow, deep. */
  crackAreas: readonly number[];
}

export interface JadeAreaRecord extends Areas {
  area: number;
  /** The factor of the carving's type. */
  price: number;
  scale: number;
}

/** A smaller share counts for nothing. */
const LEAST_SHARE = 1e-6;

/** Turns shares of a stone into gold. Each table says what a stone of nothing but that would come to. */
export class KeltoPriceValue {
  // The raw stone
  gradeRatio = [5000, 8000, 10000, 20000];
  gradeArea = [100, 200, 300, 400];
  colorRatio = [80000, 150000, 300000];
  colorArea = [1000, 2000, 3000];
  crackPrice = [200000, 300000];
  /** Weight of what is seen, and of what it lets one hope for. */
  openRatio = 0.8;
  expeRatio = 0.1;
  /** By base shape. */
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
    areas.reduce((sum, area, index) => (area / whole > LEAST_SHARE ? sum + (area / whole) * table[index] : sum), 0);
}
