import type { Touch } from "#engine/input";
import type { Node } from "#engine/node";
import { Button } from "#engine/widgets";
import { btnDownAct, btnUpAct } from "./acts/presses";
import { findNode } from "./nodes";

type Handler = (touch: Touch) => unknown;

export interface TouchHandlers {
  onTouchStart?: Handler;
  onTouchMove?: Handler;
  onTouchEnd?: Handler;
  onTouchCancel?: Handler;
  /** For drags: calls the end handler also when the touch is cancelled. */
  bSetEndToCancel?: boolean;
  /** Unless false, existing handlers of the node are removed first. */
  bRemoveTouchEvent?: boolean;
}

export function addTouchEvent(node: Node, handlers: TouchHandlers, target?: unknown): void {
  const { onTouchStart, onTouchMove, onTouchEnd, bSetEndToCancel = false, bRemoveTouchEvent = true } = handlers;
  const onTouchCancel = handlers.onTouchCancel ?? (bSetEndToCancel ? onTouchEnd : undefined);
  if (bRemoveTouchEvent) removeTouchEvent(node);
  if (onTouchStart) node.on("touch-start", onTouchStart, target);
  if (onTouchMove) node.on("touch-move", onTouchMove, target);
  if (onTouchEnd) node.on("touch-end", onTouchEnd, target);
  if (onTouchCancel) node.on("touch-cancel", onTouchCancel, target);
}

/** For nodes that aren't buttons: `face` shrinks under the finger, and `onPress` is called when that is lifted. */
export function addPressEvent(node: Node, onPress: () => unknown, face = node): void {
  addTouchEvent(node, {
    onTouchStart: () => btnDownAct(face),
    onTouchCancel: () => btnUpAct(face),
    onTouchEnd: () => {
      btnUpAct(face);
      onPress();
    },
  });
}

/** Removes all handlers, including those of others. */
export function removeTouchEvent(node: Node): void {
  for (const type of ["touch-start", "touch-move", "touch-end", "touch-cancel"]) node.off(type);
}

type ClickHandler = (button: Button) => unknown;

/** Adds a click handler to a button, which may be given as its node. */
export function addButtonEvent(button: Button | Node, handler: ClickHandler, target?: unknown): void;
export function addButtonEvent(root: Node, path: string, handler: ClickHandler, target?: unknown): void;
export function addButtonEvent(
  from: Button | Node,
  ...rest: [ClickHandler, target?: unknown] | [string, ClickHandler, target?: unknown]
): void {
  const [path, handler, target] = typeof rest[0] === "string" ? rest : ["", ...rest];
  const node = from instanceof Button ? from.node : findNode(from, path as string);
  if (node?.getComponent(Button)) node.on("click", handler as ClickHandler, target);
  else console.error("[addButtonEvent error] callback: ", handler);
}
