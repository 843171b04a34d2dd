import { onError } from "#engine/events";
import { page, watchUncaught } from "#engine/page";

/**
 * Shows uncaught errors to the player. Each only once, since one that is thrown in every frame would block the page.
 */
export function alertErrors(): void {
  const shown = new Set<string>();
  const show = (error: unknown) => {
    if (!error || shown.has(String(error))) return;
    shown.add(String(error));
    page.alert(String(error));
  };
  onError(show);
  watchUncaught(show, console.error);
}
