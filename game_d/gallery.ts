import { GameConfig } from "./game-config";

/** What the gallery does before it shows a view of this game. */
export default function prepare(): void {
  GameConfig.init();
}
