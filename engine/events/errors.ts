const watchers = new Set<(error: unknown) => void>();

/**
 * Calls `watcher` for each error that the engine has caught in a callback. Returns a function that removes the watcher.
 */
export function onError(watcher: (error: unknown) => void): () => void {
  watchers.add(watcher);
  return () => watchers.delete(watcher);
}

export function reportError(error: unknown): void {
  console.error(error);
  for (const watcher of watchers) watcher(error);
}

/**
 * Calls a function of the game. If it throws an error or returns a promise that is rejected, the error is logged, and
 * the caller continues.
 */
export function guard<Args extends unknown[]>(run: (...args: Args) => unknown, self?: unknown, ...args: Args): void {
  try {
    const result = run.apply(self, args);
    if (result instanceof Promise) result.catch(reportError);
  } catch (error) {
    reportError(error);
  }
}
