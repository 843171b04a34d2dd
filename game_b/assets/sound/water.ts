import {
  between,
  even,
  highpass,
  type Layer,
  layers,
  lowpass,
  noise,
  type Random,
  type Sound,
  shaped,
  silence,
} from "#art/sound";

/** A rising air bubble. Its pitch rises as it becomes smaller. */
export function bubble(from: number, to: number, seconds: number, rate: number): Sound {
  let phase = 0;
  return silence(seconds, rate).map((_, i) => {
    const x = i / rate / seconds;
    phase += (2 * Math.PI * (from + (to - from) * x ** 1.5)) / rate;
    return Math.sin(phase) * Math.sin(Math.PI * x ** 0.6);
  });
}

/** A splash, followed by rising air bubbles. */
export function splash(seconds: number, rate: number, random: Random): Sound {
  const sheet = shaped(noise(seconds, rate, random, lowpass(5200, rate), highpass(180, rate)), rate, [
    [0, 0],
    [0.02, 1],
    [seconds * 0.2, 0.45],
    [seconds, 0],
  ]);
  const air = Array.from({ length: Math.round(seconds * 10) }, (_, i): Layer => {
    const hz = between(random, 260, 620);
    return [seconds * 0.25 + 0.07 * i + 0.05 * random(), bubble(hz, hz * 1.9, between(random, 0.05, 0.11), rate), 0.35];
  });
  return layers(rate, [0, even(sheet)], ...air);
}
