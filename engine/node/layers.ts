/** Which bit of `node.layer` a name stands for. A game adds its own. */
export const layerIndices = new Map([["default", 0]]);
