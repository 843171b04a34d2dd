import { createServer } from "node:http";
import type { AddressInfo } from "node:net";
import { expect, it, onTestFinished, vi } from "vitest";
import { loop } from "../time";
import { http, MemoryStore, page, parseQuery, storage } from ".";

it("reads the values of an address, keeps a malformed escape as it is, and skips a lone word", () => {
  const address = "/game/?a=%E7%8E%89&b=100%&c=x=y&d&e=&a%62=?#f=1";
  expect(parseQuery(address)).toEqual({ a: "玉", b: "100%", c: "x=y", e: "", ab: "?" });
  expect(parseQuery("/game/#?a=1")).toEqual({});
});

it.each([
  ["iPhone; CPU iPhone OS 17_0 like Mac OS X", 5, "MOBILE_BROWSER", true],
  // An iPad. Its progress is stored by the id.
  ["Macintosh; Intel Mac OS X 10_15_7", 5, "DESKTOP_BROWSER", true],
  ["Macintosh; Intel Mac OS X 10_15_7", 0, "DESKTOP_BROWSER", false],
  ["Windows NT 10.0; Win64; x64", 10, "DESKTOP_BROWSER", false],
])("a browser on %s with %i touch points is a %s", async (userAgent, maxTouchPoints, id, isMobile) => {
  vi.stubGlobal("navigator", { userAgent, maxTouchPoints });
  onTestFinished(() => void vi.unstubAllGlobals());
  vi.resetModules();
  expect((await import("./host")).host).toMatchObject({ id, isMobile });
});

it("reports a full store, and logs it once", () => {
  const logged = vi.spyOn(console, "error").mockImplementation(() => {});
  const setItem = () => {
    throw new Error("full");
  };
  storage.use(Object.assign(new MemoryStore({ gold: "1" }), { setItem }));
  expect([storage.set("gold", "2"), storage.set("gold", "3"), storage.get("gold")]).toEqual([false, false, "1"]);
  expect(logged).toHaveBeenCalledTimes(1);
});

it("distinguishes the results of a request", async () => {
  const server = createServer((request, response) => {
    if (request.url === "/broken") request.destroy();
    else if (request.url !== "/silent") response.writeHead(404).end(request.url);
  });
  await new Promise<void>((listening) => server.listen(0, "127.0.0.1", listening));
  onTestFinished(() => server.close().closeAllConnections());
  const base = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
  const answer = await http.get(`${base}/echo`, { query: { b: "x&y", a: 1 } });
  expect(answer).toMatchObject({ outcome: "answered", status: 404, text: "/echo?b=x%26y&a=1" });
  expect(await http.post(`${base}/broken`, {})).toEqual({ outcome: "network-error" });
  const breaker = new AbortController();
  const waiting = [
    http.get(`${base}/silent`, { timeLimit: 500 }),
    http.get(`${base}/silent`, { signal: breaker.signal }),
  ];
  await loop.step(1);
  breaker.abort();
  expect(await Promise.all(waiting)).toEqual([{ outcome: "time-out" }, { outcome: "aborted" }]);
});

it("tells once what the browser and the host both report", () => {
  const told: string[] = [];
  for (const type of ["shown", "hidden"] as const) page.on(type, () => told.push(type));
  for (const isHidden of [true, true, false, false]) page.report(isHidden);
  expect(told).toEqual(["hidden", "shown"]);
});
