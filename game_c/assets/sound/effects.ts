import {
  bandpass,
  between,
  cloth,
  coin,
  dampedVibraphone,
  type Effect,
  even,
  faded,
  followed,
  grinding,
  handsOf,
  highpass,
  hzOf,
  inRoom,
  jadeChime,
  type Layer,
  largeGong,
  layers,
  looped,
  lowpass,
  noise,
  randomFrom,
  rising,
  type Sound,
  shaped,
  silkString,
  singingBowl,
  steel,
  stone,
  struck,
  through,
  warm,
  whoosh,
  wood,
} from "#art/sound";
import { biting, running, type Saw } from "./saw";

// Reverb of a small room in which cloth dampens high frequencies.
const ROOM = { seconds: 0.8, soft: 2200 };
const BIG: Saw = { hz: 3 * hzOf("ab2"), teeth: 18, body: 560 };
const SMALL: Saw = { hz: 3 * hzOf("eb3"), teeth: 12, body: 980 };

const random = randomFrom(23);
const { note } = handsOf(random);

/** A heavy stone that lands on cloth: a low thump without a sharp attack. */
function thud(hz: number, rate: number): Sound {
  const weight = struck(
    [
      [hz, 1, 0.16],
      [hz * 1.62, 0.9, 0.12],
      [hz * 2.3, 0.7, 0.09],
      [hz * 3.4, 0.5, 0.07],
    ],
    rate,
    0.003,
  );
  const skin = through(stone(hz * 5.5, rate, random), lowpass(2400, rate));
  const rub = through(cloth(0.16, rate, random), lowpass(1200, rate));
  return even(warm(layers(rate, [0, even(weight), 0.35], [0.001, even(skin)], [0.015, rub, 0.08]), 3.5));
}

/** Falling crumbs, fewer and softer towards the end. */
function gravel(count: number, seconds: number, rate: number): Sound {
  const crumbs = Array.from({ length: count }, (_, i): Layer => {
    const x = (i + random()) / count;
    return [x * seconds, stone(between(random, 700, 1500), rate, random), between(random, 0.4, 1) * (1 - 0.7 * x)];
  });
  return layers(rate, ...crumbs);
}

function press(rate: number): Sound {
  const key = layers(rate, [0, wood(410, 0.5, rate, random)], [0, wood(690, 0.4, rate, random), 0.5]);
  return warm(through(key, lowpass(2400, rate)), 2);
}

function panelRises(rate: number): Sound {
  const air = through(whoosh(0.3, 420, rate, random), lowpass(2800, rate));
  const stops = layers(rate, [0, wood(300, 0.4, rate, random)], [0.012, wood(450, 0.3, rate, random), 0.5]);
  return inRoom(layers(rate, [0, air, 0.4], [0.23, stops, 0.6]), 0.15, ROOM, rate);
}

function panelCloses(rate: number): Sound {
  const sinks = layers(rate, [0, cloth(0.2, rate, random), 0.4], [0.13, wood(260, 0.3, rate, random), 0.7]);
  return inRoom(sinks, 0.12, ROOM, rate);
}

/** Three worn brass coins that drop on cloth. */
function oldCoins(rate: number): Sound {
  const drops = [
    [0, 1980, 1],
    [0.085, 2290, 0.7],
    [0.2, 1730, 0.45],
  ].map(([at, hz, gain]): Layer => [at, coin(hz, 0.35, rate, random), gain]);
  return through(layers(rate, ...drops), lowpass(7000, rate));
}

/** A fast version of the theme, up to the high a flat. */
function reward(rate: number): Sound {
  const leaps = ["c5", "eb5", "f5", "ab5"].map(
    (name, i): Layer => [i * 0.15, note(dampedVibraphone, name, 0.6 + i * 0.06, rate, 1.3), i === 3 ? 1 : 0.8],
  );
  const chord = ["ab2", "eb3", "c4"].map(
    (name, i): Layer => [0.45 + i * 0.05, note(silkString, name, 0.65, rate, 1.6), 0.8 - i * 0.15],
  );
  const jade = note(jadeChime, "ab5", 0.5, rate);
  return inRoom(layers(rate, ...leaps, ...chord, [0.45, jade, 0.4]), 0.35, { seconds: 1.6, soft: 3500 }, rate);
}

