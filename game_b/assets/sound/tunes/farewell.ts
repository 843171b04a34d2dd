import { bass, chime, erhu, flute, guzheng, pad, type Tune } from "#art/sound";

// D minor. The erhu sobs more than a bowl of noodles deserves: every phrase slides up into its first note.
export const farewell: Tune = {
  pace: 126,
  slotsInBar: 8,
  loudness: -25,
  isLight: true,
  room: { seconds: 2.6, soft: 4500 },
  voices: {
    sobs: { play: erhu, volume: 0.85, pan: -0.05, echo: 0.6, legato: true },
    agrees: { play: flute, volume: 0.4, pan: 0.4, echo: 0.8, legato: true },
    zheng: { play: guzheng, volume: 0.52, pan: -0.35, echo: 0.5 },
    glow: { play: pad, volume: 0.32, pan: 0.2, echo: 0.7, strum: 0.02 },
    bass: { play: bass, volume: 0.52, pan: 0, echo: 0.1 },
    tears: { play: chime, volume: 0.34, pan: 0.5, echo: 0.8 },
  },
  form: [
    ["the bowl", 0.9],
    ["the noodles", 0.96],
    ["the vinegar", 1.04],
  ],
  parts: {
    "the bowl": {
      sobs: "a4/ - - d5 f5 - e5 d5    | bb5/~ - - - a5 - g5 -   | g5/ - f5 e5 c#5 - e5 -  | d5~ - - - - - . .",
      agrees: ". . . . . . . .        | . . . . . . . .         | . . . . . . . .         | . . . . f5 - a5 -",
      zheng:
        "d3 a3? d4? f4? a4? f4? d4? a3? | g2 d3? g3? bb3? d4? bb3? g3? d3? | a2 e3? a3? c#4? g4? c#4? a3? e3? | d3 a3? d4? f4? a4? . . .",
      glow: "d4+f4 - - - - - - -      | d4+g4 - - - - - - -     | c#4+g4 - - - - - - -    | d4+f4 - - - - - - -",
      bass: "d3 - - - - - - -         | g2 - - - - - - -        | a2 - - - - - - -        | d3 - - - a2 - - -",
      tears: ". . . . . . . .         | . . . . . . . .         | . . . . . . . .         | . . . . . . . a6?",
    },
    "the noodles": {
      sobs: "f5/ - - a5 c6 - bb5 a5   | a5 - g5 - f5~ - d5 -    | bb4/ - d5 - g5 - f5 e5  | a5/~ - - - g5 - e5 .",
      agrees: "a5? - - - - - . .      | . . . . . . . .         | d5? - - - - - . .       | . . . . . . . .",
      zheng:
        "f2 c3? f3? a3? c4? a3? f3? c3? | bb2 f3? bb3? d4? f4? d4? bb3? f3? | g2 d3? g3? bb3? d4? bb3? g3? d3? | a2 e3? a3? c#4? e4? c#4? a3? .",
      glow: "c4+f4 - - - - - - -      | d4+f4 - - - - - - -     | d4+g4 - - - - - - -     | c#4+e4 - - - - - - -",
      bass: "f2 - - - - - - -         | bb2 - - - - - - -       | g2 - - - - - - -        | a2 - - - - - - -",
      tears: ". . . . . . . c7?       | . . . . . . . .         | . . . . . . . .         | . . . . . . e7? c#7?",
    },
    "the vinegar": {
      sobs: "d6/~ - - c6 bb5 - a5 -   | bb5/~ - - a5 g5 - . .   | a5/ - g5 - f5 - e5 -    | f5/ - e5 - d5~ - - .",
      agrees: "f5? - - - - - - -      | d5? - - - - - . .       | . . . . . . . .         | a4? - - - - - . .",
      zheng:
        "bb2 f3? bb3? d4? f4? d4? bb3? f3? | g2 d3? g3? bb3? d4? bb3? g3? d3? | a2 e3? a3? c#4? g4? e4? c#4? a3? | d3 a3? d4? f4? . . . .",
      glow: "d4+f4 - - - - - - -      | d4+g4 - - - - - - -     | c#4+g4 - - - - - - -    | d4+f4 - - - - - - -",
      bass: "bb2 - - - - - - -        | g2 - - - - - - -        | a2 - - - - - - -        | d3 - - - - - - -",
      tears: ". . . . . . . .         | . . . . . . d7? bb6?    | . . . . . . . .         | . . . . a6? . f6? .",
    },
  },
};
