import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { Line } from "./line";

const PAGE = "http://game.test/game_b/";
const reload = vi.fn();

/** The answers of the server by URL, in their order. The last one is repeated. */
function serve(answers: Record<string, (() => Response)[]>): void {
  vi.stubGlobal("fetch", async (url: string) => {
    const left = answers[new URL(url, PAGE).href.replace(PAGE, "")];
    return (left.length > 1 ? left.shift()! : left[0])();
  });
}

const gone = () => new Response(null, { status: 404 });
const broken = () => new Response(new ReadableStream({ start: (file) => file.error(new TypeError("network error")) }));
const refused = () => {
  throw new TypeError("Failed to fetch");
};
const settle = () => new Promise<void>((done) => setTimeout(done));

beforeEach(() => {
  const marks = new Map<string, string>();
  vi.stubGlobal("location", { href: PAGE, reload });
  vi.stubGlobal("sessionStorage", { getItem: (key: string) => marks.get(key), setItem: marks.set.bind(marks) });
});

afterEach(() => {
  vi.unstubAllGlobals();
  reload.mockClear();
});

it.each([
  ["comes back after some seconds", [broken, refused, refused, () => new Response("stone")], "stone"],
  ["doesn't come back", [refused], "Failed to fetch"],
])("repeats a request each second if the connection breaks and %s", async (_, answers, result) => {
  serve({ "stone.webp": answers });
  const line = new Line();
  line.pause = settle;
  line.requestEarly(["stone.webp"]);
  const text = line.request("stone.webp").then((response) => response.text());
  expect(await text.catch(({ message }) => message)).toBe(result);
});

it("doesn't repeat a request if the caller tries again by itself", async () => {
  serve({ "stone.webp": [refused, () => new Response("stone")] });
  await expect(new Line().request("stone.webp", { once: true })).rejects.toThrow("Failed to fetch");
});

it.each(["before", "after"])("requests a file again that the page has lost %s the game asks for it", async (moment) => {
  serve({ "stone.webp": [gone, () => new Response("stone")] });
  const line = new Line();
  line.requestEarly(["stone.webp"]);
  if (moment === "before") await settle();
  expect(await (await line.request("stone.webp")).text()).toBe("stone");
});

it("restarts the page once if a new release has replaced its files", async () => {
  serve({ "": [() => new Response("release 2")], "bag.js": [gone] });
  const line = new Line("release 1");
  line.request("bag.js").catch(() => {});
  await vi.waitFor(() => expect(reload).toHaveBeenCalled());
  await expect(line.request("bag.js")).rejects.toThrow("bag.js answered 404");
  expect(reload).toHaveBeenCalledOnce();
});

it.each([
  ["the release never had it", "release 1", false],
  ["the game can go on without it", "release 2", true],
])("doesn't restart the page for a missing file if %s", async (_, page, isSpare) => {
  serve({ "": [() => new Response(page)], "bell.mp3": [gone] });
  await expect(new Line("release 1").request("bell.mp3", { isSpare })).rejects.toThrow("bell.mp3 answered 404");
  expect(reload).not.toHaveBeenCalled();
});
