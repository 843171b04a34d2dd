export { startEngine } from "./start-engine";
