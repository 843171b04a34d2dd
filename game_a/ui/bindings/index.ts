// Written by `npm run bindings` from the layouts: change those, not this.

export { _packageBinders } from "./binders";
export * as Kelto from "./kelto";
export * as Main from "./main";
export * as Sidebar from "./sidebar";
export * as SubGame from "./sub-game";
