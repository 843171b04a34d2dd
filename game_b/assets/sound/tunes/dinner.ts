import { bass, clarinet, handDrum, pizzicato, softBrass, type Tune, teacup } from "#art/sound";

// B flat major. A fat brass tune strides in and praises itself; after each sentence a clarinet slides off its chair.
export const dinner: Tune = {
  pace: 196,
  slotsInBar: 8,
  loudness: -25,
  isLight: true,
  room: { seconds: 1.2, soft: 4000 },
  voices: {
    tune: { play: softBrass, volume: 0.8, pan: -0.1, echo: 0.35 },
    mocks: { play: clarinet, volume: 0.72, pan: 0.35, echo: 0.35, legato: true },
    pah: { play: pizzicato, volume: 0.8, pan: -0.4, echo: 0.3, strum: 0.01 },
    oom: { play: softBrass, volume: 0.62, pan: 0.05, echo: 0.2 },
    bass: { play: bass, volume: 0.6, pan: 0, echo: 0.05 },
    plates: { play: teacup, volume: 0.6, pan: 0.55, echo: 0.4 },
    drum: { play: handDrum, volume: 0.55, pan: 0.1, echo: 0.2 },
  },
  form: [
    ["strides in", 0.95],
    ["praises himself", 1],
    ["passes the soup", 0.86],
    ["spills it", 0.94],
    ["everyone bows", 1.04],
  ],
  parts: {
    "strides in": {
      tune: "bb3 - . bb3 d4 - f4 -    | g4 - - f4 eb4 - d4 .   | c4 - . c4 eb4 - g4 -    | f4~ - - - . . . .",
      mocks: ". . . . . . . .         | . . . . . . . .         | . . . . . . . .         | . . . . f5 e5 eb5 c5",
      pah: ". . d4+f4 . . . d4+f4 .   | . . g3+bb3 . . . g3+bb3 . | . . eb4+g4 . . . eb4+g4 . | . . a3+eb4 . . . a3+eb4 .",
      oom: "bb2 - . . f2 - . .        | eb3 - . . bb2 - . .     | c3 - . . g2 - . .       | f2 - . . c3 - . .",
      drum: "d3 . . . . . . .         | d3 . . . . . . .        | d3 . . . . . . .        | d3 . . . d3 . d3? .",
    },
    "praises himself": {
      tune: "bb3 - . bb3 d4 - f4 -    | ab4 - - g4 f4 - d4 .   | eb4 - - g4 e4 - g4 -    | f4 - - d4 bb3 - . .",
      mocks: ". . . . . . . .         | . . . . . . . .         | . . . . . . . .         | . . . . . . bb5! .",
      pah: ". . d4+f4 . . . d4+f4 .   | . . d4+f4 . . . d4+f4 . | . . g3+bb3 . . . g3+bb3 . | . . bb3+d4 . . . d4+f4 .",
      oom: "bb2 - . . f2 - . .        | d3 - . . bb2 - . .      | eb3 - . . e3 - . .      | f2 - . . bb2 - . .",
      plates: ". . . . . . . .        | . . . . . . . .         | . . . . . . . .         | . . . . . . . f6",
      drum: "d3 . . . . . . .         | d3 . . . . . . .        | d3 . . . d3 . . .       | d3 . . . d3 . . .",
    },
    "passes the soup": {
      mocks: "g4 - . bb4 d5 - . .     | c#5 - . d5 g5 - . .     | eb5 - d5 - c5 - bb4 -   | a4~ - - - - - . .",
      pah: ". . bb3+d4? . . . bb3+d4? . | . . bb3+d4? . . . bb3+d4? . | . . g3+eb4? . . . g3+eb4? . | . . f#3+c4? . . . f#3+c4? .",
      bass: "g2 . . . d3 . . .        | g2 . . . d3 . . .       | c3 . . . g2 . . .       | d3 . . . a2 . . .",
      plates: ". . . . . . . d6?      | . . . . . . . .         | . . . . . . . c6?       | . . . . . . d6? a5?",
    },
    "spills it": {
      mocks: "bb4 - . d5 g5 - . .     | f5 - . d5 bb4 - . .     | g4 - a4 - bb4 - b4 -    | c5 - - - . . . .",
      tune: ". . . . . . . .          | . . . . . . . .         | . . . . . . . .         | . . . . f3! - . .",
      pah: ". . bb3+d4? . . . bb3+d4 . | . . bb3+d4 . . . bb3+d4 . | . . bb3+eb4 . . . bb3+eb4 . | . . a3+eb4 . . . . .",
      bass: "g2 . . . d3 . . .        | bb2 . . . f2 . . .      | eb3 . . . bb2 . . .     | f2 . . . . . . .",
      plates: ". . . . . . . .        | . . . . . . . .         | . . . . . . . f6?       | . . . . . f6! c6 a5?",
    },
    "everyone bows": {
      tune: "d4 - . d4 f4 - bb4 -     | c5! - - bb4 g4 - eb4 .  | c4 - . eb4 a4 - c5 -    | bb4~ - - - . . . .",
      mocks: ". . . . . . . .         | . . . . . . . .         | . . . . . . . .         | . . . . f5 e5 eb5 d5",
      pah: ". . d4+f4 . . . d4+f4 .   | . . g3+bb3 . . . g3+bb3 . | . . a3+eb4 . . . a3+eb4 . | . . bb3+d4 . . . bb3+d4 .",
      oom: "bb2 - . . f2 - . .        | eb3 - . . c3 - . .      | f2 - . . c3 - . .       | bb2 - . . f2 - . .",
      drum: "d3 . . . d3 . . .        | d3 . . . d3 . . .       | d3 . . . d3 . . .       | d3 . . . d3 . d3? .",
      plates: ". . . . . . . .        | . . . . . . . .         | . . . . . . . .         | . . . . . . . bb5?",
    },
  },
};
