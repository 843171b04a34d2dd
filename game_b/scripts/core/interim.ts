import type { Core } from "./core";

/** In place of the tutorial, until it is there. */
export const interim = {
  guide: { guideStep: 1, init() {}, finishGuide() {} },
} satisfies Partial<typeof Core>;
