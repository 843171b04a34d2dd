import { cloth, type Layer, layers, paper, randomFrom, type SoundRecipes, wood } from "#art/sound";

const random = randomFrom(47);

/** Short strokes on paper, followed by a long one. */
const pencil = (rate: number) => {
  const stroke = (start: number, seconds: number): Layer => [start, paper(seconds, 0.8, rate, random), 0.8];
  return layers(rate, ...[0, 0.07, 0.13, 0.21, 0.27].map((start) => stroke(start, 0.06)), stroke(0.34, 0.18));
};

const stamp = (rate: number) =>
  layers(
    rate,
    [0, wood(190, 0.45, rate, random)],
    [0, cloth(0.12, rate, random), 0.6],
    [0.01, paper(0.08, 0.4, rate, random), 0.5],
  );

export default {
  "audio/pencil": { make: pencil, loudness: -25 },
  "audio/stamp": { make: stamp, loudness: -20 },
} satisfies SoundRecipes;
