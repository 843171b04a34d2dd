import { ComponentBase } from "../pages/component-base";
import { COIN_TYPE, type CoinType } from "./coin-type";

/** One flying coin. */
export class CoinItem extends ComponentBase<{ coinType: CoinType }> {
  override initView(): void {
    this.rc.get("goldNd").active = this.data.coinType === COIN_TYPE.gold;
    this.rc.get("diamondNd").active = false;
  }

  /** Coins land while somebody speaks, and must not end the line. */
  override onDestroy(): void {}
}
