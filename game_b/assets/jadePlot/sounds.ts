import type { SoundRecipes } from "#art/sound";
import { heavyBlow, slap, swish } from "../sound/blows";
import { rich } from "../sound/tunes/rich";
import { voicesOf } from "../sound/voices";

export default {
  "audio/bgm": rich,
  "audio/slap": slap(1050),
  "audio/wave": swish(0.3, 620, -22),
  "audio/hit": heavyBlow,
  ...voicesOf("jadePlot"),
} satisfies SoundRecipes;
