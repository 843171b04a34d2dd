import { Color } from "#engine/math";
import { ConfigTable, rowsById } from "../../framework/tables/config-table";
import { makeRng, pickByWeight } from "./seeded";

export interface SeRow {
  id: number;
  mat: string;
  /** Six or eight hexadecimal digits. */
  color: string;
  /** Factor on every price of a stone of this colour. */
  pricing: number;
  weight: number;
}

/** The shades of green that jade can have. Source of "config/SeConfig", and used until that table has loaded. */
export const SE_ROWS: readonly SeRow[] = [
  { id: 1, mat: "绿1", color: "429300D9", pricing: 1, weight: 1 },
  { id: 2, mat: "绿2", color: "28A700E4", pricing: 1.1, weight: 1 },
  { id: 3, mat: "绿3", color: "429300D9", pricing: 1.2, weight: 1 },
  { id: 4, mat: "绿4", color: "00850AF7", pricing: 1.3, weight: 1 },
  { id: 5, mat: "绿5", color: "08B900", pricing: 1.4, weight: 1 },
];

export const SeConfig = new ConfigTable<SeRow>("SeConfig");
// Stones are also shown in tiles and tests, which load no tables.
SeConfig.fill(rowsById(SE_ROWS));

/** Gives the colour its own random sequence; the shape uses the first number of the unmodified seed. */
const COLOUR_STREAM = 0x5345434f;

export function pickSeConfigBySeed(seed: number, rows: readonly SeRow[] = SeConfig.dataList): SeRow | null {
  return pickByWeight(rows, makeRng(seed ^ COLOUR_STREAM)());
}

export function getStoneSePricingBySeed(seed: number, rows: readonly SeRow[] = SeConfig.dataList): number {
  return pickSeConfigBySeed(seed, rows)?.pricing || 1;
}

export function pickStoneSeColorBySeed(seed: number, rows: readonly SeRow[] = SeConfig.dataList): Color | null {
  const color = pickSeConfigBySeed(seed, rows)?.color;
  return color ? parseStoneColorHex(color) : null;
}

export function parseStoneColorHex(text?: string | null): Color {
  const digits = (text ?? "").replace(/^#/, "");
  const byteAt = (start: number) => Number.parseInt(digits.slice(start, start + 2), 16) || 0;
  return new Color(byteAt(0), byteAt(2), byteAt(4), digits.length >= 8 ? byteAt(6) : 255);
}
