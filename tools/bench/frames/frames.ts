import { join } from "node:path";
import type { Browser } from "playwright-core";
import type { Driver } from "#tools/driver";
import { serve } from "#tools/site";
import { Album } from "../../../tests/play/album";
import { Game } from "../../../tests/play/game";
import { Target } from "../../../tests/play/target";
import { builtGames } from "../../commands/builds";
import { makeArt } from "../../commands/run";
import { FIRST_SCREENS } from "../../first-screens";
import { ROOT } from "../../project";
import { SCREENS } from "./screens";

declare const driver: Driver;

const ROUNDS = 5;
/** Density 1, since the software renderer would take too long for more pixels. */
const PHONE = { size: "375x667", density: 1 };
/** All others are compared with this screen, which is cheap to draw. */
const REFERENCE = "game_a";

/**
 * Measures how many frames per second each screen displays in real time, drawing included. The screens take turns, so
 * that other load on the machine affects all of them. Only their ratios can be compared between runs.
 */
export async function frames(browser: Browser): Promise<{ figures: { fps: Record<string, number> } }> {
  await makeArt();
  const site = await serve(await builtGames("test"));
  const album = new Album(join(ROOT, "shots/bench/frames"), false);
  try {
    const pages = new Map<string, Game>();
    for (const [name, { game, options, reach }] of Object.entries(SCREENS)) {
      const page = await Game.open(browser, site, new Target(game), { ...PHONE, ...options }, album);
      await page.until(FIRST_SCREENS[game].element);
      await page.step(1);
      await reach?.(page);
      await page.step(1);
      album.add(name, await page.picture());
      pages.set(name, page);
    }
    const rounds: Record<string, number>[] = [];
    for (let round = 0; round < ROUNDS; round++) {
      const rates: Record<string, number> = {};
      for (const [name, page] of pages) {
        // The first frames are slower.
        await page.page.evaluate(countFrames, 0.5);
        rates[name] = await page.page.evaluate(countFrames, 2);
        await page.step(0);
      }
      rounds.push(rates);
    }
    const fps: Record<string, number> = {};
    for (const name of pages.keys()) {
      fps[name] = median(rounds.map((rates) => rates[name]));
      const ratio = median(rounds.map((rates) => rates[name] / rates[REFERENCE]));
      console.log(
        `${name.padEnd(18)} ${fps[name].toFixed(1).padStart(5)} frames/s, ${ratio.toFixed(2)} of ${REFERENCE}'s`,
      );
    }
    return { figures: { fps } };
  } finally {
    await album.writeSheet();
    site.close();
  }
}

/** Runs in the page: returns the number of frames per second. */
async function countFrames(seconds: number): Promise<number> {
  driver.skipDraws("none");
  driver.run();
  const start = performance.now();
  let count = 0;
  for (; performance.now() - start < seconds * 1000; count++) await new Promise(requestAnimationFrame);
  return (count * 1000) / (performance.now() - start);
}

function median(values: number[]): number {
  return values.toSorted((a, b) => a - b)[values.length >> 1];
}
