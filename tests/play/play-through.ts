import { basename, join } from "node:path";
import { test as base, expect } from "vitest";
import type { Site } from "#tools/site";
import { openBrowser } from "../../tools/chromium";
import { Album } from "./album";
import { Game, type PlayOptions } from "./game";
import { Target } from "./target";

type Script = (game: Game) => Promise<void>;

/** The settings with which `npm run shot` requests screenshots. */
export interface ShotOrder {
  folder: string;
  timed: boolean;
  /** These take precedence over the options of the script. */
  options: PlayOptions;
}

const order: ShotOrder | undefined = process.env.PLAY_SHOTS ? JSON.parse(process.env.PLAY_SHOTS) : undefined;

/** Browser, build and server are shared by all files of a worker; each file has its own album. */
const test = base
  .extend("browser", { scope: "worker" }, async ({}, { onCleanup }) => {
    const browser = await openBrowser();
    onCleanup(() => browser.close());
    return browser;
  })
  .extend("sites", { scope: "worker" }, ({}, { onCleanup }) => {
    const sites = new Map<string, Site>();
    onCleanup(() => {
      for (const site of sites.values()) site.close();
    });
    return sites;
  })
  .extend("pictures", { scope: "file" }, ({}, { onCleanup }) => {
    const pictures: { album?: Album } = {};
    onCleanup(() => pictures.album?.writeSheet());
    return pictures;
  });

/**
 * A test that plays a game or a tile in a new page. It also fails if errors are logged or the frame budget is exceeded.
 */
export function playThrough(target: string, title: string, script: Script): void;
export function playThrough(target: string, title: string, options: PlayOptions, script: Script): void;
export function playThrough(name: string, title: string, ...rest: [Script] | [PlayOptions, Script]): void {
  const [options, script] = rest.length === 1 ? [{}, rest[0]] : rest;
  test(title, async ({ task, browser, sites, pictures }) => {
    pictures.album ??= order && new Album(join(order.folder, basename(task.file.name).split(".")[0]), order.timed);
    const target = new Target(name);
    const site = sites.get(target.page) ?? (await target.serve());
    sites.set(target.page, site);
    const query = [options.query, order?.options.query].filter(Boolean).join("&");
    const game = await Game.open(browser, site, target, { ...options, ...order?.options, query }, pictures.album);
    try {
      await script(game);
    } catch (error) {
      pictures.album?.add("failed", await game.picture());
      throw error;
    } finally {
      await game.page.context().close();
      expect.soft([...new Set(game.faults)], "errors of the page, and frames over the budget").toEqual([]);
    }
  });
}
