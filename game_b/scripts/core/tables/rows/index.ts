export type * from "./draws";
export type * from "./duels";
export type * from "./goods";
export type * from "./jade";
export type * from "./pair";
export type * from "./settings";
export type * from "./story";
