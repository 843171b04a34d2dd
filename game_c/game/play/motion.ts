import { Vec3 } from "#engine/math";
import type { Easing } from "#engine/time";

/** Duration of almost all animated moves on this screen. */
export const MOVE_MS = 300;

/** Time from the cut until the face has been washed. Before that, nothing may reveal what it shows. */
export const FACE_SHOWS_MS = 750;

export const STAR_MS = 700;
/** Time from the cut until the last star has landed. */
export const starsTake = (grade: number): number => STAR_MS * grade + 450;

/** Position of the stone or carving that the player is working on. */
export const HAND = new Vec3(0, 0, 1);

// Tools start and end far outside the picture. With linear easing they would be visible for only one frame.
export const leaving: Easing = (share) => share ** 4;
export const arriving: Easing = (share) => 1 - (1 - share) ** 7;
