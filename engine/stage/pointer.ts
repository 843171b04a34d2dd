import { guard } from "../events";
import { capturing, type Touch, TouchArea } from "../input";
import { Box, type Node } from "../node";
import { Script } from "./script";
import { HOOKS, StageEvent, type StageEventType } from "./stage-event";
import type { StageNode } from "./stage-node";

let mayClick = true;

/** The current touch ends without a "click", because it has become a drag. */
export function cancelClick(): void {
  mayClick = false;
}

/** Converts touch events that bubble to the stage to stage events. The touch area of the stage is unlimited. */
export function relayPointer(stage: StageNode): void {
  let pressed: StageNode[] = [];
  const send = (type: StageEventType, touch: Touch, way = pressed) => {
    const { x, y } = stage.fromWorld(touch.location);
    const passed = touch.passed.map((place) => stage.fromWorld(place));
    rise(new StageEvent(type, way[0], x, y, passed), way);
  };
  const { node } = stage;
  node.addComponent(TouchArea, { contains: () => true });
  node.on(capturing("touch-start"), () => {
    mayClick = true;
  });
  node.on("touch-start", (touch: Touch) => {
    pressed = wayUp(touch.target);
    send("mousedown", touch);
  });
  node.on("hover", (touch: Touch) => send("mousemove", touch, wayUp(touch.target)));
  node.on("touch-move", (touch: Touch) => send("mousemove", touch));
  node.on("touch-cancel", (touch: Touch) => send("mouseup", touch));
  node.on("touch-end", (touch: Touch) => {
    send("mouseup", touch);
    if (mayClick) send("click", touch);
  });
}

function wayUp(node: Node | null): StageNode[] {
  if (!node) return [];
  const box = Box.of<StageNode>(node);
  return box ? [box, ...wayUp(node.parent)] : wayUp(node.parent);
}

function rise(event: StageEvent, way: StageNode[]): void {
  for (const box of way.filter((each) => each.isOnStage)) {
    if (event.isStopped) return;
    event.currentTarget = box;
    box.event(event.type, event);
    for (const script of box.node.components) {
      const hook = script instanceof Script && script.isRunning && script[HOOKS[event.type]];
      if (hook) guard(hook, script, event);
    }
  }
}
