import { Drawn } from "./mirror/drawn";

/** Takes the colour out of its node and all below it: `node.addComponent(Grey).enabled = isLocked`. */
export class Grey extends Drawn {}
