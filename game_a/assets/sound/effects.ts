import {
  bandpass,
  between,
  cloth,
  coins,
  type Effect,
  even,
  followed,
  grinding,
  guzheng,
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
  pipa,
  randomFrom,
  rising,
  roundLoop,
  type Sound,
  shaped,
  silence,
  stone,
  teacup,
  through,
  warm,
  whoosh,
  wood,
  wrapInto,
} from "#art/sound";

// The acoustics of the shop: small, with much wood and paper.
const SHOP = { seconds: 0.7, soft: 3000 };

const random = randomFrom(11);
const { note } = handsOf(random);

function press(rate: number): Sound {
  return layers(rate, [0, wood(620, 0.4, rate, random)], [0.005, wood(290, 0.35, rate, random), 0.55]);
}

function scrollOpens(rate: number): Sound {
  const unrolled = shaped(paper(0.36, 0.15, rate, random), rate, [
    [0, 0.7],
    [0.24, 1],
    [0.36, 0],
  ]);
  const rod = layers(rate, [0, wood(520, 0.5, rate, random)], [0.035, wood(610, 0.4, rate, random), 0.5]);
  return inRoom(layers(rate, [0, unrolled, 0.5], [0.29, rod, 0.6]), 0.15, SHOP, rate);
}

function scrollCloses(rate: number): Sound {
  const rolled = shaped(paper(0.22, 0.1, rate, random), rate, [
    [0, 1],
    [0.22, 0],
  ]);
  return inRoom(layers(rate, [0, rolled, 0.45], [0.17, wood(420, 0.5, rate, random), 0.7]), 0.12, SHOP, rate);
}

/** A phrase of the tune that ends upwards. */
function reward(rate: number): Sound {
  const turn = ["f#5", "a5", "e5", "a5", "d6"].map(
    (name, i): Layer => [i * 0.105, note(i % 2 ? pipa : guzheng, name, 0.55 + i * 0.06, rate, 0.9), i === 4 ? 1 : 0.8],
  );
  const arrival = layers(
    rate,
    [0, note(jadeChime, "d6", 0.5, rate), 0.5],
    [0, note(guzheng, "d4", 0.6, rate, 1.2), 0.6],
  );
  return inRoom(layers(rate, ...turn, [0.42, arrival]), 0.3, SHOP, rate);
}

/** Low descending strings, which shouldn't sound like a reproach. */
function failure(rate: number): Sound {
  const sigh = guzheng({ hz: hzOf("b3"), seconds: 0.5, force: 0.6, touch: "vibrato" }, rate, random);
  const [first, last] = [note(guzheng, "d4", 0.55, rate, 0.3), note(guzheng, "f#3", 0.6, rate, 0.9)];
  return inRoom(layers(rate, [0, first], [0.24, sigh], [0.52, last]), 0.22, SHOP, rate);
}

/** A hard brush on the dry skin of a stone. */
function scrapeStone(rate: number): Sound {
  const grit = grinding(2.25, 1050, 520, rate, random);
  const hairs = noise(2.25, rate, random, bandpass(1500, rate, 0.6), lowpass(4200, rate), highpass(350, rate));
  return looped(layers(rate, [0, grit, 0.8], [0, hairs, 0.22]), rate);
}

/** The same brush on jade: finer, higher, almost a whistle. */
function scrapeJade(rate: number): Sound {
  const grit = grinding(2.25, 1750, 900, rate, random);
  const glass = noise(2.25, rate, random, bandpass(1320, rate, 9), bandpass(1320, rate, 5));
  return looped(layers(rate, [0, through(grit, lowpass(5200, rate)), 0.6], [0, even(glass), 0.22]), rate);
}

/** The game plays both loops at once. The fraction of green crossfades them and raises the pitch. */
function scrapingGoesGreen(rate: number): Sound {
  const stroke = (second: number) => Math.abs(Math.sin(second * 8.5)) ** 0.7;
  const green = (second: number) => rising(second, 0.8, 3.4);
  const crust = followed(scrapeStone(rate), 4.2, rate, (t) => ({
    speed: 0.9 + 0.3 * green(t),
    bright: 5000,
    gain: stroke(t) * Math.cos((green(t) * Math.PI) / 2),
  }));
  const jade = followed(scrapeJade(rate), 4.2, rate, (t) => ({
    speed: 0.85 + 0.35 * green(t),
    bright: 6000,
    gain: stroke(t) * Math.sin((green(t) * Math.PI) / 2),
  }));
  return layers(rate, [0, crust], [0, jade]);
}

