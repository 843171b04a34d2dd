import type { SoundRecipes } from "#art/sound";
import { effects } from "../sound/effects";

export default {
  "sfx/btn": effects.press,
  "sfx/getGold": effects.coins,
} satisfies SoundRecipes;
