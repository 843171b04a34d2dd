import { DIALOGS } from "./dialogs";
import { type Errand, nextErrand } from "./errands";
import { isReady } from "./game";
import { GATHERING } from "./gathering";
import type { Hands } from "./hands";
import { HOME } from "./home";
import { chapter, isOver, isStoryOpen, type Progress, progress } from "./progress";
import { topPage } from "./screen";
import { TALK } from "./talk";
import { now, playFor, TimeIsUp, tap, wait } from "./touch";
import { TRADE } from "./trade";
import { goTowards, isDistrict, leave } from "./ways";

/** They come first, whatever the player had in mind. */
const ANSWERS: Hands = { ...DIALOGS, ...TALK };
const WORK: Hands = { ...GATHERING, ...HOME, ...TRADE };
/** The page that a dialog belongs to. */
const GROUND: Record<string, string> = {
  ShopDetailPage: "ShopPage",
  JadeBargainPage: "JadePage",
  FishingPage: "FisheryPage",
};

const seen = new Set<string>();
let workSeconds = 0;

/** Plays for so long, or until there is something to record: a page that is new to the player, another chapter, the end. */
async function play(seconds: number): Promise<Progress> {
  playFor(seconds);
  const before = isReady() ? chapter() : undefined;
  const report = (visit?: string): Progress => ({ ...progress(), workSeconds, visit });
  try {
    while (!isReady() || !isOver()) {
      const page = isReady() ? topPage() : undefined;
      if (page && !seen.has(page.name)) {
        await wait(1);
        seen.add(page.name);
        return report(page.name);
      }
      await act();
      if (before && chapter() !== before) return report();
    }
  } catch (error) {
    if (!(error instanceof TimeIsUp)) throw error;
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
  if (errand && isDistrict(name) && (await goTowards(errand.page, name))) return wait(0.5);
  if (errand?.page === "HuntPage" && name === "WishPage" && (await tap("WishPage/huntBtn"))) return wait(0.5);
  if (isDistrict(name) || !(await leave(name))) await wait(0.5);
}

/** Textures keep their sizes but stay empty: on a processor, filling them takes most of the time. */
function goBlind(): void {
  const gl = document.querySelector("canvas")!.getContext("webgl2")!;
  const fill = gl.texImage2D as (...values: unknown[]) => void;
  const allocate = (...values: unknown[]) => {
    const source = values.at(-1) as { width: number; height: number } | null;
    if (values.length !== 6 || !source) return fill.apply(gl, values);
    const [target, level, internal, format, type] = values;
    fill.call(gl, target, level, internal, source.width, source.height, 0, format, type, null);
  };
  Object.assign(gl, { texImage2D: allocate });
}

/** What the player knew before a restart. */
function remember(pages: readonly string[], work: number): void {
  for (const page of pages) seen.add(page);
  workSeconds = work;
}

export const storyPlayer = { play, goBlind, remember };
Object.assign(globalThis, { storyPlayer });