/** No jade: a dull thump, crumbs, and the interval of the theme downwards on damped strings. */
function failure(rate: number): Sound {
  const damped = (name: string) =>
    shaped(note(silkString, name, 0.7, rate), rate, [
      [0, 1],
      [0.24, 0],
    ]);
  const leap = layers(rate, [0, damped("c5")], [0.27, damped("ab4")], [0.27, damped("ab3"), 0.7]);
  return layers(rate, [0, thud(92, rate)], [0.09, gravel(7, 0.4, rate), 0.16], [0.42, leap, 0.8]);
}

const trigger = (rate: number): Sound =>
  layers(rate, [0, steel(1300, 0.04, rate, random)], [0, wood(700, 0.2, rate, random), 0.6]);

/** A quick cut through a thin end: the saw speeds up, goes in and comes out. */
function smallSaw(rate: number): Sound {
  const speed = (t: number) =>
    0.5 + 0.5 * rising(t, 0, 0.2) - 0.1 * rising(t, 0.2, 0.35) - 0.45 * rising(t, 0.95, 1.35);
  const free = (t: number) => 0.5 + 0.5 * rising(t, 0, 0.15) - rising(t, 0.95, 1.33);
  const inStone = (t: number) => rising(t, 0.2, 0.26) - rising(t, 0.9, 0.94);
  const disc = followed(running(SMALL, 40, rate, random), 1.35, rate, (t) => ({
    speed: speed(t),
    bright: 5000,
    gain: free(t),
  }));
  const cut = followed(biting(SMALL, 40, rate, random), 1.35, rate, (t) => ({
    speed: speed(t),
    bright: 4500,
    gain: inStone(t),
  }));
  return layers(rate, [0, trigger(rate), 0.5], [0, disc, 0.4], [0, cut], [0.92, stone(760, rate, random), 0.5]);
}

/** The saw speeds up and starts to cut, until the loop takes over. */
function sawStarts(rate: number): Sound {
  const speed = (t: number) => 0.3 + 0.75 * rising(t, 0, 0.6) - 0.1 * rising(t, 0.6, 0.7);
  const disc = followed(running(BIG, 30, rate, random), 1.1, rate, (t) => ({
    speed: speed(t),
    bright: 4000,
    gain: 0.6 + 0.4 * rising(t, 0, 0.3),
  }));
  const cut = followed(biting(BIG, 30, rate, random), 1.1, rate, (t) => ({
    speed: speed(t),
    bright: 4500,
    gain: rising(t, 0.6, 0.68),
  }));
  return faded(
    layers(rate, [0, trigger(rate), 0.7], [0, disc, 0.4], [0, cut], [0.6, stone(430, rate, random), 0.7]),
    rate,
    0.0005,
    0.2,
  );
}

const sawing = (rate: number): Sound =>
  layers(rate, [0, biting(BIG, 36, rate, random)], [0, running(BIG, 36, rate, random), 0.25]);

/** Under pressure the saw becomes slower, louder and brighter. */
function sawIsPressed(rate: number): Sound {
  const pressure = (t: number) => 0.5 - 0.5 * Math.cos(t * 2.6);
  return followed(sawing(rate), 4.8, rate, (t) => ({
    speed: 1.05 - 0.16 * pressure(t),
    bright: 1800 + 4200 * pressure(t),
    gain: 0.4 + 0.6 * pressure(t),
  }));
}

/** The saw breaks through, speeds up without load and stops. After a short silence the halves fall apart. */
function sawBreaksThrough(rate: number): Sound {
  const last = followed(sawing(rate), 0.42, rate, (t) => ({
    speed: 0.9 + 0.3 * rising(t, 0.18, 0.38),
    bright: 6000,
    gain: 0.8 + 0.2 * rising(t, 0, 0.2),
  }));
  const crack = layers(rate, [0, stone(380, rate, random)], [0.012, stone(610, rate, random), 0.6]);
  const halves = layers(
    rate,
    [0, cloth(0.35, rate, random), 0.12],
    [0.1, thud(105, rate)],
    [0.27, thud(124, rate), 0.6],
  );
  return layers(rate, [0, faded(last, rate, 0.03, 0.012), 0.55], [0.405, crack], [0.85, halves, 0.8]);
}

/** A wooden mallet on a steel chisel, and a ringing tone from the jade. */
const chisel =
  (name: string, force: number) =>
  (rate: number): Sound => {
    const jade = shaped(note(jadeChime, name, force, rate), rate, [
      [0, 1],
      [0.07, 0],
    ]);
    const mallet = layers(rate, [0, wood(520, 0.25, rate, random), 0.6], [0, steel(1650, 0.045, rate, random), 0.4]);
    const blow = even(warm(layers(rate, [0, mallet], [0.001, stone(900, rate, random), 0.45]), 4));
    return layers(rate, [0, blow], [0.002, even(jade), 0.22], [0.06, gravel(4, 0.16, rate), 0.16]);
  };

