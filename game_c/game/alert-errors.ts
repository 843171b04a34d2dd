import { onError } from "#engine/events";
import { page, watchUncaught } from "#engine/page";

/** Shows errors that no script has caught. Each shows once: one that returns in every frame would lock the page. */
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
