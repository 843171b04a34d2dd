import type { Touch } from "#engine/input";
import type { Node } from "#engine/node";
import { Button } from "#engine/widgets";
import { findNode } from "./nodes";

type Handler = (touch: Touch) => unknown;

export interface TouchHandlers {
  onTouchStart?: Handler;
  onTouchMove?: Handler;
  onTouchEnd?: Handler;
  onTouchCancel?: Handler;
  /** For drags: a touch that is taken away ends like any other. */
  bSetEndToCancel?: boolean;
  /** Unless false, the handlers take the place of all that the node has. */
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

/** Whoever has bound them. */
export function removeTouchEvent(node: Node): void {
  for (const type of ["touch-start", "touch-move", "touch-end", "touch-cancel"]) node.off(type);
}

type ClickHandler = (button: Button) => unknown;

/** Binds one more handler to a button, which may be told by its node or by the way to it. */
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
