import { Util } from "../../core";

/** The kinds of symbols: field crops, flowers, fruit. */
const KINDS = [0, 1, 2];
const WINDOWS = 6;

export interface Drawn {
  /** The kind of the first seed. */
  kind: number;
  quality: number;
}

/**
 * One symbol for each window. The drawn kind appears three times for common seeds, and up to six times for rare ones.
 */
export function symbolsFor(drawn: Drawn | undefined): number[] {
  const symbols = drawn ? won(drawn) : [...KINDS, ...KINDS];
  Util.shuffle(symbols);
  return symbols;
}

function won({ kind, quality }: Drawn): number[] {
  const others = KINDS.filter((other) => other !== kind);
  const either = () => others[Util.isTriggerProb(0.5) ? 0 : 1];
  const count = 3 + quality;
  // If the drawn kind appears three times, no other kind may.
  const rest = quality === 0 ? [...others, either()] : Array.from({ length: WINDOWS - count }, either);
  return [...Array(count).fill(kind), ...rest];
}
