import { Drawn } from "./mirror/drawn";

/** Draws its node and all below it as a white silhouette, for a flash. It goes before `Grey`. */
export class White extends Drawn {}
