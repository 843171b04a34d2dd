import { clock } from "../time";
import { firstScreen } from "./first-screen";

interface EarlyRequest {
  /** Null if the request has failed. */
  response: Promise<Response | null>;
  breaker: AbortController;
}

/** Files that the built page requests before any module is loaded, by URL. An entry is null until then. */
const { earlyFiles } = globalThis as { earlyFiles?: Map<string, EarlyRequest | null> };

/** In seconds. */
const LONGEST_SILENCE = 15;

interface Pending {
  /** The seconds in which nothing has arrived. */
  silence: number;
}

/** In the order of the requests. */
const pending = new Set<Pending>();

/**
 * Throws an error if the server doesn't have the file, or if nothing arrives for 15 seconds. The whole file has arrived
 * when this resolves.
 */
export function download(url: string): Promise<Response> {
  return firstScreen.note(clock.waitFor(receive(url)));
}

async function receive(url: string): Promise<Response> {
  const early = takeEarly(url);
  const breaker = early?.breaker ?? new AbortController();
  const own = { silence: 0 };
  pending.add(own);
  // Seconds are counted, because a page that was asleep for a minute hasn't waited for a minute.
  const watch = clock.every(1000, () => {
    if (++own.silence > LONGEST_SILENCE) breaker.abort(new Error(`${url} doesn't answer`));
  });
  try {
    const response = (await early?.response) || (await fetch(url, { signal: breaker.signal }));
    if (!response.ok) throw new Error(`${url} answered ${response.status}`);
    return new Response(await readAll(response, () => hear(own)), { headers: response.headers });
  } finally {
    clock.cancel(watch);
    pending.delete(own);
  }
}

/** Browsers download only some files at once, so a request also waits for those before it. */
function hear(active: Pending): void {
  const requests = [...pending];
  for (const request of requests.slice(requests.indexOf(active))) request.silence = 0;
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
