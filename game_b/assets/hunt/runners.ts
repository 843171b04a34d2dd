/*
 * Builds the skeletons of the people and animals that can be hunted. Each kind shares one set of
 * animations, while the scale is set per kind for people and per animal for the rest.
 */
import { BEAST } from "../figures/motions/beast";
import { BIRD } from "../figures/motions/bird";
import { beast, bird, person } from "../figures/skeletons";
import { DO, SAD } from "../figures/story/moods";

/**
 * People run under the name "go", animals under "pao"; "play2" exists for both. The later entries
 * replace those of the same name from the spread moods, such as the length of the run.
 */
const walks = {
  go: { ...DO.run, length: 0.5 },
  play2: { ...DO.shiver, ...SAD, eyes: [0, "wide", 50, "tight"], mouth: [0, "wail"], sign: [0, "sweat"] },
} as const;
const prey = { pao: BEAST.run, play2: BEAST.caught };
const fowl = { pao: BIRD.run, play2: BIRD.caught };

const PERSON = { scale: 0.52, holds: false };

/**
 * The runners. An animal or person is selected at random from the folder "animal" or "people". Small animals are
 * enlarged.
 */
export const runners = {
  "skel/people/walker": person("walker", walks, PERSON),
  "skel/people/housewife": person("housewife", walks, PERSON),
  "skel/people/porter": person("porter", walks, PERSON),
  "skel/people/oldMan": person("oldMan", walks, PERSON),
  "skel/people/student": person("student", walks, PERSON),
  "skel/animal/goat": beast("goat", prey, { scale: 0.9 }),
  "skel/animal/pig": beast("pig", prey, { scale: 0.9 }),
  "skel/animal/deer": beast("deer", prey, { scale: 0.74 }),
  "skel/animal/goose": bird("goose", fowl, { scale: 1.05 }),
  "skel/animal/rooster": bird("rooster", fowl, { scale: 1.2 }),
};
