import { TouchArea } from "#engine/input";
import type { Node } from "#engine/node";
import { scaled, stopTweens, tween } from "#engine/time";
import { Core } from "../../core";

/** Nodes that are currently pressed, with their reduced scale. */
const pressed = new WeakMap<Node, number>();

export interface PressOptions {
  time?: number;
  toScale?: number;
  bPlaySound?: boolean;
  completeCb?: () => unknown;
}

/** Shrinks a node that isn't a button while it is pressed. */
export function btnDownAct(node: Node, options: PressOptions = {}): void {
  const { time = 0.1, toScale = 0.9, bPlaySound = true, completeCb } = options;
  pressed.set(node, toScale);
  keepTouchArea(node);
  if (bPlaySound) Core.audio.playSound("btn");
  stopTweens(node);
  tween(node)
    .to(time, scaled(toScale))
    .call(() => completeCb?.())
    .start();
}

export function btnUpAct(node: Node, options: Omit<PressOptions, "bPlaySound"> = {}): void {
  const { time = 0.1, toScale = 1, completeCb } = options;
  pressed.delete(node);
  stopTweens(node);
  tween(node)
    .to(time, scaled(toScale))
    .call(() => completeCb?.())
    .start();
}

interface TapOptions {
  time?: number;
  startScale?: number;
  endScale?: number;
  bPlaySound?: boolean;
  completeCb?: () => unknown;
}

/** Shrinks and restores a node, as if it were tapped. */
export function btnAct(node: Node, options: TapOptions = {}): void {
  const { time = 0.1, startScale = 0.9, endScale = 1, bPlaySound = true, completeCb } = options;
  if (bPlaySound) Core.audio.playSound("btn");
  stopTweens(node);
  tween(node)
    .to(time, scaled(startScale))
    .to(time, scaled(endScale))
    .call(() => completeCb?.())
    .start();
}

/** Enlarges the touch area, so that a finger near the edge stays on the node while it is smaller. */
function keepTouchArea(node: Node): void {
  const area = node.getComponent(TouchArea) ?? node.addComponent(TouchArea);
  area.contains ??= ({ x, y }, { localRect }) => {
    const share = pressed.get(node) ?? 1;
    return localRect.contains({ x: x * share, y: y * share });
  };
}
