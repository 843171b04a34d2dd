import type { Point } from "../math";
import { input } from "./dispatcher";
import { keys } from "./keys";

/** Feeds the dispatcher from the page until the answer is called. `toWorld` takes page pixels. */
export function listenToPage(canvas: HTMLElement, toWorld: (clientX: number, clientY: number) => Point): () => void {
  const ending = new AbortController();
  const { signal } = ending;
  const at = (event: MouseEvent) => toWorld(event.clientX, event.clientY);
  canvas.style.touchAction = "none";
  canvas.addEventListener("contextmenu", (event) => event.preventDefault());
  const onPress = (event: PointerEvent) => {
    if (event.button !== 0) return;
    // A first finger while one is still down means that the page missed a lift.
    if (event.isPrimary) input.cancel();
    input.press(at(event), event.pointerId);
  };
  canvas.addEventListener("pointerdown", onPress, { signal });
  // A drag goes on beyond the canvas, so the window hears the rest.
  const onMove = (event: PointerEvent) => {
    if (input.isDown) input.move(at(event), event.pointerId);
    else if (event.target === canvas && event.buttons === 0) input.hover(at(event));
  };
  window.addEventListener("pointermove", onMove, { signal });
  window.addEventListener("pointerup", (event) => input.lift(at(event), event.pointerId), { signal });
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
