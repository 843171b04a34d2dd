import { bass, pizzicato, shaker, type Tune, toyMarimba, whistle, woodblock } from "#art/sound";

// B flat major. One bar has a turn (f d b c), the next taps twice and jumps, each time to another note. The whistle
// plays the turn upside down; `two hands` taps its way up in half tones until the turn returns.
const workshop: Tune = {
  pace: 220,
  slotsInBar: 8,
  swing: 0.2,
  loudness: -25,
  room: { seconds: 0.9, soft: 4500 },
  voices: {
    tune: { play: toyMarimba, volume: 1, pan: -0.08, echo: 0.3 },
    whistle: { play: whistle, volume: 0.56, pan: 0.3, echo: 0.6, legato: true },
    answer: { play: pizzicato, volume: 0.75, pan: 0.45, echo: 0.35 },
    inner: { play: pizzicato, volume: 0.36, pan: -0.4, echo: 0.3, strum: 0.012 },
    bass: { play: bass, volume: 0.42, pan: 0, echo: 0.05 },
    block: { play: woodblock, volume: 0.85, pan: 0.55, echo: 0.4 },
    brush: { play: shaker, volume: 0.85, pan: -0.55, echo: 0.2 },
  },
  form: [
    ["first cut", 0.94],
    ["goes deeper", 1],
    ["sun on the bench", 0.9],
    ["clouds part", 0.98],
    ["two hands", 0.9],
    ["again", 1],
    ["finished", 1.05],
  ],
  parts: {
    "first cut": {
      tune: "f5 - d5 bb4 . c5 - .    | d5 d5 . g4 - - . .        | eb5 - c5 g4 . a4 - .     | c5 c5 . f4 - - . .",
      answer: ". . . . . . . .         | . . . . . . . .           | . . . . . . . .          | . . . . . a4? c5? eb5?",
      inner: ". . f3+d4 . . . g3+d4 . | . . g3+bb3 . . . bb3+d4 . | . . g3+eb4 . . . g3+c4 . | . . a3+c4 . . . . .",
      bass: "bb2 - . f2 - . bb2 .    | eb3 - . bb2 - . g2 .      | c3 - . g2 - . c3 .       | f2 - . c3 - . a2 .",
      block: ". . . . . . . .         | . . . . . . g5 d5         | . . . . . . . .          | . . . . . . . .",
    },
    "goes deeper": {
      tune: "f5 - d5 bb4 d5 c5 - .     | d5 d5 . bb5! - - . .     | g5 - e5 c5 . eb5 - .     | d5 d5 . bb4 - - . .",
      inner:
        ". . bb3+f4 . . . f3+bb3 . | . . g3+bb3 . . . g3+d4 . | . . g3+bb3 . . . f3+a3 . | . . f3+bb3 . . . g3+d4 .",
      bass: "d3 - . bb2 - . d3 .       | eb3 - . bb2 - . eb3 d3   | c3 - . g2 - f2 - a2      | bb2 - . f2 - . bb2 d3",
      block: ". . . . . . . g5?         | . . . . . . g5 d5        | . . . . d5? . . g5?      | . . . . . g5 g5 d5",
      brush: ". . c8? . . . c8 .        | . . c8? . c8? . c8 .     | . . c8? . . . c8 .       | . . c8? . . . . .",
    },
    "sun on the bench": {
      whistle: "bb4 - - d5 - - g5 -     | f5 - - - - . d5 -    | c5 - - eb5 - - bb5 -    | a5 - - - - - f5 .",
      tune: ". . . . . . . .         | . . . . a4? a4? . d4 | . . . . . . . .         | . . . . c5? c5? . f4",
      inner: ". g3 bb3 . bb3 d4 . bb3 | . a3 c4 . c4 f4 . a3 | . g3 bb3 . bb3 eb4 . g3 | . a3 c4 . a3 eb4 . c4",
      bass: "eb3 - - - - - bb2 -     | d3 - - - - - a2 -    | c3 - - - - - g2 -       | f2 - - - - - a2 -",
      brush: "c8? . . c8? . . c8? .   | c8? . . c8? . . . .  | c8? . . c8? . . c8? .   | c8? . . c8? . . . .",
    },
    "clouds part": {
      whistle: "c5 - - eb5 - - c6 -    | bb5 - - g5 - . d5 -   | d5 - - eb5 - - g5 -       | f5 - - - - . . .",
      tune: ". . . . . . . .        | . . . . d5? d5? . g4  | . . . . . . . .           | . . . . . f4 a4 c5",
      inner: ". ab3 c4 . c4 eb4 . g4 | . bb3 d4 . d4 f4 . d4 | . g3 bb3 . bb3 eb4 . bb3  | . bb3 c4 . a3 c4 . .",
      bass: "ab2 - - - - - eb3 -    | g2 - - - - - bb2 -    | c3 - - - - - c3 -         | f2 - - - f2 - . .",
      brush: "c8? . . c8? . . c8? .  | c8? . . c8? . . . .   | c8? . c8? c8? . c8? c8? . | . . c8? . . . . .",
    },
    "two hands": {
      tune: "d5 d5 . g5 - . . .  | eb5 eb5 . bb5 - . . . | e5 e5 . c6 - . . .  | f5 f5 . . . . . .",
      answer: ". . . . d4 d4 . g4  | - . . . eb4 eb4 . bb4 | - . . . e4 e4 . c5  | - . . . f4 f4 . .",
      bass: "g2 - . d3 - . . .   | c3 - . g2 - . . .     | c3 - . e3 - . . .   | f3 - . . . . . .",
      block: ". . d5? . . . d5? . | . . d5? . . . d5? .   | . . d5? . . . d5? . | . . d5? . . . . g5!",
      brush: ". . . . . . . .     | . . . . . . . .       | . . . c8? . . . c8? | . . c8? . . . . .",
    },
    again: {
      tune: "f5 - d5 bb4 . c5 - .    | d5 d5 . g5 - eb5 - .      | eb5 - c5 g4 c5 a4 - .   | c5 c5 . a5 - f5 eb5 c5",
      whistle: ". . . . . . . .         | . . . . . . bb5? a5?      | g5? - - - - - - -       | f5? - - - - . . .",
      inner: ". . f3+d4 . . g3 d4 .   | . . g3+bb3 . . . g3+eb4 . | . . g3+eb4 . . eb4 c4 . | . . a3+eb4 . . . a3+c4 .",
      bass: "bb2 - . f2 - . bb2 d3   | eb3 - . bb2 - . g2 .      | c3 - . g2 - . c3 eb3    | f2 - . c3 - . a2 .",
      block: ". . . . g5? . . d5?     | . . . . . . . g5?         | . . . . . . . d5?       | . . g5 . . . . .",
      brush: "c8? . c8 . c8? . c8 c8? | c8? . c8 . c8? . c8 .     | c8? . c8 . c8? . c8 c8? | c8? . c8 . . . . .",
    },
    finished: {
      tune: "f5 - d5 bb4 . c5 - f5    | d5 d5 . d6?* - - . .       | g5 - e5 c5 . eb5 - .     | d5 d5 . bb4 - - . .",
      whistle: "bb5? - - d6? - - g6? -   | f6? - - - - . d6? -        | bb5? - - - - a5? - -     | bb5? - - - - - . .",
      inner:
        ". . bb3+f4 . . . f3+d4 . | . . g3+bb3 . . . bb3+eb4 . | . . g3+bb3 . . . f3+c4 . | . . f3+bb3 . . . g3+d4 .",
      bass: "d3 - . bb2 - . d3 .      | eb3 - . bb2 - . eb3 d3     | c3 - . g2 - f2 - a2      | bb2 - . f2 - . g2 a2",
      block: ". . . . g5? . . .        | . . . . . . g5 d5          | . . . . g5? . . d5?      | . . . . . g5 g5 d5",
      brush: "c8? . c8 . c8? . c8 .    | c8? . c8 c8? . . c8 .      | c8? . c8 . c8? . c8 c8?  | . . c8 . . . . .",
    },
  },
};

export const tunes = { workshop };
