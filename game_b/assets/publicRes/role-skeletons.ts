import { type PersonName, SPEAKERS } from "../figures/cast/names";
import { bird, person } from "../figures/skeletons";
import { STANDING } from "../figures/story/moods";

/**
 * How far a figure is moved down. This compensates that the dialogue page places 大舅 higher than all others. Children
 * are
 * moved up, since the text box would otherwise cover their chins.
 */
const BELOW: Partial<Record<PersonName, number>> = { uncle: 132, girl: -45, boy: -45, tot: -60 };

export const roleSkeletons = {
  ...Object.fromEntries(
    SPEAKERS.map((name) => [`skel/roleSkel/${name}`, person(name, STANDING, { below: BELOW[name] })]),
  ),
  // Stands on the text box, which hides the legs of people.
  "skel/roleSkel/goose": bird("goose", {}, { scale: 1.6, below: -75 }),
};
