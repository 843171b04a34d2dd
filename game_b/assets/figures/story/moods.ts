import type { PersonMotion } from "#engine/figures";
import { PERSON } from "../motions/person";
import { SCENES } from "../motions/scenes";

/** All animations of persons, for scenes that use other names for them. */
export const DO = { ...PERSON, ...SCENES };

/** Changes to an animation for a bad mood. */
export const CROSS = { frown: [0, 14], brow: [0, -4], eyes: [0, "half"] } satisfies Partial<PersonMotion>;
export const SAD = { frown: [0, -14], mouth: [0, "sad"] } satisfies Partial<PersonMotion>;

/** Lies on the ground and speaks. */
export const SPEAKS_LYING = { ...DO.down, mouth: [0, "talk"], eyes: [0, "half"] } satisfies PersonMotion;
/** Is hit, but keeps standing. */
export const STRUCK = { ...DO.slapped, length: 0.6 } satisfies PersonMotion;
/** The same in the other direction. */
export const STRUCK_BACK = {
  ...STRUCK,
  nod: [0, 0, 12, 26, 34, 16, 100, 4],
  turn: [0, 0, 12, 1.2, 60, 0.6, 100, 0],
  lean: [0, 0, 14, 17, 40, 9, 100, 2],
  hipX: [0, 0, 14, 30, 60, 14, 100, 6],
} satisfies PersonMotion;
/** `slap` and `kick` with an earlier hit, at most half a second after the start. */
export const SLAP = { ...DO.slap, length: 0.62 } satisfies PersonMotion;
export const KICK = { ...DO.kick, length: 1 } satisfies PersonMotion;

/** Delays an animation by some seconds, in which the first pose is held. For reactions to a blow. */
export function after(seconds: number, motion: PersonMotion): PersonMotion {
  const length = seconds + motion.length;
  const later = (time: number) => (100 * (seconds + (time / 100) * motion.length)) / length;
  const delayed = (keys: readonly unknown[]) => {
    let isTime = true;
    const moved = keys.map((key) => {
      // There may be an easing between two keys.
      if (!isTime) isTime = true;
      else if (typeof key === "number") {
        isTime = false;
        return later(key);
      }
      return key;
    });
    return [0, keys[1], ...moved];
  };
  const { events = [], ...channels } = motion;
  const tracks = Object.entries(channels).map(([name, keys]) => [name, Array.isArray(keys) ? delayed(keys) : keys]);
  return { ...Object.fromEntries(tracks), length, events: events.map(([time, ...what]) => [later(time), ...what]) };
}
