import type { Core as Managers, GameUtil as Rules } from "../../../game_b/scripts/core";
import type { Driver } from "../../../tools/driver";

/** Globals of the tested page. The simulated player reads the state from them, but acts only by touch. */
const page = globalThis as unknown as { Core: typeof Managers; GameUtil: typeof Rules; driver: Driver };

export const { driver } = page;

/** Whether the player watches videos if these give a reward. */
export const habits = { takesVideos: false };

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
