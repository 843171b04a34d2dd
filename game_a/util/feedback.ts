import { DATA } from "#engine/assets";
import { Sprite } from "#engine/draw";
import { Color, type Vec3 } from "#engine/math";
import type { Node } from "#engine/node";
import { ease, random, type Tween, tween } from "#engine/time";
import { UiPackage, type UiProgressBar, UiRoot } from "#engine/ui";
import { dynamicLoadRes } from "./loading";
import { delay, updater } from "./waiting";

const RED = new Color(255, 0, 0);
const SHAKES_PER_SECOND = 30;
const OFF_SCREEN = 200;

/** Drawing options of a sprite. Bundles provide them as `DATA`. */
type SpriteMaterial = Partial<Pick<Sprite, "white" | "grey" | "blend">>;

let whiteMaterial: SpriteMaterial | null = null;
const blinking = new WeakSet<Node>();
const shakes = new WeakMap<Node, { home: Vec3; steps: Tween<object> }>();

/** Ignores sprites that are tinted, or still red from the last call. */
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

/**
 * Does nothing if the node is already blinking. `path` names a custom material in the bundle "resources"; the first one
 * found is used for all later blinks.
 */
export async function blinkWhite(node: Node | null, seconds = 0.05, path?: string): Promise<void> {
  if (!node?.isValid || blinking.has(node)) return;
  blinking.add(node);
  const sprites = node.getComponentsInChildren(Sprite);
  if (path) whiteMaterial ??= (await dynamicLoadRes("resources", path, DATA)) as SpriteMaterial | null;
  const own = sprites.map((sprite) => {
    const { white, grey, blend } = sprite;
    Object.assign(sprite, whiteMaterial ?? { white: true });
    return { sprite, material: { white, grey, blend } };
  });
  await delay(seconds);
  blinking.delete(node);
  for (const { sprite, material } of own) if (sprite.isValid) Object.assign(sprite, material);
}

/**
 * Shakes by up to half the amplitude each way. A second call replaces the first, and ends at the node's original
 * position.
 */
export function shakeNode(node: Node, seconds = 0.2, amplitude = 5): void {
  const earlier = shakes.get(node);
  const home = earlier?.home ?? node.position;
  const offset = () => (random() - 0.5) * amplitude;
  let left = Math.floor(SHAKES_PER_SECOND * seconds);
  const step = () => {
    node.position = left > 0 ? home.plus({ x: offset(), y: offset() }) : home;
    if (left-- <= 0) shakes.delete(node);
  };
  const steps = tween({}).delay(1 / SHAKES_PER_SECOND);
  earlier?.steps.stop();
  shakes.set(node, { home, steps: steps.call(step).repeat(left).start() });
  step();
}

/** Creates a component with the text as its title, and moves it up across the screen. */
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

/** Reveals a text character by character. */
export function typingString(text: string, show: (typed: string) => unknown, step = 0.1): void {
  let typed = 0;
  void updater(() => {
    show(text.slice(0, ++typed));
    return typed >= text.length;
  }, step);
}
