import { bass, nailedUkulele, shaker, type Tune, toyMarimba, whistle, woodblock } from "#art/sound";

// F major. The whistle takes three quick steps for breath and blows one long note, longer each time, until it has none left.
export const breeze: Tune = {
  pace: 214,
  slotsInBar: 8,
  swing: 0.22,
  loudness: -25,
  isLight: true,
  room: { seconds: 0.8, soft: 4200 },
  voices: {
    blows: { play: whistle, volume: 0.66, pan: -0.1, echo: 0.45, legato: true },
    skips: { play: toyMarimba, volume: 0.95, pan: 0.4, echo: 0.3 },
    chops: { play: nailedUkulele, volume: 0.26, pan: -0.4, echo: 0.2, strum: 0.011 },
    bass: { play: bass, volume: 0.44, pan: 0, echo: 0.05 },
    leaves: { play: shaker, volume: 0.8, pan: 0.5, echo: 0.25 },
    block: { play: woodblock, volume: 0.6, pan: -0.55, echo: 0.3 },
  },
  form: [
    ["breath", 0.94],
    ["longer breath", 1],
    ["leaves fall", 0.9],
    ["out of breath", 0.94],
    ["the last one", 1.04],
  ],
  parts: {
    breath: {
      blows: "c5 d5 f5 - a5~ - - -    | . . . . . . . .         | d5 e5 f5 - bb5~ - - -   | - - . . . . . .",
      skips: ". . . . . . . .         | . a4 . f4 c5 . a4 .     | . . . . . . . .         | . . . e5 c5 . g4 .",
      chops:
        ". . a3+c4+f4 . . . a3+c4+f4 . | . . a3+c4+f4 . . . a3+c4? . | . . bb3+d4+f4 . . . bb3+d4+f4 . | . . bb3+c4+e4 . . . bb3+c4? .",
      bass: "f2 . . . c3 . . .        | f2 . . . a2 . . .       | bb2 . . . f2 . . .      | c3 . . . g2 . . .",
      leaves: "c8? . . c8 . . c8? .   | c8? . . c8 . . c8? .    | c8? . . c8 . . c8? .    | c8? . . c8 . . . .",
    },
    "longer breath": {
      blows: "c5 d5 f5 - c6~ - - -    | - - - - a5 f5 . .       | e5 f5 g5 - bb5 a5 g5 -  | f5~ - - - - - . .",
      skips: ". . . . . . . .         | . . . . . . . d5        | . . . . . . . .         | . . a4 . c5 . f5 .",
      chops:
        ". . a3+c4+f4 . . . a3+c4+f4 . | . . a3+d4+f4 . . . a3+d4+f4 . | . . bb3+c4+e4 . . . bb3+c4+e4 . | . . a3+c4+f4 . . . . .",
      bass: "f2 . . . c3 . . .        | d3 . . . a2 . . .       | c3 . . . g2 . . .       | f2 . . . c3 . . .",
      leaves: "c8? . . c8 . . c8? .   | c8? . . c8 . . c8? .    | c8? . . c8 . . c8? .    | c8? . . c8 . c8? c8 .",
    },
    "leaves fall": {
      skips: "d5 . a4 . f4 . a4 d5    | c#5 . a4 . e4 . a4 c#5  | c5 . a4 . f4 . a4 c5    | b4 . g4 . d4 . f4 g4",
      blows: ". . . . . . . .         | . . . . e5 - a5 -       | . . . . . . . .         | . . . . d5 - g5 -",
      chops: ". . a3+d4+f4? . . . . . | . . a3+c#4+e4? . . . . . | . . a3+c4+f4? . . . . . | . . b3+d4+g4? . . . . .",
      bass: "d3 . . . a2 . . .        | c#3 . . . a2 . . .      | c3 . . . f2 . . .       | b2 . . . g2 . . .",
      block: ". . . . . . . .         | . . . . . . . .         | . . . . . . . .         | . . . . . . g5? d5?",
    },
    "out of breath": {
      blows: "bb4 - . . d5 - . .      | f5 - . . g5 - . .       | e5? . g5? . e5? . c5? . | . . . . . . . .",
      skips: ". . f4 d4 . . f4 bb4    | . . b4 g4 . . b4 d5     | . . . . . . . .         | . . . . c5 . c5 .",
      chops: ". . bb3+d4+f4 . . . bb3+d4? . | . . b3+d4+f4 . . . b3+d4? . | . . bb3+c4+e4? . . . . . | . . . . . . . .",
      bass: "bb2 . . . f2 . . .       | g2 . . . d3 . . .       | c3 . . . . . . .        | . . . . c3 . g2 .",
      leaves: "c8? . . . c8? . . .    | c8? . . . c8? . . .     | c8? . . . . . . .       | . . . . c8 . c8 .",
      block: ". . . . . . . .         | . . . . . . . .         | . . . . . . . .         | c6? . a5? . . . . .",
    },
    "the last one": {
      blows: "f5 g5 a5 - c6~ - - -    | - - bb5 - g5 - d5 -     | a5 - f5 - g5 - e5 -     | f5~ - - - - - . .",
      skips: ". . . . . . f4 a4       | . . . . . . . .         | . . c5 . . . c5 .       | . . a4 c5 f5 . c5 .",
      chops:
        ". . a3+c4+f4 . . . a3+c4+f4 . | . . bb3+d4+g4 . . . bb3+d4+g4 . | . . a3+c4+f4 . . . bb3+c4+e4 . | . . a3+c4+f4 . . . . .",
      bass: "f2 . . . a2 . . .        | bb2 . . . g2 . . .      | c3 . . . c3 . . .       | f2 . . . c3 . . .",
      leaves: "c8? . c8? c8 . . c8? . | c8? . c8? c8 . . c8? .  | c8? . c8? c8 . . c8? .  | c8? . . c8 . . . .",
    },
  },
};
