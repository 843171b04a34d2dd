/*
 * Brings nodes into view with a drop, a stamp, a staggered pop or hammer blows. Each effect first
 * stops the tweens the node already has, then sets a starting state and starts a new tween.
 * Completion callbacks run as the last step of that tween.
 */
import type { Node } from "#engine/node";
import { ease, scaled, stopTweens, type Tween, tween } from "#engine/time";

interface DropOptions {
  time?: number;
  offsetY?: number;
  completeCb?: () => unknown;
}

/** Drops into place from above. */
export function logoDropAct(node: Node, options: DropOptions = {}): void {
  drop(node, options)
    .call(() => options.completeCb?.())
    .start();
}

/** Drops into place, then leaves the same way and stays hidden. */
export function logoDropAndBackAct(node: Node, options: DropOptions & { backDelayTime?: number } = {}): void {
  // `time` and `offsetY` have the same defaults as in `drop`. They must stay equal, or the node
  // would leave by another distance or at another speed than it came.
  const { time = 0.5, offsetY = 500, backDelayTime = 3, completeCb } = options;
  drop(node, options)
    .delay(backDelayTime)
    .by(time, { y: offsetY }, { easing: ease.backIn })
    .call(() => {
      node.active = false;
      completeCb?.();
    })
    .start();
}

/**
 * Returns the tween unstarted, so that callers can append steps. The resting place is the y at the
 * time of the call: from 50 the node jumps to 550 and falls back to 50.
 */
function drop(node: Node, { time = 0.5, offsetY = 500 }: DropOptions): Tween<Node> {
  stopTweens(node);
  node.active = true;
  node.opacity = 255;
  node.y += offsetY;
  return tween(node).by(time, { y: -offsetY }, { easing: ease.elasticOut });
}

interface StampOptions {
  time?: number;
  startScale?: number;
  endScale?: number;
  completeCb?: () => unknown;
}

export function logoScaleAct(node: Node, options: StampOptions = {}): void {
  const { time = 0.3, startScale = 2, endScale = 1, completeCb } = options;
  stopTweens(node);
  node.active = true;
  node.setScale(startScale);
  tween(node)
    .to(time, scaled(endScale), { easing: ease.backOut })
    .call(() => completeCb?.())
    .start();
}

interface PopOptions {
  /** Seconds before the first node appears. */
  delay?: number;
  /**
   * Seconds between the starts of neighbouring nodes. A pop takes 0.25 seconds, so with the
   * default several overlap.
   */
  interval?: number;
}

/** Lets nodes pop up one after the other. */
export function popAct(nodes: readonly Node[], { delay = 0.15, interval = 0.04 }: PopOptions = {}): void {
  for (const [index, node] of nodes.entries()) {
    stopTweens(node);
    // Set before the delay, so that waiting nodes have no size. With the defaults the third node
    // starts after 0.15 + 2 * 0.04 = 0.23 seconds.
    node.setScale(0);
    tween(node)
      .delay(delay + index * interval)
      .to(0.25, scaled(1), { easing: ease.backOut })
      .start();
  }
}

interface HammerOptions {
  repeatCount?: number;
  delay?: number;
  /** Seconds and degrees of both phases: drawing back, and hitting. */
  timeArr?: readonly [number, number];
  angleArr?: readonly [number, number];
  completeCb?: () => unknown;
}

export function hammerAct(node: Node, options: HammerOptions = {}): void {
  const { repeatCount = 3, delay = 0.05, timeArr = [0.1, 0.1], angleArr = [0, 90], completeCb } = options;
  stopTweens(node);
  node.active = true;
  // The angles are absolute, so the node ends at the second one, 90 by default, whatever its angle
  // was before.
  tween(node)
    .delay(delay)
    .to(timeArr[0], { angle: angleArr[0] })
    .to(timeArr[1], { angle: angleArr[1] })
    .repeat(repeatCount)
    .call(() => completeCb?.())
    .start();
}
