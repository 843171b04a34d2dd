import {
  brush,
  claps,
  handDrum,
  largeGong,
  notesOf,
  shaker,
  smallGong,
  spoons,
  type Tune,
  teacup,
  woodblock,
} from "#art/sound";

const NO_PITCH = new Set([teacup, handDrum, shaker, woodblock, brush, claps, spoons, smallGong, largeGong]);
const NAMES = ["c", "c#", "d", "d#", "e", "f", "f#", "g", "g#", "a", "a#", "b"];
const nameOf = (key: number) => NAMES[key % 12] + (Math.floor(key / 12) - 1);

/** Lists dissonant intervals (semitone, minor ninth, tritone) that sound together, for the composer to check. */
export function clashes(tune: Tune): string[] {
  const { notes } = notesOf(tune);
  const pitched = notes.filter(({ voice }) => !NO_PITCH.has(tune.voices[voice].play));
  const found: string[] = [];
  for (const a of pitched) {
    for (const b of pitched) {
      const apart = b.key - a.key;
      if (apart <= 0 || (apart % 12 !== 1 && apart % 12 !== 6)) continue;
      const from = Math.max(a.at, b.at);
      const slots = Math.min(a.at + a.length, b.at + b.length) - from;
      if (slots <= 0) continue;
      const place = `bar ${Math.floor(from / tune.slotsInBar) + 1}, slot ${(from % tune.slotsInBar) + 1}`;
      const kind = apart % 12 === 6 ? "tritone" : "semitone";
      found.push(`${place}: ${nameOf(a.key)} ${a.voice} + ${nameOf(b.key)} ${b.voice}, ${kind} for ${slots}`);
    }
  }
  return found;
}

/** The fraction of bars that are repeated exactly. A third is normal, two thirds are monotonous. */
export function returningBars(tune: Tune): string {
  const { notes, slots } = notesOf(tune);
  const bars = Array.from({ length: slots / tune.slotsInBar }, (_, bar) =>
    notes
      .filter(({ at }) => Math.floor(at / tune.slotsInBar) === bar)
      .map(({ voice, at, key }) => `${voice} ${at % tune.slotsInBar} ${key}`)
      .sort()
      .join(),
  );
  return `${bars.length - new Set(bars).size} of ${bars.length} bars return unchanged`;
}
