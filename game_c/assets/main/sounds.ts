import type { SoundRecipes } from "#art/sound";
import { effects } from "../sound/effects";
import { tunes } from "../sound/tunes";

export default {
  "sounds/bg.mp3": tunes.night,
  "sounds/click.mp3": effects.press,
  "sounds/coin.mp3": effects.coins,
  "sounds/complete.mp3": effects.reward,
  "sounds/diaoke.mp3": effects.chisel1,
  "sounds/success.mp3": effects.promise,
  "sounds/fail.mp3": effects.failure,
  "sounds/ju.mp3": effects.saw,
  "sounds/star.mp3": effects.bead,
  "sounds/panelRises.mp3": effects.panelRises,
  "sounds/panelCloses.mp3": effects.panelCloses,
  "sounds/titleStamps.mp3": effects.titleStamps,
  "sounds/workOnShelf.mp3": effects.workOnShelf,
  "sounds/lockOpens.mp3": effects.lockOpens,
  "sounds/superMine.mp3": effects.superMine,
  "sounds/stoneLifted.mp3": effects.stoneLifted,
  "sounds/stoneOnCloth.mp3": effects.stoneOnCloth,
  "sounds/sawArrives.mp3": effects.sawArrives,
  "sounds/sawBreaksThrough.mp3": effects.sawBreaksThrough,
  "sounds/rinse.mp3": effects.rinse,
  "sounds/glint.mp3": effects.glint,
  "sounds/polishRough.mp3": effects.polishRough,
  "sounds/polishFine.mp3": effects.polishFine,
  "sounds/jade1.mp3": effects.jade0,
  "sounds/jade2.mp3": effects.jade1,
  "sounds/jade3.mp3": effects.jade2,
  "sounds/jade4.mp3": effects.jade3,
  "sounds/jade5.mp3": effects.jade4,
} satisfies SoundRecipes;
