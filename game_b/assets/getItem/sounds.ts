import { cloth, layers, randomFrom, type SoundRecipes, wood } from "#art/sound";
import { qualitySound } from "../sound/quality";
import { shine } from "../sound/shine";

const random = randomFrom(53);

const bag = (rate: number) =>
  layers(
    rate,
    [0, cloth(0.16, rate, random)],
    [0.01, wood(240, 0.2, rate, random), 0.4],
    [0.09, cloth(0.1, rate, random), 0.5],
  );

export default {
  "audio/bag": { make: bag, loudness: -25 },
  ...Object.fromEntries([0, 1, 2, 3].map((quality) => [`audio/quality-${quality}`, qualitySound(quality)])),
  // Played before the dialog opens, while the item is being revealed.
  "audio/rare-2": shine("f5 a5 c6", 2, 0.05),
  "audio/rare-3": shine("f5 a5 c6 f6 a6", 3, 0.05),
} satisfies SoundRecipes;
