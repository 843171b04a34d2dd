import { erhu, handDrum, largeGong, pipa, silkString, smallGong, type Tune, woodblock } from "#art/sound";

// D minor. The drum and gongs of an opera; a low string paces up and down under the stage, and never gets home to d.
export const showdown: Tune = {
  pace: 236,
  slotsInBar: 8,
  loudness: -25,
  isLight: true,
  room: { seconds: 1.6, soft: 4200 },
  voices: {
    sings: { play: erhu, volume: 0.62, pan: 0.25, echo: 0.5, legato: true },
    tune: { play: pipa, volume: 0.6, pan: -0.25, echo: 0.35 },
    paces: { play: silkString, volume: 0.44, pan: 0, echo: 0.2 },
    clapper: { play: woodblock, volume: 1, pan: 0.45, echo: 0.35 },
    gong: { play: smallGong, volume: 0.85, pan: -0.5, echo: 0.5 },
    large: { play: largeGong, volume: 1.1, pan: 0.15, echo: 0.6 },
    drum: { play: handDrum, volume: 0.85, pan: 0.1, echo: 0.3 },
  },
  form: [
    ["he smiles", 0.88],
    ["steps on boards", 0.92],
    ["who sent the car", 0.98],
    ["the mask", 0.84],
    ["last act", 1.04],
  ],
  parts: {
    "he smiles": {
      tune: ". . . . . . . .         | a4 . a4 g4 . f4 d4 .    | . . . . . . . .         | e4* - - - - - . .",
      paces: "d3 . . d3 . . f3 .     | d3 . . d3 . . c3 .      | bb2 . . bb2 . . d3 .    | a2 . . a2 . . c#3 .",
      clapper: "d6? . . . d6? . . .  | d6? . . . d6? . d6? .   | d6? . . . d6? . . .     | d6? . d6? . d6 d6 d6,d6 d6!",
      gong: ". . . . . . . .         | . . . . . . . .         | . . . . . . . .         | . . . . . . . a5",
      large: "d4? - - - . . . .      | . . . . . . . .         | . . . . . . . .         | . . . . . . . .",
      drum: "d3? . . . . . . .       | d3? . . . . . . .       | d3? . . . . . . .       | d3? . . . d3? . d3 .",
    },
    "steps on boards": {
      sings: "d5 - - - f5 - e5 -     | d5~ - - - a4 - . .      | bb4 - - d5 f5 - - -     | e5/~ - - - c#5 - . .",
      tune: ". . . . . . . .         | . . . . . . f4? a4?     | . . . . . . . .         | . . . . . . a4? e4?",
      paces: "d3 . . a2 . . d3 .     | f3 . . d3 . . a2 .      | bb2 . . f3 . . d3 .     | a2 . . e3 . . c#3 .",
      clapper: ". . d6? . . . d6? .  | . . d6? . . . d6? d6?   | . . d6? . . . d6? .     | . . d6? . d6? . d6 d6",
      drum: "d3 . . . . . d3? .      | d3 . . . . . . .        | d3 . . . . . d3? .      | d3 . . . d3? . . .",
    },
    "who sent the car": {
      tune: "d5 d5 . f5 d5 . a4 .    | g5* - - - d5 . bb4 .    | eb5 eb5 . g5 eb5 . bb4 . | e5* - - - c#5 . a4 .",
      sings: ". . . . . . . .        | bb4? - - - - - . .      | . . . . . . . .         | a4? - - - - - . .",
      paces: "d3 . d3 . . a2 . .     | g2 . g2 . . d3 . .      | eb3 . eb3 . . bb2 . .   | a2 . a2 . c#3 . e3 .",
      clapper: "d6 . d6 . . d6? . .  | d6 . d6 . . d6? . .     | d6 . d6 . . d6? . .     | d6 . d6 . d6 d6 d6 d6",
      gong: ". . . . . . . .         | a5 . . . . . . .        | . . . . . . . .         | a5 . . . . . a5 .",
      drum: "d3 . d3 . . d3? . .     | d3 . d3 . . d3? . .     | d3 . d3 . . d3? . .     | d3 . d3 . d3 . d3 .",
    },
    "the mask": {
      sings: "a4 - - - - - bb4 -     | a4~ - - - - - f4 -      | g4 - - - - - bb4 -      | a4~ - - - - - . .",
      paces: "d3? - - - - - - -      | f3? - - - - - - -       | eb3? - - - - - - -      | a2? - - - - - . .",
      tune: ". . . . . . . .         | . . . . d5? . . .       | . . . . . . . .         | . . . . c#5? . e5? .",
      clapper:
        "d6? . . . . . . .    | . . . . d6? . . .       | d6? . . d6? . . d6? .   | d6? . d6? d6? d6 d6,d6 d6,d6 d6!",
      large: "d4? - - - . . . .      | . . . . . . . .         | . . . . . . . .         | . . . . . . . .",
    },
    "last act": {
      sings: "d5 - f5 - a5~ - - -    | g5 - f5 - d5 - bb4 -    | bb5/ - - - g5 - eb5 -  | e5~ - - - c#5 - e5 -",
      tune: "a4 . d4 a4 . d4 f4 .    | bb4 . d4 bb4 . d4 g4 .  | bb4 . g4 bb4 . g4 eb4 . | a4* - - - e4* - - -",
      paces: "d3 . d3 . a2 . d3 .    | g2 . g2 . d3 . g2 .     | eb3 . eb3 . bb2 . eb3 . | a2 . a2 . c#3 . e3 .",
      clapper:
        "d6 . d6? d6 . d6? d6 . | d6 . d6? d6 . d6? d6 . | d6 . d6? d6 . d6? d6 . | d6 d6 d6 d6 d6,d6 d6,d6 d6,d6 d6!",
      gong: "a5 . . . . . . .        | a5 . . . . . . .        | a5 . . . a5 . . .       | a5 . a5 . a5 . a5! .",
      large: "d4 - - - - - - -       | . . . . . . . .         | . . . . . . . .         | . . . . . . . .",
      drum: "d3 . d3? . d3 . d3? .   | d3 . d3? . d3 . d3? .   | d3 . d3? . d3 . d3? .   | d3 . d3 . d3 d3 d3 d3",
    },
  },
};
