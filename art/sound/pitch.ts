const STEPS: Record<string, number> = { c: 0, d: 2, e: 4, f: 5, g: 7, a: 9, b: 11 };

/** The MIDI number of a note: "a4" is 69, "f#5" is 78, "bb3" is 58. */
export function keyOf(name: string): number {
  const [, letter, sign, octave] = /^([a-g])([#b]?)(\d)$/.exec(name) ?? [];
  if (!letter) throw new Error(`no such note: ${name}`);
  return STEPS[letter] + (sign === "#" ? 1 : sign === "b" ? -1 : 0) + 12 * (Number(octave) + 1);
}

export const hzOfKey = (key: number) => 440 * 2 ** ((key - 69) / 12);

export const hzOf = (name: string) => hzOfKey(keyOf(name));
