export { KeltoDebugDraw, KeltoDebugDrawCtrl } from "./debug-draw";
export { KeltoLog, type LogChannel } from "./log";
export { pagePerfBegin, pagePerfElapsedMs, pagePerfMark, pagePerfWhenVisible } from "./page-perf";
