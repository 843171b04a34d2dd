import { SKELETON } from "#engine/figures";
import { BEASTS, BIRDS, OTHERS, SPEAKERS, STAFF } from "./cast/names";
import { SCENES } from "./motions/scenes";
import { beast, bird, person } from "./skeletons";

/**
 * Skeletons of all characters by name, for scenery. The bundles of pages contain separate skeletons whose animations
 * have
 * the names that these pages use.
 */
export default [
  SKELETON.at(
    Object.fromEntries([
      ...(["hero", ...SPEAKERS, ...OTHERS, ...STAFF] as const).map((name) => [name, person(name, SCENES)]),
      ...BEASTS.map((name) => [name, beast(name)]),
      ...BIRDS.map((name) => [name, bird(name)]),
    ]),
  ),
];