/** Long and clear: pieces of jade that are struck one after the other, each higher. */
function priceLeaps(rate: number): Sound {
  const slabs: [string, number, number][] = [
    ["a5", 0.6, 0.7],
    ["d6", 0.75, 1],
    ["a6", 0.5, 0.35],
  ];
  const rung = slabs.map(([name, force, gain], i): Layer => [i * 0.085, note(jadeChime, name, force, rate), gain]);
  return inRoom(layers(rate, ...rung), 0.4, { seconds: 1.4, soft: 5000 }, rate);
}

/** The stone lands on one corner, then on the other. */
function stoneOnTable(rate: number): Sound {
  const table = layers(rate, [0, wood(190, 0.7, rate, random), 0.5], [0, wood(560, 0.6, rate, random)]);
  const lands = layers(rate, [0, stone(520, rate, random)], [0.001, table, 0.5]);
  return inRoom(layers(rate, [0, even(warm(lands, 3))], [0.08, stone(640, rate, random), 0.25]), 0.15, SHOP, rate);
}

/** Grade 0 sounds almost like a plain stone. Higher grades are higher, longer and purer. */
const jade =
  (grade: number) =>
  (rate: number): Sound => {
    const name = ["d5", "f#5", "a5", "d6", "f#6"][grade];
    const ring = 0.25 + 0.2 * grade;
    const bar = shaped(note(jadeChime, name, 0.7, rate), rate, [
      [0, 1],
      [ring * 0.4, 0.9],
      [ring * 2.4, 0],
    ]);
    const knock = stone(700, rate, random);
    const shine: Layer[] =
      grade < 4
        ? []
        : [
            [0.07, note(jadeChime, "a6", 0.5, rate), 0.3],
            [0.13, note(jadeChime, "d7", 0.4, rate), 0.2],
          ];
    const room = { seconds: 0.6 + 0.25 * grade, soft: 5000 };
    return inRoom(layers(rate, [0, bar], [0, knock, 0.16 - 0.03 * grade], ...shine), 0.1 + 0.07 * grade, room, rate);
  };

function drawer(rate: number): Sound {
  const runners = through(grinding(0.42, 560, 420, rate, random), lowpass(2600, rate));
  const slide = shaped(runners, rate, [
    [0, 0.8],
    [0.25, 1],
    [0.42, 0.2],
  ]);
  const things = through(coins(4, 0.08, 0.8, rate, random), lowpass(4000, rate));
  const back = layers(rate, [0, wood(260, 0.6, rate, random)], [0, wood(620, 0.5, rate, random)]);
  return inRoom(
    layers(rate, [0, wood(900, 0.2, rate, random), 0.2], [0, slide, 0.5], [0.4, back, 0.7], [0.43, things, 0.15]),
    0.12,
    SHOP,
    rate,
  );
}

/** Splinters that fly off the chisel and fall on the table. */
function chips(rate: number): Sound {
  const falling = Array.from(
    { length: 8 },
    (_, i): Layer => [
      0.09 + i * 0.03 + random() * 0.05,
      stone(between(random, 900, 1900), rate, random),
      0.3 * 0.82 ** i,
    ],
  );
  return layers(rate, [0, stone(620, rate, random), 0.8], [0.001, wood(240, 0.3, rate, random), 0.3], ...falling);
}

function gavel(rate: number): Sound {
  const blow = () => layers(rate, [0, wood(540, 0.7, rate, random)], [0.001, wood(180, 0.8, rate, random), 0.7]);
  return inRoom(layers(rate, [0, blow(), 0.6], [0.21, blow()]), 0.25, SHOP, rate);
}

/** The night watchman's wooden clapper, far away. */
function nightWatch(rate: number): Sound {
  const knock = (hz: number) => wood(hz, 0.9, rate, random);
  const round = layers(rate, [0, knock(760)], [0.2, knock(760), 0.6], [0.32, knock(570), 0.8]);
  return inRoom(round, 0.5, { seconds: 1.4, soft: 2200 }, rate);
}

