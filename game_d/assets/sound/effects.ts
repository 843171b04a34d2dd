import {
  bandpass,
  between,
  coins,
  type Effect,
  even,
  type Filter,
  faded,
  followed,
  grinding,
  handsOf,
  highpass,
  hzOf,
  inRoom,
  jadeChime,
  type Layer,
  layers,
  looped,
  lowpass,
  noise,
  paper,
  pizzicato,
  randomFrom,
  rising,
  roundLoop,
  type Sound,
  shaped,
  through,
  toyMarimba,
  vibraphone,
  warm,
  whoosh,
  wood,
  wrapInto,
} from "#art/sound";

// Reverb of a workshop: wooden boards and a bench, without anything soft on the walls.
const WORKSHOP = { seconds: 0.6, soft: 4500 };

const random = randomFrom(23);
const { note, run } = handsOf(random);

/** A motif of the music: two taps and the jump that follows them. */
function tapTapLeap(tap: string, leap: string, pace: number, rate: number): Sound {
  return layers(
    rate,
    [0, run(toyMarimba, `${tap} ${tap}`, pace, 0.52, rate), 0.8],
    [pace * 2.6, note(toyMarimba, leap, 0.72, rate)],
  );
}

/** A thick, smooth button that is pressed onto wood. */
function press(rate: number): Sound {
  const face = through(wood(932, 0.4, rate, random), lowpass(3200, rate));
  return warm(layers(rate, [0, face], [0.004, wood(622, 0.7, rate, random)]), 2.5);
}

function panelOpens(rate: number): Sound {
  const board = layers(
    rate,
    [0, run(pizzicato, "f4 bb4", 0.11, 0.55, rate)],
    [0.11, wood(620, 0.3, rate, random), 0.16],
  );
  return inRoom(layers(rate, [0, whoosh(0.24, 700, rate, random), 0.12], [0.06, board]), 0.15, WORKSHOP, rate);
}

function panelCloses(rate: number): Sound {
  return inRoom(
    layers(rate, [0, run(pizzicato, "bb4 f4", 0.09, 0.5, rate)], [0.1, wood(430, 0.4, rate, random), 0.2]),
    0.1,
    WORKSHOP,
    rate,
  );
}

/** Thick toy coins, with a sound that isn't sharp. */
const fewCoins = (rate: number): Sound =>
  through(coins(6, 0.3, 0.35, rate, random), lowpass(5200, rate), highpass(600, rate));

function reward(rate: number): Sound {
  const leap = tapTapLeap("d5", "bb5", 0.11, rate);
  const ground = run(pizzicato, "bb3 f4", 0.012, 0.65, rate);
  return inRoom(
    layers(rate, [0, leap], [0.286, ground, 0.6], [0.39, run(jadeChime, "d6 f6 bb6", 0.09, 0.5, rate), 0.4]),
    0.28,
    WORKSHOP,
    rate,
  );
}

/** The motif with two taps, but the jump ends with a thud on the bench. */
function failure(rate: number): Sound {
  const flop = layers(rate, [0, note(toyMarimba, "f4", 0.55, rate)], [0, wood(349, 0.6, rate, random), 0.4]);
  const rocks = [0.5, 0.58, 0.635].map((at, i): Layer => [at, wood(500 + 30 * i, 0.3, rate, random), 0.16 * 0.6 ** i]);
  return inRoom(
    layers(rate, [0, run(toyMarimba, "d5 c5", 0.14, 0.5, rate), 0.8], [0.37, flop], ...rocks),
    0.18,
    WORKSHOP,
    rate,
  );
}

// Slow enough to hear each ridge. The loop has a whole number of them.
const PURR = { hz: hzOf("bb0"), ridges: 64 };

