import { loop } from "./loop";

type Reason = "hidden" | "video";

const reasons = new Set<Reason>();

/** The reasons for which the whole game is paused. It resumes when there are none left. */
export const pauses = {
  begin(reason: Reason): void {
    reasons.add(reason);
    loop.paused = true;
  },

  end(reason: Reason): void {
    reasons.delete(reason);
    loop.paused = reasons.size > 0;
  },
};
