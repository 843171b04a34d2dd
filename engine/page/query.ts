/** A malformed escape stays as it is. */
export function decodeLeniently(text: string): string {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}

/** The fields after the "?" of an address; the last of a name wins. */
export function parseQuery(address: string): Record<string, string> {
  const query = /\?([^#]*)/.exec(address)?.[1] ?? "";
  const fields = query.split("&").filter(Boolean);
  return Object.fromEntries(
    fields.map((field) => {
      const [name, ...value] = field.split("=");
      return [decodeLeniently(name), decodeLeniently(value.join("="))];
    }),
  );
}
