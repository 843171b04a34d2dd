import type { Piece } from "#art/pieces";
import { disc, glowing } from "./paint";

/** The shadow below all figures. */
export const shadow = (): Piece => ({
  art: disc(0, 0, 100, 16, glowing(["#43215f", 0, 0.42], ["#43215f", 0.55, 0.3], ["#43215f", 1, 0])),
  detail: 0.3,
});
