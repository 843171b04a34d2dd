import { clock } from "../time";
import { page } from "./page";

/** Calls `run` after so many seconds in which the page wasn't in the background. Returns a function that cancels it. */
export function afterSecondsSeen(seconds: number, run: () => unknown): () => void {
  let left = seconds;
  const timer = clock.every(1000, () => {
    if (page.isHidden || --left > 0) return;
    clock.cancel(timer);
    run();
  });
  return () => clock.cancel(timer);
}
