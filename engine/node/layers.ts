/** The bit in `node.layer` for each layer name. Games add their own. */
export const layerIndices = new Map([["default", 0]]);
