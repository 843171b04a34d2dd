import { box, middle, part, picture } from "#engine/layout";
import { decodeImage } from "#engine/page";
import { Script, type StageImage } from "#engine/stage";
import { GlobalData, NativeSlot, news } from "../global";
import { closeKey, DEEP, STAGE, sheet } from "./pieces";

/** For each native ad: its node, its picture and its close button. */
const PLACES = [
  { shown: "_ad", picture: "_ad", close: "_ad/_closead" },
  { shown: "_finishad", picture: "_finishad", close: "_finishad/close" },
  { shown: "_insert", picture: "_insert/ad", close: "_insert/close" },
];

/** Shows the pictures of the host's native ads, one at a time. */
class NativeAds extends Script {
  override onBuilt(): void {
    news.on("native-ad-loaded", this.#show, this);
    for (const [slot, place] of PLACES.entries()) {
      const picture = this.owner.at(place.picture);
      picture.on("click", this, ({ target }) => target === picture && GlobalData.natives[slot].reportClick());
      this.owner.at(place.close).on("click", this, () => this.#close(slot));
    }
  }

  async #show(slot: number): Promise<void> {
    const ad = GlobalData.natives[slot];
    const address = ad.record?.imgUrlList?.[0];
    const image = address && (await decodeImage(address));
    if (!image) ad.record = null;
    if (!image || !this.#makeRoom(slot)) return;
    this.owner.at<StageImage>(PLACES[slot].picture).showForeign(image);
    this.owner.at(PLACES[slot].shown).visible = true;
    ad.reportShow();
  }

  /** The full-screen ad hides other ads; smaller ones aren't shown while another is visible. */
  #makeRoom(slot: number): boolean {
    if (slot === NativeSlot.fullScreen) {
      GlobalData.hidebanner();
      this.owner.at("_finishad").visible = false;
      return true;
    }
    return (
      GlobalData.canshowbanner && PLACES.every(({ shown }, other) => other === slot || !this.owner.at(shown).visible)
    );
  }

  #close(slot: number): void {
    this.owner.at(PLACES[slot].shown).visible = false;
    GlobalData.natives[slot].hide();
    if (slot === NativeSlot.fullScreen) return;
    GlobalData.data.bannertime--;
    GlobalData.savedata();
  }
}

const strip = (name: string, close: string) =>
  picture(name, null, { ...middle(375, 1530, 640, 180), hidden: true }, [closeKey(close, 640, 0)]);

export const nativeAds = () =>
  box("ads", { ...STAGE, z: 15, parts: [part(NativeAds)] }, [
    strip("_ad", "_closead"),
    strip("_finishad", "close"),
    box("_insert", { ...STAGE, hidden: true }, [
      sheet(DEEP),
      picture("ad", null, middle(375, 760, 660, 440)),
      closeKey("close", 375, 1090),
    ]),
  ]);
