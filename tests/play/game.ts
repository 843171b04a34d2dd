import type { Browser, Page } from "playwright-core";
import type { Point } from "#engine/math";
import type { Counts, DragOptions, Driver, Found, ShownText } from "#tools/driver";
import type { Site } from "#tools/site";
import type { OpenTile } from "#tools/tile";
import type { ScriptedHost } from "../hosts";
import type { Album } from "./album";
import { overBudget } from "./budget";
import { pageScript } from "./page-script";
import { matches, openPhone, type PhoneOptions, viewportOf } from "./phone";
import type { Target } from "./target";

declare const driver: Driver;
declare const tile: Promise<OpenTile>;
declare const scriptedHost: ScriptedHost;

export interface PlayOptions extends PhoneOptions {
  /** For example "gm=0&seed=3". By default the seed is 7 and the date 2026-01-02T09:00. */
  query?: string;
  /** Errors on the console that don't fail the play-through. */
  expectedErrors?: (string | RegExp)[];
}

/** Browsers play no sound before a real touch, so sounds are decoded only then. This saves a second per start. */
const DECODE_LATE = `{
  const { decodeAudioData } = BaseAudioContext.prototype;
  const touched = new Promise((done) => addEventListener("pointerdown", (event) => event.isTrusted && done(), true));
  BaseAudioContext.prototype.decodeAudioData = function (bytes) {
    return touched.then(() => decodeAudioData.call(this, bytes));
  };
}`;

/** Browsers from before 2023 lack these functions. The pages of the games add those that the games use. */
const OLDER_BROWSER = `{
  const functions = ["at", "findLast", "findLastIndex", "toReversed", "toSorted", "toSpliced", "with"];
  for (const { prototype } of [Array, String, Object.getPrototypeOf(Int8Array)])
    for (const name of functions) delete prototype[name];
  delete Object.hasOwn;
  delete globalThis.structuredClone;
}`;

/** A game or a tile in a real browser with stepped time. Times are in seconds. */
export class Game {
  /** All errors on the console so far, including the expected ones. */
  readonly errors: string[] = [];

