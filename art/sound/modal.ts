import { type Sound, silence } from "./sound";

/** A resonance of a body: frequency, strength, and seconds until it has decayed by 60 dB. */
export type Mode = [hz: number, gain: number, ring: number];

/** A body that is struck. A longer `contact` in seconds is a softer mallet, which excites the high modes less. */
export function struck(modes: Mode[], rate: number, contact = 0): Sound {
  const heard = modes.filter(([hz]) => hz < rate * 0.45);
  const sound = silence(Math.max(...heard.map(([, , ring]) => ring)) * 1.05 + 0.002, rate);
  for (const [hz, gain, ring] of heard) {
    const w = (2 * Math.PI * hz) / rate;
    const r = 10 ** (-3 / (ring * rate));
    const feedback = 2 * r * Math.cos(w);
    let before = 0;
    let now = gain * r * Math.sin(w) * softness(hz * contact);
    for (let i = 1; i < Math.min(sound.length, ring * rate * 1.05); i++) {
      sound[i] += now;
      const next = feedback * now - r * r * before;
      before = now;
      now = next;
    }
  }
  return sound;
}

/** The spectrum of a push with the shape of half a sine wave. */
function softness(cycles: number): number {
  const inner = 1 - 4 * cycles * cycles;
  return Math.abs(inner) < 0.01 ? Math.PI / 4 : Math.min(1, Math.abs(Math.cos(Math.PI * cycles) / inner) + 0.02);
}
