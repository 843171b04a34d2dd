import { onError } from "#engine/events";
import type { Point } from "#engine/math";
import { sound } from "#engine/sound";
import { clock, seededRandom, setRandomSource } from "#engine/time";
import { counts } from "./counts";
import { find, middleOf, texts, tree } from "./find";
import { drag, tap } from "./finger";
import { frameCost, setDry } from "./frame-cost";
import { run, started, step, stop } from "./time";

const heard = new Set<string>();

/** The one way for tests and tools to play. Places are pixels of the page, times are seconds. */
export const driver = {
  started,
  step,
  run,
  find,
  texts,
  tree,
  tap: (target: string | Point) => tap(typeof target === "string" ? middleOf(target) : target),
  drag,
  /** What the loop has caught. */
  errors: [] as unknown[],
  counts,
  frameCost,
  setDry,
  /** The volumes of the two channels, the names of the clips that play, and of all that have since the page opened. */
  sounds: () => ({
    music: sound.music.volume,
    effects: sound.effects.volume,
    playing: sound.playing,
    heard: [...heard],
  }),
  /** The game's calendar, in milliseconds since 1970. */
  wallTime: () => clock.wallTime,
};

export type Driver = typeof driver;
export type { Counts } from "./counts";
export type { Found, ShownText } from "./find";
export type { DragOptions } from "./finger";
export type { FrameCost } from "./frame-cost";

const query = new URLSearchParams(location.search);
if (query.has("stopped")) stop();
if (query.has("seed")) setRandomSource(seededRandom(Number(query.get("seed"))));
if (query.has("now")) clock.wallTime = Date.parse(query.get("now")!);
onError((error) => driver.errors.push(error));
sound.onStart(({ name }) => heard.add(name));
Object.assign(globalThis, { driver });
