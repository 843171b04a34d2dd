/*
 * Wraps one of the host's banner ads and converts positions from stage pixels to the host's
 * window. `getStyle` computes the box from the latest style and the real size, if known; `create`,
 * `show` and the resize handler apply it. Temporary errors lead through a timer back to `create`,
 * which first destroys the old ad.
 */
import { stage } from "#engine/stage";
import { clock, type PageTimer } from "#engine/time";
import type { Host, HostBanner, HostError } from "../host";
import type { BannerStyle } from "../requests";

export const AT_THE_FOOT: BannerStyle = { centerX: 0, bottom: 0 };
/** Seconds after which the host refreshes banners itself. */
export const HOST_INTERVAL = 30;
const PASSING_ERRORS = [1000, 1003, 1004];

/** One banner unit. It is created at once but hidden, and created again one second after a temporary error. */
export class WxBanner {
  /** Whether it has loaded without an error. */
  status = false;

  #style = AT_THE_FOOT;
  #ad?: HostBanner;
  #remaking?: PageTimer;

  constructor(
    private readonly host: Host,
    readonly adUnitId: string,
  ) {
    this.create();
  }

  create(): void {
    this.destroy();
    const ad = this.host.createBannerAd({
      adUnitId: this.adUnitId,
      adIntervals: HOST_INTERVAL,
      style: this.getStyle(),
    });
    this.#ad = ad;
    // Counts as ready from its creation until an error is reported.
    this.status = true;
    ad.onError((error) => this.#onError(error));
    // The real height may differ from the assumed one, so the position is computed again to keep
    // the banner at its edge.
    ad.onResize(() => {
      const { left, top } = this.getStyle();
      Object.assign(ad.style, { left, top });
    });
  }

  show(style = AT_THE_FOOT): void {
    if (!this.#ad) return;
    this.#style = style;
    const { top, left, width } = this.getStyle();
    Object.assign(this.#ad.style, { top, left, width });
    this.#ad.show();
  }

  hide(): void {
    this.#ad?.hide();
  }

  destroy(): void {
    // Otherwise a pending timer would create the banner again after it was destroyed.
    clock.cancel(this.#remaking);
    this.#ad?.destroy();
    this.#ad = undefined;
  }

  /** In the coordinates of the host's window. */
  getStyle(): { top: number; left: number; width: number; height: number } {
    const { windowWidth = 0, windowHeight = 0 } = this.host.getSystemInfoSync();
    const { realWidth, realHeight } = this.#ad?.style ?? {};
    const asked = this.#style;
    const scale = windowWidth / stage.width;
    const width = asked.width === undefined ? (realWidth ?? 0.8 * windowWidth) : asked.width * scale;
    // In a window of 375 by 667 the default is 300 wide and 100 high, at left 37.5 and top 567. If
    // the host then reports 300 by 90, top becomes 577.
    const height = (width === realWidth && realHeight) || width / 3;
    // A centre offset wins over an end, and an end over a start. With none of them the banner
    // starts at 0.
    const along = (room: number, start = 0, end?: number, center?: number) => {
      if (center !== undefined) return room / 2 + center * scale;
      return end === undefined ? start * scale : room - end * scale;
    };
    const left = along(windowWidth - width, asked.left, asked.right, asked.centerX);
    const top = along(windowHeight - height, asked.top, asked.bottom, asked.centerY);
    return { top, left, width, height };
  }

  #onError(error: HostError): void {
    console.log(`BannerAd:${this.adUnitId},Err:${JSON.stringify(error)}`);
    this.status = false;
    if (!PASSING_ERRORS.includes(error.errCode ?? 0)) return;
    clock.cancel(this.#remaking);
    this.#remaking = clock.after(1000, () => this.create());
  }
}
