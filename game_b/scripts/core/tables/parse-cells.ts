import { parseJson } from "../util/values";

/** Parses the cells of a file in place: JSON lists become lists, and empty cells null. */
export function parseCells(table: unknown): void {
  if (Array.isArray(table)) for (const row of table) parseMembers(row);
  parseMembers(table);
}

function parseMembers(record: unknown): void {
  if (record === null || typeof record !== "object") return;
  for (const [name, cell] of Object.entries(record)) Reflect.set(record, name, parsed(cell));
}

function parsed(cell: unknown): unknown {
  if (cell === "") return null;
  return typeof cell === "string" ? parseJson(cell) || cell : cell;
}
