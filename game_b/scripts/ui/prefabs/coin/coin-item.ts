/*
 * Makes a flat picture look like a turning coin by scaling its width with a cosine, whose angle
 * `update` advances by the frame time from a random start.
 */
import { random } from "#engine/time";
import { COIN_TYPE, type CoinType, ComponentBase } from "../../../core";

const TURNS_PER_SECOND = 1.6;

/** A flying coin that rotates about its vertical axis. */
export class CoinItem extends ComponentBase<{ coinType: CoinType }> {
  #turns = random();

  override initView(): void {
    this.rc.get("goldNd").active = this.data.coinType === COIN_TYPE.gold;
    this.rc.get("diamondNd").active = false;
  }

  override update(dt: number): void {
    super.update(dt);
    this.#turns += dt * TURNS_PER_SECOND;
    // At 0.25 turns the cosine is 0 and the coin is seen edge-on. At 0.5 turns it is -1, which
    // mirrors the picture.
    this.rc.get("goldNd").scaleX = Math.cos(this.#turns * Math.PI * 2);
  }
}
