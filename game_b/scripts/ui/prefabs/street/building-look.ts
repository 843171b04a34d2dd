import { Particles, Sprite } from "#engine/draw";
import { Color } from "#engine/math";
import type { Node } from "#engine/node";
import { ease, scaled, stopTweens, tween } from "#engine/time";
import { NightLight } from "./night-light";

/** Multiplied with the colour of closed buildings. */
const CLOSED = Color.from("#cbb8d0");

/** Shows a closed building darker and with a padlock. `light` is the colour for the time of day. */
export function showClosed(building: Node, isClosed: boolean, light = Color.WHITE): void {
  const [body, lock] = ["body", "lock"].map((name) => building.getChildByName(name));
  if (!body || !lock) return;
  lock.active = isClosed;
  for (const sprite of body.getComponentsInChildren(Sprite))
    if (!sprite.node.getComponent(NightLight)) sprite.color = isClosed ? shaded(light) : light;
  for (const { node } of body.getComponentsInChildren(Particles)) node.active = !isClosed;
}

/** Called when the player has just bought the building. */
export function celebrate(building: Node): void {
  stopTweens(building);
  building.setScale(0.9);
  tween(building).to(0.5, scaled(1), { easing: ease.backOut }).start();
}

const shaded = ({ r, g, b }: Color) => new Color((r * CLOSED.r) / 255, (g * CLOSED.g) / 255, (b * CLOSED.b) / 255);
