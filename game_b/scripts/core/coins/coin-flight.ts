/*
 * Animates coins that burst out of a start point, fall a little, and glide to a target. `flyCoins`
 * launches them together, and each then loads, waits and lands independently. The balance isn't
 * touched here; the caller learns of the landing through `completeCb`.
 */
import { Label } from "#engine/draw";
import type { Node } from "#engine/node";
import { ease, random, tween } from "#engine/time";
import { Core } from "../core";
import { LAYER } from "../layer";
import { bezierTo } from "../util/acts/bezier";
import { btnAct } from "../util/acts/presses";
import { randomInt } from "../util/draws";
import { convertToNodeSpace } from "../util/nodes";
import type { CoinFlyOptions } from "./coin-mgr";
import type { CoinType } from "./coin-type";

const COIN = "prefabs/coin/CoinItem";
const BURST_SECONDS = 0.2;
const SCATTER = 8;
/** The displayed amount jumps each time a coin lands on it. */
const BUMP = { time: 0.06, startScale: 1.2, bPlaySound: false };

/** Lets coins fly from a start position to a target, above all pages. */
export function flyCoins(coinType: CoinType, target: Node, options: CoinFlyOptions): void {
  const { flyNum = 3, completeCb } = options;
  const layer = Core.ui.getLayer(LAYER.TOP_LAYER);
  if (!layer) return;
  // `completeCb` belongs to the coin launched last, which needn't land last, since the waits are
  // random. With `flyNum` 0 it isn't called.
  for (let index = 0; index < flyNum; index++)
    flyCoin(layer, coinType, target, options).then(() => index === flyNum - 1 && completeCb?.());
}

/**
 * Resolves once the coin has landed and its node is destroyed. `startWorldPos` takes precedence
 * over `startNd`.
 */
async function flyCoin(
  layer: Node,
  coinType: CoinType,
  target: Node,
  { flyTime = 0.4, startNd = layer, startWorldPos }: CoinFlyOptions,
): Promise<void> {
  const coin = await Core.ui.addUI(layer, COIN);
  const { node } = coin;
  const start = startWorldPos ? layer.toLocal(startWorldPos) : convertToNodeSpace(startNd, layer);
  start.x += randomInt(-SCATTER, SCATTER);
  // Computed once, after loading: a target that moves later isn't followed.
  const end = convertToNodeSpace(target, layer);
  coin.init({ data: { coinType }, position: start });

  // Both sideways shifts use the same sign, so the arc doesn't turn back. From (0, 0), a top at
  // (20, 75) may be followed by a fall to (35, 40).
  const side = randomInt(0, 1) === 0 ? -1 : 1;
  const top = { x: start.x + side * randomInt(10, 30), y: start.y + randomInt(60, 90) };
  const fallen = { x: top.x + side * randomInt(10, 25), y: top.y - randomInt(20, 50) };
  bezierTo(node, BURST_SECONDS, start, top, fallen).start();
  // The delay is at least as long as the burst, so the two animations don't move the node at the
  // same time.
  await new Promise<void>((landed) => {
    tween(node)
      .delay(BURST_SECONDS + random() * BURST_SECONDS)
      .to(flyTime, { x: end.x, y: end.y }, { easing: ease.sineOut })
      .call(landed)
      .start();
  });
  // The target may have been destroyed during the flight, so it is checked before it is bumped.
  node.destroy();
  if (target.isValid && target.getComponent(Label)) btnAct(target, BUMP);
}
