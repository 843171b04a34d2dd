import { part } from "#engine/layout";
import { Script, type StageNode, tweenTo } from "#engine/stage";
import { ease, scaled, tween } from "#engine/time";

/** Lets a node appear with a springy scale animation. */
export function spring(node: StageNode, delay = 0): void {
  node.visible = true;
  node.alpha = 0;
  node.setScale(0.6);
  tweenTo(node, { alpha: 1 }, 120, { delay });
  tweenTo(node, scaled(1), 300, { delay, easing: ease.backOut });
}

/** Lets a node appear as if it were stamped onto the screen. */
export function stamp(node: StageNode, delay: number, onComplete?: () => unknown): void {
  node.alpha = 0;
  node.setScale(1.9);
  tweenTo(node, { alpha: 1, ...scaled(1) }, 220, { delay, easing: ease.cubicIn, onComplete });
}

/** Shakes a node sideways to show that it isn't available. */
export function shakeHead(node: StageNode): void {
  const shake = tween(node);
  for (const shiftX of [-9, 8, -5, 3, 0]) shake.to(0.05, { shiftX }, { easing: ease.sineInOut });
  shake.start();
}

class Swaying extends Script {
  key: "alpha" | "shiftY" = "alpha";
  by = 0;
  seconds = 0;

  override onBuilt(): void {
    const { owner, key, by, seconds } = this;
    const there = tween(owner).to(seconds / 2, { [key]: owner[key] + by }, { easing: ease.sineInOut });
    there.andBack().forever().start();
  }
}

/** Reduces a light's brightness by `by` and restores it, repeatedly. */
export const breathes = (by: number, seconds: number) => part(Swaying, { key: "alpha", by: -by, seconds });
export const hovers = (by: number, seconds: number) => part(Swaying, { key: "shiftY", by: -by, seconds });
