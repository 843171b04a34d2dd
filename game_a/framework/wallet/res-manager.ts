import { clock } from "#engine/time";
import type { Controller, UiObject } from "#engine/ui";
import { formatTime } from "../../util/time-texts";
import { GameInfo } from "../saves/game-data";
import type { E_res } from "../tables/resources-tables";
import { WindowRes } from "./window-res";

/** Milliseconds until one energy point is restored. */
export const energy_restore_interval = 900_000;
/** Restoring stops here; gifts may exceed it. */
export const energy_restore_max = 8;

export interface EnergyPanel {
  title: string;
  m_withTime: Pick<Controller, "selectedIndex">;
  m_time: Pick<UiObject, "text">;
}

/**
 * Spends and adds gold, diamonds and energy in the main record. If there isn't enough, `offer` is offered for a video.
 */
export class ResManager {
  static readonly Inst = new ResManager();

  /** If the offer window was shown, it returns whether there is enough now, but doesn't take the payment. */
  async payGold(cost: number, offer = 100): Promise<boolean> {
    if (!this.#take("gold", cost)) return this.#hasAfterOffer("gold", cost, offer);
    console.log("金币支付了", GameInfo.SaveInfo.gold);
    return true;
  }

  getGold(amount: number): void {
    this.#add("gold", amount);
  }

  /** If the offer window was shown, it returns whether there is enough now, but doesn't take the payment. */
  async paytDiamond(cost: number, offer = 20): Promise<boolean> {
    return this.#take("diamond", cost) || this.#hasAfterOffer("diamond", cost, offer);
  }

  getDiamond(amount: number): void {
    this.#add("diamond", amount);
  }

  async payEnergy(offer = 3): Promise<boolean> {
    if (this.#takeEnergy()) return true;
    await this.#offer("energy", offer);
    return this.#takeEnergy();
  }

  getEnergy(amount = 1): void {
    this.#add("energy", amount);
  }

  /** Restores at most one point per call, however long the player was away. */
  updateEnergyPanel(panel: EnergyPanel): void {
    const [record, now] = [GameInfo.SaveInfo, clock.wallTime];
    record.energy_time ||= now;
    // If the device's date was corrected, the last point may have come back in the future.
    const left = energy_restore_interval - Math.abs(now - record.energy_time);
    if (left < 0 && record.energy < energy_restore_max) {
      record.energy_time = now;
      this.getEnergy();
      console.log("体力恢复了", record.energy);
    }
    panel.title = String(record.energy);
    panel.m_withTime.selectedIndex = 1;
    panel.m_time.text = record.energy >= energy_restore_max ? "已满" : formatTime(left, true);
  }

  updateGold(field: Pick<UiObject, "text">): void {
    field.text = String(GameInfo.SaveInfo.gold);
  }

  updateDiamond(field: Pick<UiObject, "text">): void {
    field.text = String(GameInfo.SaveInfo.diamond);
  }

  #takeEnergy(): boolean {
    if (GameInfo.SaveInfo.energy_free_time !== 0) return true;
    if (!this.#take("energy", 1)) return false;
    console.log("体力支付了", GameInfo.SaveInfo.energy);
    return true;
  }

  async #hasAfterOffer(res: E_res, cost: number, offer: number): Promise<boolean> {
    await this.#offer(res, offer);
    return GameInfo.SaveInfo[res] >= cost;
  }

  async #offer(res: E_res, cnt: number): Promise<void> {
    await WindowRes.showWithArg({ res, cnt, grant: () => this.#add(res, cnt) });
  }

  #take(res: E_res, cost: number): boolean {
    const hasEnough = GameInfo.SaveInfo[res] >= cost;
    if (hasEnough) this.#add(res, -cost);
    return hasEnough;
  }

  #add(res: E_res, amount: number): void {
    GameInfo.SaveInfo[res] += amount;
    GameInfo.SaveInfo.save = true;
  }
}
