import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { clock, loop } from "../time";
import { download } from ".";

/** A server that sends these parts of a file, one every ten seconds, and then ends the file or falls silent. */
function serve(parts: string[], ends: boolean): void {
  vi.stubGlobal("fetch", async (_: string, { signal }: { signal: AbortSignal }) => {
    const body = new ReadableStream({
      async start(controller) {
        signal.addEventListener("abort", () => controller.error(signal.reason));
        for (const part of parts) {
          await clock.sleep(10_000);
          controller.enqueue(new TextEncoder().encode(part));
        }
        if (ends) controller.close();
      },
    });
    return new Response(body);
  });
}

beforeEach(() => {
  clock.patience = 5;
});

afterEach(() => {
  clock.patience = Infinity;
  vi.unstubAllGlobals();
});

it("isn't given up while a download before it still gets bytes", async () => {
  serve(["one", "two"], true);
  const before = download("before.webp");
  await loop.step(1);
  vi.stubGlobal("fetch", () => before.then(() => new Response("after")));
  let text = "";
  download("after.webp").then(async (response) => {
    text = await response.text();
  });
  await loop.step(21);
  expect(text).toBe("after");
});

it.each([
  ["is complete, however slow it is", ["one ", "two ", "three"], true, 29, "one two three"],
  ["is given up if nothing arrives", [], false, 15, "stone.webp doesn't answer"],
  ["is given up if it stops in the middle", ["one"], false, 24, "stone.webp doesn't answer"],
])("a download %s", async (_, parts, ends, seconds, result) => {
  serve(parts, ends);
  let state = "pending";
  download("stone.webp")
    .then((response) => response.text())
    .catch(({ message }) => message)
    .then((text) => {
      state = text;
    });
  await loop.step(seconds);
  expect(state).toBe("pending");
  await loop.step(2);
  expect(state).toBe(result);
});
