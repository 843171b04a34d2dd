import { random } from "#engine/time";

interface Weighted {
  weight: number;
}

const weightsOf = (entries: readonly Weighted[]) => entries.map(({ weight }) => weight);

/** None where no weight is above 0. */
export function pickRandomByWeight<Entry extends Weighted>(entries: readonly Entry[]): Entry | undefined {
  return pickRandomByArrWeight(entries, weightsOf(entries));
}

export { pickRandomByWeight as pickByWeight };

export function pickRandomByArrWeight<Item>(items: readonly Item[], weights: readonly number[]): Item | undefined {
  return items[drawIndex(weights)];
}

/** Returns the id; the lowest where no weight is above 0. */
export function pickByWeightMap(weights: Record<number, number>): number | undefined {
  const ids = Object.keys(weights).map(Number);
  return pickRandomByArrWeight(ids, Object.values(weights)) ?? ids[0];
}

/** Each at most once. Both lists stay as they are. */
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

/** Takes those drawn out of the list. */
export function pickRandomItemsByWeight<Entry extends Weighted>(entries: Entry[], count: number): Entry[] {
  const drawn = pickRandomByArrWeightCount(entries, weightsOf(entries), count);
  for (const entry of drawn) entries.splice(entries.indexOf(entry), 1);
  return drawn;
}

/** -1 where no weight is above 0. A draw on the border between two goes to the earlier. */
function drawIndex(weights: readonly number[]): number {
  let total = 0;
  const sums = weights.map((weight) => {
    if (weight > 0) total += weight;
    return total;
  });
  const draw = random() * total;
  return sums.findIndex((sum) => sum > 0 && sum >= draw);
}
