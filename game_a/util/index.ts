export { clearUpdater, componentUpdater } from "./component-updater";
export { GameUtils } from "./game-utils";
export { vec2, vec3 } from "./geometry";
export { getColor, getWorldEuler, reparent, setColor } from "./nodes";
export { Snippet } from "./snippet";
export { toHHMMSS, toHHMMSSCN } from "./time-texts";
export { delay, nextFrame, updater } from "./waiting";
