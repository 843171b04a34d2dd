import type { GameUI } from "../workshop/game-ui";
import type { menu } from "./menu";

/** How the panels reach the scene that they lie in, and its menu, which know them by themselves. */
export const level = {} as { ui: GameUI; menu: menu };
