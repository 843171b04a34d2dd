import { clock } from "../time";

interface EarlyRequest {
  /** Null if the request has failed. */
  response: Promise<Response | null>;
  breaker: AbortController;
}

/** Files that the built page requests before any module is loaded, by URL. An entry is null until then. */
const { earlyFiles } = globalThis as { earlyFiles?: Map<string, EarlyRequest | null> };

/** In seconds. */
const LONGEST_SILENCE = 15;

/**
 * Throws an error if the server doesn't have the file, or if nothing arrives for 15 seconds. The whole file has arrived
 * when this resolves.
 */
export function download(url: string): Promise<Response> {
  return clock.waitFor(receive(url));
}

async function receive(url: string): Promise<Response> {
  const early = takeEarly(url);
  const breaker = early?.breaker ?? new AbortController();
  let silence = 0;
  // Seconds are counted, because a page that was asleep for a minute hasn't waited for a minute.
  const watch = clock.every(1000, () => {
    if (++silence > LONGEST_SILENCE) breaker.abort(new Error(`${url} doesn't answer`));
  });
  try {
    const response = (await early?.response) || (await fetch(url, { signal: breaker.signal }));
    if (!response.ok) throw new Error(`${url} answered ${response.status}`);
    const bytes = await readAll(response, () => {
      silence = 0;
    });
    return new Response(bytes, { headers: response.headers });
  } finally {
    clock.cancel(watch);
  }
}

function takeEarly(url: string): EarlyRequest | null | undefined {
  if (!earlyFiles) return null;
  const { href } = new URL(url, location.href);
  const early = earlyFiles.get(href);
  earlyFiles.delete(href);
  return early;
}

async function readAll({ body }: Response, progress: () => void): Promise<Uint8Array<ArrayBuffer>> {
  const parts: Uint8Array[] = [];
  const reader = body!.getReader();
  for (let part = await reader.read(); !part.done; part = await reader.read()) {
    progress();
    parts.push(part.value);
  }
  const whole = new Uint8Array(parts.reduce((sum, { length }) => sum + length, 0));
  let start = 0;
  for (const part of parts) {
    whole.set(part, start);
    start += part.length;
  }
  return whole;
}
