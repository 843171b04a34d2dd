import {
  bandpass,
  between,
  drawnTone,
  drift,
  even,
  type Layer,
  layers,
  lowpass,
  palms,
  type Random,
  type Sound,
  shaped,
  smooth,
  through,
  waveOf,
  whistle,
} from "#art/sound";

const CORDS = waveOf(Array.from({ length: 16 }, (_, k) => (k + 1) ** -0.6));

/** "Yeah": the pitch rises quickly, and falls slowly. */
function hooray(hz: number, seconds: number, rate: number, random: Random): Sound {
  const pitch = drift(seconds, rate, random, 12).map((wander, i) => {
    const second = i / rate;
    return hz * 2 ** ((8 * smooth(second / 0.16) - 6 * (second / seconds) ** 2 + 0.6 * wander) / 12);
  });
  const cry = drawnTone(CORDS, pitch, rate);
  const throat = 0.9 + hz / 1400;
  const mouth = (...formants: number[]) =>
    layers(
      rate,
      ...formants.map((formant, k): Layer => [0, through(cry, bandpass(formant * throat, rate, 4)), 0.75 ** k]),
    );
  const closed = shaped(mouth(320, 2100, 2900), rate, [
    [0, 0.8],
    [0.12, 0],
  ]);
  const open = shaped(mouth(800, 1280, 2650), rate, [
    [0.02, 0],
    [0.12, 1],
    [seconds * 0.55, 0.8],
    [seconds, 0],
  ]);
  return even(layers(rate, [0, closed], [0, open]));
}

/** A cheering crowd with different voices, applause, and a whistle. */
export function cheer(rate: number, random: Random): Sound {
  const voices = Array.from({ length: 16 }, (_, i): Layer => {
    const hz = 150 * 2 ** ((i % 8) / 5.5) * between(random, 0.94, 1.06);
    return [i < 4 ? 0 : 0.16 * random(), hooray(hz, between(random, 0.8, 1.4), rate, random), between(random, 0.5, 1)];
  });
  const hands = Array.from(
    { length: 60 },
    (_, i): Layer => [
      0.05 + i * 0.023 + 0.05 * random(),
      palms(between(random, 800, 1700), rate, random),
      between(random, 0.3, 1) * 0.98 ** i,
    ],
  );
  const clapping = through(even(layers(rate, ...hands)), lowpass(5000, rate));
  const fingers = whistle({ hz: 2350, seconds: 0.42, force: 1, touch: "slide" }, rate, random);
  return even(layers(rate, [0, even(layers(rate, ...voices))], [0, clapping, 0.4], [0.42, even(fingers), 0.1]));
}
