import { page } from "#engine/page";

/** The first value with that name in the page's URL; null also if it is malformed. */
export function getQueryParam(name: string): string | null {
  const value = page.queryFields.find((field) => field[0] === name && field.length > 1)?.[1];
  try {
    return value === undefined ? null : decodeURIComponent(value);
  } catch {
    return null;
  }
}
