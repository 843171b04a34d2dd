import { type PersonName, SPEAKERS } from "../figures/cast/names";
import { person } from "../figures/skeletons";

/** The dialogue page places 大舅 higher than all others, for a figure that hangs lower. */
const BELOW: Partial<Record<PersonName, number>> = { uncle: 132 };

export const roleSkeletons = Object.fromEntries(
  SPEAKERS.map((name) => [`skel/roleSkel/${name}`, person(name, {}, { below: BELOW[name] })]),
);
