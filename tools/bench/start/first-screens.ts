import { cpSync, mkdtempSync, rmSync, writeFileSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import type { Browser } from "playwright-core";
import { buildSite, serve } from "#tools/site";
import { builtGames } from "../../commands/builds";
import { makeArt } from "../../commands/run";
import { FIRST_SCREENS, type FirstScreen } from "../../first-screens";
import { games } from "../../project";
import { LINE, SLOW_LINE, timeStart } from "./time-start";

/** Relative to the time of the bare page. */
const LIMIT = 1.5;
/** For the first sign of the game on a slow line. */
const LONGEST_EMPTY = 2000;
const ROUNDS = 5;
const barePage = (space: boolean) => `tools/bench/start/${space ? "space" : "flat"}.html`;

/**
 * Compares the start of each game with that of a minimal page, which downloads as much data and starts the same
 * renderers. On a slow line, it measures when the game shows its first sign, and when it can be played.
 */
export async function firstScreens(browser: Browser, only?: string): Promise<{ passed: boolean; figures: object }> {
  const chosen = only ? [only] : games();
  await makeArt();
  const folder = mkdtempSync(join(tmpdir(), "start-"));
  cpSync(await builtGames("test"), folder, { recursive: true });
  await buildSite(join(folder, "bare"), { pages: [barePage(false), barePage(true)], withDriver: false });
  const site = await serve(folder);

  async function measure(game: string, { element, fixedWait, space }: FirstScreen) {
    const startGame = (line = LINE) =>
      timeStart(browser, `${site.address}${game}/`, `globalThis.driver?.find("${element}")?.visible`, line);
    const startBare = () => timeStart(browser, `${site.address}bare/${barePage(space)}`, "globalThis.isReady");
    const { files, bytes, needed } = await startGame();
    writeFileSync(join(folder, "filler"), "");
    writeFileSync(join(folder, "filler"), Buffer.alloc(Math.max(0, bytes - (await startBare()).bytes)));
    let [gameMs, bareMs] = [Infinity, Infinity];
    for (let round = 0; round < ROUNDS; round++) {
      gameMs = Math.min(gameMs, (await startGame()).ms - fixedWait * 1000);
      bareMs = Math.min(bareMs, (await startBare()).ms);
    }
    const [megabytes, ratio] = [needed / 2 ** 20, gameMs / bareMs];
    console.log(
      `${game}: ${megabytes.toFixed(2)} MB, with what follows ${(bytes / 2 ** 20).toFixed(2)} MB in ${files} files;`,
      `playable after ${gameMs.toFixed(0)} ms, ${ratio.toFixed(2)} times the bare page's ${bareMs.toFixed(0)}`,
    );
    const slow = await startGame(SLOW_LINE);
    console.log(
      `  on a slow line of ${SLOW_LINE.megabits} Mbit/s with ${SLOW_LINE.latency} ms of latency:`,
      `the first sign after ${seconds(slow.firstSignMs)}, playable after ${seconds(slow.ms)}`,
    );
    return { megabytes, gameMs, bareMs, ratio, slowSignMs: slow.firstSignMs, slowMs: slow.ms };
  }

  console.log(`On a line of ${LINE.megabits} Mbit/s with ${LINE.latency} ms of latency, the best of ${ROUNDS} starts:`);
  const figures: Record<string, Awaited<ReturnType<typeof measure>>> = {};
  try {
    for (const game of chosen) {
      if (FIRST_SCREENS[game]) figures[game] = await measure(game, FIRST_SCREENS[game]);
      else console.error(`${game}: not measured, since tools/first-screens.ts doesn't tell when it is playable`);
    }
  } finally {
    site.close();
    rmSync(folder, { recursive: true });
  }
  const passed = chosen.every(
    (game) =>
      figures[game]?.megabytes <= FIRST_SCREENS[game].megabytes &&
      figures[game].ratio <= LIMIT &&
      figures[game].slowSignMs <= LONGEST_EMPTY,
  );
  return { passed, figures: { ...figures, limit: LIMIT } };
}

const seconds = (ms: number) => `${(ms / 1000).toFixed(1)} s`;
