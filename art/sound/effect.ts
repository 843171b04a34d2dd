import { highpass, through } from "./filter";
import { loudnessOf } from "./loudness";
import { levelled, limited } from "./master";
import { faded, peakOf, type Sound, scaled } from "./sound";

export interface Effect {
  make: (rate: number) => Sound;
  /** LUFS of its loudest moment: -16 for the loudest effect, -24 for a button */
  loudness: number;
  /** loops until it is stopped */
  loop?: boolean;
  /** for loops that the game modulates: an example of how it sounds in play */
  shown?: (rate: number) => Sound;
}

export function playEffect({ make, loudness, loop }: Effect, rate: number): Sound {
  const sound = make(rate);
  if (loop) return limited([scaled(sound, 10 ** ((loudness - loudnessOf([sound], rate)) / 20))], rate)[0];
  return levelled(ended(through(sound, highpass(60, rate)), rate), rate, loudness);
}

/** Removes the inaudible end. */
function ended(sound: Sound, rate: number): Sound {
  const least = peakOf(sound) * 0.003;
  let end = sound.length;
  while (end > 0 && Math.abs(sound[end - 1]) < least) end--;
  return faded(sound.slice(0, Math.min(sound.length, end + Math.round(0.02 * rate))), rate, 0.0002, 0.05);
}
