// All helpers, for scripts of other scenes and for the page's console. The shop names those that it uses.
export { GameUtils } from "./game-utils";
export { Snippet } from "./snippet";
