import { type PersonName, SPEAKERS } from "../figures/cast/names";
import { person } from "../figures/skeletons";

/**
 * The dialogue page places 大舅 higher than all others, for a figure that hangs lower. Children stand on something, or
 * the box with the words would cover their chins.
 */
const BELOW: Partial<Record<PersonName, number>> = { uncle: 132, girl: -45, boy: -45, tot: -60 };

export const roleSkeletons = Object.fromEntries(
  SPEAKERS.map((name) => [`skel/roleSkel/${name}`, person(name, {}, { below: BELOW[name] })]),
);
