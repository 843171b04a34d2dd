import { mkdirSync, readFileSync, writeFileSync } from "node:fs";
import { seededRandom } from "#engine/time";
import { openBrowser } from "../../../tools/chromium";
import { Album } from "../../play/album";
import { Game } from "../../play/game";
import { pageScript } from "../../play/page-script";
import { Target } from "../../play/target";
import { Evidence } from "./evidence";
import type { Memory, storyPlayer as Player } from "./in-page";
import type { Progress } from "./progress";
import type { VideoHost } from "./videos";

declare const storyPlayer: typeof Player;

export interface StoryOptions {
  seed: number;
  /** How often the game is closed and restarted, at random moments. */
  restarts?: number;
  /** The percentage of moments at which the player touches the screen without any purpose, or taps twice. */
  stray?: number;
  /** Whether the player buys and uses up everything as soon as possible. */
  greedy?: boolean;
  /** Plays on a simulated mini-game host that treats videos like this. The player watches videos there. */
  ads?: VideoHost;
  /** A picture of each page at its first visit. */
  shots?: boolean;
  /** Whether the player watches videos if these give a reward. */
  videos?: boolean;
  /** For saves, pictures, and information about failures. */
  folder?: string;
  /** Continues with this save: a file, or the number of the chapter at whose start an earlier run has left it. */
  from?: string;
  /** Stops after this many tasks. */
  tasks?: number;
}

export interface StoryResult {
  tasks: number;
  scripts: number;
  restarts: number;
  minutes: number;
  errors: string[];
}

const ALL_TASKS = 182;
/** In seconds of the game's time. */
const SLICE = 60;
/** Minutes without progress after which the player counts as stuck. Who has spent everything must earn more. */
const [PATIENCE, GREEDY_PATIENCE] = [30, 60];
/** A run ends early after this many failures. */
const MAX_FAULTS = 12;
/** A careless player opens several pages at once, whose textures may exceed the budget of one. */
const TOO_MUCH_MEMORY = /costs [\d.]+ megabytes/;
/** Logged by the game after a video. */
const VIDEO = "成功观看视频";

export async function playStory(options: StoryOptions): Promise<StoryResult> {
  const { seed, from, shots, ads, folder = "shots/story" } = options;
  const target = new Target("game_b");
  const [site, browser] = [await target.serve(), await openBrowser()];
  mkdirSync(folder, { recursive: true });
  const album = shots ? new Album(`${folder}/pages`, false) : undefined;
  const save = from && (/^\d+$/.test(from) ? storeOf(folder, from) : from);
  const storage = save ? JSON.parse(readFileSync(save, "utf8")) : undefined;
  const host = ads && { global: "tt" };
  const game = await Game.open(browser, site, target, { query: `seed=${seed}`, storage, host }, album);
  const run = new StoryRun(game, folder, options);
  await run.play();
  await album?.writeSheet();
  await browser.close();
  site.close();
  const { tasks = 0, scripts = 0 } = run.now ?? {};
  return { tasks, scripts, restarts: run.restarts, minutes: Math.round(run.minutes), errors: run.evidence.faults };
}

const storeOf = (folder: string, chapter: number | string) => `${folder}/chapter-${chapter}.json`;

/** Random moments, each given as a number of finished tasks and some additional seconds. */
function restartMoments({ seed, restarts = 0, tasks = ALL_TASKS }: StoryOptions): number[] {
  const random = seededRandom(seed);
  return Array.from({ length: restarts }, () => random() * tasks).sort((a, b) => a - b);
}

class StoryRun {
  now?: Progress;
  restarts = 0;
  readonly evidence: Evidence;
  readonly #moments: number[];
  readonly #wanted: number;
  #begun = 0;
  #movedAt = 0;
  /** The save before the story last moved on. */
  #before: Record<string, string> = {};
  #heard = 0;
  #videos = 0;
  #chapter?: { start: Progress; videos: number };
  readonly #seen: string[] = [];
  readonly #unguided: string[] = [];

