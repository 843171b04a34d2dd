import { page } from "#engine/page";

/** The first value of that name in the page's address; null also when it is badly encoded. */
export function getQueryParam(name: string): string | null {
  const value = page.queryFields.find((field) => field[0] === name && field.length > 1)?.[1];
  try {
    return value === undefined ? null : decodeURIComponent(value);
  } catch {
    return null;
  }
}
