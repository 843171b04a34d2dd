import { page } from "#engine/page";

/** The first field of that name in the page's address; null also when it is badly encoded. */
export function getQueryParam(name: string): string | null {
  const fields = /\?([^#]*)/.exec(page.address)?.[1].split("&") ?? [];
  const field = fields.find((field) => field.split("=")[0] === name);
  try {
    return field === undefined ? null : decodeURIComponent(field.slice(name.length + 1));
  } catch {
    return null;
  }
}