/** The ridges of the rotating head, one after the other. `brush` creates the sound of one. */
function purr(rate: number, brush: () => Sound): Sound {
  const loop = new Float32Array(Math.round((PURR.ridges / PURR.hz) * rate));
  for (let ridge = 0; ridge < PURR.ridges; ridge++) {
    const late = between(random, -0.001, 0.001) * rate;
    wrapInto(loop, brush(), Math.round((ridge / PURR.ridges) * loop.length + late), between(random, 0.75, 1));
  }
  return even(roundLoop(loop, highpass(170, rate)));
}

const airFor = (loop: Sound, ...filters: Filter[]): Sound =>
  even(
    roundLoop(
      loop.map(() => random() * 2 - 1),
      ...filters,
    ),
  );

function latheIdle(rate: number): Sound {
  const ridges = purr(rate, () =>
    faded(through(wood(between(random, 380, 760), 0.3, rate, random), lowpass(1500, rate)), rate, 0.009),
  );
  return layers(rate, [0, ridges], [0, airFor(ridges, bandpass(800, rate, 0.7)), 0.25]);
}

/** The same sound while it cuts: each ridge takes off some wood. */
function latheBiting(rate: number): Sound {
  const ridges = purr(rate, () =>
    faded(through(wood(between(random, 440, 700), 0.4, rate, random), lowpass(2600, rate)), rate, 0.006),
  );
  const fibres = looped(grinding(ridges.length / rate + 0.25, 1250, 420, rate, random), rate).subarray(
    0,
    ridges.length,
  );
  const shavings = airFor(ridges, bandpass(2300, rate, 0.7), lowpass(4200, rate)).map(
    (value, i) => value * (0.6 + 0.4 * Math.cos((2 * Math.PI * PURR.ridges * i) / ridges.length - 0.8)),
  );
  return layers(rate, [0, ridges], [0, even(fibres), 0.35], [0, shavings, 0.3]);
}

/** The game plays both loops at once: it crossfades them on contact, and speeds both up by half with the depth. */
function grindingGoesDeep(rate: number): Sound {
  const depth = (second: number) => rising(second, 0.7, 3.7);
  const stroke = (second: number) => Math.min(1, Math.abs(Math.sin((second - 0.7) * 2.78)) * 2.2);
  const touch = (second: number) => (second < 0.7 || second > 4.1 ? 0 : (stroke(second) * Math.PI) / 2);
  const speed = (second: number) => 1 + 0.5 * depth(second);
  const idle = followed(latheIdle(rate), 4.8, rate, (t) => ({
    speed: speed(t),
    bright: 4000,
    gain: 0.5 * Math.cos(touch(t)),
  }));
  const biting = followed(latheBiting(rate), 4.8, rate, (t) => ({
    speed: speed(t),
    bright: 3500 + 4000 * depth(t),
    gain: Math.sin(touch(t)),
  }));
  return faded(layers(rate, [0, idle], [0, biting]), rate, 0.1, 0.3);
}

/** Wood fibres tear faster and faster, then the shaving breaks off and rattles until it lies still. */
const curlSnaps =
  (hz: number, fibres: number) =>
  (rate: number): Sound => {
    const tears = Array.from(
      { length: fibres * 2 },
      (_, i): Layer => [
        0.08 * Math.sqrt(i / fibres / 2),
        wood(hz * between(random, 1.2, 1.9), 0.12, rate, random),
        0.3 + (0.3 * i) / fibres,
      ],
    );
    const crack = faded(noise(0.02, rate, random, highpass(1500, rate), lowpass(6000, rate)), rate, 0.0003, 0.018);
    const springs = Array.from(
      { length: 7 },
      (_, i): Layer => [
        0.08 + 0.19 * Math.sqrt(i / 7),
        wood(hz * (0.75 + 0.05 * i), 0.3, rate, random),
        0.8 * 0.72 ** i,
      ],
    );
    return even(warm(layers(rate, ...tears, [0.08, crack, 0.5], ...springs), 3));
  };

