import { assets } from "#engine/assets";
import { box, middle, picture, text } from "#engine/layout";
import { type StageLabel, tweenTo, VIEW } from "#engine/stage";
import { ease } from "#engine/time";
import { Fw } from "../../framework";
import { COIN, Views } from "../addresses";
import { GameEvent } from "../names";
import { icon, NUMBER, row } from "../pieces";
import { FlyCoinAnimator } from "./fly-coin-animator";

/** Animates coins that are earned or spent, above all screens. */
export class CoinManager extends FlyCoinAnimator {
  static #instance?: CoinManager;

  static get I(): CoinManager {
    CoinManager.#instance ??= new CoinManager();
    return CoinManager.#instance;
  }

  private constructor() {
    super({ skin: COIN, width: 57, height: 67 });
    // Loaded ahead, because tipsCoinAni takes the prefab from the loaded assets and shows nothing
    // if it is absent.
    assets.load(VIEW, Views.tipsCoin);
    Fw.on(GameEvent.MoreCoinAni, this, this.playAni);
    Fw.on(GameEvent.TipsCoinAni, this, this.tipsCoinAni);
  }

  get num(): number {
    return Fw.state.coin;
  }

  /**
   * Writes to the shared state, so its coin listeners, such as the counter, hear of a change.
   */
  set num(coins: number) {
    Fw.state.coin = coins;
  }

  setInc(coins = 1): void {
    this.num += coins;
  }

  /**
   * Sets no lower limit: taking 5 from 3 leaves -2.
   */
  setDec(coins = 1): void {
    this.num -= coins;
  }

  tipsCoinAni(amount: number, x = 0, y = 0): void {
    const tip = assets.get(VIEW, Views.tipsCoin)?.create();
    if (!tip) return;
    tip.at<StageLabel>("amount/txt").text = `${amount}`;
    tip.setPosition(x, y);
    this.root.addChild(tip);
    // Fading starts at 700 and ends at 1000, together with the rise, whose end destroys the tip.
    tweenTo(tip, { alpha: 0 }, 300, { delay: 700 });
    tweenTo(tip, { y: y - 80 }, 1000, { easing: ease.circOut, onComplete: () => tip.destroy() });
  }
}

/** Has its own background, since it stays visible when the menu is closed. */
export const tipsCoinPrefab = () =>
  box("TipsCoinPrefab", {}, [
    picture("plate", "ui/counter.png", middle(0, 0, 236, 68)),
    row("amount", {}, [icon(COIN, 48), text("txt", "", { ...NUMBER, size: 38 }, middle(0, -2))]),
  ]);
