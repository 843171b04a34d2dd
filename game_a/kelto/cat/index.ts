export { Cat } from "./cat";
export { Showpiece } from "./showpiece";