/** The head slides in fast, slows down and locks into place; then its lamp switches on. */
function headSlidesIn(rate: number): Sound {
  const rail = even(noise(0.48, rate, random, bandpass(900, rate, 1.2), lowpass(3000, rate)));
  const slide = shaped(rail, rate, [
    [0, 0],
    [0.06, 1],
    [0.3, 0.45],
    [0.48, 0.1],
  ]);
  const rollers = Array.from(
    { length: 9 },
    (_, i): Layer => [
      0.48 * (1 - Math.sqrt(1 - i / 9)),
      wood(between(random, 640, 720), 0.12, rate, random),
      0.2 - 0.012 * i,
    ],
  );
  const latch = layers(rate, [0, wood(1150, 0.15, rate, random), 0.6], [0.028, wood(520, 0.5, rate, random), 0.85]);
  return inRoom(
    layers(rate, [0, slide, 0.28], ...rollers, [0.48, latch], [0.52, note(toyMarimba, "f5", 0.5, rate), 0.7]),
    0.12,
    WORKSHOP,
    rate,
  );
}

const STEPS = ["d5", "f5", "g5", "bb5", "d6"];
const stepDone =
  (step: number) =>
  (rate: number): Sound =>
    inRoom(tapTapLeap("bb4", STEPS[step], 0.085, rate), 0.2, WORKSHOP, rate);

/** Wood slides over wood, with a hollow that becomes smaller, until it fits. */
function handleFits(rate: number): Sound {
  const squeeze = followed(grinding(0.2, 620, 700, rate, random), 0.2, rate, (t) => ({
    speed: 0.8 + 3 * t,
    bright: 2600,
    gain: 0.4 + 3 * t,
  }));
  const seat = layers(rate, [0, wood(392, 0.6, rate, random)], [0.001, wood(932, 0.2, rate, random), 0.4]);
  return inRoom(layers(rate, [0, faded(even(squeeze), rate, 0.005, 0.02), 0.45], [0.19, seat]), 0.15, WORKSHOP, rate);
}

/** One clean cut, then the halves fall over one after the other. */
function targetCut(rate: number): Sound {
  const edge = noise(0.09, rate, random, bandpass(2600, rate, 0.8), lowpass(6000, rate));
  const split = layers(rate, [0, wood(740, 0.4, rate, random)], [0.001, wood(1380, 0.2, rate, random), 0.5]);
  const halves = [
    [0.3, 392, 0.55],
    [0.39, 466, 0.5],
    [0.45, 410, 0.16],
    [0.52, 480, 0.14],
    [0.57, 480, 0.06],
  ].map(([at, hz, gain]): Layer => [at, wood(hz, 0.55, rate, random), gain]);
  return inRoom(
    layers(
      rate,
      [
        0,
        even(
          shaped(edge, rate, [
            [0, 0],
            [0.07, 1],
            [0.09, 0],
          ]),
        ),
        0.4,
      ],
      [0.075, split],
      ...halves,
    ),
    0.16,
    WORKSHOP,
    rate,
  );
}

/** Soft bells with a wooden tone. */
function win(rate: number): Sound {
  const bells = layers(
    rate,
    [0, run(vibraphone, "bb5 d6 f6", 0.19, 0.6, rate)],
    [0, run(jadeChime, "bb5 d6 f6", 0.19, 0.6, rate), 0.6],
  );
  const ground = run(pizzicato, "bb3 f4 d5", 0.014, 0.7, rate);
  return inRoom(layers(rate, [0, bells], [0.38, ground, 0.5]), 0.35, { seconds: 1.3, soft: 5000 }, rate);
}

/** A wooden key turns, the bolt opens, and there is a bright chord. */
function chestUnlocks(rate: number): Sound {
  const key = [0, 0.07, 0.15].map((at, i): Layer => [at, wood(1300 - 120 * i, 0.2, rate, random), 0.5]);
  const bolt = layers(rate, [0, wood(349, 0.6, rate, random)], [0.002, wood(780, 0.3, rate, random), 0.6]);
  const light = run(jadeChime, "f5 bb5 c6 f6", 0.07, 0.5, rate);
  return inRoom(
    layers(rate, ...key, [0.27, bolt, 0.6], [0.36, whoosh(0.35, 500, rate, random), 0.12], [0.5, light, 0.45]),
    0.28,
    WORKSHOP,
    rate,
  );
}

