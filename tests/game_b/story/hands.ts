import type { Errand } from "./errands";
import type { Shown } from "./screen";

/** By page: performs one action there. Returns whether something was done; if not, the player leaves the page. */
export type Hands = Record<string, (this: Shown, errand: Errand | undefined) => Promise<unknown>>;
