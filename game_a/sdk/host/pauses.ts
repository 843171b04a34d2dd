import { loop } from "#engine/time";

type Reason = "hidden" | "video";

const reasons = new Set<Reason>();

/** What makes the whole game rest. It goes on when the last reason has gone. */
export const pauses = {
  has: (reason: Reason): boolean => reasons.has(reason),

  begin(reason: Reason): void {
    reasons.add(reason);
    loop.paused = true;
  },

  end(reason: Reason): void {
    reasons.delete(reason);
    loop.paused = reasons.size > 0;
  },
};
