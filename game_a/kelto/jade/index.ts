export { findJadeRow, JadeConfig } from "./jade-config";
export { JadeRes } from "./jade-res";
export { JADE_ROWS, JADE_SIZE, JADE_TYPES, type JadeRow, type JadeType } from "./jade-rows";
export { bindJadePreview, KeltoJade } from "./kelto-jade";