  private constructor(
    readonly page: Page,
    private readonly addressWith: (query: URLSearchParams) => string,
    private readonly options: PlayOptions,
    private readonly album?: Album,
    /** Reasons for which the play-through will fail at its end. */
    readonly faults: string[] = [],
  ) {
    page.on("pageerror", (error) => this.#heard(error.stack ?? error.message));
    page.on("console", (message) => {
      if (message.type() !== "error") return;
      const { url } = message.location();
      if (!message.text().startsWith("Failed to load resource")) this.#heard(message.text());
      else if (!options.blocked?.some((pattern) => matches(decodeURI(url), pattern))) this.#heard(`Can't get ${url}`);
    });
  }

  static async open(browser: Browser, site: Site, target: Target, options: PlayOptions, album?: Album): Promise<Game> {
    const page = await openPhone(browser, site.address, options);
    await page.context().addInitScript(DECODE_LATE);
    if (!target.tileFile) await page.context().addInitScript(OLDER_BROWSER);
    // These games never read back what they have drawn.
    if (!album && /^game_[bd]$/.test(target.name)) await page.context().addInitScript(pageScript("empty-images.ts"));
    const game = new Game(page, (query) => target.address(site, query), options, album);
    await game.#start();
    return game;
  }

  /** Opens the game once more, in a second tab of the same browser. Close its `page` to close the tab. */
  async openTab(): Promise<Game> {
    const page = await this.page.context().newPage();
    const game = new Game(page, this.addressWith, this.options, this.album, this.faults);
    await game.#start();
    return game;
  }

  step(seconds: number): Promise<void> {
    return this.page.evaluate((seconds) => driver.step(seconds), seconds);
  }

  find(path: string): Promise<Found | null> {
    return this.page.evaluate((path) => driver.find(path), path);
  }

  texts(): Promise<ShownText[]> {
    return this.page.evaluate(() => driver.texts());
  }

  /** Whether a text on the screen contains these words. */
  async says(words: string | RegExp): Promise<boolean> {
    return (await this.texts()).some(({ text }) => matches(text, words));
  }

  /** The names of all visible elements, to find out paths. */
  tree(path?: string): Promise<string> {
    return this.page.evaluate((path) => driver.tree(path), path);
  }

  /** Advances time until an element is visible or a condition holds. Throws after `limit` seconds. */
  async until(goal: string | (() => Promise<unknown>), limit = 20): Promise<void> {
    const inVain = new Error(`Waited ${limit} s in vain for ${goal}`);
    if (typeof goal === "string") {
      const wait = { goal, limit };
      if (!(await this.page.evaluate(({ goal, limit }) => driver.until(goal, limit), wait))) throw inVain;
      return;
    }
    for (let waited = 0; !(await goal()); waited += 0.25) {
      if (waited >= limit) throw inVain;
      await this.step(0.25);
    }
  }

  /** Takes three ticks. Scrolls lists to the element if necessary, and throws if it isn't on the screen. */
  tap(target: string | Point): Promise<void> {
    return this.page.evaluate((target) => driver.tap(target), target);
  }

  drag(points: Point[], seconds?: number, options?: DragOptions): Promise<void> {
    const move = { points, seconds, options };
    return this.page.evaluate(({ points, seconds, options }) => driver.drag(points, seconds, options), move);
  }

  /** Two fingers on an element, whose distance changes from `from` to `to` page pixels. */
  pinch(target: string | Point, from: number, to: number, seconds?: number): Promise<void> {
    const move = { target, from, to, seconds };
    return this.page.evaluate(({ target, from, to, seconds }) => driver.pinch(target, from, to, seconds), move);
  }

  /** Taps an edit box and replaces its text. */
  write(target: string, text: string): Promise<void> {
    return this.page.evaluate(({ target, text }) => driver.write(target, text), { target, text });
  }

  /** Presses a button that a tile has added. */
  press(label: string): Promise<void> {
    return this.page.evaluate(async (label) => (await tile).press(label), label);
  }

  /** Opens each tile of the file and presses each of its buttons. `look` is called with a description of each step. */
  async tour(look: (step: string) => Promise<void>, wholeFile = true): Promise<void> {
    const describe = () =>
      this.page.evaluate(() => tile.then(({ name, labels, others }) => ({ name, labels, others })));
    const visit = async () => {
      const { name, labels, others } = await describe();
      await look(name);
      for (const label of labels) {
        await this.press(label);
        await look(`${name} ${label}`);
      }
      return others;
    };
    const others = await visit();
    for (const name of wholeFile ? others : []) {
      await this.#start({ tile: name });
      await visit();
    }
  }

  /**
   * A named step: takes a screenshot, if these are wanted, then runs 12 ticks and checks their cost against the budget.
   */
  async shot(name: string): Promise<void> {
    const picture = this.album && (await this.picture());
    const cost = await this.page.evaluate((timed) => driver.frameCost(timed), this.album?.timed ?? false);
    this.faults.push(...overBudget(cost, this.options.density).map((excess) => `"${name}" costs ${excess}`));
    if (picture) this.album?.add(name, picture, cost);
  }

  /** The screen as a PNG. The screen is only drawn for this, so a normal screenshot of `page` would be outdated. */
  async picture(): Promise<Buffer> {
    await this.page.evaluate(async (skipped) => {
      driver.skipDraws("none");
      await driver.step(0);
      // Images that had been unloaded are there only now.
      await driver.step(0);
      driver.skipDraws(skipped);
    }, this.#skipped);
    return this.page.screenshot();
  }

  /** Reloads the page with its store, after `away` seconds of the game's date. */
  async reload(away = 0): Promise<void> {
    const now = await this.page.evaluate(() => driver.wallTime());
    await this.#start({ now: new Date(now + away * 1000).toISOString() });
  }

  /** Starts the page with this storage, as if another had been closed. */
  async restartWith(storage: Record<string, string>): Promise<void> {
    await this.page.evaluate((texts) => {
      localStorage.clear();
      Object.assign(localStorage, texts);
    }, storage);
    await this.reload();
  }

  async resize(size: string): Promise<void> {
    await this.page.setViewportSize(viewportOf(size));
    await this.page.evaluate(() => new Promise(requestAnimationFrame));
  }

  /** All calls to the simulated host of the option `host`: `["showToast", { title: "…" }]`. */
  hostCalls(): Promise<ScriptedHost["calls"]> {
    return this.page.evaluate(() => JSON.parse(JSON.stringify(scriptedHost.calls)));
  }

  /**
   * Triggers an event of the newest object of that kind, like "RewardedVideoAd", "Close"; with "", of the host itself.
   */
  hostTells(thing: string, event: string, value?: unknown): Promise<void> {
    const told = { thing, event, value };
    return this.page.evaluate(({ thing, event, value }) => scriptedHost.tell(thing, event, value), told);
  }

  /** What the game has stored, without the name of the page that owns it, which is a new one after each start. */
  async storage(): Promise<Record<string, string>> {
    const stored = Object.entries(await this.page.evaluate(() => ({ ...localStorage })));
    return Object.fromEntries(stored.filter(([key]) => !/^game_\w_owner$/.test(key)));
  }

  /** For tests of memory leaks: numbers of nodes, listeners and textures. */
  async counts(): Promise<Counts> {
    await this.page.requestGC();
    return this.page.evaluate(() => driver.counts());
  }

  get #skipped(): "screen" | "show" {
    return this.album ? "screen" : "show";
  }

  async #start(changes: Record<string, string> = {}): Promise<void> {
    const given = Object.fromEntries(new URLSearchParams(this.options.query));
    const own = { stopped: "", seed: "7", now: "2026-01-02T09:00" };
    const patience = this.options.unanswered && { patience: "2" };
    const query = { ...own, ...patience, ...given, ...changes };
    const crashed = this.page
      .waitForEvent("pageerror")
      .catch(() => new Error("The engine didn't start, or the tile is waiting for time that stands still"))
      .then((error) => Promise.reject(error));
    const started = this.page
      .goto(this.addressWith(new URLSearchParams(query)))
      .then(() => this.page.waitForFunction("globalThis.driver"))
      .then(() =>
        this.page.evaluate(
          `driver.skipDraws("${this.#skipped}"), driver.started.then(() => globalThis.tile).then(() => driver.step(0))`,
        ),
      );
    await Promise.race([started, crashed]);
  }

  // Errors that the loop catches are reported twice: on the console and in `driver.errors`.
  #heard(error: string): void {
    this.errors.push(error);
    if (!this.options.expectedErrors?.some((pattern) => matches(error, pattern))) this.faults.push(error);
    if (this.album && this.errors.indexOf(error) === this.errors.length - 1) this.album.say(`page error: ${error}`);
  }
}
