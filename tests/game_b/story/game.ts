import type { Core as Managers, GameUtil as Rules } from "../../../game_b/scripts/core";
import type { Driver } from "../../../tools/driver";

/** What the page under test has laid on its global scope. The player reads by it, and acts by touch alone. */
const page = globalThis as unknown as { Core: typeof Managers; GameUtil: typeof Rules; driver: Driver };

export const { driver } = page;

/** Whether the player takes a video where it pays. */
export const habits = { takesVideos: false };

/** They come with the first page of the game. */
export const isReady = () => page.GameUtil !== undefined;
export const game = {
  get core() {
    return page.Core;
  },
  get rules() {
    return page.GameUtil;
  },
};
