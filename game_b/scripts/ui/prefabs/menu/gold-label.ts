import type { Label } from "#engine/draw";
import type { Node } from "#engine/node";
import { ease, scaled, stopTweens, tween } from "#engine/time";
import { COIN_TYPE, type CoinType, Core, LAYER } from "../../../core";

/** Shows the balance, and animates the label if it has changed. */
export function showBalance(label: Label, coinData: { coinType: CoinType; value: number }): void {
  Core.coin.refreshCoinShow(coinData.coinType, label, { coinData });
  const { node } = label;
  stopTweens(node);
  node.setScale(1.25);
  tween(node).to(0.25, scaled(1), { easing: ease.backOut }).start();
}

/** Lets coins fly from the gold counter to the receiver, for gold that is paid in a dialogue. */
export function flyFromPurse(purse: Node, { coinType, endNd }: { coinType: CoinType; endNd?: Node }): void {
  const target = endNd ?? Core.ui.getLayer(LAYER.TOP_LAYER);
  const startNd = coinType === COIN_TYPE.gold ? purse : undefined;
  if (target) Core.coin.coinFlyAct(coinType, target, { flyNum: 10, flyTime: 0.8, startNd });
}
