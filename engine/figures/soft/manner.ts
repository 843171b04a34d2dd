import type { Manner } from "../player";
import type { RigData } from "./figure-art";
import { ANIMAL_POSE, WORDS } from "./poses";
import { standing } from "./stances";

/** Delays of loose parts behind the body, in seconds. */
const LATE = {
  curl: 0.03,
  nod: 0.05,
  tip: 0.04,
  foreL: 0.035,
  foreR: 0.035,
  wristL: 0.08,
  wristR: 0.08,
  neck: 0.03,
  tail: 0.07,
  ear: 0.09,
};
/** Motions set these channels. All others are added to the resting pose. */
const ABSOLUTE = new Set(["upL", "foreL", "wristL", "upR", "foreR", "wristR"]);
/** Channels that are multiplied by the person's `spirit`. */
const LIVELY = new Set([
  "lean",
  "curl",
  "nod",
  "tip",
  "shrug",
  "hipX",
  "rise",
  "squash",
  "neck",
  "pitch",
  "tail",
  "ear",
]);

/** How a figure performs all of its motions. */
export function mannerOf(rig: RigData, holds: boolean): Manner {
  const isPerson = rig.role === "person";
  const rest = isPerson ? standing(holds ? rig.stance : emptyHanded(rig.stance), rig.grip) : { ...ANIMAL_POSE };
  const spirit = isPerson ? rig.spirit : 1;
  return {
    rest,
    words: WORDS,
    late: LATE,
    combine: (channel, still, value) =>
      ABSOLUTE.has(channel) ? value : still + (LIVELY.has(channel) ? value * spirit : value),
  };
}

const emptyHanded = (stance: Parameters<typeof standing>[0]) => (stance === "carry" ? "easy" : stance);
