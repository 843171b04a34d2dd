import { ROWS } from "./tables";

type Cell = string | number;

/** The tables in the format of their files: lists as JSON, and empty cells as empty strings. */
export function tables(): Record<string, Record<string, Cell>[]> {
  return Object.fromEntries(Object.entries(ROWS).map(([name, rows]) => [name, rows.map(fileRow)]));
}

function fileRow(row: object): Record<string, Cell> {
  return Object.fromEntries(Object.entries(row).map(([column, value]) => [column, cellOf(value)]));
}

function cellOf(value: unknown): Cell {
  if (value === null) return "";
  return typeof value === "number" || typeof value === "string" ? value : JSON.stringify(value);
}
