import { clock } from "../time";

export interface HttpOptions {
  /** Values are encoded. The order of the fields is kept. */
  query?: Record<string, string | number | boolean | null | undefined>;
  headers?: Record<string, string>;
  /** In milliseconds. */
  timeLimit?: number;
  signal?: AbortSignal;
}

export type HttpAnswer =
  | { outcome: "answered"; status: number; text: string; headers: Headers }
  | { outcome: "time-out" | "network-error" | "aborted" };

/**
 * Each request resolves exactly once and never throws an error. `loop.step` waits for requests to the page's own
 * server.
 */
export const http = {
  get(address: string, options: HttpOptions = {}): Promise<HttpAnswer> {
    return send(address, { headers: options.headers }, options);
  },

  /** A request with any method, without a body. */
  request(method: string, address: string, options: HttpOptions = {}): Promise<HttpAnswer> {
    return send(address, { method, headers: options.headers }, options);
  },

  /** A body that isn't a string is sent as JSON. */
  post(address: string, body: unknown, options: HttpOptions = {}): Promise<HttpAnswer> {
    const headers = { "Content-Type": "application/json", ...options.headers };
    const text = typeof body === "string" ? body : JSON.stringify(body);
    return send(address, { method: "POST", headers, body: text }, options);
  },
};

function send(address: string, request: RequestInit, options: HttpOptions): Promise<HttpAnswer> {
  const answer = ask(address, request, options);
  return isOwnSite(address) ? clock.waitFor(answer) : answer;
}

function isOwnSite(address: string): boolean {
  const { location } = globalThis;
  return !!location && new URL(address, location.href).origin === location.origin;
}

async function ask(address: string, request: RequestInit, options: HttpOptions): Promise<HttpAnswer> {
  const { query = {}, timeLimit, signal } = options;
  if (signal?.aborted) return { outcome: "aborted" };
  const breaker = new AbortController();
  const abort = () => breaker.abort();
  const limit = clock.after(timeLimit, abort);
  signal?.addEventListener("abort", abort);
  try {
    const response = await fetch(withQuery(address, query), { ...request, signal: breaker.signal });
    return { outcome: "answered", status: response.status, text: await response.text(), headers: response.headers };
  } catch {
    if (signal?.aborted) return { outcome: "aborted" };
    return { outcome: breaker.signal.aborted ? "time-out" : "network-error" };
  } finally {
    clock.cancel(limit);
    signal?.removeEventListener("abort", abort);
  }
}

function withQuery(address: string, query: NonNullable<HttpOptions["query"]>): string {
  const fields = Object.entries(query).filter(([, value]) => value !== undefined);
  if (fields.length === 0) return address;
  const encoded = fields.map(([name, value]) => `${encodeURIComponent(name)}=${encodeURIComponent(String(value))}`);
  return address + (address.includes("?") ? "&" : "?") + encoded.join("&");
}
