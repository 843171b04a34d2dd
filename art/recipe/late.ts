import type { Pictures } from "./recipe";

/** The same pictures; those whose paths match are `late`. */
export function withLate(paths: RegExp, pictures: Pictures): Pictures {
  return Object.fromEntries(
    Object.entries(pictures).map(([path, recipe]) => [path, paths.test(path) ? { ...recipe, late: true } : recipe]),
  );
}
