export { Box, type Follow } from "./box";
export { clone } from "./clone";
export {
  Component,
  type ComponentClass,
  type ComponentKind,
  componentClass,
  isRegistered,
  registerComponent,
} from "./component";
export { deepCopy } from "./deep-copy";
export { layerIndices } from "./layers";
export { DEFAULT_LAYER, Node } from "./node";
export { NodePool } from "./node-pool";
export { Scene, scenes } from "./scene";
export { Change, type Watcher } from "./watcher";
