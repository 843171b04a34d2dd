import { type FigureMotion, type FigureOptions, figure } from "#engine/figures";
import type { BeastName, BirdName, PersonName } from "./cast/names";
import { BEAST } from "./motions/beast";
import { BIRD } from "./motions/bird";
import { PERSON } from "./motions/person";

type More = Record<string, FigureMotion>;

/**
 * The skeleton of a character with all animations of a person. `more` adds animations under the names that a scene
 * uses.
 */
export const person = (name: PersonName, more: More = {}, options?: FigureOptions) =>
  figure(`figures://${name}`, { ...PERSON, ...more }, options);

export const beast = (name: BeastName, more: More = {}, options?: FigureOptions) =>
  figure(`figures://${name}`, { ...BEAST, ...more }, options);

export const bird = (name: BirdName, more: More = {}, options?: FigureOptions) =>
  figure(`figures://${name}`, { ...BIRD, ...more }, options);
