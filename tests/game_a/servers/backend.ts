import { vi } from "vitest";

export interface BackendRequest {
  path: string;
  query: Record<string, string>;
  // biome-ignore lint/suspicious/noExplicitAny: each route knows its own body
  body: any;
}

/** If it returns a number, that is the status without a body. Texts are sent as they are, everything else as JSON. */
type Route = (request: BackendRequest) => unknown;

/** Replaces all HTTP servers in Node.js. Paths without a route fail like a network error. Returns the requests. */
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
