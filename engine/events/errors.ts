const watchers = new Set<(error: unknown) => void>();

/** Calls `watcher` with every error that the engine caught in a callback. Returns a function that stops this. */
export function onError(watcher: (error: unknown) => void): () => void {
  watchers.add(watcher);
  return () => watchers.delete(watcher);
}

export function reportError(error: unknown): void {
  console.error(error);
  for (const watcher of watchers) watcher(error);
}

/** Runs a callback of the game. Its error is reported, also a late one, and the caller goes on. */
export function guard<Args extends unknown[]>(run: (...args: Args) => unknown, self?: unknown, ...args: Args): void {
  try {
    const result = run.apply(self, args);
    if (result instanceof Promise) result.catch(reportError);
  } catch (error) {
    reportError(error);
  }
}
