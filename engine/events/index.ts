export { type AnyEvents, Emitter, type Listener } from "./emitter";
export { guard, onError, reportError } from "./errors";
