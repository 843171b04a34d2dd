import { mkdirSync, readFileSync, writeFileSync } from "node:fs";
import { seededRandom } from "#engine/time";
import { openBrowser } from "../../../tools/chromium";
import { Album } from "../../play/album";
import { Game } from "../../play/game";
import { pageScript } from "../../play/page-script";
import { Target } from "../../play/target";
import type { storyPlayer as Player } from "./in-page";
import type { Progress } from "./progress";

declare const storyPlayer: typeof Player;

export interface StoryOptions {
  seed: number;
  /** How often the game is closed and restarted, at random moments. */
  restarts?: number;
  /** A picture of each page at its first visit. */
  shots?: boolean;
  /** Whether the player watches videos if these give a reward. */
  videos?: boolean;
  /** For saves, pictures, and information about failures. */
  folder?: string;
  /** Continues with the save that an earlier run has left at the start of this chapter. */
  from?: number;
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
const [SLICE, STUCK] = [60, 30 * 60];
/** Logged by the game after a video. */
const VIDEO = "成功观看视频";

export async function playStory(options: StoryOptions): Promise<StoryResult> {
  const { seed, from, shots, restarts = 0, tasks: wanted = ALL_TASKS, folder = "shots/story" } = options;
  const target = new Target("game_b");
  const [site, browser] = [await target.serve(), await openBrowser()];
  mkdirSync(folder, { recursive: true });
  const album = shots ? new Album(`${folder}/pages`, false) : undefined;
  const storage = from ? JSON.parse(readFileSync(storeOf(folder, from), "utf8")) : undefined;
  const game = await Game.open(browser, site, target, { query: `seed=${seed}`, storage }, album);
  const run = new StoryRun(game, restartMoments(seed, restarts, wanted), folder, options.videos ?? false);
  try {
    await run.play(wanted);
  } catch (error) {
    game.faults.push(`${(error as Error).message}, at: ${run.now?.place}`);
    await keepScene(game, folder).catch(console.error);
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
    errors: [...new Set(game.faults), ...run.reproaches],
  };
}

const storeOf = (folder: string, chapter: number) => `${folder}/chapter-${chapter}.json`;

/** Random moments, each given as a number of finished tasks and some additional seconds. */
function restartMoments(seed: number, count: number, tasks: number): number[] {
  const random = seededRandom(seed);
  return Array.from({ length: count }, () => random() * tasks).sort((a, b) => a - b);
}

/** Saves a picture and the state, to investigate a failure. */
async function keepScene(game: Game, folder: string): Promise<void> {
  writeFileSync(`${folder}/stuck.json`, JSON.stringify(await game.storage()));
  writeFileSync(`${folder}/stuck.txt`, await game.tree());
  writeFileSync(`${folder}/stuck.png`, await game.picture());
}

class StoryRun {
  now?: Progress;
  restarts = 0;
  #begun = 0;
  #movedAt = 0;
  #videos = 0;
  #chapter?: { start: Progress; videos: number };
  readonly reproaches = new Set<string>();
  readonly #seen: string[] = [];

  constructor(
    private readonly game: Game,
    private readonly moments: number[],
    private readonly folder: string,
    private readonly takesVideos: boolean,
  ) {
    game.page.on("console", (message) => {
      if (message.text().includes(VIDEO)) this.#videos++;
    });
  }

  /** In the game's time. */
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
      await this.game.shot(now.visit);
    }
    if (now.chapter !== before.chapter) {
      this.#endChapter();
      writeFileSync(storeOf(this.folder, now.chapter), JSON.stringify(await this.game.storage()));
    }
    for (const moment of now.unguided) this.reproaches.add(`Nothing on the screen tells what to do next: ${moment}`);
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
    const memory = { seen: this.#seen, work: this.now?.workSeconds ?? 0, videos: this.takesVideos };
    await this.game.page.evaluate(pageScript("../game_b/story/in-page.ts"));
    await this.game.page.evaluate(({ seen, work, videos }) => storyPlayer.remember(seen, work, videos), memory);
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
