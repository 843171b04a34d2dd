/*
 * Supplies the hiring sound from the shared quality sounds, with argument 2.
 */
import type { SoundRecipes } from "#art/sound";
import { qualitySound } from "../sound/quality";

export default { "audio/hired": qualitySound(2) } satisfies SoundRecipes;
