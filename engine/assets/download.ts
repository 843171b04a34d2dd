/** Files that the built page requests before any module is loaded. An entry is null until then. */
const { earlyFiles } = globalThis as { earlyFiles?: Map<string, Promise<Response | null> | null> };

/** Throws an error if the server doesn't have the file. */
export async function download(url: string): Promise<Response> {
  const early = earlyFiles?.get(url);
  earlyFiles?.delete(url);
  const response = (early && (await early)) || (await fetch(url));
  if (!response.ok) throw new Error(`${url} answered ${response.status}`);
  return response;
}
