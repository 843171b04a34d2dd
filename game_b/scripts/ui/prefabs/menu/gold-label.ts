import type { Node } from "#engine/node";
import { ease, scaled, stopTweens, tween } from "#engine/time";
import { COIN_TYPE, type CoinType, Core, LAYER } from "../../../core";

/** A new amount is noticed. */
export function popLabel(label: Node): void {
  stopTweens(label);
  label.setScale(1.25);
  tween(label).to(0.25, scaled(1), { easing: ease.backOut }).start();
}

/** What the player gives away in a dialogue: to whoever takes it, or into the scene. */
export function flyFromPurse(purse: Node, { coinType, endNd }: { coinType: CoinType; endNd?: Node }): void {
  const target = endNd ?? Core.ui.getLayer(LAYER.TOP_LAYER);
  const startNd = coinType === COIN_TYPE.gold ? purse : undefined;
  if (target) Core.coin.coinFlyAct(coinType, target, { flyNum: 10, flyTime: 0.8, startNd });
}
