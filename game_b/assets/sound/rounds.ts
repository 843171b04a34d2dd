import { type Sound, silence, wrapInto } from "#art/sound";

/** A seamless loop of single sounds. Sounds that are longer than the loop continue at its start. */
export function round(seconds: number, rate: number, ...all: [at: number, sound: Sound, gain?: number][]): Sound {
  const loop = silence(seconds, rate);
  for (const [at, sound, gain] of all) wrapInto(loop, sound, Math.round(at * rate), gain);
  return loop;
}
