import type { SoundRecipes } from "#art/sound";
import { qualitySound } from "../sound/quality";

export default Object.fromEntries(
  [0, 1, 2, 3].map((quality) => [`audio/quality-${quality}`, qualitySound(quality)]),
) satisfies SoundRecipes;
