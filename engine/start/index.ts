export { endEngine, startEngine } from "./start-engine";
