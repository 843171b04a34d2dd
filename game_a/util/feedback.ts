import { Sprite, White } from "#engine/draw";
import { Color, type Vec3 } from "#engine/math";
import type { Node } from "#engine/node";
import { ease, random, type Tween, tween } from "#engine/time";
import { UiPackage, type UiProgressBar, UiRoot } from "#engine/ui";
import { delay, updater } from "./waiting";

const RED = new Color(255, 0, 0);
const SHAKES_A_SECOND = 30;
const OFF_SCREEN = 200;

const shakes = new WeakMap<Node, { home: Vec3; steps: Tween<object> }>();

/** Sprites with a tint of their own, or still red from before, are left alone. */
export function blinkRed(node: Node | null, seconds = 0.3): void {
  for (const sprite of node?.getComponentsInChildren(Sprite) ?? []) {
    if (!sprite.color.equals(Color.WHITE)) continue;
    const onUpdate = (share: number) => {
      sprite.color = RED.lerp(Color.WHITE, share);
    };
    sprite.color = RED;
    tween(sprite).to(seconds, {}, { onUpdate }).start();
  }
}

/** A second blink during the first does nothing. */
export async function blinkWhite(node: Node | null, seconds = 0.05): Promise<void> {
  if (!node?.isValid || node.getComponent(White)) return;
  const white = node.addComponent(White);
  await delay(seconds);
  white.destroy();
}

/** By up to half the amplitude each way. A second shake takes over from the first, and ends where that would have. */
export function shakeNode(node: Node, seconds = 0.2, amplitude = 5): void {
  const earlier = shakes.get(node);
  const home = earlier?.home ?? node.position;
  const offset = () => (random() - 0.5) * amplitude;
  let left = Math.floor(SHAKES_A_SECOND * seconds);
  const step = () => {
    node.position = left > 0 ? home.plus({ x: offset(), y: offset() }) : home;
    if (left-- <= 0) shakes.delete(node);
  };
  const steps = tween({}).delay(1 / SHAKES_A_SECOND);
  earlier?.steps.stop();
  shakes.set(node, { home, steps: steps.call(step).repeat(left).start() });
  step();
}

/** Slides a component with the text as its title up through the screen. */
export function showToast(text: string, url: string): void {
  const root = UiRoot.current;
  const toast = root && UiPackage.createFromUrl(url);
  if (!toast) return;
  Object.assign(toast, { title: text, zOrder: Number.MAX_SAFE_INTEGER, touchable: false });
  toast.setPivot(toast.pivotX, toast.pivotY);
  root.addChild(toast).setPosition((root.width - toast.width) / 2, root.height + OFF_SCREEN);
  tween(toast)
    .to(0.4, { y: 0.3 * root.height }, { easing: ease.quadOut })
    .delay(1)
    .to(0.2, { y: -OFF_SCREEN })
    .call(() => toast.destroy())
    .start();
}

export function lerpProgressBarTo(bar: UiProgressBar, value: number, seconds: number): void {
  tween(bar).to(seconds, { value }).start();
}

/** Shows one more character at each step. */
export function typingString(text: string, show: (typed: string) => unknown, step = 0.1): void {
  let typed = 0;
  void updater(() => {
    show(text.slice(0, ++typed));
    return typed >= text.length;
  }, step);
}
