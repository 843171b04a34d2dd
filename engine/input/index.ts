export { Blocker } from "./blocker";
export { Dispatcher, input } from "./dispatcher";
export { covers, hitTest } from "./hit-test";
export { keys } from "./keys";
export { listenToPage } from "./page-events";
export { capturing, type Finger, Touch, type TouchType } from "./touch";
export { TouchArea } from "./touch-area";
