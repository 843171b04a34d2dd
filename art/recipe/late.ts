import type { Pictures } from "./recipe";

/** Returns the pictures with `late` set for those whose paths match. */
export function withLate(paths: RegExp, pictures: Pictures): Pictures {
  return Object.fromEntries(
    Object.entries(pictures).map(([path, recipe]) => [path, paths.test(path) ? { ...recipe, late: true } : recipe]),
  );
}
