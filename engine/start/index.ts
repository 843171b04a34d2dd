export { leaveEarlyScreen } from "./early-screen";
export { endEngine, startEngine } from "./start-engine";
