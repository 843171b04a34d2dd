import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { Line, restartPage } from "./line";

const PAGE = "http://game.test/game_b/";
const reload = vi.fn();

/**
 * The answers of the server by URL, in their order. The last one is repeated. The browser keeps whole files. When it asks
 * whether they are current, the server says yes, as it may if two releases have the same date.
 */
function serve(answers: Record<string, (() => Response)[]>): void {
  const kept = new Map<string, Response>();
  vi.stubGlobal("fetch", async (url: string, { cache = "default" }: RequestInit) => {
    const path = new URL(url, PAGE).href.replace(PAGE, "");
    const left = answers[path];
    const answer = (cache !== "reload" && kept.get(path)) || (left.length > 1 ? left.shift()! : left[0])();
    if (answer.headers.has("content-type")) kept.set(path, answer);
    return answer;
  });
}

const gone = () => new Response(null, { status: 404 });
const pageInstead = () => new Response("home", { headers: { "content-type": "text/html" } });
const broken = () => new Response(new ReadableStream({ start: (file) => file.error(new TypeError("network error")) }));
const refused = () => {
  throw new TypeError("Failed to fetch");
};
const settle = () => new Promise<void>((done) => setTimeout(done));

beforeEach(() => {
  const marks = new Map<string, string>();
  vi.stubGlobal("location", { href: PAGE, reload });
  vi.stubGlobal("sessionStorage", { getItem: (key: string) => marks.get(key) ?? null, setItem: marks.set.bind(marks) });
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
  serve({ "stone.webp": [pageInstead, () => new Response("stone")] });
  const line = new Line();
  line.requestEarly(["stone.webp"]);
  if (moment === "before") await settle();
  expect(await (await line.request("stone.webp")).text()).toBe("stone");
});

it("requests a file again if the server has sent a page instead, but not if a foreign one calls it a page", async () => {
  const foreign = () => Object.defineProperty(pageInstead(), "type", { value: "cors" });
  serve({ "stone.webp": [pageInstead, () => new Response("stone")], "prices.php": [foreign] });
  const line = new Line();
  await expect(line.request("stone.webp")).rejects.toThrow("stone.webp answered 404");
  expect(await (await line.request("stone.webp")).text()).toBe("stone");
  expect(await (await line.request("prices.php")).text()).toBe("home");
});

it("restarts the page if a new release has replaced its files, and a minute later if the server still had the old page", async () => {
  const pages = ["earlyLine, release 1", "earlyLine, release 2"].map((page) => () => new Response(page));
  serve({ "": pages, "bag.js": [gone, pageInstead] });
  await fetch(PAGE, {});
  vi.useFakeTimers();
  for (const restarts of [1, 1, 2]) {
    // Each page has its own line.
    new Line("release 1").request("bag.js").catch(() => {});
    await vi.advanceTimersByTimeAsync(31_000);
    expect(reload).toHaveBeenCalledTimes(restarts);
  }
  vi.useRealTimers();
});

it("asks only once for a new release if many files are missing", async () => {
  const page = vi.fn(() => new Response("release 1"));
  serve({ "": [page], "bag.js": [gone], "stone.webp": [gone] });
  const line = new Line("release 1");
  await Promise.allSettled(["bag.js", "stone.webp", "stone.webp"].map((file) => line.request(file)));
  expect(page).toHaveBeenCalledOnce();
});

it.each([
  ["the release never had it", "earlyLine, release 1", false],
  ["the game can go on without it", "earlyLine, release 2", true],
  ["the network wants a login", "login", false],
])("doesn't restart the page for a missing file if %s", async (_, page, isSpare) => {
  serve({ "": [() => new Response(page)], "bell.mp3": [gone] });
  await expect(new Line("release 1").request("bell.mp3", { isSpare })).rejects.toThrow("bell.mp3 answered 404");
  expect(reload).not.toHaveBeenCalled();
});

it("restarts the page only when the server answers, since an error page would replace the game", async () => {
  serve({ "": [refused, () => new Response(null, { status: 502 }), () => new Response("game")] });
  vi.useFakeTimers();
  restartPage();
  await vi.advanceTimersByTimeAsync(1500);
  expect(reload).not.toHaveBeenCalled();
  await vi.advanceTimersByTimeAsync(1000);
  expect(reload).toHaveBeenCalledOnce();
  vi.useRealTimers();
});
