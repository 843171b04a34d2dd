import { chance, seedChance } from "./chance";
import { DIALOGS } from "./dialogs";
import { type Errand, nextErrand } from "./errands";
import { driver, habits, isReady } from "./game";
import { GATHERING } from "./gathering";
import { greedyErrand } from "./greed";
import { isGuided } from "./guidance";
import type { Hands } from "./hands";
import { HOME } from "./home";
import { writeStore } from "./lazy-store";
import { chapter, isOver, isStoryOpen, type Progress, progress } from "./progress";
import { sceneOf, topPage } from "./screen";
import { stray } from "./stray";
import { TALK } from "./talk";
import { now, playFor, TimeIsUp, tap, touches, wait } from "./touch";
import { TRADE } from "./trade";
import { setVideoHost, type VideoHost } from "./videos";
import { goTowards, isDistrict, leave } from "./ways";

/** These are handled first, whatever the player intended to do. */
const ANSWERS: Hands = { ...DIALOGS, ...TALK };
const WORK: Hands = { ...GATHERING, ...HOME, ...TRADE };
/** The page to which a dialog belongs. */
const GROUND: Record<string, string> = {
  ShopDetailPage: "ShopPage",
  JadeBargainPage: "JadePage",
  FishingPage: "FisheryPage",
};

/** Pages from which a player could delete the save or change the story. */
const OFF_LIMITS = ["SetPage", "GmPage", "HintPage"];

/** How much more often the player strays where the story needs nothing, before leaving the page. */
const CURIOSITY = 4;

export interface Memory {
  /** Pages and scenes that the player has visited. */
  seen: readonly string[];
  /** Moments without guidance that are already known. */
  unguided: readonly string[];
  workSeconds: number;
  habits: typeof habits;
  seed: number;
  videoHost?: VideoHost;
}

const seen = new Set<string>();
const knownUnguided = new Set<string>();
/** The current moment, if nothing on the screen shows what to do next. */
let unguided: string | undefined;
let workSeconds = 0;

/**
 * Plays for this many seconds, or until there is something to record: a page that wasn't visited before, an error, a
 * moment without guidance, a new chapter, or the end.
 */
async function play(seconds: number): Promise<Progress> {
  playFor(seconds);
  driver.setFastMode(true);
  const before = isReady() ? chapter() : undefined;
  const errors = driver.errors.length;
  unguided = undefined;
  const report = (visit?: string): Progress => ({ ...progress(), workSeconds, unguided, visit });
  try {
    while (!isReady() || !isOver()) {
      const page = topPage();
      const scene = page && sceneOf(page);
      if (scene && !seen.has(scene)) {
        await wait(1);
        seen.add(scene);
        return report(scene);
      }
      await act();
      if (unguided || driver.errors.length > errors) return report();
      if (before && chapter() !== before) return report();
    }
  } catch (error) {
    if (!(error instanceof TimeIsUp)) throw error;
  } finally {
    writeStore();
    driver.setFastMode(false);
    await driver.step(0);
  }
  return report();
}

async function act(): Promise<void> {
  if (chance(habits.strays) && !OFF_LIMITS.includes(topPage()?.name ?? "")) await stray();
  const errand = isReady() && isStoryOpen() ? (greedyErrand() ?? nextErrand()) : undefined;
  const start = now();
  try {
    await actFor(errand);
  } finally {
    if (errand?.isWork) workSeconds += now() - start;
  }
}

async function actFor(errand?: Errand): Promise<void> {
  const page = topPage();
  if (!page || page.isClosing) return wait(0.25);
  const { name } = page;
  if (ANSWERS[name]) {
    if ((await ANSWERS[name].call(page, errand)) === false) await wait(0.25);
    return;
  }
  const isThere = errand && (errand.page === name || errand.page === GROUND[name]);
  if (isThere && (await WORK[name]?.call(page, errand)) !== false) return;
  if (errand && isDistrict(name) && !(await isGuided(page)) && isNews(`${name}: ${JSON.stringify(errand)}`)) return;
  if (errand && isDistrict(name) && (await goTowards(errand.page, name))) return wait(0.5);
  if (errand?.page === "HuntPage" && name === "WishPage" && (await tap("WishPage/huntBtn"))) return wait(0.5);
  if (isDistrict(name)) return wait(0.5);
  if (chance(CURIOSITY * habits.strays)) await stray();
  if (!(await leave(name))) await wait(0.5);
}

function isNews(moment: string): boolean {
  if (knownUnguided.has(moment)) return false;
  knownUnguided.add(moment);
  unguided = moment;
  return true;
}

/** Must be called after each start of the page. */
function begin(memory: Memory): void {
  for (const scene of memory.seen) seen.add(scene);
  for (const moment of memory.unguided) knownUnguided.add(moment);
  workSeconds = memory.workSeconds;
  Object.assign(habits, memory.habits);
  seedChance(memory.seed);
  if (memory.videoHost) setVideoHost(memory.videoHost, now);
}

export const storyPlayer = { play, begin, touches };
Object.assign(globalThis, { storyPlayer });
