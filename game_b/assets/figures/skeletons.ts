import { type FigureMotion, type FigureOptions, figure } from "#engine/figures";
import type { ANIMALS } from "./cast/animals";
import type { PEOPLE } from "./cast/people";
import { BEAST } from "./motions/beast";
import { BIRD } from "./motions/bird";
import { PERSON } from "./motions/person";

export type PersonName = keyof typeof PEOPLE;
export type AnimalName = keyof typeof ANIMALS;

/** Somebody of the cast, who knows all motions of a person, and `more` by the names of one scene. */
export const person = (name: PersonName, more: Record<string, FigureMotion> = {}, options?: FigureOptions) =>
  figure(`figures://${name}`, { ...PERSON, ...more }, options);

const BIRDS: readonly AnimalName[] = ["rooster", "goose", "crane"];

export const animal = (name: AnimalName, more: Record<string, FigureMotion> = {}, options?: FigureOptions) =>
  figure(`figures://${name}`, { ...(BIRDS.includes(name) ? BIRD : BEAST), ...more }, options);
