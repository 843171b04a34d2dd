// Measures the contents of a part of a stone, on a square grid over its interior.
import { clamp, Rect, type Size } from "#engine/math";
import { type Hull, pointInAnyConvex } from "../geometry/polygons";
import { middleOfCell, type ValuationGrid } from "../mask/cells";
import { alphaAt, type Pixels } from "../mask/pixels";
import { SEED_TYPES } from "../stone/material-kind";
import type { Areas } from "./price-value";

/** Pictures of a stone's contents, covering its interior. */
export interface Layers {
  /** Opaque where the stone is. */
  shape: Pixels;
  /** Red: grade of the jade; green: colour; blue: cracks. */
  codes: Pixels;
}

/** Thresholds above which the values in the pictures count. */
export const THRESHOLDS = { stone: 10, color: 20, crack: 10, deepCrack: 192 };

/** Areas are measured in cells. */
export class Survey implements Areas {
  area = 0;
  readonly jadeAreas = [0, 0, 0];
  readonly colorAreas = [0, 0, 0];
  readonly crackAreas = [0, 0];

  constructor(
    private readonly codes: Pixels,
    private readonly n: number,
  ) {}

  /** Rows are counted from the top. */
  add(column: number, row: number): void {
    const { data, width, height } = this.codes;
    const at = 4 * (middleOfCell(row, this.n, height) * width + middleOfCell(column, this.n, width));
    const grade = Math.round((data[at] / 255) * SEED_TYPES.length);
    const crack = data[at + 2];
    this.area++;
    if (crack > THRESHOLDS.crack) this.crackAreas[Number(crack > THRESHOLDS.deepCrack)]++;
    else if (data[at + 1] > THRESHOLDS.color) this.colorAreas[grade]++;
    else this.jadeAreas[grade]++;
  }
}

export function surveyWindows({ codes }: Layers, { n, painted }: Pick<ValuationGrid, "n" | "painted">): Survey {
  const survey = new Survey(codes, n);
  for (let cell = 0; cell < painted.length; cell++) if (painted[cell]) survey.add(cell % n, Math.floor(cell / n));
  return survey;
}

/** The polygons are relative to the middle of the interior, y up. */
export function surveyCarving({ shape, codes }: Layers, polygons: Hull[], interior: Size, n: number): Survey {
  const survey = new Survey(codes, n);
  const box = Rect.around(polygons.flat());
  const cellAt = (share: number) => clamp(Math.floor((0.5 + share) * n), 0, n - 1);
  const middleOf = (index: number) => (index + 0.5) / n - 0.5;
  for (let row = cellAt(-box.yMax / interior.height); row <= cellAt(-box.y / interior.height); row++) {
    for (let column = cellAt(box.x / interior.width); column <= cellAt(box.xMax / interior.width); column++) {
      const middle = { x: middleOf(column) * interior.width, y: -middleOf(row) * interior.height };
      if (isStone(shape, column, row, n) && pointInAnyConvex(middle, polygons)) survey.add(column, row);
    }
  }
  return survey;
}

export function isStone(shape: Pixels, column: number, row: number, n: number): boolean {
  return alphaAt(shape, middleOfCell(column, n, shape.width), middleOfCell(row, n, shape.height)) > THRESHOLDS.stone;
}
