/** The values that are in both lists, in the order of the first. */
export function getSameValueArr<Value>(a: readonly Value[], b: readonly Value[]): Value[] {
  return a.filter((value) => b.includes(value));
}

/** The values that are in only one of the lists. */
export function getDiffValueArr<Value>(a: readonly Value[], b: readonly Value[]): Value[] {
  return [...a.filter((value) => !b.includes(value)), ...b.filter((value) => !a.includes(value))];
}

/** Removes everything except digits, "." and "|", and converts the rest to a number. */
export function findAllNum(text: string): number {
  return Number(text.replace(/[^\d.|]/g, ""));
}

export function findAllLetter(text: string): string {
  return text.replace(/[^a-zA-Z|]/g, "");
}

/** Splits "bagItemBtn" into bag, Item and Btn. */
export function splitByUppercase(text: string): string[] {
  return text.split(/(?=[A-Z])/);
}

/** Replaces the first "{0}", "{1}" and so on by the arguments. */
export function formatString(pattern: string, ...values: unknown[]): string {
  return values.reduce<string>((text, value, at) => text.replace(`{${at}}`, () => String(value)), pattern);
}

/** Converts a record to a query string. */
export function formatParams(record: object): string {
  return pairsOf(record).join("&");
}

function pairsOf(record: object, nameOf = (field: string) => field): string[] {
  return Object.entries(record).flatMap(([field, value]) => {
    const name = nameOf(field);
    if (value === null || value === undefined) return [];
    if (Array.isArray(value)) return pairsOf(value, () => `${name}[]`);
    if (typeof value === "object") return pairsOf(value, (inner) => `${name}[${inner}]`);
    return [`${encodeURIComponent(name)}=${encodeURIComponent(value)}`];
  });
}
