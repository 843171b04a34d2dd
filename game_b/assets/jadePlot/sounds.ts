/*
 * Collects the music, blows and voices of the plot, and mixes a slap from a swing and a hit.
 */
import { type Effect, layers, type SoundRecipes } from "#art/sound";
import { heavyBlow, slap, swish } from "../sound/blows";
import { rich } from "../sound/tunes/rich";
import { voicesOf } from "../sound/voices";

/** Started together with the arm's movement. The slap hits after 0.3 s. */
const swungSlap: Effect = {
  // In the animation `play2` the slap lands at 25 percent of 1.2 s, which is also 0.3 s; change
  // both together.
  make: (rate) => layers(rate, [0.04, swish(0.3, 760, 0).make(rate), 0.4], [0.3, slap(1050).make(rate)]),
  loudness: -18,
};

export default {
  "audio/bgm": rich,
  "audio/slap": swungSlap,
  "audio/wave": swish(0.3, 620, -22),
  "audio/hit": heavyBlow,
  ...voicesOf("jadePlot"),
} satisfies SoundRecipes;
