import { bass, flute, guzheng, handDrum, pipa, type Tune, teacup } from "#art/sound";

// D major. The tune grows from one turn: long, up a third, down a fourth, a step (f# a e d).
const afternoon: Tune = {
  pace: 168,
  slotsInBar: 8,
  swing: 0.06,
  loudness: -25,
  room: { seconds: 1.3, soft: 3800 },
  voices: {
    tune: { play: guzheng, volume: 0.64, pan: -0.1, echo: 0.3 },
    answer: { play: pipa, volume: 0.52, pan: 0.42, echo: 0.35 },
    inner: { play: guzheng, volume: 0.27, pan: -0.4, echo: 0.35, strum: 0.028 },
    reed: { play: flute, volume: 0.36, pan: 0.25, echo: 0.7, legato: true },
    bass: { play: bass, volume: 0.47, pan: 0, echo: 0.08 },
    drum: { play: handDrum, volume: 0.5, pan: 0.15, echo: 0.3 },
    cup: { play: teacup, volume: 0.3, pan: 0.6, echo: 0.6 },
  },
  form: [
    ["opens", 0.94],
    ["goes on", 1],
    ["looks back", 0.88],
    ["climbs", 1.04],
    ["returns", 1],
    ["settles", 0.86],
  ],
  parts: {
    opens: {
      tune: "f#5~ - - a5 e5 - d5 - | b4 - - d5 a4~ - - -  | b4 - d5 - - e5 f#5 -  | e5~ - - - - . d5 e5",
      inner: ". a3 d4 f#4 - a3 d4 - | . a3 d4 - f#4 - d4 - | . b3 d4 f#4 - b3 d4 - | . a3 d4 e4 d4 c#4 a3 -",
      bass: "d3 - - - a2 - - -     | b2 - - - f#2 - a2 -  | g2 - - - b2 - - -     | a2 - - - a2 - b2 c#3",
      cup: ". . . . . . . .       | . . . . . . . .      | . . . . . . . .       | . . . . . a6? - -",
    },
    "goes on": {
      tune: "f#5 - - a5 e5 - d5 -  | b4 - - d5 g5/ - f#5 - | e5 - - g5 d5 - c#5 -  | d5~ - - - - - . .",
      answer: ". . . . . . . .       | . . . . . . . .       | . . . . . . . .       | . . f#5? - - a5? e5? d5?",
      inner: ". a3 f#4 d4 - a3 d4 - | . b3 d4 e4 - b3 d4 -  | . b3 d4 g4 - a3 e4 g4 | - a3 d4 f#4 - e4 d4 a3",
      bass: "d3 - - - a2 - f#2 -   | g2 - - - b2 - - -     | e2 - - - a2 - - -     | d3 - - - a2 - - -",
    },
    "looks back": {
      answer: ". f#4 b4 - c#5 - d5~ - | c#5 - - a4* - - - - | . d4 g4 - a4 - b4~ - | a4 - - f#4* - - - -",
      reed: "f#5? - - - - - - -     | e5? - - - - - . .   | d5? - - - - - b4? -  | a4? - - - - - . .",
      inner: "b3+d4 - - - f#3 - - -  | . . . . e4 - c#4 a3 | g3+b3 - - - d4 - - - | . . . . d4 - a3 d4",
      bass: "b2 - - - f#2 - - -     | f#2 - - - a2 - - -  | g2 - - - d3 - - -    | f#2 - - - a2 - - -",
      cup: ". . . . . . . .        | . . . . . . . .     | . . . . . . . .      | . . . . . . f#6? -",
    },
    climbs: {
      tune: ". g4 b4 - d5 - e5 -   | f#5~ - - d5 - - e5 f#5 | g5 - b5/ - - a5 f#5 d5 | e5~ - - . a4 - c#5 e5",
      reed: ". . . . . . . .       | b4? - - - - - - -      | b4? - - - - - - -      | g4? - - - - - - .",
      inner:
        "g3+b3 - - - d4 - b3 - | . a3 d4 f#4 - a3 d4 -  | . b3 d4 g4 - b3 d4 -   | . a3 c#4 e4 - a3 e4 e4?,f#4?,a4?,b4?",
      bass: "e2 - - - b2 - - -     | b2 - - - f#2 - - -     | g2 - - - b2 - - -      | a2 - - - a2 - b2 c#3",
      drum: "a2? - - . . a2? - .   | a2? - - . . a2? - .    | a2? - - . . a2? - .    | a2? - - . a2? - a2? -",
    },
    returns: {
      tune: "f#5~ - - a5 e5 f#5,e5 d5 - | b4 - - d5 a4 - b4 d5     | e5 - - g5 b5 - a5 g5    | f#5~ - - d5 b4 - - -",
      answer: "d5? - - f#5? a4? - - -     | f#4? - - a4? f#4? - - -  | g4? - - b4? a4? - e4? - | f#4?* - - - - - - .",
      inner: "d4 a3 f#4 a3 d4 a3 f#4 d4  | d4 a3 f#4 a3 d4 a3 f#4 - | d4 b3 g4 b3 - a3 e4 g4  | . b3 d4 f#4 - d4 a3 -",
      bass: "d3 - - d3 a2 - - -         | b2 - - b2 f#2 - a2 -     | e2 - - e2 a2 - - -      | b2 - - - a2 - - -",
      drum: "a2? - - . . a2? - .        | a2? - - . . a2? - .      | a2? - - . . a2? - .     | a2? - - . . . . .",
    },
    settles: {
      tune: ". . g4 - b4 - d5 -    | f#5~ - - - e5 d5 a4 - | e5 - - g5 d5 - c#5 - | d5~ - - - - . d5? e5?",
      inner: "g3+b3 - - - d4 - b3 - | . a3 d4 - - a3 d4 -   | . b3 d4 g4 - - e4 -  | - a3 d4 f#4 - e4 a3 -",
      bass: "g2 - - - d3 - - -     | f#2 - - - a2 - - -    | e2 - - - a2 - - -    | d3 - - - a2 - - -",
      cup: ". . . . . . . .       | . . . . . . . .       | . . . . . . . .      | . . . . a6? - - -",
    },
  },
};

export const tunes = { afternoon };
