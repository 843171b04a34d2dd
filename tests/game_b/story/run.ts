import { mkdirSync, readFileSync, writeFileSync } from "node:fs";
import { fileURLToPath } from "node:url";
import { buildSync } from "esbuild";
import { openBrowser } from "../../../tools/chromium";
import { Album } from "../../play/album";
import { Game } from "../../play/game";
import { Target } from "../../play/target";
import type { storyPlayer as Player } from "./in-page";
import type { Progress } from "./progress";

declare const storyPlayer: typeof Player;

export interface StoryOptions {
  seed: number;
  restarts?: number;
  shots?: boolean;
  /** The chapter whose saved store is played on. */
  from?: number;
  /** Of the game's time, at most. */
  minutes?: number;
  say?: (line: string) => void;
}

export interface StoryResult {
  tasks: number;
  scripts: number;
  restarts: number;
  minutes: number;
  errors: string[];
}

const FOLDER = "shots/story";
const SLICE = 60;
/** Nothing has moved the story on for so long. */
const STUCK = Number(process.env.STUCK ?? 30) * 60;
const VIDEO = "成功观看视频";

/** The player's code, to be run in the game's page. */
function playerScript(): string {
  const entryPoints = [fileURLToPath(new URL("./in-page.ts", import.meta.url))];
  return buildSync({ entryPoints, bundle: true, write: false, format: "iife" }).outputFiles[0].text;
}

const storeOf = (chapter: number) => `${FOLDER}/chapter-${chapter}.json`;

export async function playStory({
  seed,
  restarts = 0,
  shots = false,
  from,
  minutes = Number.POSITIVE_INFINITY,
  say = console.log,
}: StoryOptions): Promise<StoryResult> {
  const target = new Target("game_b");
  const [site, browser] = [await target.serve(), await openBrowser()];
  const album = shots ? new Album(`${FOLDER}/pages`, false) : undefined;
  const storage = from ? JSON.parse(readFileSync(storeOf(from), "utf8")) : undefined;
  mkdirSync(FOLDER, { recursive: true });
  const game = await Game.open(browser, site, target, { query: `seed=${seed}`, density: 1, storage }, album);
  let videos = 0;
  game.page.on("console", (message) => {
    if (message.text().includes(VIDEO)) videos++;
  });
  const script = playerScript();
  const seen: string[] = [];
  const enter = () =>
    game.page.evaluate(script).then(() =>
      game.page.evaluate(
        ({ seen, isBlind }) => {
          storyPlayer.knows(seen);
          if (isBlind) storyPlayer.goBlind();
        },
        { seen, isBlind: !shots },
      ),
    );
  await enter();
  const errors: string[] = [];
  const clock = performance.now();
  const begun = await game.page.evaluate(() => storyPlayer.play(0));
  let now: Progress = begun;
  let movedAt = begun.seconds;
  let chapter = { start: begun, videos: 0 };
  const played = () => (now.seconds - begun.seconds) / 60;
  const endChapter = () => {
    const { start } = chapter;
    const spent = (now.seconds - start.seconds) / 60;
    const work = ((now.workSeconds ?? 0) - (start.workSeconds ?? 0)) / 60;
    say(
      `chapter ${String(start.chapter).padStart(2)}  ${spent.toFixed(1).padStart(5)} min, ${work.toFixed(1).padStart(5)} of them for gold alone  ${now.gold} gold  ${videos - chapter.videos} videos  (${((performance.now() - clock) / 1000).toFixed(0)} s)`,
    );
    chapter = { start: now, videos };
  };
  try {
    while (!now.isOver && played() < minutes) {
      const before = now;
      now = await game.page.evaluate((seconds) => storyPlayer.play(seconds), SLICE);
      if (now.visit) {
        seen.push(now.visit);
        if (album) await game.shot(now.visit);
      }
      if (now.chapter !== before.chapter) {
        endChapter();
        writeFileSync(storeOf(now.chapter), JSON.stringify(await game.storage()));
      }
      if (now.mark !== before.mark) movedAt = now.seconds;
      if (now.seconds - movedAt > STUCK) throw new Error("Nothing moves the story on");
      if (game.faults.length > 0) throw new Error(game.faults.join("\n"));
    }
  } catch (error) {
    errors.push(`${(error as Error).message}, at: ${now.place}`);
    writeFileSync(`${FOLDER}/stuck.png`, await game.picture());
    writeFileSync(`${FOLDER}/stuck.txt`, await game.tree());
    writeFileSync(`${FOLDER}/stuck.json`, JSON.stringify(await game.storage()));
  }
  endChapter();
  say(`At the end: ${now.place}`);
  await album?.writeSheet();
  await browser.close();
  site.close();
  return { tasks: now.tasks, scripts: now.scripts, restarts, minutes: Math.round(played()), errors };
}
