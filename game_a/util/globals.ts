// All helpers, for scripts of other scenes and the browser's console. The shop imports single helpers instead.
export { GameUtils } from "./game-utils";
export { Snippet } from "./snippet";
