import { Drawn } from "./mirror/drawn";

/** Draws its node and all descendants in grey: `node.addComponent(Grey).enabled = isLocked`. */
export class Grey extends Drawn {}
