import type { Node } from "#engine/node";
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

  /** The target may move with the screen's height. Without it nothing could be touched any more. */
  override lateUpdate(): void {
    const window = this.rc.get("guideMaskNd");
    const target = this.data?.targetNode;
    if (!window.active || this.bOnClose) return;
    if (!target?.isLive) this.closePage();
    else this.#follow(target);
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
    window.active = true;
    window.setSize(width, height);
    window.setScale(3);
    this.#follow(target);
    stopTweens(window);
    tween(window)
      .to(CLOSING_SECONDS, scaled(1), { easing: ease.linear })
      .call(() => {
        this.rc.get("pellucidNd").active = false;
        this.rc.get("fingerClickNd").active = true;
      })
      .start();
  };

  #follow(target: Node): void {
    const { x, y } = this.node.toLocal({ x: 0, y: 0 }, target);
    for (const node of ["guideMaskNd", "fingerClickNd"].map((name) => this.rc.get(name))) {
      node.setPosition(x, y);
      // Another page may cover the target before that one has something to point at.
      node.visible = isShown(target);
    }
  }
}

const isShown = (node: Node | null): boolean => node === null || (node.visible && isShown(node.parent));
