import { clock } from "../time";
import { page } from "./page";

const MAX_AD_SECONDS = 5 * 60;

/**
 * Calls `giveUp` if a host hasn't answered in this time, by default the longest time that an ad may take. Time in the
 * background doesn't count. Returns a function that cancels the limit.
 */
export function limitAd(giveUp: () => unknown, seconds = MAX_AD_SECONDS): () => void {
  let secondsLeft = seconds;
  const timer = clock.every(1000, () => {
    if (page.isHidden || --secondsLeft > 0) return;
    clock.cancel(timer);
    giveUp();
  });
  return () => clock.cancel(timer);
}
