export * from "./bezier";
export * from "./endless";
export * from "./entrances";
export * from "./fades";
export * from "./num-roll";
export * from "./presses";
