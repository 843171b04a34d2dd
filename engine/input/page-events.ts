import type { Point } from "../math";
import { input } from "./dispatcher";
import { keys } from "./keys";

/** Feeds the dispatcher from the page. `toWorld` takes page pixels. */
export function listenToPage(canvas: HTMLElement, toWorld: (clientX: number, clientY: number) => Point): void {
  const at = (event: MouseEvent) => toWorld(event.clientX, event.clientY);
  canvas.style.touchAction = "none";
  canvas.addEventListener("contextmenu", (event) => event.preventDefault());
  canvas.addEventListener("pointerdown", (event) => {
    if (event.button !== 0) return;
    // A first finger while one is still down means that the page missed a lift.
    if (event.isPrimary) input.cancel();
    input.press(at(event), event.pointerId);
  });
  // A drag goes on beyond the canvas, so the window hears the rest.
  window.addEventListener("pointermove", (event) => {
    if (input.isDown) input.move(at(event), event.pointerId);
    else if (event.target === canvas && event.buttons === 0) input.hover(at(event));
  });
  window.addEventListener("pointerup", (event) => input.lift(at(event), event.pointerId));
  window.addEventListener("pointercancel", (event) => input.cancel(event.pointerId));
  window.addEventListener("blur", () => input.cancel());
  const onWheel = (event: WheelEvent) => {
    event.preventDefault();
    input.turnWheel(at(event), event.deltaY);
  };
  canvas.addEventListener("wheel", onWheel, { passive: false });
  window.addEventListener("keydown", (event) => keys.emit("down", event.code));
}