/** Wet sand under leather. */
function polishRough(rate: number): Sound {
  const sand = through(grinding(2.25, 900, 1100, rate, random), lowpass(3200, rate));
  const leather = noise(2.25, rate, random, bandpass(700, rate, 0.6), lowpass(2500, rate));
  return looped(layers(rate, [0, sand, 0.6], [0, even(leather), 0.4]), rate);
}

/** Polishing of a smooth surface: hardly any grain, and a tone from the jade. */
function polishFine(rate: number): Sound {
  const sings = ["ab5", "eb6"].map(
    (name, i): Layer => [
      0,
      even(noise(2.25, rate, random, bandpass(hzOf(name), rate, 45), bandpass(hzOf(name), rate, 25))),
      0.5 - 0.25 * i,
    ],
  );
  const skin = noise(2.25, rate, random, bandpass(2300, rate, 0.7), highpass(900, rate), lowpass(5000, rate));
  return looped(layers(rate, ...sings, [0, even(skin), 0.3]), rate);
}

/** Circular polishing. The progress crossfades between the two loops and raises their pitch. */
function polishingGleams(rate: number): Sound {
  const done = (t: number) => rising(t, 0.5, 4.1);
  const hand = (t: number) => 0.6 + 0.4 * Math.sin(t * 9);
  const rough = followed(polishRough(rate), 4.8, rate, (t) => ({
    speed: 0.9 + 0.35 * done(t),
    bright: 5000,
    gain: hand(t) * Math.cos((done(t) * Math.PI) / 2),
  }));
  const fine = followed(polishFine(rate), 4.8, rate, (t) => ({
    speed: 0.84 + 0.16 * done(t),
    bright: 7000,
    gain: hand(t) * Math.sin((done(t) * Math.PI) / 2),
  }));
  return layers(rate, [0, rough], [0, fine]);
}

/** A single bell. Better grades sound higher, purer and longer. */
const jade =
  (grade: number) =>
  (rate: number): Sound => {
    const name = ["eb5", "f5", "ab5", "c6", "eb6"][grade];
    const ring = 0.5 + 0.5 * grade;
    const slab = shaped(note(jadeChime, name, 0.65, rate), rate, [
      [0, 1],
      [ring * 0.3, 0.85],
      [ring * 1.6, 0],
    ]);
    const below = singingBowl({ hz: hzOf(name) / 2, seconds: 1, force: 0.5 }, rate, random);
    const glow = shaped(below, rate, [
      [0, 0],
      [0.12, 1],
      [ring * 1.6, 0],
    ]);
    const knock = stone(640, rate, random);
    const bell = layers(rate, [0, slab], [0, glow, 0.06 + 0.03 * grade], [0, knock, 0.1 - 0.02 * grade]);
    return inRoom(bell, 0.12 + 0.07 * grade, { seconds: 0.8 + 0.4 * grade, soft: 4000 }, rate);
  };

function stoneOnCloth(rate: number): Sound {
  const folds = through(cloth(0.3, rate, random), lowpass(1400, rate));
  return inRoom(layers(rate, [0, thud(108, rate)], [0.11, thud(150, rate), 0.2], [0.08, folds, 0.05]), 0.1, ROOM, rate);
}

/** The carving's wooden foot is put on the board, and the jade resonates once. */
function workOnShelf(rate: number): Sound {
  const foot = layers(rate, [0, wood(310, 0.5, rate, random)], [0.05, wood(370, 0.4, rate, random), 0.45]);
  return inRoom(layers(rate, [0, warm(foot, 2)], [0.004, note(jadeChime, "c6", 0.5, rate), 0.3]), 0.22, ROOM, rate);
}

function lockOpens(rate: number): Sound {
  const pins = [0, 0.05, 0.09].map((at, i): Layer => [at, steel(1500 + 260 * i, 0.04, rate, random), 0.5 + 0.05 * i]);
  const bolt = layers(rate, [0, steel(640, 0.16, rate, random)], [0, wood(330, 0.3, rate, random), 0.7]);
  return inRoom(
    layers(rate, ...pins, [0.24, warm(bolt, 2.5)], [0.33, steel(980, 0.3, rate, random), 0.14]),
    0.18,
    ROOM,
    rate,
  );
}

