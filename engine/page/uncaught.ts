/** Reports errors and rejected promises that no other code has handled. Returns a function that stops this. */
export function watchUncaught(onError: (error: unknown) => void, onRejection: (reason: unknown) => void): () => void {
  const watching = new AbortController();
  const options = { capture: true, signal: watching.signal };
  const takeRejection = (event: PromiseRejectionEvent) => {
    onRejection(event.reason);
    event.preventDefault();
  };
  globalThis.addEventListener?.("error", (event) => onError(event.error), options);
  globalThis.addEventListener?.("unhandledrejection", takeRejection, options);
  return () => watching.abort();
}
