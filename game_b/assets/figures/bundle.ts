import { SKELETON } from "#engine/figures";
import { BEASTS, BIRDS, OTHERS, SPEAKERS, STAFF } from "./cast/names";
import { SCENES } from "./motions/scenes";
import { beast, bird, person } from "./skeletons";

/** Everybody by name, for scenery. The bundles of pages have skeletons that answer to the names of their scenes. */
export default [
  SKELETON.at(
    Object.fromEntries([
      ...(["hero", ...SPEAKERS, ...OTHERS, ...STAFF] as const).map((name) => [name, person(name, SCENES)]),
      ...BEASTS.map((name) => [name, beast(name)]),
      ...BIRDS.map((name) => [name, bird(name)]),
    ]),
  ),
];
