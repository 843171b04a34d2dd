import { babble, type Speaker } from "./babble";
import { type Effect, playEffect } from "./effect";
import { loudestOf, loudnessOf } from "./loudness";
import { levelled } from "./master";
import type { Sound } from "./sound";
import { playTune, type Tune } from "./tune";

export const RATE = 44100;

/** The default export of a bundle's "sounds.ts": a tune, an effect or a spoken line for each path. */
export type SoundRecipes = Record<string, SoundRecipe>;
export type SoundRecipe = Tune | Effect | Speech;

export interface Speech {
  text: string;
  speaker: Speaker;
}

export interface Recording {
  channels: Sound[];
  loop: boolean;
  /** Determines bit rate and sample rate. */
  format: "music" | "light music" | "effect" | "speech";
}

/** LUFS of a whole line, and the most for its loudest moment. */
const TALK = -21;
const CRY = -16;

export const isTune = (recipe: SoundRecipe): recipe is Tune => "form" in recipe;
export const isSpeech = (recipe: SoundRecipe): recipe is Speech => "speaker" in recipe;

export function record(recipe: SoundRecipe): Recording {
  if (isTune(recipe))
    return { channels: playTune(recipe, RATE), loop: true, format: recipe.isLight ? "light music" : "music" };
  if (isSpeech(recipe)) {
    const spoken = babble(recipe.text, recipe.speaker, RATE);
    const loudest = loudestOf([spoken], RATE);
    const wanted = Math.min(CRY, TALK + loudest - loudnessOf([spoken], RATE));
    return { channels: [levelled(spoken, RATE, wanted)], loop: false, format: "speech" };
  }
  return { channels: [playEffect(recipe, RATE)], loop: recipe.loop ?? false, format: "effect" };
}
