import { clock, type PageTimer } from "#engine/time";
import type { Host } from "../host";
import type { BannerStyle } from "../requests";
import { AT_THE_FOOT, HOST_INTERVAL, WxBanner } from "./wx-banner";

/** All banner units, only one of which is visible at a time. */
export class WxMultiBanner {
  showStatus = false;

  readonly #units: WxBanner[];
  #index = 0;
  #rotation?: PageTimer;

  constructor(host: Host, ids: readonly string[]) {
    this.#units = ids.map((id) => new WxBanner(host, id));
  }

  /** Whether any unit is ready. */
  get status(): boolean {
    return this.#units.some(({ status }) => status);
  }

  /** If `seconds` is shorter than the host's own refresh interval, the units are shown in turn. */
  show(style = AT_THE_FOOT, seconds = HOST_INTERVAL): void {
    if (this.#units.length === 0) return;
    this.hide();
    this.#showNext(style);
    this.showStatus = true;
    if (seconds >= HOST_INTERVAL) return;
    this.#rotation = clock.every(seconds * 1000, () => {
      this.#units[this.#index].hide();
      this.#showNext(style);
    });
  }

  hide(): void {
    this.showStatus = false;
    clock.cancel(this.#rotation);
    for (const unit of this.#units) unit.hide();
  }

  refresh(): void {
    for (const unit of this.#units) unit.create();
  }

  #showNext(style: BannerStyle): void {
    const inTurn = [...this.#units.slice(this.#index + 1), ...this.#units.slice(0, this.#index + 1)];
    const next = inTurn.find(({ status }) => status);
    if (!next) return;
    this.#index = this.#units.indexOf(next);
    next.show(style);
  }
}
