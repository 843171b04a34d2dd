import { parseJson } from "../util/values";

/** Turns the texts of a file into values, in place: lists that are written as JSON, and null for an empty cell. */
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
