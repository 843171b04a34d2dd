import { type Effect, playEffect } from "./effect";
import type { Sound } from "./sound";
import { playTune, type Tune } from "./tune";

export const RATE = 44100;

/** What a bundle's "sounds.ts" exports by default: a tune or an effect for each path. */
export type SoundRecipes = Record<string, SoundRecipe>;
export type SoundRecipe = Tune | Effect;

export interface Recording {
  channels: Sound[];
  loop: boolean;
}

export const isTune = (recipe: SoundRecipe): recipe is Tune => "form" in recipe;

export function record(recipe: SoundRecipe): Recording {
  if (isTune(recipe)) return { channels: playTune(recipe, RATE), loop: true };
  return { channels: [playEffect(recipe, RATE)], loop: recipe.loop ?? false };
}
