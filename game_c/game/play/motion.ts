import { Vec3 } from "#engine/math";
import type { Easing } from "#engine/time";

/** Of nearly every move on this screen. */
export const MOVE_MS = 300;

/** From the cut until the water has laid the sawn face bare. Before that, nothing may tell what it shows. */
export const FACE_SHOWS_MS = 750;

/** Where the stone or the work that the player is busy with stands. */
export const HAND = new Vec3(0, 0, 1);

// Tools wait far away. At an even speed they would be seen for a single frame of their way.
export const leaving: Easing = (share) => share ** 4;
export const arriving: Easing = (share) => 1 - (1 - share) ** 7;
