export { Sales, type SalesFloor } from "./sales";
export { Stall } from "./stall";
