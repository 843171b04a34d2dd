import { bass, claps, clarinet, handDrum, pipa, softBrass, type Tune, woodblock } from "#art/sound";

// D minor. Fists on a drum and a riff that keeps coming back from the ropes; the clarinet is the crowd, and on nobody's side.
export const brawl: Tune = {
  pace: 296,
  slotsInBar: 8,
  loudness: -25,
  isLight: true,
  room: { seconds: 0.7, soft: 3400 },
  voices: {
    riff: { play: pipa, volume: 0.62, pan: -0.25, echo: 0.25 },
    brass: { play: softBrass, volume: 0.55, pan: 0.2, echo: 0.35 },
    crowd: { play: clarinet, volume: 0.6, pan: 0.35, echo: 0.35, legato: true },
    bass: { play: bass, volume: 0.55, pan: 0, echo: 0.05 },
    drum: { play: handDrum, volume: 0.8, pan: 0.08, echo: 0.15 },
    claps: { play: claps, volume: 0.75, pan: -0.5, echo: 0.35 },
    block: { play: woodblock, volume: 0.55, pan: 0.55, echo: 0.3 },
  },
  form: [
    ["circles", 0.94],
    ["jabs", 1],
    ["the crowd", 0.96],
    ["on the ropes", 0.88],
    ["comes back", 1.02],
    ["last round", 1.06],
  ],
  parts: {
    circles: {
      riff: "d4 d4 f4 d4 g4 d4 f4 d4  | d4 d4 f4 d4 a4 g4 f4 .  | d4 d4 f4 d4 g4 d4 f4 d4  | c4 c4 e4 c4 g4 e4 c4 .",
      bass: "d3 . d3 . a2 . c3 .      | d3 . d3 . f2 . a2 .     | d3 . d3 . a2 . c3 .      | c3 . c3 . g2 . c3 .",
      drum: "d3 . a3? . d3 . a3 a3?   | d3 . a3? . d3 d3 a3 .   | d3 . a3? . d3 . a3 a3?   | d3 . a3? . d3 d3 a3 a3",
      claps: ". . c5 . . . c5 .       | . . c5 . . . c5 .       | . . c5 . . . c5 .        | . . c5 . . . c5 c5?",
    },
    jabs: {
      riff: "f4 f4 bb4 f4 d5 f4 bb4 f4 | e4 e4 c5 e4 g4 e4 c5 e4 | f4 f4 a4 f4 d5 f4 a4 f4 | e4 e4 a4 e4 c#5 a4 e4 .",
      brass:
        "d4+f4! . . . . . d4+f4 . | e4+g4! . . . . . e4+g4 . | f4+a4! . . . . . f4+a4 . | e4+g4! . . e4+g4 . . . .",
      bass: "bb2 . bb2 . f2 . bb2 .   | c3 . c3 . g2 . c3 .     | d3 . d3 . a2 . d3 .      | a2 . a2 . e3 . c#3 .",
      drum: "d3 . a3? . d3 . a3 .     | d3 . a3? . d3 . a3 .    | d3 . a3? . d3 . a3 .     | d3 . a3? d3 . d3 a3 a3",
      claps: ". . c5 . . . c5 .       | . . c5 . . . c5 .       | . . c5 . . . c5 .        | . . c5 . . . c5 c5",
    },
    "the crowd": {
      crowd: "a5 - f5 - d5 - f5 -     | g5 - e5 - c5 - . .      | f5 - d5 - bb4 - d5 -     | e5 - c#5 - a4 - . .",
      riff: ". . . . . . . .          | . . . . . . c4 e4       | . . . . . . . .          | . . . . . . a4 c#5",
      bass: "d3 . d3 . a2 . d3 .      | c3 . c3 . g2 . c3 .     | bb2 . bb2 . f2 . bb2 .   | a2 . a2 . e3 . a2 .",
      drum: "d3 . a3? . d3 . a3? .    | d3 . a3? . d3 . a3 a3   | d3 . a3? . d3 . a3? .    | d3 . a3? . d3 . a3 a3",
      claps: ". . c5? . . . c5? .     | . . c5? . . c5 c5 .     | . . c5? . . . c5? .      | . . c5? . . c5 c5 .",
    },
    "on the ropes": {
      riff: "d4? . . . . . d4? .      | eb4? . . . . . eb4? .   | e4? . . . e4? . f4? .    | f#4 . g4 . g#4 . a4! .",
      bass: "d3 . . . . . d3 .        | . . . . . . d3 .        | a2 . . . a2 . a2 .       | a2 . a2 . a2 . a2 .",
      drum: "d3 . . . . . a3? .       | d3 . . . . . a3? a3?    | d3 . . a3? d3 . a3? .    | d3 a3 d3 a3 d3 a3 d3! .",
      block: ". . . . c6? . . .       | . . . . c6? . . .       | . . . . c6? . c6? .      | . . . . . . . .",
      claps: ". . . . . . . .         | . . . . . . . .         | . . . . . . c5? .        | . . c5? . c5 . c5! .",
    },
    "comes back": {
      riff: "a4 a4 d5 a4 f5 a4 d5 a4  | g4 g4 d5 g4 bb4 g4 d5 . | f4 f4 d5 f4 bb4 f4 d5 f4 | e4 a4 c#5 e5 a4 . . .",
      brass:
        "d4+f4! . . . . d4+f4 . . | d4+g4! . . . . d4+g4 . . | d4+f4! . . . . d4+f4 . . | c#4+e4! . . . c#4+e4! . . .",
      bass: "d3 . d3 d3 . d3 a2 .     | g2 . g2 g2 . g2 d3 .    | bb2 . bb2 bb2 . bb2 f2 . | a2 . a2 . a2 . . .",
      drum: "d3 . a3 . . d3 a3 .      | d3 . a3 . . d3 a3 .     | d3 . a3 . . d3 a3 .      | d3 . a3 . d3! . . .",
      claps: ". . c5 . . . c5 .       | . . c5 . . . c5 .       | . . c5 . . . c5 .        | . . c5 . . . c5! c5",
    },
    "last round": {
      crowd: "d5 - f5 - a5 - d6 -     | c6 - a5 - f5 - . .      | bb5 - a5 - g5 - e5 -     | d5 - - - . . . .",
      riff: "d4 d4 f4 d4 a4 d4 f4 d4  | c4 c4 f4 c4 a4 c4 f4 c4 | g4 d4 bb3 d4 e4 c#4 a3 c#4 | d4 . a4 . d5! . . .",
      brass: "f4 - . . . . . .        | f4 - . . . . . .        | d4 - . . c#4 - . .       | d4+f4 . . . d4+f4! . . .",
      bass: "d3 . d3 . a2 . d3 .      | f2 . f2 . c3 . f2 .     | g2 . g2 . a2 . a2 .      | d3 . a2 . d3 . . .",
      drum: "d3 . a3 . d3 . a3 .      | d3 . a3 . d3 . a3 a3    | d3 . a3 . d3 . a3 .      | d3 . a3 . d3! . a3? a3?",
      claps: ". . c5 . . . c5 .       | . . c5 . . . c5 .       | . . c5 . . . c5 .        | . . c5 . c5! . . .",
    },
  },
};
