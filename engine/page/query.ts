/** Invalid escape sequences aren't changed. */
export function decodeLeniently(text: string): string {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}

export type QueryField = [name: string, value?: string];

/** Returns the fields after the "?" of an address, not decoded. A field without "=" has no value. */
export function fieldsOf(address: string): QueryField[] {
  const query = /^[^#?]*\?([^#]*)/.exec(address)?.[1] ?? "";
  const fields = query.split("&").filter(Boolean);
  return fields.map((field) => {
    const end = field.indexOf("=");
    return end < 0 ? [field] : [field.slice(0, end), field.slice(end + 1)];
  });
}

/** Returns the decoded values by name. If a name occurs several times, the last value is used. */
export function parseQuery(address: string): Record<string, string> {
  const pairs = fieldsOf(address).filter((field): field is [string, string] => field.length === 2);
  return Object.fromEntries(pairs.map(([name, value]) => [decodeLeniently(name), decodeLeniently(value)]));
}
