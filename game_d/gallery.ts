import { GameConfig } from "./game-config";

/** Called by the gallery before it shows a view of this game. */
export default function prepare(): void {
  GameConfig.init();
}
