export { buildBoxes } from "./build-boxes";
export { buildNodes } from "./build-nodes";
export { box, type Child, type Element, type ElementOptions, element, needsOf } from "./element";
export { type Part, part } from "./part";
export { picture } from "./picture";
export { FILL, middle, type Place } from "./place";
export { loadScene, PREFAB, Prefab, SCENE } from "./prefab";
export { asset, nodeAt, partAt } from "./reference";
export { text } from "./text";
