import { bass, brightVibraphone, brush, chime, guzheng, marimba, pad, softBrass, type Tune } from "#art/sound";
import { parts } from "./slum";

// Additional parts for the golden city: a bright sound from the start, and a final rise that reaches the top.
const golden: Tune["parts"] = {
  ...parts,
  calls: {
    ...parts.calls,
    glow: "a3+f4 - - - - - - - | a3+c#4 - - - - - - - | bb3+d4 - - - - - - - | bb3+e4 - - - - - - -",
  },
  climbs: {
    ...parts.climbs,
    glow: "a3+c4 - - - - - - - | c4+f#4 - - - - - - - | d4+g4 - - - c4+e4 - - - | c4+f4 - - - - - - -",
  },
  arrives: {
    tune: "a5~ - - f5 a5 - - -       | bb5~ - - g5 bb5 - - -         | c6~ - - a5 g5 - e5 -       | f5~ - - - - - - .",
    inner:
      "f4? - - - - - - .         | f4? - - - d5? - - .           | c5? - - - bb4? - - .       | a4? - - - c5? - - .",
    chops:
      ". a3? d4? f4? . d4? f4? . | . bb3? d4? g4? . bb3? d4? g4? | . a3? c4? f4? . bb3? e4? . | . a3? c4? f4? a4? . . .",
    bass: "d3 - - - a2 - - -         | g2 - - - d3 - - -             | c3 - - - c3 - - -          | f2 - - - c3 - - -",
    block:
      ". . . . . . f6? .         | . . . . . . g6? .             | . . . . . . c6? .          | . . c6? f6? . . a6? .",
    spoons:
      ". . d5? . . . d5? .       | . . d5? . . . d5? d5?         | . . c5? . . . c5? .        | . . c5? . . . . .",
  },
};

export const rich: Tune = {
  pace: 200,
  slotsInBar: 8,
  loudness: -25,
  isLight: true,
  room: { seconds: 1.8, soft: 5000 },
  voices: {
    tune: { play: brightVibraphone, volume: 0.72, pan: -0.08, echo: 0.4 },
    inner: { play: softBrass, volume: 0.5, pan: 0.3, echo: 0.6, legato: true },
    glow: { play: pad, volume: 0.2, pan: -0.2, echo: 0.7 },
    answer: { play: marimba, volume: 0.5, pan: 0.45, echo: 0.4 },
    chops: { play: guzheng, volume: 0.29, pan: -0.4, echo: 0.4, strum: 0.024 },
    bass: { play: bass, volume: 0.5, pan: 0, echo: 0.08 },
    block: { play: chime, volume: 0.3, pan: 0.5, echo: 0.6 },
    spoons: { play: brush, volume: 1, pan: 0.15, echo: 0.25 },
    claps: { play: brush, volume: 0.9, pan: -0.3, echo: 0.3 },
  },
  form: [
    ["calls", 0.92],
    ["climbs", 0.96],
    ["dreams", 0.88],
    ["sees gold", 0.95],
    ["hurries", 1.02],
    ["is up", 1.06],
    ["arrives", 1],
  ],
  parts: golden,
};
