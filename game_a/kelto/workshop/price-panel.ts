import { input } from "#engine/input";
import { clamp } from "#engine/math";
import { ease, stopTweens, tween } from "#engine/time";
import type { UiComponent, UiPicture } from "#engine/ui";
import type { Kelto } from "../../ui/bindings";

const PROFIT = { above: "#00ff00", otherwise: "#ff0000" };
const GLOW = { rising: "#2fd67a", falling: "#ff3a1e", bare: "#ffc55a" };
/**
 * Slightly longer than the interval between price calculations, so that the number keeps moving while the value
 * changes.
 */
const RUN_SECONDS = 0.2;
const SETTLE_SECONDS = 0.5;
/** For this long the value of a stone that has just been opened stays, since most players are still scraping. */
const CROWN_SECONDS = 2;
/** Opacity of the profit while there is no carving with a price, since nothing is lost yet. */
const PENDING = 0.8;
/** A change by this much gold gets the strongest glow and scaling. */
const STRONG_CHANGE = 300;

/** Shows the price paid and the current value of the stone on the workbench, and animates each change of the value. */
export class PricePanel {
  #paid = 0;
  #worth = 0;
  /** The first value of a stone isn't a gain, so it is shown at once. */
  #isFirst = true;
  /** Whether the value is that of the carvings. The caption changes a moment later. */
  #isCarved = false;
  #captionIsCarved = false;
  readonly #running = { worth: 0 };
  readonly #glow: UiPicture;

  constructor(
    private readonly panel: Kelto.UI_pricing,
    private readonly twin: Kelto.UI_pricing_sp,
  ) {
    this.#glow = panel.getChildByName("_glow") as UiPicture;
  }

  /** Call it for a new stone. */
  reset(paid: number, isCarved: boolean): void {
    for (const moving of [this.#running, this.#glow, this.panel.m_cur_price]) stopTweens(moving);
    this.#paid = paid;
    this.#isFirst = true;
    this.#worth = this.#running.worth = this.#glow.alpha = 0;
    this.panel.m_cur_price.setScale(1);
    this.#isCarved = isCarved;
    this.#updateCaption();
  }

  /**
   * Shows the stone's last value for a while after its skin has fallen off, highlighted if it is a profit, then switches
   * to the value of its carvings. That is shown at once, without counting down, or it would look as if the stone had lost
   * its value.
   */
  celebrateLastValue(): void {
    if (this.#worth > this.#paid) this.#glowAndScale(STRONG_CHANGE, GLOW.bare, CROWN_SECONDS - SETTLE_SECONDS);
    stopTweens(this.#running);
    const onUpdate = () => this.#showNumbers();
    tween(this.#running)
      .to(RUN_SECONDS / 2, { worth: this.#worth }, { onUpdate })
      .call(() => this.#switchLater())
      .start();
    this.#worth = 0;
    this.#isCarved = true;
  }

  show(worth: number): void {
    const isFirst = this.#isFirst;
    this.#isFirst = false;
    if (worth === this.#worth) return;
    if (this.#isCarved !== this.#captionIsCarved) this.#updateCaption();
    stopTweens(this.#running);
    if (isFirst) this.#running.worth = worth;
    else this.#glowAndScale(worth - this.#worth);
    this.#worth = worth;
    tween(this.#running)
      .to(RUN_SECONDS, { worth }, { easing: ease.sineOut, onUpdate: () => this.#showNumbers() })
      .start();
  }

  /** The time starts again with each touch: whoever is still scraping looks at the stone, not at the panel. */
  #switchLater(): void {
    stopTweens(this.#running);
    const onUpdate = () => input.isDown && this.#switchLater();
    tween(this.#running)
      .to(CROWN_SECONDS, {}, { onUpdate })
      .call(() => this.#updateCaption())
      .start();
  }

  #updateCaption(): void {
    this.#captionIsCarved = this.#isCarved;
    const names = this.panel.getChildByName("_names") as UiComponent;
    names.getChildByName("stone")!.visible = !this.#isCarved;
    names.getChildByName("carvings")!.visible = this.#isCarved;
    this.#running.worth = 0;
    this.#showNumbers();
  }

  #showNumbers(): void {
    if (this.panel.isDisposed) return;
    const worth = Math.round(this.#running.worth);
    const profit = worth - this.#paid;
    for (const { m_buy_price, m_cur_price, m_profit } of [this.panel, this.twin]) {
      m_buy_price.text = String(this.#paid);
      m_cur_price.text = String(worth);
      m_profit.text = String(profit);
      m_profit.color = profit > 0 ? PROFIT.above : PROFIT.otherwise;
      m_profit.alpha = this.#captionIsCarved && worth === 0 ? PENDING : 1;
    }
  }

  #glowAndScale(change: number, glow = change > 0 ? GLOW.rising : GLOW.falling, shinesFor = 0): void {
    const force = Math.sqrt(clamp(Math.abs(change) / STRONG_CHANGE, 0, 1));
    const scale = 1 + force * (change > 0 ? 0.2 : -0.12);
    const figure = this.panel.m_cur_price;
    this.#glow.color = glow;
    stopTweens(this.#glow);
    stopTweens(figure);
    tween(this.#glow)
      .to(0.08, { alpha: Math.max(0.85 * force, this.#glow.alpha * 0.8) })
      .delay(shinesFor)
      .to(SETTLE_SECONDS, { alpha: 0 }, { easing: ease.sineInOut })
      .start();
    tween(figure)
      .to(0.08, { scaleX: scale, scaleY: scale }, { easing: ease.sineOut })
      .to(SETTLE_SECONDS, { scaleX: 1, scaleY: 1 }, { easing: ease.backOut })
      .start();
  }
}
