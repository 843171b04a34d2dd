export { type AwningOptions, awning, patch } from "./cloth";
export { type Quad, quad } from "./quad";
export { rock } from "./stone";
export { tin } from "./tin";
export { type WoodOptions, wood } from "./wood";
