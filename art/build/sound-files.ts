import type { Files } from "../recipe";
import { encode } from "../sound/mp3";
import { isSpeech, isTune, record, type SoundRecipe, type SoundRecipes } from "../sound/recipe";

export function soundFiles(sounds: SoundRecipes): Files {
  // All effects of a bundle use one sequence of random numbers, so they are created together.
  const stands = (sound: SoundRecipe) => isTune(sound) || isSpeech(sound);
  const effects = Object.values(sounds).filter((sound) => !stands(sound));
  return Object.fromEntries(
    Object.entries(sounds).map(([path, sound]) => [
      path,
      {
        kind: "sound",
        extension: "mp3",
        make: () => encode(record(sound)),
        series: stands(sound) ? undefined : effects,
      },
    ]),
  );
}
