import { smooth } from "./curve";
import type { Instrument } from "./instrument";
import { silence } from "./sound";
import { readWave, waveOf } from "./wave";

/** Three slightly detuned voices, as a soft background for a melody. */
export const pad: Instrument = ({ hz, seconds, force }, rate, random) => {
  const rise = Math.min(0.9, seconds * 0.45);
  const fall = 1.1;
  const sound = silence(seconds + fall, rate);
  const dark = waveOf(Array.from({ length: 12 }, (_, k) => (k + 1) ** -1.4 / (1 + (((k + 1) * hz) / 1200) ** 2)));
  const light = waveOf(Array.from({ length: 16 }, (_, k) => (k + 1) ** -1.1 / (1 + (((k + 1) * hz) / 2600) ** 2)));
  for (const cents of [-4.5, 0, 4.5]) {
    let phase = random();
    const turn = random() * 6;
    for (let i = 0; i < sound.length; i++) {
      const second = i / rate;
      const open = Math.min(1, second / rise, (seconds + fall - second) / fall);
      const bright = 0.45 + 0.35 * Math.sin(second * 0.9 + turn);
      phase = (phase + (hz / rate) * 2 ** ((cents + 2 * Math.sin(second * 2.1 + turn)) / 1200)) % 1;
      const tone = readWave(dark, phase) * (1 - bright) + readWave(light, phase) * bright;
      sound[i] += tone * smooth(open) * force * 0.13;
    }
  }
  return sound;
};
