export { MakeMode } from "./make-mode";
