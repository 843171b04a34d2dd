import { type HttpAnswer, type HttpOptions, http } from "#engine/page";

export type Query = HttpOptions["query"];

export interface Reply {
  ok: boolean;
  /** The HTTP status; negative if there was no response. */
  code: number;
  text: string;
}

export const TIME_LIMIT = 10_000;

export async function send(url: string, query?: Query, method = "GET"): Promise<Reply> {
  return toReply(url, await http.request(method, url, { query, timeLimit: TIME_LIMIT }));
}

export async function post(url: string, body: object): Promise<Reply> {
  return toReply(url, await http.post(url, body, { timeLimit: TIME_LIMIT }));
}

/** Null for a failed request, or if the response isn't valid JSON. */
export function readJson<Shape>({ ok, text }: Pick<Reply, "ok" | "text">): Partial<Shape> | null {
  return ok ? (parseOrNull(text) as Partial<Shape> | null) : null;
}

export function parseOrNull(text: unknown): unknown {
  try {
    return typeof text === "string" ? JSON.parse(text) : null;
  } catch {
    return null;
  }
}

// The query string isn't logged, since it contains login codes and player ids.
function toReply(url: string, answer: HttpAnswer): Reply {
  switch (answer.outcome) {
    case "aborted":
      return { ok: false, code: -3, text: "abort" };
    case "time-out":
      console.error(`xhr timeout: ${url}`);
      return { ok: false, code: -1, text: "timeout" };
    case "network-error":
      console.error(`xhr network error: ${url}`);
      return { ok: false, code: -2, text: "network error" };
    case "answered": {
      const ok = answer.status >= 200 && answer.status < 300;
      if (!ok) console.error(`xhr error: ${answer.status} ${url}`);
      return { ok, code: answer.status, text: answer.text };
    }
  }
}
