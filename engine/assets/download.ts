/** Files that the built page asks for by itself, before any code has run; null until it has. */
const { earlyFiles } = globalThis as { earlyFiles?: Map<string, Promise<Response | null> | null> };

/** Throws unless the server has the file. */
export async function download(url: string): Promise<Response> {
  const early = earlyFiles?.get(url);
  earlyFiles?.delete(url);
  const response = (early && (await early)) || (await fetch(url));
  if (!response.ok) throw new Error(`${url} answered ${response.status}`);
  return response;
}
