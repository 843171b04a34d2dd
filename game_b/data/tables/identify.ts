import type { IdentifyRow } from "../../scripts/core/tables/rows";

/** Stones that show more jade have fewer flaws and cracks. */
const MARKS: Omit<IdentifyRow, "PoolId">[] = [
  { Jade: [4, 4], Flaw: [1, 2], Crack: [0, 0], Weight: 50 },
  { Jade: [3, 4], Flaw: [1, 2], Crack: [0, 1], Weight: 50 },
  { Jade: [2, 3], Flaw: [2, 3], Crack: [0, 1], Weight: 50 },
  { Jade: [1, 2], Flaw: [2, 4], Crack: [1, 2], Weight: 5 },
];

const POOLS = Array.from({ length: 35 }, (_, at) => 100 + at);

/** Each stone has a separate pool. At present they all have the same content. */
export const identify: IdentifyRow[] = POOLS.flatMap((PoolId) => MARKS.map((marks) => ({ PoolId, ...marks })));
