import type { Pose } from "../player";
import { PERSON_POSE } from "./poses";

/**
 * Channels of resting poses. Objects are held in the left hand here: if a person holds them in the right one, the arms
 * are swapped.
 */
const STANCES = {
  easy: { upL: 10, foreL: 6, upR: 10, foreR: 8 },
  proud: { upL: 48, foreL: -102, upR: 12, foreR: 4, lean: -4, nod: -5 },
  hips: { upL: 48, foreL: -102, upR: 48, foreR: -102 },
  shy: { upL: 8, foreL: -34, upR: 8, foreR: -34, lean: 3, nod: 7, turn: -0.2 },
  carry: { upL: 24, foreL: 62, upR: 10, foreR: 8 },
  offer: { upL: 34, foreL: 44, upR: 16, foreR: -70, lean: 7, nod: 4 },
  lean: { upL: 26, foreL: 20, upR: 10, foreR: 4, lean: -3 },
  guard: { upL: 40, foreL: -70, upR: 36, foreR: -76, lean: 5, nod: 5, hipY: 10 },
} satisfies Record<string, Partial<Pose>>;

export type Stance = keyof typeof STANCES;
export type Side = "L" | "R";

/** The pose of a person without a motion. */
export function standing(stance: Stance, grip: Side): Pose {
  const rest: Pose = { ...PERSON_POSE };
  for (const [channel, value] of Object.entries(STANCES[stance])) {
    const [, part, side] = /^(up|fore)([LR])$/.exec(channel) ?? [];
    if (part) rest[part + (side === "L" ? grip : grip === "L" ? "R" : "L")] = value;
    else rest[channel] += value;
  }
  return rest;
}
