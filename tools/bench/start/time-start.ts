import type { Browser } from "playwright-core";
import { openPhone } from "../../../tests/play/phone";

/** A typical mobile connection. */
export const LINE = { megabits: 20, latency: 30 };

interface Start {
  ms: number;
  files: number;
  /** Size of the compressed downloads until then. */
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
export async function timeStart(browser: Browser, address: string, condition: string): Promise<Start> {
  const page = await openPhone(browser, address);
  const session = await page.context().newCDPSession(page);
  const bytes = (LINE.megabits * 1e6) / 8;
  const line = { offline: false, latency: LINE.latency, downloadThroughput: bytes, uploadThroughput: bytes };
  await session.send("Network.enable");
  await session.send("Network.emulateNetworkConditions", line);
  await page.addInitScript(`performance.setResourceTimingBufferSize(5000);
    globalThis.reached = new Promise(function watch(done) {
      if (${condition}) done([performance.now(), ["navigation", "resource"].flatMap((type) =>
        performance.getEntriesByType(type).map(({ name, startTime, encodedBodySize }) =>
          ({ isSound: name.endsWith(".mp3"), startTime, size: encodedBodySize })))]);
      else requestAnimationFrame(() => watch(done));
    });`);
  await page.goto(address, { waitUntil: "commit" });
  const [ms, files] = await (await page.waitForFunction<[number, File[]]>("globalThis.reached")).jsonValue();
  await page.context().close();
  const rest = Math.min(...files.filter(({ isSound }) => isSound).map(({ startTime }) => startTime));
  const sum = (some: File[]) => some.reduce((bytes, { size }) => bytes + size, 0);
  return {
    ms,
    files: files.length,
    bytes: sum(files),
    needed: sum(files.filter(({ startTime }) => startTime < rest)),
  };
}