const peg = (hz: number, rate: number): Sound =>
  even(warm(layers(rate, [0, wood(hz, 0.4, rate, random)], [0.002, wood(hz * 1.5, 0.3, rate, random), 0.5]), 3));

/** The head hits wood that it shouldn't: two low knocks that fall, and a crack. */
function bladeHurt(rate: number): Sound {
  const crack = faded(noise(0.05, rate, random, highpass(700, rate), lowpass(3500, rate)), rate, 0.001, 0.045);
  return even(layers(rate, [0, peg(311, rate)], [0, crack, 0.5], [0.1, peg(220, rate), 0.9]));
}

/** A pencil that ticks off a list entry. */
function missionDone(rate: number): Sound {
  const pencil = shaped(paper(0.2, 0.5, rate, random), rate, [
    [0, 1],
    [0.05, 0.4],
    [0.07, 0.4],
    [0.15, 1],
    [0.2, 0],
  ]);
  const nod = layers(
    rate,
    [0, run(toyMarimba, "f5 bb5", 0.1, 0.65, rate)],
    [0.1, note(pizzicato, "d5", 0.6, rate), 0.6],
  );
  return inRoom(layers(rate, [0, pencil, 0.8], [0.2, nod]), 0.22, WORKSHOP, rate);
}

/** A cover flies off, followed by a rising run on the whistle. */
function newSkin(rate: number): Sound {
  const turn = run(toyMarimba, "bb4 d5 g5 f5 bb5", 0.1, 0.62, rate);
  const shine = run(jadeChime, "bb5 d6 g6 f6", 0.1, 0.45, rate);
  return inRoom(
    layers(rate, [0, whoosh(0.3, 900, rate, random), 0.45], [0.14, turn], [0.21, shine, 0.28]),
    0.3,
    WORKSHOP,
    rate,
  );
}

export const effects = {
  press: { make: press, loudness: -23 },
  panelOpens: { make: panelOpens, loudness: -22 },
  panelCloses: { make: panelCloses, loudness: -23 },
  coins: { make: fewCoins, loudness: -22 },
  reward: { make: reward, loudness: -17 },
  failure: { make: failure, loudness: -20 },
  latheIdle: { make: latheIdle, loudness: -27, loop: true },
  latheBiting: { make: latheBiting, loudness: -23, loop: true, shown: grindingGoesDeep },
  curl0: { make: curlSnaps(1400, 5), loudness: -25 },
  curl1: { make: curlSnaps(1570, 7), loudness: -25 },
  curl2: { make: curlSnaps(1865, 4), loudness: -25 },
  headSlidesIn: { make: headSlidesIn, loudness: -22 },
  step0: { make: stepDone(0), loudness: -19 },
  step1: { make: stepDone(1), loudness: -19 },
  step2: { make: stepDone(2), loudness: -18.5 },
  step3: { make: stepDone(3), loudness: -18 },
  step4: { make: stepDone(4), loudness: -17 },
  handleFits: { make: handleFits, loudness: -22 },
  swing: { make: (rate) => whoosh(0.42, 620, rate, random), loudness: -21 },
  targetCut: { make: targetCut, loudness: -20 },
  win: { make: win, loudness: -17 },
  chestUnlocks: { make: chestUnlocks, loudness: -19 },
  wheelTick: { make: (rate) => peg(990, rate), loudness: -26 },
  missionDone: { make: missionDone, loudness: -18 },
  newSkin: { make: newSkin, loudness: -17 },
  bladeHurt: { make: bladeHurt, loudness: -18 },
} satisfies Record<string, Effect>;
