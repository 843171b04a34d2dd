import type { Files } from "../recipe";
import { encode } from "../sound/mp3";
import { isTune, record, type SoundRecipes } from "../sound/recipe";

export function soundFiles(sounds: SoundRecipes): Files {
  // A bundle's effects draw from one random stream.
  const effects = Object.values(sounds).filter((sound) => !isTune(sound));
  return Object.fromEntries(
    Object.entries(sounds).map(([path, sound]) => [
      path,
      {
        kind: "sound",
        extension: "mp3",
        make: () => encode(record(sound)),
        series: isTune(sound) ? undefined : effects,
      },
    ]),
  );
}
