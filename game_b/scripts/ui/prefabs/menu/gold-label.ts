import type { Label } from "#engine/draw";
import type { Node } from "#engine/node";
import { ease, scaled, stopTweens, tween } from "#engine/time";
import { COIN_TYPE, type CoinType, Core, LAYER } from "../../../core";

/** A new amount jumps, to be noticed. */
export function showBalance(label: Label, coinData: { coinType: CoinType; value: number }): void {
  Core.coin.refreshCoinShow(coinData.coinType, label, { coinData });
  const { node } = label;
  stopTweens(node);
  node.setScale(1.25);
  tween(node).to(0.25, scaled(1), { easing: ease.backOut }).start();
}

/** What the player gives away in a dialogue: to whoever takes it, or into the scene. */
export function flyFromPurse(purse: Node, { coinType, endNd }: { coinType: CoinType; endNd?: Node }): void {
  const target = endNd ?? Core.ui.getLayer(LAYER.TOP_LAYER);
  const startNd = coinType === COIN_TYPE.gold ? purse : undefined;
  if (target) Core.coin.coinFlyAct(coinType, target, { flyNum: 10, flyTime: 0.8, startNd });
}
