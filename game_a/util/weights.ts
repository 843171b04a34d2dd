import { random } from "#engine/time";

interface Weighted {
  weight: number;
}

const weightsOf = (entries: readonly Weighted[]) => entries.map(({ weight }) => weight);

/** Undefined if no weight is above 0. */
export function pickRandomByWeight<Entry extends Weighted>(entries: readonly Entry[]): Entry | undefined {
  return pickRandomByArrWeight(entries, weightsOf(entries));
}

export { pickRandomByWeight as pickByWeight };

export function pickRandomByArrWeight<Item>(items: readonly Item[], weights: readonly number[]): Item | undefined {
  return items[drawIndex(weights)];
}

/** Returns an id; the lowest one if no weight is above 0. */
export function pickByWeightMap(weights: Record<number, number>): number | undefined {
  const ids = Object.keys(weights).map(Number);
  return pickRandomByArrWeight(ids, Object.values(weights)) ?? ids[0];
}

/** Picks different elements without changing the lists. */
export function pickRandomByArrWeightCount<Item>(
  items: readonly Item[],
  weights: readonly number[],
  count: number,
): Item[] {
  const left = [...weights];
  const drawn: Item[] = [];
  while (drawn.length < count) {
    const index = drawIndex(left);
    if (index < 0) break;
    drawn.push(items[index]);
    left[index] = 0;
  }
  return drawn;
}

/** Removes the drawn entries from the list. */
export function pickRandomItemsByWeight<Entry extends Weighted>(entries: Entry[], count: number): Entry[] {
  const drawn = pickRandomByArrWeightCount(entries, weightsOf(entries), count);
  for (const entry of drawn) entries.splice(entries.indexOf(entry), 1);
  return drawn;
}

/** Returns -1 if no weight is above 0. A draw exactly on a boundary selects the earlier entry. */
function drawIndex(weights: readonly number[]): number {
  let total = 0;
  const sums = weights.map((weight) => {
    if (weight > 0) total += weight;
    return total;
  });
  const draw = random() * total;
  return sums.findIndex((sum) => sum > 0 && sum >= draw);
}
