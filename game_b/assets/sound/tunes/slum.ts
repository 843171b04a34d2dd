import { bass, claps, clarinet, nailedUkulele, spoons, type Tune, whistle, woodblock } from "#art/sound";

// F major. A call (long, down a third, back up) climbs by semitones: c c# d, f f# g.
// In the slum it slips when it is nearly up; in the rich district it arrives and stays.
export const parts: Tune["parts"] = {
  calls: {
    tune: "c5 - . a4 c5 - . .                    | c#5 - . a4 c#5 - . .            | d5 - . bb4 d5 - f5 -                     | e5/ - - d5 c5 - . .",
    answer:
      ". . . . . . . .                       | . . . . . . . .                 | . . . . . . . .                          | . . . . . g4? bb4? e5?",
    chops:
      ". . a3+c4+f4 . . . a3+c4+f4 f4+c4+a3? | . . a3+c#4+f4 . . . a3+c#4+f4 . | . . bb3+d4+f4 . . . bb3+d4+f4 f4+d4+bb3? | . . bb3+e4+g4 . . . bb3+e4+g4 .",
    bass: "f2 - . . f3 . c3 .                    | a2 - . . a3 . f3 .              | bb2 - . . d3 . f3 .                      | c3 - . . g2 . c3 .",
    block:
      ". . . . . . c6? a5?                   | . . . . . . c#6 a5              | . . . . . . . .                          | . . . . . . . .",
    spoons:
      ". . c5? . . . c5? .                   | . . a5? . . . a5? a5?           | . . d5? . . . d5? .                      | . . c5? . . c5? c5 .",
  },
  climbs: {
    tune: "f5 - . c5 f5 - . .                    | f#5 - . d5 f#5 - . .            | g5 - . d5 g5 - e5 -             | f5~ - - - . . . .",
    answer:
      ". . . . . . . .                       | . . . . . . . .                 | . . . . . . . .                 | . . . . f5 d5? c5 a4?",
    chops:
      ". . a3+c4+f4 . . . a3+c4+f4 f4+c4+a3? | . . a3+c4+f#4 . . . a3+c4+f#4 . | . . bb3+d4+g4 . . . bb3+c4+e4 . | . . a3+c4+f4 . . . . .",
    bass: "f2 - . . a2 . c3 .                    | d3 - . . c3 . a2 .              | bb2 - . . c3 . g2 .             | f2 - . . c3 . . .",
    block:
      ". . . . . . c6? a5?                   | . . . . . . d6 a5               | . . . . . . . .                 | . . c6 c6 a5 . . .",
    spoons:
      ". . c5? . . . c5? .                   | . . d5? . . . d5? d5?           | . . d5? . . . c5? .             | . . c5? . . . . .",
  },
  mocks: {
    tune: ". . . . . c4 a3 c4                    | . . . . . c#4 a3 c#4                     | . . . . . d4 bb3 d4                      | . . . . . g4 c5 e5",
    answer:
      "c5! - . a4 c5! - . .                  | c#5! - . a4 c#5! - . .                   | d5! - . bb4 d5! - . .                    | e5! - . c5 e5! - . .",
    chops:
      ". . a3+c4+f4 . . a3+c4+f4? a3+c4+f4 . | . . a3+c#4+f4 . . a3+c#4+f4? a3+c#4+f4 . | . . bb3+d4+f4 . . bb3+d4+f4? bb3+d4+f4 . | . . bb3+e4+g4 . . bb3+e4+g4? bb3+e4+g4 .",
    bass: "f2 - . f2 f3 . c3 .                   | a2 - . a2 a3 . f3 .                      | bb2 - . bb2 f3 . d3 .                    | c3 - . c3 g2 . c3 .",
    spoons:
      ". . c5? c5? . . c5? .                 | . . a5? a5? . . a5? .                    | . . d5? d5? . . d5? .                    | . . c5? c5? . . c5 c5?",
    claps:
      ". . c5 . . . c5 .                     | . . a5 . . . a5 .                        | . . d5 . . . d5 .                        | . . c5 . . . c5 c5?",
  },
  slips: {
    tune: "f5 - . c5 f5 - . f#5                  | - - . d5 f#5 - . g5                      | - - - - f#5 - f5 -      | e5 eb5 d5 c#5 . . . .",
    answer:
      ". . . . . . . .                       | . . . . . . . .                          | . . . . . . . .         | . . . . . a4 . .",
    inner:
      "a4? - - - - - - .                     | a4? - - - c5? - - .                      | bb4? - - - - - a4? -    | g4? - - - . . . .",
    chops:
      ". . a3+c4+f4 . . a3+c4+f4? a3+c4+f4 . | . . a3+c4+f#4 . . a3+c4+f#4? a3+c4+f#4 . | . . bb3+d4+g4 . . . . . | . . . . . . . .",
    bass: "f2 - . f2 a2 . c3 .                   | d3 - . d3 c3 . a2 .                      | bb2 - . . g2 . . .      | a2 - . . . a2 . .",
    block:
      ". . . . . . c6? a5?                   | . . . . . . d6 a5                        | . . . . . . . .         | . . . . c6 a5 f5 c5",
    spoons:
      ". . c5? c5? . . c5? .                 | . . d5? d5? . . d5? .                    | . . . . . . . .         | . . . . . . . .",
    claps:
      ". . c5 . . . c5 .                     | . . d5 . . . d5 .                        | . . d5 . . . . .        | . . . . . . . .",
  },
  dreams: {
    tune: "f5~ - - - d5 - f5 -       | e5~ - - - c5 - . .      | d5~ - - - bb4 - d5 -          | f5~ - - - c5 - . .",
    answer: ". . . . . . . .           | . . . . . . e4? a4?     | . . . . . . . .               | . . . . . . c5? f5?",
    inner: "a4? - - - - - - .         | a4? - - - g4? - - .     | f4? - - - - - - .             | f4? - - - c4? - - .",
    chops:
      ". a3? d4? f4? . d4? a3? . | . a3? c4? e4? . . c4? . | . bb3? d4? f4? . bb3? d4? f4? | . a3? c4? f4? . c4? . .",
    bass: "d3 - - - a2 - - -         | a2 - - - e3 - - -       | bb2 - - - f2 - - -            | f2 - - - a2 - - -",
  },
  "sees gold": {
    tune: "bb4 - - - d5 - g5 -        | ab5~ - - - f5 - ab5 -           | g5~ - - - e5 - c5 -        | . . . . . . . .",
    answer:
      ". . . . . . . .            | . . . . . . . .                 | . . . . . . . .            | c5 . . c5? bb4 . g4 .",
    inner:
      "d4? - - - f4? - - .        | f4? - - - - - - .               | f4? - - - e4? - - .        | . . . . . . . .",
    chops:
      ". bb3? d4? g4? . d4? g4? . | . ab3? db4? f4? ab4? f4? db4? . | . bb3? c4? g4? . e4? . g4? | . . . . . . bb3+c4+e4 .",
    bass: "g2 - - - bb2 - - -         | f2 - - - db3 - - -              | c3 - - - g2 - - -          | c3 . . . c3 . e3 .",
    block:
      ". . . . . . . .            | . . . . . . . .                 | . . . . . . . .            | . . c6 g5 . . . .",
  },
  hurries: {
    tune: "c5 - . a4 c5 - . c#5                   | - - . a4 c#5 - . d5                       | - - . bb4 d5 - . f5                       | - - f#5 - g5 - g#5 -",
    inner:
      "f4? - - - - - - .                      | f4? - - - - - - .                         | f4? - - - - - - .                         | a4? - c5? - d5? - d5? -",
    chops:
      ". a3+c4+f4? . a3+c4+f4 . a3+c4+f4? . . | . a3+c#4+f4? . a3+c#4+f4 . a3+c#4+f4? . . | . bb3+d4+f4? . bb3+d4+f4 . bb3+d4+f4? . . | c4+f4 . c4+f#4 . d4+g4 . d4+f4 .",
    bass: "f2 - . f2 f3 . c3 .                    | a2 - . a2 a3 . f3 .                       | bb2 - . bb2 f3 . d3 .                     | a2 - c3 - bb2 - b2 -",
    block:
      ". . . . . . c6? a5?                    | . . . . . . c#6 a5                        | . . . . . . d6? bb5?                      | c6? . c6? . d6 . d6 .",
    spoons:
      ". . c5? c5? . . c5? .                  | . . a5? a5? . . a5? a5?                   | . . d5? d5? . . d5? .                     | . . . . . . . .",
    claps:
      ". . c5 . . . c5 .                      | . . a5 . . . a5 .                         | . . d5 . . . d5 .                         | . . . . . . . .",
  },
  "is up": {
    tune: "a5~ - - - - - f5 -                    | g5 - . d5 f5 - d5 -                   | e5 - . c5 d5 - e5 -             | f5~ - - - . . . .",
    answer:
      ". . . c5? f5? c5? . .                 | . . . . . . . .                       | . . . . . . . .                 | . . . . f5 c5? d5 a4?",
    inner:
      "c5? - - - a4? - - .                   | b4? - - - - - - .                     | bb4? - - - - - g4? -            | a4? - - - . . . .",
    chops:
      ". . a3+c4+f4 . . a3+c4+f4? a3+c4+f4 . | . . b3+d4+f4 . . b3+d4+f4? b3+d4+f4 . | . . bb3+c4+e4 . . . bb3+c4+e4 . | . . a3+c4+f4 . . . . .",
    bass: "c3 - . c3 f3 . c3 .                   | b2 - . b2 g2 . b2 .                   | c3 - . c3 g2 . c3 .             | f2 - . . c3 . . .",
    block:
      ". . . . . . . .                       | . . . . . . d6 b5                     | . . . . . . . .                 | . . c6 c6 a5 . . .",
    spoons:
      ". . c5? c5? . . c5? .                 | . . d5? d5? . . d5? d5?               | . . c5? c5? . . c5? .           | . . c5? . . . . .",
    claps:
      ". . c5 . . . c5 .                     | . . d5 . . . d5 .                     | . . c5 . . . c5 c5?             | . . . . . . . .",
  },
  washing: {
    whistle: "d5 - - f5 - - a5 -         | g5 - f5 - c5 - . .         | bb4 - - d5 - - f5 -        | e5~ - - - - . . .",
    chops: ". bb3 d4 f4 . d4 f4 . | . a3 c4 f4 . c4 f4 .  | . bb3 d4 g4 . d4 g4 . | . bb3 c4 e4 . c4 . .",
    bass: "bb2 - - - f2 - - -         | a2 - - - f2 - - -          | g2 - - - d3 - - -          | c3 - - - g2 - - -",
  },
  humming: {
    whistle:
      "c6 - - a5 - - f5 -         | eb5~ - - - - - c5 -        | d5 - - bb4 - - d5 -        | e5/ - - - g5 - . .",
    answer:
      ". . . . . . . .            | . . . . a4? c5? . .        | . . . . . . . .            | . . . . . . c5? e5?",
    chops: ". a3 c4 f4 . c4 f4 .  | . a3 c4 eb4 . c4 eb4 . | . bb3 d4 g4 . d4 g4 . | . bb3 c4 e4 . . . .",
    bass: "f2 - - - c3 - - -          | f#2 - - - c3 - - -         | g2 - - - d3 - - -          | c3 - - - . . g2 -",
  },
  gossip: {
    tune: "a4 - d5 a4 - . . .          | . . . . . . . .             | g4 - c5 g4 - . . .          | . . . . . . . .",
    answer:
      ". . . . . . . .             | f5 - b4 f5 - d5 . .         | . . . . . . . .             | e5 - c5 a4 - c5? . .",
    chops:
      ". . a3+d4+f4 . . . a3+d4? . | . . b3+d4+f4 . . . b3+d4? . | . . bb3+c4+e4 . . . c4+e4? . | . . a3+c4+f4 . . . . .",
    bass: "d3 - . . a2 . . .           | g2 - . . d3 . . .           | c3 - . . g2 . . .           | f2 - . . c3 . a2 .",
    spoons:
      ". . d5? . . . d5? .         | . . d5? . . . d5? .         | . . c5? . . . c5? .         | . . c5? . . c5? c5? .",
  },
  quarrel: {
    tune: "f5 - . d5 f5 - . .            | f5 - . d5 ab5 - f5 -          | a5 - . f5 c5 - . .            | f#5 - . d5 c5 - a4 -",
    answer:
      ". . . . . . d5? bb4?          | . . . . . . . .               | . . . . . . a4? c5?           | . . . . . . . .",
    chops:
      ". . bb3+d4+f4 . . . bb3+d4? . | . . b3+d4+f4 . . . b3+d4+f4 . | . . c4+f4+a4 . . . c4+f4? .   | . . c4+d4+f#4 . . . c4+d4+f#4 .",
    bass: "bb2 - . . f2 . . .            | b2 - . . f2 . . .             | c3 - . . a2 . . .             | d3 - . . a2 . . .",
    spoons:
      ". . d5? . . . d5? .           | . . d5? . . . d5? d5?         | . . c5? . . . c5? .           | . . d5? . . . d5? .",
    claps:
      ". . . . . . c5? .             | . . . . . . c5? .             | . . . . . . c5? .             | . . . . . . c5 c5?",
  },
  "makes up": {
    tune: "d5 - . b4 g5 - f5 -           | e5 - . c5 bb4 - g4 -          | a4 - - f4 a4 - c5 -           | f5~ - - - . . . .",
    inner:
      "b4? - - - - - - .             | g4? - - - - - - .             | f4? - - - - - - .             | a4? - - - . . . .",
    chops:
      ". . b3+d4+f4 . . . b3+d4? .   | . . bb3+c4+e4 . . . c4+e4? .  | . . a3+c4+f4 . . . a3+c4? .   | . . a3+c4+f4 . . . . .",
    bass: "g2 - . . d3 . . .             | c3 - . . g2 . . .             | f2 - . . c3 . . .             | f2 - . . a2 . . .",
    block:
      ". . . . . . . .               | . . . . . . . .               | . . . . . . c6? a5?           | . . . . c6? a5? . .",
    spoons:
      ". . d5? . . . d5? .           | . . c5? . . . c5? .           | . . c5? . . . c5? .           | . . c5? . . . . .",
  },
  dozes: {
    whistle: ". . . . . . . .            | . . . . a5? - f5? -        | g5?~ - - - - - . .         | . . . . . . . .",
    answer:
      "c5? . . . a4? . . .        | . . . . . . . .            | . . . . . . . .            | . . e5? . . . c5? .",
    chops: ". a3 c4 f4 . . c4 .    | . a3 d4 f4 . . d4 .    | . bb3 d4 g4 . . d4 .   | . bb3 c4 e4 . . . .",
    bass: "f2 - - - c3 - - -          | d3 - - - a2 - - -          | g2 - - - d3 - - -          | c3 - - - . . g2 c3",
  },
};

