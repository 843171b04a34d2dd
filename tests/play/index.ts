export { expect } from "vitest";
export type { Game, PlayOptions } from "./game";
export { playThrough } from "./play-through";
export { shows } from "./shows";
