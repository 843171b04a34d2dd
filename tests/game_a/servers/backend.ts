import { vi } from "vitest";

export interface BackendRequest {
  path: string;
  query: Record<string, string>;
  // biome-ignore lint/suspicious/noExplicitAny: each route knows its own body
  body: any;
}

/** A number is a status without a body, a text is sent as it is, the rest as JSON. */
type Route = (request: BackendRequest) => unknown;

/** Stands in for every HTTP server, in Node.js. A path without a route is a network failure. Returns what was asked. */
export function standInBackend(routes: Record<string, Route>): BackendRequest[] {
  const requests: BackendRequest[] = [];
  vi.stubGlobal("fetch", async (address: string, { body, signal }: RequestInit) => {
    const { pathname, searchParams } = new URL(address, "http://page.test");
    const request = { path: pathname, query: Object.fromEntries(searchParams), body: body && JSON.parse(`${body}`) };
    requests.push(request);
    const aborted = new Promise((_, fail) => signal?.addEventListener("abort", fail));
    const answer = await Promise.race([routes[pathname](request), aborted]);
    if (typeof answer === "number") return new Response(null, { status: answer });
    return new Response(typeof answer === "string" ? answer : JSON.stringify(answer));
  });
  return requests;
}
