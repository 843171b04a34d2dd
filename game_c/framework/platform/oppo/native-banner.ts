/*
 * Turns a host's native ad into a clickable picture on the stage. The constructor registers its
 * handlers and starts loading; once an ad arrives, the image is placed, then painted when its
 * picture has been decoded. The owner may call `remove` at any time, so both steps first check
 * that the image is still valid.
 */
import { decodeImage } from "#engine/page";
import { StageImage, stage } from "#engine/stage";
import { OverlayIndex } from "../../names";
import type { HostNativeAd } from "../host";
import type { BannerStyle } from "../requests";

/** Loads a native ad and shows its picture as a banner, by default centred at the bottom. */
export class NativeBanner {
  readonly #image = new StageImage("nativeAd");

  constructor(ad: HostNativeAd, style: BannerStyle) {
    ad.onError((error) => console.log(error));
    ad.onLoad(({ adList: [first] }) => {
      if (!first || !this.#image.isValid) return;
      const { adId, imgUrlList } = first;
      ad.reportAdShow({ adId });
      this.#place(style);
      this.#image.on("click", this, () => ad.reportAdClick({ adId }));
      return this.#paint(imgUrlList[0]);
    });
    ad.load();
  }

  remove(): void {
    this.#image.destroy();
  }

  #place({ left, right, top, bottom, ...size }: BannerStyle): void {
    // On a 720 by 1280 stage an empty style gives 480 by 160 at x 120, y 1120. `left` wins over
    // `right`, but `bottom` wins over `top`.
    const { width = (Math.min(stage.width, stage.height) * 2) / 3, height = width / 3 } = size;
    const x = left ?? (right === undefined ? (stage.width - width) / 2 : stage.width - width - right);
    const y = top !== undefined && bottom === undefined ? top : stage.height - height - (bottom ?? 0);
    this.#image.sprite.sizing = "node";
    this.#image.setSize(width, height);
    this.#image.setPosition(x, y);
    this.#image.zOrder = OverlayIndex.NativeAdIndex;
    stage.addChild(this.#image);
  }

  async #paint(address?: string): Promise<void> {
    const picture = address && (await decodeImage(address));
    if (picture && this.#image.isValid) this.#image.showForeign(picture);
  }
}
