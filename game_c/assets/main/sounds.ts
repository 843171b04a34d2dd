import type { SoundRecipes } from "#art/sound";
import { effects } from "../sound/effects";
import { tunes } from "../sound/tunes";

export default {
  "sounds/bg.mp3": tunes.night,
  "sounds/click.mp3": effects.press,
  "sounds/coin.mp3": effects.coins,
  "sounds/complete.mp3": effects.reward,
  "sounds/diaoke.mp3": effects.chisel1,
  "sounds/success.mp3": effects.jade2,
  "sounds/fail.mp3": effects.failure,
  "sounds/ju.mp3": effects.saw,
  "sounds/star.mp3": effects.bead,
} satisfies SoundRecipes;
