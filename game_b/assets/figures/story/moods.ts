import type { PersonMotion } from "#engine/figures";
import type { Mood } from "../../../scripts/core/moods";
import { PERSON } from "../motions/person";
import { SCENES } from "../motions/scenes";

/** All animations of persons, for scenes that use other names for them. */
export const DO = { ...PERSON, ...SCENES };

/** Changes to an animation for a bad mood. */
export const CROSS = { frown: [0, 14], brow: [0, -4], eyes: [0, "half"] } satisfies Partial<PersonMotion>;
export const SAD = { frown: [0, -14], mouth: [0, "sad"] } satisfies Partial<PersonMotion>;

/** What characters do while they stand and speak in a mood. */
export const STANDING = {
  glad: { ...DO.idle, eyes: [0, "glad"], mouth: [0, "grin"], brow: [0, 7] },
  cross: { ...DO.idle, ...CROSS, mouth: [0, "grit"], lean: [0, 5, 46, 2, 100, 5] },
  sad: { ...DO.idle, ...SAD, eyes: [0, "half"], nod: [0, 7, 50, 10, 100, 7], curl: [0, 4] },
  startled: {
    ...DO.idle,
    ...{ eyes: [0, "wide"], mouth: [0, "oh"], brow: [0, 14], lean: [0, -5, 46, -7, 100, -5], shrug: [0, 9] },
  },
  /** Sways, with limp arms. */
  ill: {
    ...DO.idle,
    length: 5,
    hipX: [0, -12, 50, 13, 100, -12],
    lean: [0, 6, 30, 1, 55, -5, 80, 2, 100, 6],
    curl: [0, 7],
    nod: [0, 8, 34, 13, 66, 7, 100, 8],
    tip: [0, 0.6],
    shrug: [0, -2, 50, 4, 100, -2],
    upL: [0, 6, 50, 10, 100, 6],
    foreL: [0, 2],
    upR: [0, 10, 50, 6, 100, 10],
    foreR: [0, 2],
    eyes: [0, "half"],
    mouth: [0, "sad"],
    frown: [0, -14],
    sign: [0, "sweat"],
  },
  asleep: { ...DO.idle, eyes: [0, "shut"], nod: [0, 12, 50, 17, 100, 12], curl: [0, 5], sign: [0, "zzz"] },
} satisfies Partial<Record<Mood, PersonMotion>>;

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
