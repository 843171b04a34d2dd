import type { Point } from "../math";
import { clock } from "../time";
import { input } from "./dispatcher";
import { keys } from "./keys";

/**
 * Passes the page's events to the dispatcher, until the returned function is called. `toWorld` converts page
 * coordinates to world coordinates.
 */
export function listenToPage(canvas: HTMLElement, toWorld: (clientX: number, clientY: number) => Point): () => void {
  const ending = new AbortController();
  const { signal } = ending;
  const at = (event: MouseEvent) => toWorld(event.clientX, event.clientY);
  const timeOf = (event: Event) => clock.now - Math.max(0, performance.now() - event.timeStamp);
  canvas.style.touchAction = "none";
  canvas.addEventListener("contextmenu", (event) => event.preventDefault());
  const onPress = (event: PointerEvent) => {
    // Old browsers ignore the signal.
    if (event.button !== 0 || signal.aborted) return;
    // If another finger still counts as down, the page has missed its "pointerup".
    if (event.isPrimary) input.cancel();
    input.press(at(event), event.pointerId, timeOf(event));
  };
  canvas.addEventListener("pointerdown", onPress, { signal });
  // Other events are listened to on the window, because a drag can continue outside the canvas.
  const onMove = (event: PointerEvent) => {
    // Older browsers don't tell the places in between, and simulated events have none.
    const passed = event.getCoalescedEvents?.() ?? [];
    if (input.isDown) input.move(at(event), event.pointerId, (passed.length > 0 ? passed : [event]).map(at));
    else if (event.target === canvas && event.buttons === 0) input.hover(at(event));
  };
  window.addEventListener("pointermove", onMove, { signal });
  window.addEventListener("pointerup", (event) => input.lift(at(event), event.pointerId, timeOf(event)), { signal });
  window.addEventListener("pointercancel", (event) => input.cancel(event.pointerId), { signal });
  window.addEventListener("blur", () => input.cancel(), { signal });
  const onWheel = (event: WheelEvent) => {
    event.preventDefault();
    input.turnWheel(at(event), event.deltaY);
  };
  canvas.addEventListener("wheel", onWheel, { passive: false, signal });
  window.addEventListener("keydown", (event) => keys.emit("down", event.code), { signal });
  return () => {
    input.cancel();
    ending.abort();
  };
}