function seal(rate: number): Sound {
  const pressed = layers(rate, [0, wood(330, 0.3, rate, random)], [0.005, paper(0.09, 0.1, rate, random), 0.25]);
  return even(warm(layers(rate, [0, pressed], [0.16, paper(0.07, 0.3, rate, random), 0.14]), 3));
}

function cup(rate: number): Sound {
  const lid = layers(rate, [0, note(teacup, "a6", 0.45, rate)], [0.055, note(teacup, "f#6", 0.3, rate), 0.6]);
  return inRoom(layers(rate, [0, lid], [0, wood(420, 0.2, rate, random), 0.05]), 0.2, SHOP, rate);
}

/** A customer asks a question: two plucked notes, the second higher. */
function question(rate: number): Sound {
  const asked = layers(rate, [0, note(pipa, "a4", 0.45, rate, 0.2)], [0.09, note(pipa, "d5", 0.55, rate, 0.5)]);
  return inRoom(layers(rate, [0, cloth(0.22, rate, random), 0.1], [0.02, asked]), 0.15, SHOP, rate);
}

/** A stone is lifted from the wood. */
function pickUp(rate: number): Sound {
  const drag = shaped(grinding(0.12, 1100, 260, rate, random), rate, [
    [0, 1],
    [0.12, 0],
  ]);
  return layers(rate, [0, stone(980, rate, random), 0.6], [0.005, even(drag), 0.25]);
}

/** A brass screw with even clicks. */
function ratchet(rate: number): Sound {
  const loop = silence(0.96, rate);
  for (let tooth = 0; tooth < 16; tooth++)
    wrapInto(
      loop,
      wood(between(random, 1250, 1500), 0.12, rate, random),
      Math.round((tooth + 0.5) * 0.06 * rate),
      tooth % 2 ? 0.7 : 1,
    );
  return roundLoop(loop, highpass(200, rate));
}

/** A paper stencil that slides over polished jade. */
function slide(rate: number): Sound {
  return looped(through(grinding(1.5, 2200, 900, rate, random), highpass(400, rate)), rate);
}

/** A stencil that is removed quickly. */
function whiskedAway(rate: number): Sound {
  return layers(rate, [0, paper(0.14, 0.5, rate, random), 0.7], [0.02, whoosh(0.2, 1300, rate, random), 0.4]);
}

/** Coins are counted on the counter, and a seal confirms the sale. */
function paying(rate: number): Sound {
  return layers(rate, [0, coins(4, 0.2, 0.75, rate, random)], [0.24, seal(rate), 0.6]);
}

export const effects = {
  question: { make: question, loudness: -21 },
  pickUp: { make: pickUp, loudness: -23 },
  ratchet: { make: ratchet, loudness: -28, loop: true },
  slide: { make: slide, loudness: -30, loop: true },
  whiskedAway: { make: whiskedAway, loudness: -23 },
  paying: { make: paying, loudness: -20 },
  press: { make: press, loudness: -24 },
  scrollOpens: { make: scrollOpens, loudness: -22 },
  scrollCloses: { make: scrollCloses, loudness: -23 },
  coins: { make: (rate) => coins(7, 0.34, 0.45, rate, random), loudness: -22 },
  reward: { make: reward, loudness: -17 },
  failure: { make: failure, loudness: -19 },
  scrapeStone: { make: scrapeStone, loudness: -23, loop: true, shown: scrapingGoesGreen },
  scrapeJade: { make: scrapeJade, loudness: -24, loop: true },
  priceLeaps: { make: priceLeaps, loudness: -17 },
  stoneOnTable: { make: stoneOnTable, loudness: -17 },
  jade0: { make: jade(0), loudness: -20 },
  jade1: { make: jade(1), loudness: -19 },
  jade2: { make: jade(2), loudness: -18.5 },
  jade3: { make: jade(3), loudness: -18 },
  jade4: { make: jade(4), loudness: -17 },
  paper: { make: (rate) => paper(0.45, 0.3, rate, random), loudness: -24 },
  drawer: { make: drawer, loudness: -20 },
  chips: { make: chips, loudness: -21 },
  gavel: { make: gavel, loudness: -17 },
  seal: { make: seal, loudness: -20 },
  nightWatch: { make: nightWatch, loudness: -22 },
  cup: { make: cup, loudness: -25 },
} satisfies Record<string, Effect>;
