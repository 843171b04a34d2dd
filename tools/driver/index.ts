import { onError } from "#engine/events";
import type { Point } from "#engine/math";
import { type HostId, host } from "#engine/page";
import { sound } from "#engine/sound";
import { clock, seededRandom, setRandomSource } from "#engine/time";
import { videos } from "#engine/videos";
import { counts } from "./counts";
import { find, texts, tree } from "./find";
import { drag, pinch, tap, write } from "./finger";
import { frameCost, skipDraws } from "./frame-cost";
import { middleOf } from "./into-view";
import { looks } from "./looks";
import { dropImages, slowDown } from "./slow-phone";
import { run, setFastMode, started, step, stop } from "./time";
import { uncoveredEdges } from "./uncovered-edges";

const heard = new Set<string>();

/** The interface through which tests and tools play. Positions are in page pixels, times in seconds. */
export const driver = {
  started,
  step,
  run,
  setFastMode,
  find,
  texts,
  tree,
  looks,
  slowDown,
  dropImages,
  /** Scrolls lists if necessary. */
  tap: async (target: string | Point) => tap(await pointOf(target)),
  drag,
  /** Two fingers on an element, whose distance changes from `from` to `to` pixels. */
  pinch: async (target: string | Point, from: number, to: number, seconds?: number) =>
    pinch(await pointOf(target), from, to, seconds),
  /** Taps an edit box and replaces its text. */
  async write(target: string, text: string) {
    await tap(await middleOf(target));
    await write(text);
  },
  /** Advances time until an element is visible. Returns false if that takes longer than `limit` seconds. */
  async until(path: string, limit: number) {
    for (let waited = 0; !find(path)?.visible; waited += 0.25) {
      if (waited >= limit) return false;
      await step(0.25);
    }
    return true;
  },
  /** Errors that the loop has caught. */
  errors: [] as unknown[],
  counts,
  uncoveredEdges,
  frameCost,
  skipDraws,
  /**
   * The volumes of both channels, the names of the clips that are playing, and of all that have played since the page
   * opened.
   */
  sounds: () => ({
    music: sound.music.volume,
    effects: sound.effects.volume,
    playing: sound.playing,
    heard: [...heard],
  }),
  /** With `videos.end`, a test reports the end of a video as a host would. */
  videos,
  /** The game's date and time, in milliseconds since 1970. */
  wallTime: () => clock.wallTime,
};

const pointOf = async (target: string | Point) => (typeof target === "string" ? middleOf(target) : target);

export type Driver = typeof driver;
export type { Counts } from "./counts";
export type { Found, ShownText } from "./find";
export type { DragOptions } from "./finger";
export type { FrameCost } from "./frame-cost";

const query = new URLSearchParams(location.search);
if (query.has("stopped")) stop();
if (query.has("seed")) setRandomSource(seededRandom(Number(query.get("seed"))));
if (query.has("host")) host.id = query.get("host") as HostId;
if (query.has("patience")) clock.patience = Number(query.get("patience")) * 1000;
if (query.has("now")) clock.wallTime = Date.parse(query.get("now")!);
onError((error) => driver.errors.push(error));
sound.onStart(({ name }) => heard.add(name));
Object.assign(globalThis, { driver });
