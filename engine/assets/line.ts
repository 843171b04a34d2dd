/** In seconds. */
const LONGEST_SILENCE = 15;
/** Phones change from Wi-Fi to the mobile network within some seconds, and all connections break then. */
const MOST_REPEATS = 5;
const REPEAT_MS = 1000;
/** More than a page needs to restart. */
const RESTART_MS = 5000;
/** How often the page may ask for a new release, and how often it may restart for one, in milliseconds. */
const [ASK_MS, AGAIN_MS] = [10_000, 60_000];

interface Request {
  /** The seconds in which nothing has arrived. */
  silence: number;
  giveUp(): void;
}

export interface RequestOptions {
  /**
   * Whether the game can go on without the file, as it can while that is loaded in advance. Otherwise the page restarts
   * if a new release has replaced it.
   */
  isSpare?: boolean;
  /** Whether it fails as soon as the connection breaks, because the caller tries again by itself. */
  once?: boolean;
}

/**
 * Downloads whole files. The built page opens the line before any module of the game has arrived, and the engine
 * continues to use it, so this file can't import anything.
 */
export class Line {
  /** What the page has requested before the game asked for it, by URL. */
  readonly early = new Map<string, Promise<Response>>();
  /** The engine replaces it, so that tests can control the time. */
  pause = (ms: number) => new Promise<void>((end) => setTimeout(end, ms));

  /** In the order of the requests. */
  readonly #pending = new Set<Request>();
  /** What the server didn't have. The browser may have kept its answer. */
  readonly #missing = new Set<string>();
  #leaving = Promise.resolve();
  #askedAt = 0;

  /** `release` is a text that the page contains, and that of no other release does. */
  constructor(private readonly release?: string) {}

  /** Requests files that the game will ask for. What fails is requested again when the game needs it. */
  requestEarly(urls: string[]): void {
    for (const url of urls) {
      const { href } = new URL(url, location.href);
      const file = this.#receive(href);
      this.early.set(href, file);
      file.catch(() => {
        this.early.delete(href);
        // The game may ask for it with this form of the URL.
        if (this.#missing.has(href)) this.#missing.add(url);
      });
    }
  }

  /**
   * Throws an error if the server doesn't have the file, or if nothing arrives for 15 seconds. If the connection breaks,
   * the request is repeated for some seconds.
   */
  request(url: string, options?: RequestOptions): Promise<Response> {
    const again = () => this.#receive(url, options);
    if (this.early.size === 0) return again();
    const { href } = new URL(url, location.href);
    const file = this.early.get(href);
    this.early.delete(href);
    return file?.catch(again) ?? again();
  }

  /** Must be called every second. A page that was asleep for a minute hasn't waited for a minute. */
  countSecond(): void {
    for (const request of this.#pending) if (++request.silence > LONGEST_SILENCE) request.giveUp();
  }

  async #receive(url: string, { isSpare, once }: RequestOptions = {}): Promise<Response> {
    const breaker = new AbortController();
    const { signal } = breaker;
    const request = { silence: 0, giveUp: () => breaker.abort(new Error(`${url} doesn't answer`)) };
    this.#pending.add(request);
    const attempt = async (repeats: number): Promise<Response> => {
      try {
        const cache = this.#missing.has(url) ? "reload" : "default";
        const response = await fetch(nameIn(this.release, url), { signal, cache });
        if (isPage(response)) return new Response(null, { status: 404 });
        return response.ok ? await wholeOf(response, () => this.#hear(request)) : response;
      } catch (error) {
        const isBroken = error instanceof TypeError && !signal.aborted;
        if (!isBroken || once || repeats === MOST_REPEATS) throw error;
      }
      await this.pause(REPEAT_MS);
      return attempt(repeats + 1);
    };
    try {
      const response = await attempt(0);
      if (response.ok) return response;
      this.#missing.add(url);
      const isForeign = response.type === "cors";
      if (!isForeign && !isSpare) await this.#leaveOldRelease(signal).catch(() => {});
      throw new Error(`${url} answered ${response.status}`);
    } finally {
      this.#pending.delete(request);
    }
  }

  /** Browsers download only some files at once, so a request also waits for those before it. */
  #hear(active: Request): void {
    const requests = [...this.#pending];
    for (const request of requests.slice(requests.indexOf(active))) request.silence = 0;
  }

  /**
   * If a new release has replaced the files of this page on the server, only a new page can go on. Some servers still send
   * the old one for a while, so the page may restart again after a minute.
   */
  async #leaveOldRelease(signal: AbortSignal): Promise<void> {
    const { release } = this;
    const now = Date.now();
    if (release && now - this.#askedAt > ASK_MS && now - Number(sessionStorage.getItem(release)) > AGAIN_MS) {
      this.#askedAt = now;
      this.#leaving = restartUnless(release, signal);
    }
    await this.#leaving;
  }
}

/**
 * The URL of a file in a release. The names of lists of files contain the release, since the list of another one, from a
 * cache or an old server, would name files that are gone.
 */
export const nameIn = (release: string | undefined, url: string): string =>
  release ? url.replace(/(catalog|letters)(?=\.json$)/, `$&-${release}`) : url;

/** Restarts the page as soon as the server answers. Without it, the browser's error page would replace the game. */
export async function restartPage(): Promise<void> {
  while (!(await canReload())) await new Promise((done) => setTimeout(done, REPEAT_MS));
  location.reload();
}

async function canReload(): Promise<boolean> {
  const breaker = new AbortController();
  const limit = setTimeout(() => breaker.abort(), LONGEST_SILENCE * 1000);
  try {
    return (await fetch(location.href, { cache: "no-cache", signal: breaker.signal })).ok;
  } catch {
    return false;
  } finally {
    clearTimeout(limit);
  }
}

/** Restarts the page if the server has that of another release. */
async function restartUnless(release: string, signal: AbortSignal): Promise<void> {
  // "no-cache" would return the old page if both releases have the same date.
  const page = await (await fetch(location.href, { signal, cache: "reload" })).text();
  // Without "earlyLine" it isn't the game's, but an error message or the login page of a network.
  if (page.includes(release) || !page.includes("earlyLine")) return;
  sessionStorage.setItem(release, `${Date.now()}`);
  location.reload();
  // Until then, nobody should hear that the file is missing.
  await new Promise((done) => setTimeout(done, RESTART_MS));
}

/** Some servers send a page if they don't have a file. Foreign ones may call anything a page. */
const isPage = ({ ok, type, headers }: Response) =>
  ok && type !== "cors" && headers.get("content-type")?.startsWith("text/html");

async function wholeOf({ body, headers }: Response, progress: () => void): Promise<Response> {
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
  return new Response(whole, { headers });
}
