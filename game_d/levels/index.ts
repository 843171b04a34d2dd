export { type Bite, Blank, type Contact, facing, type Silhouette, sliceX, UNITS_PER_PIXEL } from "./blank";
export { GRIND_HEADS, type HeadShape, mountedHead, SHAFT_HEIGHT } from "./grind-heads";
export { isBoxLevel, modelOfLevel } from "./level-rule";
export { LevelTarget } from "./level-target";
export { BoxGold, MODELS, type Model } from "./models";
export { FULL_COUNT, type Plan, planOf } from "./plan";
export { errorSum, scoreOf, WINNING_SCORE } from "./score";
export type { StepGuide } from "./step-guide";
