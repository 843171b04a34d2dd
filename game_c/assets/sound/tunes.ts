import {
  bell,
  dampedVibraphone,
  flute,
  type Instrument,
  pad,
  silkString,
  singingBowl,
  type Tune,
  through,
} from "#art/sound";

/** A very low tone. Phone speakers only reproduce its overtones. */
const lampHum: Instrument = (note, rate, random) => through(pad(note, rate, random), bell(900, rate, 9, 0.6));

// A flat major, three slow beats that lean on the second. The tune leaps up from c, each time a little
// further: eb, f, g. The flute leaps down from eb. Only the return reaches the high a flat.
const night: Tune = {
  pace: 132,
  slotsInBar: 6,
  loudness: -25,
  room: { seconds: 2.6, soft: 3000 },
  voices: {
    tune: { play: dampedVibraphone, volume: 0.74, pan: 0.12, echo: 0.55 },
    flute: { play: flute, volume: 0.5, pan: -0.3, echo: 0.9, legato: true },
    strings: { play: silkString, volume: 0.26, pan: -0.35, echo: 0.35, strum: 0.045 },
    bass: { play: silkString, volume: 0.36, pan: 0, echo: 0.15 },
    hum: { play: lampHum, volume: 0.2, pan: 0.3, echo: 0.4 },
    bowl: { play: singingBowl, volume: 0.52, pan: 0.45, echo: 0.5 },
  },
  form: [
    ["asks", 0.92],
    ["listens", 0.9],
    ["finds", 1],
  ],
  parts: {
    asks: {
      tune: "c5? - eb5 - - -   | bb4 - - c5 ab4 -   | c5? - f5 - - -  | eb5 - - - . .        | c5? - g5 - - -    | f5 - - eb5 c5 -   | bb4 - db5 - - c5 | bb4 - - - . .",
      strings:
        ". . eb3+c4 - - -  | . . eb3+ab3 - - c4 | . . f3+c4 - - - | . . eb3+ab3 - c4 eb4 | . . . . ab3 c4    | . . f3+ab3 - c4 - | . . f3+db4 - - - | . . ab3+db4 - g3 -",
      bass: "ab2 - - - - -     | f2 - - - ab2 -     | db3 - - - - -   | c3 - - - - -         | f2 - - - c3 -     | db3 - - - ab2 -   | bb2 - - - db3 -  | eb3 - - - eb2 -",
      hum: "ab3+eb4 - - - - - | - - - - - -        | - - - - - -     | - - - - - .          | ab3+eb4 - - - - - | - - - - - -       | - - - - - -      | - - - - g3+eb4 -",
      bowl: "ab3 - - - - -     | . . . . . .        | . . . . . .     | . . . . . .          | . . . . . .       | . . . . . .       | . . . . . .      | . . . . . .",
    },
    listens: {
      flute:
        "eb5 - c5 - - -   | db5 - - c5 bb4 . | eb5 - bb4 - - -  | ab4 - - - - .     | eb5 - g4 - - -    | ab4 - - - - .     | . . . . . .         | . . . . . .",
      strings:
        ". . . . f3 ab3   | . . . . f3+ab3 - | . . . . eb3 g3   | . . c4! - eb4! -  | - - . . bb3+eb4 - | . . c4! - f4! eb4 | bb3! - db4! - - c4! | bb3! - - - g3 -",
      bass: "db3 - - - - -    | bb2 - - - - -    | c3 - - - - -     | f2 - - - - -      | db3 - - - - -     | c3 - - - - -      | bb2 - - - - -       | eb2 - - - - -",
      hum: "f3+ab3 - - - - - | - - - - - -      | eb3+g3 - - - - - | eb3+ab3 - - - - - | bb3+eb4 - - - - - | c4+eb4 - - - - .  | . . . . . .         | . . . . . .",
      bowl: ". . . . . .      | . . . . . .      | . . . . . .      | . . . . . .       | . . . . . .       | . . . . . .       | . . . . . .         | eb3? - - - - -",
    },
    finds: {
      tune: "c5? - eb5 - - -   | bb4 - - db5 c5 ab4 | c5? - f5 - - -    | eb5 - - f5 eb5 - | c5? . ab5 - - - | f5 - - eb5 c5 -  | bb4 - db5 - - c5 | ab4 - - - - -    | . . . . . .",
      flute:
        ". . . . . .       | . . . . . .        | . . ab4? - - -    | g4? - - - - .    | . . . . . .      | ab4? - - - - -   | g4? - - - - -    | eb4? - - - - .   | . . . . . .",
      strings:
        ". eb3 c4 - eb4 -  | . eb3 ab3 - c4 -   | . f3 ab3 - db4 -  | . eb3 g3 - bb3 - | . . g#3 - b3 eb4 | - - c4 - ab3 -   | . bb2 g3 - bb3 - | c4 - - - eb3 -   | . . ab3? - eb3? -",
      bass: "ab2 - - - - -     | f2 - - - ab2 -     | bb2 - - - - -     | c3 - - - - -     | ab2 - e2 - - -   | eb2 - - - - -    | eb3 - - - eb2 -  | ab2 - - - - -    | - - - - . .",
      hum: "ab3+eb4 - - - - - | - - - - - .        | ab3+db4 - - - - - | g3+eb4 - - - - . | . . g#3+b3 - - - | ab3+c4 - - - - - | g3+db4 - - - - - | ab3+c4 - - - - - | - - . . . .",
      bowl: ". . . . . .       | . . . . . .        | . . . . . .       | . . . . . .      | . . ab3 - - -    | . . . . . .      | . . . . . .      | . . . . . .      | . . . . . .",
    },
  },
};

export const tunes = { night };
