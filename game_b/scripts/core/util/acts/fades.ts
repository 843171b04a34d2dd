/*
 * Fades nodes by tweening their opacity between 0 and 255. Each fade stops the node's other tweens
 * and activates it before it starts, because an earlier tween could otherwise still change the
 * opacity. Fades that end hidden deactivate the node and give it a new opacity for its next
 * appearance.
 */
import type { Node } from "#engine/node";
import { ease, stopTweens, tween } from "#engine/time";

interface FadeOptions {
  time?: number;
  initOpacity?: number;
  completeCb?: () => unknown;
}

export function fadeInAct(node: Node, { time = 0.5, initOpacity = 0, completeCb }: FadeOptions = {}): void {
  stopTweens(node);
  node.active = true;
  node.opacity = initOpacity;
  tween(node)
    .to(time, { opacity: 255 })
    .call(() => completeCb?.())
    .start();
}

/** Fades out and hides the node. Its opacity is then reset, so that it can be shown again. */
export function fadeOutAct(node: Node, { time = 0.5, initOpacity, completeCb }: FadeOptions = {}): void {
  stopTweens(node);
  // Without `initOpacity` the fade starts from the current opacity, and 255 is set after hiding.
  // With it, the same value serves as start and as reset.
  if (initOpacity !== undefined) node.opacity = initOpacity;
  node.active = true;
  tween(node)
    .to(time, { opacity: 0 })
    .call(() => hide(node, initOpacity ?? 255, completeCb))
    .start();
}

interface FadeInOutOptions {
  fadeInTime?: number;
  delayTime?: number;
  fadeOutTime?: number;
  startOpacity?: number;
  /** Opacity after the node was hidden. */
  endOpacity?: number;
  completeCb?: () => unknown;
}

export function fadeInOutAct(node: Node, options: FadeInOutOptions = {}): void {
  const { fadeInTime = 0.5, delayTime = 0.5, fadeOutTime = 0.5, startOpacity = 0, endOpacity = 255 } = options;
  stopTweens(node);
  node.active = true;
  node.opacity = startOpacity;
  // With the defaults this takes 0.5 + 0.5 + 0.5 = 1.5 seconds until the callback.
  tween(node)
    .to(fadeInTime, { opacity: 255 })
    .delay(delayTime)
    .to(fadeOutTime, { opacity: 0 })
    .call(() => hide(node, endOpacity, options.completeCb))
    .start();
}

interface InterludeOptions {
  startTime?: number;
  endTime?: number;
  delayTime?: number;
  bHideBlack?: boolean;
  /** Called while the screen is completely black. */
  blackCb?: () => unknown;
  completeCb?: () => unknown;
}

/** Fades a black cover in and out. */
export function blackInterlude(cover: Node, options: InterludeOptions = {}): void {
  const { startTime = 1, endTime = 0.5, delayTime = 0, bHideBlack = true, blackCb, completeCb } = options;
  stopTweens(cover);
  cover.active = true;
  cover.opacity = 0;
  const closing = tween(cover)
    .to(startTime, { opacity: 255 }, { easing: ease.backOut })
    .delay(delayTime)
    .call(() => blackCb?.());
  // Appended only if the cover is to vanish. Otherwise it stays active and opaque, and
  // `completeCb` follows directly after `blackCb`.
  if (bHideBlack) closing.to(endTime, { opacity: 0 });
  closing
    .call(() => {
      if (bHideBlack) cover.active = false;
      completeCb?.();
    })
    .start();
}

/**
 * The node is deactivated before its opacity is restored, so that it doesn't flash up. The
 * callback comes last, so it can show the node again without being overruled.
 */
function hide(node: Node, opacity: number, completeCb?: () => unknown): void {
  node.active = false;
  node.opacity = opacity;
  completeCb?.();
}
