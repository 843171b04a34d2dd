import { SPEAKERS } from "../figures/cast/names";
import { person } from "../figures/skeletons";

export const roleSkeletons = Object.fromEntries(SPEAKERS.map((name) => [`skel/roleSkel/${name}`, person(name)]));
