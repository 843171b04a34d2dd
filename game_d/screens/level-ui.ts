import type { GameUI } from "./game-ui";
import type { menu } from "./menu";

/** Gives the panels access to their scene and its menu, which set themselves here. This avoids circular imports. */
export const level = {} as { ui: GameUI; menu: menu };
