import type { Errand } from "./errands";
import type { Shown } from "./screen";

/** By page: one thing that the player does there. Returns whether anything was done; else the player leaves. */
export type Hands = Record<string, (this: Shown, errand: Errand | undefined) => Promise<unknown>>;
