import { type Sound, silence } from "./sound";

export interface Hand {
  /** 1 is the original speed and pitch */
  speed: number;
  /** cutoff frequency in Hz */
  bright: number;
  gain: number;
}

/** Simulates how a game plays a loop, with speed, brightness and loudness that change with the finger. */
export function followed(loop: Sound, seconds: number, rate: number, hand: (second: number) => Hand): Sound {
  let at = 0;
  let once = 0;
  let twice = 0;
  let now = hand(0);
  return silence(seconds, rate).map((_, i) => {
    if (i % 64 === 0) now = hand(i / rate);
    const from = at | 0;
    const x = loop[from] + (loop[(from + 1) % loop.length] - loop[from]) * (at - from);
    at = (at + now.speed) % loop.length;
    const open = 1 - Math.exp((-2 * Math.PI * now.bright) / rate);
    once += open * (x - once);
    twice += open * (once - twice);
    return twice * now.gain;
  });
}
