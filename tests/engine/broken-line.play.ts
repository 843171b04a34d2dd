import { setTimeout as sleep } from "node:timers/promises";
import { seededRandom } from "#engine/time";
import { expect, type Game, type PlayOptions, playThrough } from "#tests/play";
import type { Driver } from "#tools/driver";
import { KNOWN_ERRORS } from "../game_a/known-errors";
import { saved as savedA } from "../game_a/shop-steps";
import * as c from "../game_c/menu";
import * as d from "../game_d/screens";

declare const driver: Driver;

const SEEDS = [1, 5];
const BREAK_MS = 3000;

interface Screen {
  game: string;
  options?: PlayOptions;
  /** What the player taps to open it, if it isn't the first screen. */
  taps?: string;
  /** An element that is visible when it has opened. */
  sign: string;
  /** The part of it that is compared. */
  root: string;
}

const playerB = (plotIdArr: number[], query = "") => ({
  storage: { pebko_localData: JSON.stringify({ plotIdArr }) },
  query,
});

const SCREENS: Record<string, Screen> = {
  "the shop": { game: "game_a", options: savedA(), taps: "m_intro/m_start", sign: "m_buy/stoneSlot", root: "m_buy" },
  "the opening story": { game: "game_b", sign: "PlotPage/plot1Nd", root: "PlotPage" },
  "the family's dinner": {
    game: "game_b",
    options: playerB([1, 2]),
    sign: "PlotPage/roleIconLayer",
    root: "PlotPage",
  },
  "the pub": {
    game: "game_b",
    options: playerB([1, 2, 3, 4], "page=pub/page/PubPage"),
    sign: "PubPage",
    root: "PubPage",
  },
  "the shelf of carvings": {
    game: "game_c",
    options: { storage: c.saved({ works: [1, 2, 3] }) },
    sign: "BtnStart",
    root: "GoodsView",
  },
  "the store": { game: "game_d", options: { storage: d.saved() }, taps: "_menu/store", sign: "_store", root: "_store" },
};

/** Counts the requests of the current page, and breaks the connection at one of them for three seconds. */
class Line {
  isBroken = false;
  requests = 0;
  breaksAt = Infinity;

  constructor(game: Game) {
    const context = game.page.context();
    game.page.on("request", async (request) => {
      if (request.isNavigationRequest()) this.requests = 0;
      else if (this.requests++ === this.breaksAt) {
        this.breaksAt = Infinity;
        this.isBroken = true;
        await context.setOffline(true);
        await sleep(BREAK_MS);
        await context.setOffline(false);
        this.isBroken = false;
      }
    });
  }
}

/** What the player sees: a path for each picture, figure and text. Texts themselves can differ, like the prices of stones. */
async function visible(game: Game, { sign, root }: Screen): Promise<string[]> {
  if (!(await game.find(sign))?.visible) return [];
  const looks = await game.page.evaluate((root) => Object.values(driver.looks(root)), root);
  return looks.map((look) => look.split(": ")[0]);
}

/** Does what a player would do to open the screen, for half a second. */
async function playOn(game: Game, line: Line, { taps, sign }: Screen): Promise<void> {
  // Otherwise the game's time would be much faster than that of the connection.
  if (line.isBroken) await sleep(500);
  await game.step(0.5);
  if (line.isBroken || (await game.find(sign))?.visible) return;
  const retry = (await game.texts()).find(({ text }) => text === "重试");
  if (retry) await game.tap({ x: retry.x + retry.width / 2, y: retry.y + retry.height / 2 });
  else if (taps && (await game.find(taps))?.reachable) await game.tap(taps);
}

for (const [name, screen] of Object.entries(SCREENS))
  playThrough(
    screen.game,
    `${name} is complete, although the connection has broken for some seconds`,
    { ...screen.options, expectedErrors: [/Can't (load|get)/, ...KNOWN_ERRORS] },
    async (game) => {
      const line = new Line(game);
      await game.reload();
      while ((await visible(game, screen)).length === 0) await playOn(game, line, screen);
      await game.step(3);
      const { requests } = line;
      const whole = await visible(game, screen);
      for (const seed of SEEDS) {
        line.breaksAt = Math.floor(seededRandom(seed)() * requests);
        const place = `after a break at request ${line.breaksAt} of ${requests}`;
        // The page may restart itself.
        await game.restartWith(screen.options?.storage ?? {}).catch(() => {});
        let missing = whole;
        for (let tries = 0; tries < 120 && missing.length > 0; tries++) {
          await game.page.waitForFunction("globalThis.driver");
          await playOn(game, line, screen).catch((error) => expect(String(error)).toMatch(/navigation/));
          const now = await visible(game, screen).catch((): string[] => []);
          missing = whole.filter((path) => !now.includes(path) || !now.splice(now.indexOf(path), 1));
        }
        expect.soft(missing, place).toEqual([]);
        while (line.isBroken) await sleep(100);
      }
    },
  );
