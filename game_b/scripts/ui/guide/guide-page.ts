import { Blocker } from "#engine/input";
import type { Node } from "#engine/node";
import { ease, scaled, stopTweens, tween } from "#engine/time";
import { ComponentBase, Core, LAYER, type Spotlight } from "../../core";

/** How much larger the visible area is than the target. */
const offsetSize = { width: 35, height: 35 };
const CLOSING_SECONDS = 0.3;
/** Opacity of a soft spotlight's shade, and of all others at first, since the task may have just appeared below it. */
const SOFT = 80;
const READING_SECONDS = 1.2;

/**
 * The tutorial's spotlight: dims the screen except around a target, and blocks touches elsewhere. Closed by `GuideMgr`.
 */
export class GuidePage extends ComponentBase<Spotlight | undefined> {
  override initView(): void {
    this.rc.get("fingerClickNd").active = false;
    this.rc.get("pellucidNd").active = true;
    this.rc.get("guideMaskNd").active = false;
    this.#shade(this.data?.isSoft ?? false);
    // Delayed, since the target's page must be laid out first.
    this.scheduleOnce(this.#light);
  }

  /**
   * Follows the target, which moves if the screen's height changes. If the target is gone it closes, since everything
   * else is blocked.
   */
  override lateUpdate(): void {
    const window = this.rc.get("guideMaskNd");
    const target = this.data?.targetNode;
    if (!window.active || this.bOnClose) return;
    if (!target?.isLive) this.closePage();
    else this.#follow(target);
  }

  #shade(isSoft: boolean): void {
    const shade = this.rc.get("shadeNd");
    shade.getComponent(Blocker)!.enabled = !isSoft;
    stopTweens(shade);
    // If the spotlight only moves to another target, the rest stays dark.
    if (isSoft || !this.bStandOpen) shade.opacity = SOFT;
    if (!isSoft) tween(shade).delay(READING_SECONDS).to(0.5, { opacity: 255 }).start();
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
      // Another page may cover the target for a moment, before the spotlight moves to it, or until the player closes it.
      node.visible = isShown(target) && !isBehindPage(target);
    }
  }
}

/** Pages that don't cover the whole screen can open while a spotlight is still loading. Nobody could close them then. */
function isBehindPage(target: Node): boolean {
  const pages = [LAYER.WINDOW_LAYER, LAYER.DIALOG_LAYER].flatMap((layer) => Core.ui.getLayer(layer)?.children ?? []);
  const top = pages.findLast((node) => node.visible && node.getComponent(ComponentBase)?.bOnClose === false);
  return top !== undefined && !isWithin(target, top);
}

const isWithin = (node: Node | null, page: Node): boolean =>
  node !== null && (node === page || isWithin(node.parent, page));

const isShown = (node: Node | null): boolean => node === null || (node.visible && isShown(node.parent));
