/** Values at both sides of each slice, those of one slice after the other. */
export interface Sides {
  left: ArrayLike<number>;
  right: ArrayLike<number>;
}

/**
 * Groups neighbouring slices along which all values change evenly, so that each group can be drawn as one. Slices are
 * counted from the right. `tolerances` has the greatest allowed difference of each value. Returns the first and last
 * slice of each group.
 */
export function evenRuns({ left, right }: Sides, tolerances: readonly number[]): [first: number, last: number][] {
  const size = tolerances.length;
  const runs: [number, number][] = [];
  const steepest = tolerances.map(() => Infinity);
  const flattest = tolerances.map(() => -Infinity);

  /** Whether a straight line from the start of the run to the left side of slice k passes all sides between them. */
  const reaches = (first: number, k: number) =>
    tolerances.every((tolerance, value) => {
      const here = left[k * size + value];
      const slope = (here - right[first * size + value]) / (k - first + 1);
      const isEven = slope <= steepest[value] && slope >= flattest[value];
      const play = tolerance / (k - first + 1);
      steepest[value] = Math.min(steepest[value], slope + play);
      flattest[value] = Math.max(flattest[value], slope - play);
      return isEven;
    });
  const continues = (k: number) =>
    tolerances.every(
      (tolerance, value) => Math.abs(right[k * size + value] - left[(k - 1) * size + value]) < tolerance,
    );

  for (let k = 0; k * size < left.length; k++) {
    const run = runs.at(-1);
    if (run && continues(k) && reaches(run[0], k)) run[1] = k;
    else {
      runs.push([k, k]);
      steepest.fill(Infinity);
      flattest.fill(-Infinity);
      reaches(k, k);
    }
  }
  return runs;
}