/** A rock rolls aside, and something ancient rings behind it. */
function superMine(rate: number): Sound {
  const rolling = through(grinding(1.1, 520, 300, rate, random), lowpass(2400, rate));
  const wall = layers(
    rate,
    [0, stone(480, rate, random)],
    [
      0,
      shaped(rolling, rate, [
        [0, 0.5],
        [0.8, 1],
        [1.1, 0],
      ]),
      0.8,
    ],
  );
  const light = ["ab4", "eb5", "ab5", "c6"].map(
    (name, i): Layer => [1.12 + i * 0.13, note(dampedVibraphone, name, 0.7 + 0.06 * i, rate, 1.4), 1.3],
  );
  const bowls = layers(
    rate,
    [0, note(singingBowl, "ab3", 0.8, rate), 0.2],
    [0, note(singingBowl, "eb4", 0.7, rate), 0.3],
    [0, note(singingBowl, "ab4", 0.7, rate), 0.3],
  );
  const falls = layers(rate, [0, thud(95, rate), 0.6], [0, note(silkString, "ab3", 0.9, rate, 2), 0.7]);
  const whole = inRoom(
    layers(rate, [0, wall, 0.8], [1, falls], [1, bowls], ...light),
    0.35,
    { seconds: 2, soft: 3500 },
    rate,
  );
  return faded(whole.slice(0, Math.round(3.6 * rate)), rate, 0.001, 1.2);
}

/** A seal that is pressed onto lacquer, with a ringing brass edge. */
function titleStamps(rate: number): Sound {
  const lacquer = layers(rate, [0, wood(190, 0.7, rate, random), 0.5], [0, wood(560, 0.7, rate, random)]);
  const seal = layers(rate, [0, lacquer], [0, stone(620, rate, random), 0.3]);
  const brass = shaped(note(singingBowl, "ab4", 0.7, rate), rate, [
    [0, 1],
    [0.9, 0],
  ]);
  return inRoom(layers(rate, [0, even(warm(seal, 3))], [0.005, brass, 0.4]), 0.2, ROOM, rate);
}

const bead =
  (name: string) =>
  (rate: number): Sound => {
    const glint = shaped(note(jadeChime, name, 0.5, rate), rate, [
      [0, 1],
      [0.35, 0],
    ]);
    return layers(rate, [0, glint], [0, stone(1400, rate, random), 0.05]);
  };

/** One file for all beads: the game plays it 2, 5, 7 and 9 semitones higher for the next ones. */
const beadsLightUp = (rate: number): Sound =>
  layers(rate, ...["eb5", "f5", "ab5", "bb5", "c6"].map((name, i): Layer => [i * 0.09, bead(name)(rate)]));

/** A heavy stone is lifted from its cushion. */
function stoneLifted(rate: number): Sound {
  const air = through(whoosh(0.28, 360, rate, random), lowpass(2000, rate));
  return layers(rate, [0, stone(560, rate, random), 0.6], [0, cloth(0.18, rate, random), 0.5], [0.03, air, 0.4]);
}

/** The big saw is lowered until it stops, and speeds up. */
function sawArrives(rate: number): Sound {
  const disc = followed(running(BIG, 30, rate, random), 1.3, rate, (t) => ({
    speed: 0.35 + 0.7 * rising(t, 0, 0.7),
    bright: 4000,
    gain: rising(t, 0, 0.15) - rising(t, 0.6, 1.28),
  }));
  const stop = layers(rate, [0, steel(620, 0.14, rate, random)], [0, wood(240, 0.5, rate, random), 0.8]);
  return inRoom(
    layers(rate, [0, trigger(rate), 0.6], [0.05, through(disc, highpass(300, rate)), 0.4], [0.16, warm(stop, 2.5)]),
    0.15,
    ROOM,
    rate,
  );
}

/** Water is poured over a sawn face. */
function rinse(rate: number): Sound {
  const sheet = shaped(even(noise(0.8, rate, random, bandpass(2600, rate, 0.8), lowpass(6000, rate))), rate, [
    [0, 0],
    [0.06, 1],
    [0.25, 0.45],
    [0.8, 0],
  ]);
  const drops = Array.from({ length: 22 }, (_, i): Layer => {
    const drop = struck([[between(random, 900, 2400), 1, 0.035]], rate, 0.002);
    return [(i + random()) * 0.032, even(drop), between(random, 0.15, 0.5) * (1 - i / 28)];
  });
  return layers(rate, [0, sheet, 0.5], ...drops);
}

/** Jade was found: two notes that lead up to the jade's bell. */
function promise(rate: number): Sound {
  const notes = ["ab4", "c5"].map((name, i): Layer => [0.12 + i * 0.2, note(dampedVibraphone, name, 0.6, rate, 1)]);
  return inRoom(layers(rate, [0, note(singingBowl, "ab3", 0.6, rate), 0.3], ...notes), 0.3, ROOM, rate);
}