  constructor(
    private readonly game: Game,
    private readonly folder: string,
    private readonly options: StoryOptions,
  ) {
    this.evidence = new Evidence(game, folder);
    this.#moments = restartMoments(options);
    this.#wanted = options.tasks ?? ALL_TASKS;
    game.page.on("console", (message) => {
      if (message.text().includes(VIDEO)) this.#videos++;
    });
  }

  /** In the game's time. */
  get minutes(): number {
    return ((this.now?.seconds ?? 0) - this.#begun) / 60;
  }

  async play(): Promise<void> {
    try {
      await this.#enter();
      this.now = await this.#playFor(0);
      this.#begun = this.#movedAt = this.now.seconds;
      this.#chapter = { start: this.now, videos: 0 };
      while (this.#moments.length > 0 || !this.#isDone(this.now)) {
        const isCutShort = this.now.tasks >= Math.floor(this.#moments[0]);
        await this.#goOn(isCutShort ? 60 * (this.#moments[0] % 1) : SLICE);
        if (isCutShort) await this.#restart();
      }
      this.#endChapter();
    } catch (error) {
      await this.evidence.add((error as Error).message, this.now?.place, this.#before);
    }
  }

  #isDone({ isOver, tasks }: Progress): boolean {
    return isOver || (this.#wanted < ALL_TASKS && tasks >= this.#wanted);
  }

  async #goOn(seconds: number): Promise<void> {
    const before = this.now!;
    const save = await this.game.storage();
    const now = await this.#playFor(seconds);
    this.now = now;
    if (now.visit) {
      this.#seen.push(now.visit);
      await this.game.shot(now.visit);
    }
    if (now.chapter !== before.chapter) {
      this.#endChapter();
      writeFileSync(storeOf(this.folder, now.chapter), JSON.stringify(await this.game.storage()));
    }
    if (now.unguided) {
      this.#unguided.push(now.unguided);
      await this.evidence.add(`Nothing on the screen tells what to do next: ${now.unguided}`, now.place, save);
    }
    for (const fault of this.game.faults.slice(this.#heard))
      if (!this.options.stray || !TOO_MUCH_MEMORY.test(fault)) await this.evidence.add(fault, now.place, save);
    this.#heard = this.game.faults.length;
    if (this.evidence.faults.length >= MAX_FAULTS) throw new Error("The run has ended early after too many failures");
    if (now.mark !== before.mark) {
      this.#movedAt = now.seconds;
      this.#before = save;
    }
    const patience = this.options.greedy ? GREEDY_PATIENCE : PATIENCE;
    if (now.seconds - this.#movedAt > 60 * patience)
      throw new Error(`Nothing has moved the story on for ${patience} minutes`);
  }

  async #restart(): Promise<void> {
    this.#moments.shift();
    this.restarts++;
    await this.game.reload(1);
    await this.#enter();
  }

  #playFor(seconds: number): Promise<Progress> {
    return this.game.page.evaluate((seconds) => storyPlayer.play(seconds), seconds);
  }

  /** The player's script ends with the page, but not what the player knows. */
  async #enter(): Promise<void> {
    const { seed, stray = 0, videos, ads, greedy = false } = this.options;
    const memory: Memory = {
      seen: this.#seen,
      unguided: this.#unguided,
      workSeconds: this.now?.workSeconds ?? 0,
      // Where videos may fail, the player also tries without them.
      habits: { strays: stray / 100, videos: ads ? 0.5 : Number(videos ?? false), isGreedy: greedy },
      seed: seed + 1000 * this.restarts,
      videoHost: ads,
    };
    await this.game.page.evaluate(pageScript("../game_b/story/in-page.ts"));
    await this.game.page.evaluate((memory) => storyPlayer.begin(memory), memory);
  }

  #endChapter(): void {
    const [now, { start, videos }] = [this.now!, this.#chapter!];
    const minutes = (from: number, to: number) => ((to - from) / 60).toFixed(1).padStart(5);
    console.log(
      `chapter ${String(start.chapter).padStart(2)} ${minutes(start.seconds, now.seconds)} min,`,
      `${minutes(start.workSeconds, now.workSeconds)} of them for gold alone;`,
      `${Math.floor(now.gold)} gold, ${this.#videos - videos} videos`,
    );
    this.#chapter = { start: now, videos: this.#videos };
  }
}
