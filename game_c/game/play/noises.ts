/*
 * Turns sound names into file paths, and plays or preloads those files. Both use the same path
 * function, so a preloaded file is the one played later.
 */
import { assets } from "#engine/assets";
import { SOUND, sound, type Voice, type VoiceOptions } from "#engine/sound";

const NAMES = [
  "stoneLifted",
  "stoneOnCloth",
  "sawArrives",
  "sawBreaksThrough",
  "rinse",
  "glint",
  "polishRough",
  "polishFine",
] as const;

type Noise = (typeof NAMES)[number] | `${"jade" | "acclaim"}${number}`;

const pathOf = (name: string) => `sounds/${name}.mp3`;

/** Plays a sound of the tools and stones. */
export const noise = (name: Noise, options?: VoiceOptions): Voice => sound.play(pathOf(name), options);

export function preloadNoises(grades: number[]): void {
  // Grade 0 has no bell, and acclaim starts at grade 2: [0, 1, 3, 3] adds jade1, jade3 and
  // acclaim3, each once.
  const bells = grades.filter(Boolean).map((grade) => `jade${grade}`);
  const acclaim = grades.filter((grade) => grade > 1).map((grade) => `acclaim${grade}`);
  for (const name of new Set([...NAMES, ...bells, ...acclaim, "ju", "diaoke"])) assets.load(SOUND, pathOf(name));
}
