import { page } from "#engine/page";
import { numberOr } from "./read-number";

type Cell = number | string;
type Field = [key: string, text?: string];
type Line = Record<string, Cell | Cell[] | undefined>;

/** Parses "a=1,b=x". A single word is returned as `content`. */
export function convertStringConfig(text?: string, pairMark = "=", itemMark = ","): Record<string, Cell | undefined> {
  if (!text) return {};
  if (!text.includes(itemMark) && !text.includes(pairMark)) return { content: text };
  return readPairs(text.split(itemMark), numberOr, pairMark);
}

export function convertStringArray(text?: string, mark = ","): Cell[] {
  return text ? text.split(mark).map(numberOr) : [];
}

/** Parses "id=3|name=jade|pos=1,2"; several lines give a list. */
export function parseStrConf(text?: string): Line | Line[] {
  if (!text) return {};
  const readLine = (line: string) => readPairs(line.split("|"), readCells);
  return text.includes("\n") ? text.split(/\r?\n/).filter(Boolean).map(readLine) : readLine(text);
}

/** The query parameters of the URL. Malformed escapes and escapes of reserved characters aren't decoded. */
export function getParams(): Record<string, Cell | undefined> {
  return readFields(page.queryFields, (text) => {
    const [cell] = text.split("=");
    return numberOr(cell) === cell ? decode(cell) : Number(cell);
  });
}

export { getParams as parseURLArgs };

export function domDownloadStr(text: string, fileName: string): void {
  page.offerDownload(text, fileName);
}

/** An item without the separator becomes a key without a value. */
function readPairs<Value>(
  items: string[],
  read: (text: string) => Value,
  mark = "=",
): Record<string, Value | undefined> {
  return readFields(
    items.map((item) => item.split(mark) as Field),
    read,
  );
}

function readFields<Value>(fields: Field[], read: (text: string) => Value): Record<string, Value | undefined> {
  return Object.fromEntries(fields.map(([key, text]) => [key, text === undefined ? undefined : read(text)]));
}

/** The first cell determines whether all cells of a list are read as numbers. */
function readCells(text: string): Cell | Cell[] {
  const cells = text.split(",");
  if (cells.length === 1) return numberOr(text);
  return typeof numberOr(cells[0]) === "number" ? cells.map(Number) : cells;
}

function decode(text: string): string {
  try {
    return decodeURI(text);
  } catch {
    return text;
  }
}
