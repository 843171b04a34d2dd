import { Util } from "../../core";

/** What the windows of the seed machine show: field crops, flowers, fruit. */
const KINDS = [0, 1, 2];
const WINDOWS = 6;

export interface Drawn {
  /** Of the first seed. */
  kind: number;
  quality: number;
}

/** One symbol for each window: the drawn kind three times for the commonest seeds, six times for the rarest. */
export function symbolsFor(drawn: Drawn | undefined): number[] {
  const symbols = drawn ? won(drawn) : [...KINDS, ...KINDS];
  Util.shuffle(symbols);
  return symbols;
}

function won({ kind, quality }: Drawn): number[] {
  const others = KINDS.filter((other) => other !== kind);
  const either = () => others[Util.isTriggerProb(0.5) ? 0 : 1];
  const count = 3 + quality;
  // With three of the drawn kind, none of the others may come three times too.
  const rest = quality === 0 ? [...others, either()] : Array.from({ length: WINDOWS - count }, either);
  return [...Array(count).fill(kind), ...rest];
}
