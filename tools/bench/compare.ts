import { mkdtempSync, rmSync, writeFileSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import type { Browser, Frame, Page } from "playwright-core";
import { buildSite, serve } from "#tools/site";
import { Album } from "../../tests/play/album";
import { ROOT } from "../project";
import { copyMade } from "../site/made-files";
import type { Runner } from "./page";

declare const runner: Promise<Runner>;

const PAGE = "tools/bench/page.html";
/** Used if a benchmark doesn't define a limit. */
const USUAL_LIMIT = 1.2;
const WARMING_FRAMES = 300;
const FRAMES = 720;
// Script time doesn't depend on the resolution, but the time between frames does.
const SCREEN = { width: 375, height: 667 };

/**
 * Measures the frames of two implementations alternately, so that other load on the machine affects both equally. Both
 * run in one page and so on one thread, since separate processes are never equally fast.
 */
export async function compare(browser: Browser, name: string, sides: string[]) {
  const { LIMIT = USUAL_LIMIT, GAME, IS_HEAVY } = await import(join(import.meta.dirname, name, "picture.ts"));
  const frames = await openSides(browser, name, sides, GAME);
  if (IS_HEAVY) for (const frame of frames) await frame.evaluate(async () => (await runner).skipRasterization());
  await timeByTurns(frames[0].page(), WARMING_FRAMES);
  const times = await timeByTurns(frames[0].page(), FRAMES);
  const [bareMs, engineMs] = times.map(typical);
  const ratio = engineMs / bareMs;

  const album = new Album(join(ROOT, "shots/bench", name), false);
  for (const [side, frame] of frames.entries()) {
    const { draws, triangles } = await frame.evaluate(async () => (await runner).load());
    album.add(sides[side], await (await frame.frameElement()).screenshot());
    console.log(`  ${typical(times[side]).toFixed(3)} ms of script a frame, ${draws} draws, ${triangles} triangles`);
  }
  await album.writeSheet();
  console.log(`The ${sides[1]} side takes ${ratio.toFixed(2)} times as long as the bare side; the limit is ${LIMIT}.`);
  return { passed: ratio <= LIMIT, figures: { bareMs, engineMs, ratio, limit: LIMIT } };
}

/** Each side is built separately, as it would be for a release. */
async function openSides(browser: Browser, name: string, sides: string[], game?: string): Promise<Frame[]> {
  const folder = mkdtempSync(join(tmpdir(), "bench-"));
  const site = await serve(folder);
  try {
    writeFileSync(join(folder, "index.html"), '<!doctype html><body style="margin: 0; display: flex">');
    if (game) copyMade(game, folder);
    const page = await browser.newPage({ viewport: { ...SCREEN, width: 2 * SCREEN.width }, deviceScaleFactor: 1 });
    page.on("console", (message) => message.type() === "error" && console.error(message.text()));
    await page.goto(site.address);
    for (const [index, side] of sides.entries()) {
      const alias = { "bench-side": join(import.meta.dirname, name, `${side}.ts`) };
      await buildSite(join(folder, `${index}`), { pages: [PAGE], withDriver: false }, { resolve: { alias } });
      await addFrame(page, `${index}/${PAGE}`);
    }
    return page.mainFrame().childFrames();
  } finally {
    site.close();
    rmSync(folder, { recursive: true });
  }
}

/** Each side starts with an empty store. */
async function addFrame(page: Page, src: string): Promise<void> {
  await page.evaluate(
    (frame) =>
      new Promise((onload) => {
        localStorage.clear();
        document.body.append(Object.assign(document.createElement("iframe"), frame, { onload, style: "border: 0" }));
      }),
    { src, ...SCREEN },
  );
  await page
    .frames()
    .at(-1)!
    .evaluate(async () => (await runner).time(1));
}

/** Returns the times of each side's frames. The order alternates, so that neither always runs after the other. */
function timeByTurns(page: Page, count: number): Promise<number[][]> {
  return page.evaluate(async (count) => {
    const runners = await Promise.all([0, 1].map((side) => (frames[side] as unknown as { runner: Runner }).runner));
    const times: number[][] = [[], []];
    for (let turn = 0; turn < count; turn++)
      for (const side of turn % 2 ? [0, 1] : [1, 0]) times[side].push(...(await runners[side].time(1)));
    return times;
  }, count);
}

/**
 * The mean of the middle half of the values. It ignores outliers like a median, but has a better resolution than the
 * page's timer.
 */
function typical(values: number[]): number {
  const quarter = values.length >> 2;
  const middle = values.toSorted((a, b) => a - b).slice(quarter, values.length - quarter);
  return middle.reduce((sum, value) => sum + value) / middle.length;
}
