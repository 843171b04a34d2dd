import { Drawn } from "./mirror/drawn";

/** Draws its node and all descendants as a white silhouette, for example for a flash. It has priority over `Grey`. */
export class White extends Drawn {}