/** An opened stone in its full light. Each grade climbs further, over a deeper chord; the best two start with a gong. */
const acclaim =
  (grade: number) =>
  (rate: number): Sound => {
    const above = grade - 2;
    const climb = ["ab4", "c5", "eb5", "ab5", "c6", "eb6", "ab6"].slice(0, 3 + above + Math.floor(above / 3));
    const chimes = climb.map(
      (name, i): Layer => [0.02 + i * 0.085, note(jadeChime, name, 0.5 + 0.05 * i, rate), 0.45 + 0.07 * i],
    );
    const tune = climb.map((name, i): Layer => [i * 0.085, note(dampedVibraphone, name, 0.6, rate, 1.2), 0.6]);
    const chord = ["ab2", "eb3", "ab3", "c4", "eb4"]
      .slice(0, grade)
      .map((name, i): Layer => [i * 0.03, note(silkString, name, 0.7, rate, 1 + 0.4 * above), 0.6 - 0.06 * i]);
    const weight: Layer[] =
      grade < 4
        ? [[0, note(singingBowl, "ab3", 0.6, rate), 0.2]]
        : [
            [0, even(warm(note(largeGong, "ab2", 0.8, rate, 3), 2)), 0.2 * (grade - 3)],
            [0, thud(96, rate), 0.35],
            [0, note(singingBowl, "ab3", 0.8, rate), 0.3],
          ];
    const whole = inRoom(
      layers(rate, ...tune, ...chimes, ...chord, ...weight),
      0.25 + 0.04 * grade,
      { seconds: 0.8 + 0.4 * above, soft: 3800 },
      rate,
    );
    return faded(whole.slice(0, Math.round((1.3 + 0.8 * above) * rate)), rate, 0.001, 0.6 + 0.3 * above);
  };

/** Something that isn't possible: two knocks on hollow wood, the second one lower. */
const refusal = (rate: number): Sound =>
  through(layers(rate, [0, wood(430, 0.35, rate, random)], [0.09, wood(340, 0.5, rate, random)]), lowpass(1800, rate));

export const effects = {
  press: { make: press, loudness: -24 },
  panelRises: { make: panelRises, loudness: -22 },
  panelCloses: { make: panelCloses, loudness: -23 },
  coins: { make: oldCoins, loudness: -22 },
  reward: { make: reward, loudness: -17 },
  failure: { make: failure, loudness: -18 },
  smallSaw: { make: smallSaw, loudness: -20 },
  sawStarts: { make: sawStarts, loudness: -19 },
  saw: { make: sawing, loudness: -20, loop: true, shown: sawIsPressed },
  sawBreaksThrough: { make: sawBreaksThrough, loudness: -17 },
  chisel1: { make: chisel("eb6", 0.6), loudness: -22.5 },
  chisel2: { make: chisel("f6", 0.5), loudness: -23 },
  chisel3: { make: chisel("c6", 0.7), loudness: -22 },
  polishRough: { make: polishRough, loudness: -24, loop: true, shown: polishingGleams },
  polishFine: { make: polishFine, loudness: -25, loop: true },
  jade0: { make: jade(0), loudness: -20 },
  jade1: { make: jade(1), loudness: -19 },
  jade2: { make: jade(2), loudness: -18.5 },
  jade3: { make: jade(3), loudness: -18 },
  jade4: { make: jade(4), loudness: -17 },
  stoneOnCloth: { make: stoneOnCloth, loudness: -20 },
  workOnShelf: { make: workOnShelf, loudness: -20 },
  lockOpens: { make: lockOpens, loudness: -20 },
  superMine: { make: superMine, loudness: -17 },
  titleStamps: { make: titleStamps, loudness: -18 },
  bead: { make: bead("eb5"), loudness: -22, shown: beadsLightUp },
  glint: { make: bead("ab5"), loudness: -26 },
  stoneLifted: { make: stoneLifted, loudness: -23 },
  sawArrives: { make: sawArrives, loudness: -22 },
  rinse: { make: rinse, loudness: -27 },
  promise: { make: promise, loudness: -22 },
  acclaim2: { make: acclaim(2), loudness: -21 },
  acclaim3: { make: acclaim(3), loudness: -19 },
  acclaim4: { make: acclaim(4), loudness: -17.5 },
  acclaim5: { make: acclaim(5), loudness: -16 },
  refusal: { make: refusal, loudness: -23 },
} satisfies Record<string, Effect>;
