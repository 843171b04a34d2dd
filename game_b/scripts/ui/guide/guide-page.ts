import { ease, scaled, stopTweens, tween } from "#engine/time";
import { ComponentBase, type Spotlight, UI_PATH } from "../../core";

/** Around the target. */
const offsetSize = { width: 35, height: 35 };
const CLOSING_SECONDS = 0.3;

/** Dims the screen but for a window on one target, which alone can be touched. The tutorial closes it. */
export class GuidePage extends ComponentBase<Spotlight | undefined> {
  override onLoad(): void {
    super.onLoad();
    this.setUiPath(UI_PATH.GuidePage);
  }

  override initView(): void {
    this.rc.get("fingerClickNd").active = false;
    this.rc.get("pellucidNd").active = true;
    this.rc.get("guideMaskNd").active = false;
    // By then the target's own page has laid it out.
    this.scheduleOnce(this.#light);
  }

  #light = () => {
    const target = this.data?.targetNode;
    if (!target?.isValid) {
      this.closePage();
      return;
    }
    const side = Math.max(target.width + offsetSize.width, target.height + offsetSize.height);
    const { width, height } = this.data?.guideMaskNdSize ?? { width: side, height: side };
    const window = this.rc.get("guideMaskNd");
    const finger = this.rc.get("fingerClickNd");
    const { x, y } = window.parent!.toLocal({ x: 0, y: 0 }, target);
    window.active = true;
    window.setSize(width, height);
    window.setPosition(x, y);
    finger.setPosition(x, y);
    window.setScale(3);
    stopTweens(window);
    tween(window)
      .to(CLOSING_SECONDS, scaled(1), { easing: ease.linear })
      .call(() => {
        this.rc.get("pellucidNd").active = false;
        finger.active = true;
      })
      .start();
  };
}
