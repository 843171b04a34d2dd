/*
 * Sends a request and turns its outcome into one value for a callback. A timer and the response
 * compete to call `answer`, and the first to do so aborts the controller, which doubles as the
 * mark that the request is finished. A caller's abort sets the same mark, so later results are
 * dropped.
 */
import { type HttpAnswer, http } from "#engine/page";
import { clock } from "#engine/time";

/** Milliseconds. */
const MAX_WAIT = 5000;
const REQUEST_LIMIT = 6000;

type Fields = Record<string, string | number | boolean>;

export class HttpHelper {
  /** Calls `callback` once, with the parsed JSON or false. Aborting the result prevents the call. */
  static sendRequest(
    method: "GET" | "POST",
    url: string,
    callback: (answer: unknown) => unknown,
    params: Fields = {},
    body?: string,
    headers: Fields = {},
  ): AbortController {
    const request = new AbortController();
    const answer = (result: unknown) => {
      clock.cancel(limit);
      if (request.signal.aborted) return;
      // Must come before the callback and after the check above, or a later result would be
      // delivered too.
      request.abort();
      callback(result);
    };
    const limit = clock.after(MAX_WAIT, () => answer(false));
    const texts = Object.fromEntries(Object.entries(headers).map(([name, value]) => [name, String(value)]));
    const options = { query: params, headers: texts, timeLimit: REQUEST_LIMIT, signal: request.signal };
    const sent = body === undefined ? http.request(method, url, options) : http.post(url, body, options);
    sent.then((response) => {
      const result = resultOf(response);
      if (result !== undefined) answer(result);
    });
    return request;
  }
}

/** Undefined for an HTTP error; the request then fails by its time limit. */
function resultOf(response: HttpAnswer): unknown {
  if (response.outcome !== "answered") return false;
  if (response.status < 200 || response.status > 299) return undefined;
  try {
    // An empty body gives `{}`, which `loadConfig` rejects because it isn't an array.
    return response.text ? JSON.parse(response.text) : {};
  } catch {
    return false;
  }
}
