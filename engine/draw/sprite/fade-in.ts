import { loop } from "../../time";

const SECONDS = 0.3;

interface Faded {
  /** Between 0 and 1. */
  presence: number;
}

const fading = new Set<Faded>();

/** Real time counts, so that pictures also appear while the game is paused. */
export function fadeIn(look: Faded): void {
  look.presence = 0;
  fading.add(look);
}

loop.on("beforeDraw", () => {
  for (const look of fading) {
    look.presence = Math.min(1, look.presence + loop.rawDt / SECONDS);
    if (look.presence === 1) fading.delete(look);
  }
});
