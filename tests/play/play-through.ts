import { basename, join } from "node:path";
import type { Browser } from "playwright-core";
import { afterAll, expect, test } from "vitest";
import type { Site } from "#tools/site";
import { openBrowser } from "../../tools/chromium";
import { Album } from "./album";
import { Game, type PlayOptions } from "./game";
import { Target } from "./target";

type Script = (game: Game) => Promise<void>;

/** How `npm run shot` asks for pictures. */
export interface ShotOrder {
  folder: string;
  timed: boolean;
  /** They go before those of the script. */
  options: PlayOptions;
}

const order: ShotOrder | undefined = process.env.PLAY_SHOTS ? JSON.parse(process.env.PLAY_SHOTS) : undefined;
const sites = new Map<string, Site>();
let browser: Browser | undefined;
let album: Album | undefined;

afterAll(async () => {
  await album?.writeSheet();
  await browser?.close();
  for (const site of sites.values()) site.close();
});

/** A test that plays "game_a", or a tile, in a new page. Errors of the page and a blown frame budget fail it too. */
export function playThrough(target: string, title: string, script: Script): void;
export function playThrough(target: string, title: string, options: PlayOptions, script: Script): void;
export function playThrough(target: string, title: string, ...rest: [Script] | [PlayOptions, Script]): void {
  const [options, script] = rest.length === 1 ? [{}, rest[0]] : rest;
  test(title, async ({ task }) => {
    album ??= order && new Album(join(order.folder, basename(task.file.name).split(".")[0]), order.timed);
    const game = await open(new Target(target), options);
    try {
      await script(game);
    } catch (error) {
      album?.add("failed", await game.picture());
      throw error;
    } finally {
      await game.page.context().close();
      expect.soft([...new Set(game.faults)], "errors of the page, and frames over the budget").toEqual([]);
    }
  });
}

async function open(target: Target, options: PlayOptions): Promise<Game> {
  const site = sites.get(target.page) ?? (await target.serve());
  sites.set(target.page, site);
  browser ??= await openBrowser();
  const query = [options.query, order?.options.query].filter(Boolean).join("&");
  return Game.open(browser, site, target, { ...options, ...order?.options, query }, album);
}
