import { DIALOGS } from "./dialogs";
import { type Errand, nextErrand } from "./errands";
import { driver, habits, isReady } from "./game";
import { GATHERING } from "./gathering";
import { isGuided } from "./guidance";
import type { Hands } from "./hands";
import { HOME } from "./home";
import { writeStore } from "./lazy-store";
import { chapter, isOver, isStoryOpen, type Progress, progress } from "./progress";
import { sceneOf, topPage } from "./screen";
import { TALK } from "./talk";
import { now, playFor, TimeIsUp, tap, wait } from "./touch";
import { TRADE } from "./trade";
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

const seen = new Set<string>();
let workSeconds = 0;
/** Moments at which nothing on the screen showed what to do next. */
let unguided: string[] = [];

/**
 * Plays for this many seconds, or until there is something to record: a page that wasn't visited before, a new chapter,
 * or the end.
 */
async function play(seconds: number): Promise<Progress> {
  playFor(seconds);
  driver.setFastMode(true);
  unguided = [];
  const before = isReady() ? chapter() : undefined;
  const report = (visit?: string): Progress => ({ ...progress(), workSeconds, unguided, visit });
  try {
    while (!isReady() || !isOver()) {
      const page = isReady() ? topPage() : undefined;
      const scene = page && sceneOf(page);
      if (scene && !seen.has(scene)) {
        await wait(1);
        seen.add(scene);
        return report(scene);
      }
      await act();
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
  const errand = isReady() && isStoryOpen() ? nextErrand() : undefined;
  const start = now();
  try {
    await actFor(errand);
  } finally {
    if (errand?.isWork) workSeconds += now() - start;
  }
}

async function actFor(errand?: Errand): Promise<void> {
  const page = isReady() ? topPage() : undefined;
  if (!page || page.isClosing) return wait(0.25);
  const { name } = page;
  if (ANSWERS[name]) {
    if ((await ANSWERS[name].call(page, errand)) === false) await wait(0.25);
    return;
  }
  const isThere = errand && (errand.page === name || errand.page === GROUND[name]);
  if (isThere && (await WORK[name]?.call(page, errand)) !== false) return;
  if (errand && isDistrict(name) && !(await isGuided(page))) unguided.push(`${name}: ${JSON.stringify(errand)}`);
  if (errand && isDistrict(name) && (await goTowards(errand.page, name))) return wait(0.5);
  if (errand?.page === "HuntPage" && name === "WishPage" && (await tap("WishPage/huntBtn"))) return wait(0.5);
  if (isDistrict(name) || !(await leave(name))) await wait(0.5);
}

/** Restores what the player knew before a restart. */
function remember(scenes: readonly string[], work: number, takesVideos: boolean): void {
  for (const scene of scenes) seen.add(scene);
  workSeconds = work;
  habits.takesVideos = takesVideos;
}

export const storyPlayer = { play, remember };
Object.assign(globalThis, { storyPlayer });
