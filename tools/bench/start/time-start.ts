import type { Browser } from "playwright-core";
import { openPhone } from "../../../tests/play/phone";

interface Line {
  megabits: number;
  latency: number;
}

/** A typical mobile connection. */
export const LINE: Line = { megabits: 20, latency: 30 };
/** A connection in a train or a village. */
export const SLOW_LINE: Line = { megabits: 0.4, latency: 150 };

interface Start {
  ms: number;
  /** When the page showed its first text or picture. */
  firstSignMs: number;
  files: number;
  /** Size of the compressed downloads until then, without what came from the browser's cache. */
  bytes: number;
  /** Of these, what the first screen needed. Sounds wait for it, so what was asked for after the first one is more. */
  needed: number;
}

interface File {
  isSound: boolean;
  startTime: number;
  size: number;
}

/** Opens a page with an empty cache in real time, and measures the time until `condition` first holds in a frame. */
export async function timeStart(browser: Browser, address: string, condition: string, line = LINE): Promise<Start> {
  const page = await openPhone(browser, address);
  const session = await page.context().newCDPSession(page);
  const bytes = (line.megabits * 1e6) / 8;
  const throughput = { downloadThroughput: bytes, uploadThroughput: bytes };
  await session.send("Network.enable");
  await session.send("Network.emulateNetworkConditions", { offline: false, latency: line.latency, ...throughput });
  await page.addInitScript(`performance.setResourceTimingBufferSize(5000);
    const firstSign = () => performance.getEntriesByName("first-contentful-paint")[0]?.startTime ?? Infinity;
    globalThis.reached = new Promise(function watch(done) {
      if (${condition}) done([performance.now(), firstSign(), ["navigation", "resource"].flatMap((type) =>
        performance.getEntriesByType(type).map(({ name, startTime, encodedBodySize, transferSize }) =>
          ({ isSound: name.endsWith(".mp3"), startTime, size: transferSize && encodedBodySize })))]);
      else requestAnimationFrame(() => watch(done));
    });`);
  await page.goto(address, { waitUntil: "commit" });
  const reached = await page.waitForFunction<[number, number, File[]]>("globalThis.reached");
  const [ms, firstSignMs, files] = await reached.jsonValue();
  await page.context().close();
  const rest = Math.min(...files.filter(({ isSound }) => isSound).map(({ startTime }) => startTime));
  const sum = (some: File[]) => some.reduce((bytes, { size }) => bytes + size, 0);
  return {
    ms,
    firstSignMs,
    files: files.length,
    bytes: sum(files),
    needed: sum(files.filter(({ startTime }) => startTime < rest)),
  };
}
