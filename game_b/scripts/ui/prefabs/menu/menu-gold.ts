import { Label } from "#engine/draw";
import { COIN_TYPE, COMMAND_TYPE, ComponentBase, Core, type Message } from "../../../core";
import { showBalance } from "./gold-label";

/** A gold counter for pages that cover the HUD. */
export class MenuGold extends ComponentBase {
  override initView(): void {
    Core.coin.refreshCoinShow(COIN_TYPE.gold, this.rc.get("goldLb", Label));
  }

  override receiveMessage({ command, data }: Message): void {
    const goldLb = this.rc.get("goldLb", Label);
    if (command === COMMAND_TYPE.refreshCoin) showBalance(goldLb, data);
    if (command === COMMAND_TYPE.coinFlyAct) Core.coin.coinFlyAct(data.coinType, goldLb.node, data);
  }
}