/** Two minutes long, since it is played for hours. */
export const slum: Tune = {
  pace: 232,
  slotsInBar: 8,
  swing: 0.2,
  loudness: -25,
  isLight: true,
  room: { seconds: 0.7, soft: 3200 },
  voices: {
    tune: { play: clarinet, volume: 0.74, pan: -0.1, echo: 0.3, legato: true },
    whistle: { play: whistle, volume: 0.62, pan: 0.3, echo: 0.8, legato: true },
    inner: { play: clarinet, volume: 0.38, pan: 0.35, echo: 0.4, legato: true },
    answer: { play: nailedUkulele, volume: 0.5, pan: 0.4, echo: 0.25 },
    chops: { play: nailedUkulele, volume: 0.25, pan: -0.4, echo: 0.2, strum: 0.011 },
    bass: { play: bass, volume: 0.43, pan: 0, echo: 0.06 },
    block: { play: woodblock, volume: 0.75, pan: 0.55, echo: 0.35 },
    spoons: { play: spoons, volume: 0.5, pan: 0.25, echo: 0.2 },
    claps: { play: claps, volume: 0.65, pan: -0.6, echo: 0.4 },
  },
  form: [
    ["calls", 0.93],
    ["climbs", 0.98],
    ["mocks", 1],
    ["slips", 1.02],
    ["washing", 0.84],
    ["humming", 0.86],
    ["gossip", 0.9],
    ["quarrel", 0.98],
    ["makes up", 0.95],
    ["dreams", 0.86],
    ["sees gold", 0.94],
    ["hurries", 1.02],
    ["is up", 1.07],
    ["dozes", 0.82],
  ],
  parts,
};
