import { mkdirSync, readFileSync, writeFileSync } from "node:fs";
import { fileURLToPath } from "node:url";
import { buildSync } from "esbuild";
import { seededRandom } from "#engine/time";
import { openBrowser } from "../../../tools/chromium";
import { Album } from "../../play/album";
import { Game } from "../../play/game";
import { Target } from "../../play/target";
import type { storyPlayer as Player } from "./in-page";
import type { Progress } from "./progress";

declare const storyPlayer: typeof Player;

export interface StoryOptions {
  seed: number;
  /** Ends and starts the game so often, in the middle of whatever goes on. */
  restarts?: number;
  /** A picture of each page at its first visit. */
  shots?: boolean;
  /** The chapter whose store, as an earlier run has left it, is played on. */
  from?: number;
  /** It is enough to finish so many. */
  tasks?: number;
}

export interface StoryResult {
  tasks: number;
  scripts: number;
  restarts: number;
  minutes: number;
  errors: string[];
}

const FOLDER = "shots/story";
const ALL_TASKS = 182;
/** Seconds of the game's time. */
const [SLICE, STUCK] = [60, 30 * 60];
/** What the game logs after a video. */
const VIDEO = "成功观看视频";

const storeOf = (chapter: number) => `${FOLDER}/chapter-${chapter}.json`;

export async function playStory(options: StoryOptions): Promise<StoryResult> {
  const { seed, from, shots, restarts = 0, tasks: wanted = ALL_TASKS } = options;
  const target = new Target("game_b");
  const [site, browser] = [await target.serve(), await openBrowser()];
  mkdirSync(FOLDER, { recursive: true });
  const album = shots ? new Album(`${FOLDER}/pages`, false) : undefined;
  const storage = from ? JSON.parse(readFileSync(storeOf(from), "utf8")) : undefined;
  const game = await Game.open(browser, site, target, { query: `seed=${seed}`, density: 1, storage }, album);
  const run = new StoryRun(game, restartMoments(seed, restarts, wanted), album !== undefined);
  try {
    await run.play(wanted);
  } catch (error) {
    game.faults.push(`${(error as Error).message}, at: ${run.now?.place}`);
    await keepScene(game).catch(console.error);
  }
  await album?.writeSheet();
  await browser.close();
  site.close();
  const { tasks = 0, scripts = 0 } = run.now ?? {};
  return {
    tasks,
    scripts,
    restarts: run.restarts,
    minutes: Math.round(run.minutes),
    errors: [...new Set(game.faults)],
  };
}

/** Each is a number of finished tasks, and some seconds more. */
function restartMoments(seed: number, count: number, tasks: number): number[] {
  const random = seededRandom(seed);
  return Array.from({ length: count }, () => random() * tasks).sort((a, b) => a - b);
}

/** For whoever looks into it. */
async function keepScene(game: Game): Promise<void> {
  writeFileSync(`${FOLDER}/stuck.json`, JSON.stringify(await game.storage()));
  writeFileSync(`${FOLDER}/stuck.txt`, await game.tree());
  writeFileSync(`${FOLDER}/stuck.png`, await game.picture());
}

class StoryRun {
  now?: Progress;
  restarts = 0;
  #begun = 0;
  #movedAt = 0;
  #videos = 0;
  #chapter?: { start: Progress; videos: number };
  readonly #seen: string[] = [];
  readonly #script = playerScript();

  constructor(
    private readonly game: Game,
    private readonly moments: number[],
    private readonly hasPictures: boolean,
  ) {
    game.page.on("console", (message) => {
      if (message.text().includes(VIDEO)) this.#videos++;
    });
  }

  /** Of the game's time. */
  get minutes(): number {
    return ((this.now?.seconds ?? 0) - this.#begun) / 60;
  }

  async play(tasks: number): Promise<void> {
    await this.#enter();
    this.now = await this.#playFor(0);
    this.#begun = this.#movedAt = this.now.seconds;
    this.#chapter = { start: this.now, videos: 0 };
    const isDone = ({ isOver, ...now }: Progress) => isOver || (tasks < ALL_TASKS && now.tasks >= tasks);
    while (this.moments.length > 0 || !isDone(this.now)) {
      const isCutShort = this.now.tasks >= Math.floor(this.moments[0]);
      await this.#goOn(isCutShort ? 60 * (this.moments[0] % 1) : SLICE);
      if (isCutShort) await this.#restart();
    }
    this.#endChapter();
  }

  async #goOn(seconds: number): Promise<void> {
    const before = this.now!;
    const now = await this.#playFor(seconds);
    this.now = now;
    if (now.visit) {
      this.#seen.push(now.visit);
      if (this.hasPictures) await this.game.shot(now.visit);
    }
    if (now.chapter !== before.chapter) {
      this.#endChapter();
      writeFileSync(storeOf(now.chapter), JSON.stringify(await this.game.storage()));
    }
    if (now.mark !== before.mark) this.#movedAt = now.seconds;
    if (now.seconds - this.#movedAt > STUCK) throw new Error("Nothing has moved the story on for 30 minutes");
    if (this.game.faults.length > 0) throw new Error("The page has failed");
  }

  async #restart(): Promise<void> {
    this.moments.shift();
    this.restarts++;
    await this.game.reload(1);
    await this.#enter();
  }

  #playFor(seconds: number): Promise<Progress> {
    return this.game.page.evaluate((seconds) => storyPlayer.play(seconds), seconds);
  }

  async #enter(): Promise<void> {
    const memory = { seen: this.#seen, work: this.now?.workSeconds ?? 0, isBlind: !this.hasPictures };
    await this.game.page.evaluate(this.#script);
    await this.game.page.evaluate(({ seen, work, isBlind }) => {
      storyPlayer.remember(seen, work);
      if (isBlind) storyPlayer.goBlind();
    }, memory);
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

/** The player's code, to be run in the game's page. */
function playerScript(): string {
  const entryPoints = [fileURLToPath(new URL("./in-page.ts", import.meta.url))];
  return buildSync({ entryPoints, bundle: true, write: false, format: "iife" }).outputFiles[0].text;
}
