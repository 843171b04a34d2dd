/*
 * Assigns a synthesised effect or tune to each audio path of the shop, so that a sound can be
 * exchanged here without touching the code that plays it.
 */
import type { SoundRecipes } from "#art/sound";
import { effects } from "../sound/effects";
import { tunes } from "../sound/tunes";

/**
 * "audio/greenShows" and "audio/jade2" share one recipe, so changing that effect changes both.
 * `satisfies` checks the recipes but keeps the exact keys in the type.
 */
export default {
  "audio/BGM": tunes.afternoon,
  "audio/DHqipao": effects.question,
  "audio/kaichuang": effects.scrapeStone,
  "audio/TXguan": effects.scrollCloses,
  "audio/TXkai": effects.scrollOpens,
  "audio/TXsuofang": effects.ratchet,
  "audio/TXyichu": effects.whiskedAway,
  "audio/TXyidong": effects.slide,
  "audio/shiqu": effects.pickUp,
  "audio/fangxia": effects.stoneOnTable,
  "audio/maichu": effects.coins,
  "audio/UI": effects.press,
  "audio/mairu": effects.paying,
  "audio/scrapeJade": effects.scrapeJade,
  "audio/priceLeaps": effects.priceLeaps,
  "audio/greenShows": effects.jade2,
  "audio/chips": effects.chips,
  "audio/jade0": effects.jade0,
  "audio/jade1": effects.jade1,
  "audio/jade2": effects.jade2,
  "audio/jade3": effects.jade3,
  "audio/jade4": effects.jade4,
  "audio/drawer": effects.drawer,
  "audio/paper": effects.paper,
  "audio/nightWatch": effects.nightWatch,
  "audio/seal": effects.seal,
  "audio/reward": effects.reward,
} satisfies SoundRecipes;
