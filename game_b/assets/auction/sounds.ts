/*
 * Synthesises the auction's sound effects from wood, cloth, chime and whoosh layers. A layer gives
 * a start in seconds, a sound and optionally a strength. Most results are then placed in the
 * hall's acoustics, and the table adds a loudness for each.
 */
import {
  chime,
  cloth,
  handsOf,
  inRoom,
  type Layer,
  layers,
  randomFrom,
  type Sound,
  type SoundRecipes,
  warm,
  whoosh,
  wood,
} from "#art/sound";
import { cheer } from "../sound/cheer";
import { HALL } from "../sound/rooms";

/**
 * One generator serves all recipes here, so an additional draw in one sound also changes the
 * numbers that later calls receive.
 */
const random = randomFrom(131);
const { note } = handsOf(random);

const knock = (rate: number): Sound =>
  warm(layers(rate, [0, wood(610, 0.6, rate, random)], [0.001, wood(230, 0.7, rate, random), 0.6]), 2.5);

/** A heavy velvet curtain with brass rings. */
function curtain(rate: number): Sound {
  // Ring i starts at 0.05 + 0.07 * i plus at most 0.03. The variation is smaller than the spacing,
  // so the rings keep their order; the last one starts at about 0.7.
  const rings = Array.from(
    { length: 10 },
    (_, i): Layer => [0.05 + 0.07 * i + 0.03 * random(), note(chime, ["f7", "a7", "e7"][i % 3], 0.2, rate), 0.07],
  );
  return inRoom(
    layers(rate, [0, cloth(0.9, rate, random)], [0.1, cloth(0.7, rate, random), 0.6], ...rings),
    0.3,
    HALL,
    rate,
  );
}

/** A bidder raises a paddle. */
const bid = (rate: number): Sound =>
  layers(rate, [0, wood(760, 0.2, rate, random), 0.8], [0, whoosh(0.16, 1000, rate, random), 0.4]);

/** A heartbeat while nobody bids. */
function call(rate: number): Sound {
  // One thud made of two woods, at 1.5 and 0.5 times the given pitch: 330 gives 495 and 165.
  const beat = (hz: number) =>
    warm(layers(rate, [0, wood(hz * 1.5, 0.8, rate, random)], [0, wood(hz * 0.5, 1.3, rate, random), 0.6]), 1.6);
  // The second thud follows after 0.2 seconds, lower and weaker, so that the pair sounds like a
  // pulse.
  return inRoom(layers(rate, [0, beat(330)], [0.2, beat(294), 0.7]), 0.25, HALL, rate);
}

export default {
  "audio/bid": { make: bid, loudness: -22 },
  "audio/call": { make: call, loudness: -22 },
  "audio/hammer": { make: (rate) => inRoom(knock(rate), 0.45, HALL, rate), loudness: -19 },
  "audio/curtain": { make: curtain, loudness: -23 },
  "audio/cheer": { make: (rate) => inRoom(cheer(rate, random), 0.3, HALL, rate), loudness: -18 },
} satisfies SoundRecipes;
