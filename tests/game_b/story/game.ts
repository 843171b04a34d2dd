import type { Core as Managers, GameUtil as Rules } from "../../../game_b/scripts/core";
import type { Driver } from "../../../tools/driver";
import { chance } from "./chance";

/** Globals of the tested page. The simulated player reads the state from them, but acts only by touch. */
const page = globalThis as unknown as { Core: typeof Managers; GameUtil: typeof Rules; driver: Driver };

export const { driver } = page;

export const habits = {
  /** The fraction of moments at which the player asks for a video, if that gives a reward. */
  videos: 0,
  /** The fraction of moments at which the player touches the screen without any purpose, or taps twice. */
  strays: 0,
  /** Whether the player uses up whatever there is before the story needs it. */
  isGreedy: false,
};

export const wantsVideo = () => chance(habits.videos);

/** These globals exist once the first page has opened. */
export const isReady = () => page.GameUtil !== undefined;
export const game = {
  get core() {
    return page.Core;
  },
  get rules() {
    return page.GameUtil;
  },
};
