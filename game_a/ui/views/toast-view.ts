import { scenes } from "#engine/node";
import { Vq } from "../../framework/vq";
import { Main } from "../bindings";
import { EUILayer } from "../layers";
import { ViewBase } from "./view-base";

const VIEW_ID = 1;

/** Shows short messages that disappear by themselves. The view itself stays open. */
export class ToastView extends ViewBase<Main.UI_Toast> {
  override autoClosable = false;
  override layer = EUILayer.Tips;

  readonly #pool: Main.UI_view_toast[] = [];

  static get instance(): ToastView {
    return ViewBase._getInstance(ToastView, Main.UI_Toast, VIEW_ID);
  }

  addToast(text: string): void {
    const item = this.#pool.shift() ?? Main.UI_view_toast.createInstance();
    item.m_content.text = text;
    void Vq.nextFrame(() => {
      if (this.isClosed) this.#returnToPool(item);
      else this.ui.m_list.addChild(item).m_show.play(() => this.#returnToPool(item));
    });
  }

  /** Removes the messages of the previous scene. */
  refresh(): void {
    console.error("场景切换");
    void Vq.nextFrame(() => {
      if (this.isOpened) for (const item of this.ui.m_list.children) this.#returnToPool(item as Main.UI_view_toast);
    });
  }

  protected _preShowAnim(): void {
    // Above windows, which offer most of the videos that can fail.
    this.ui.parent!.zOrder = Number.MAX_SAFE_INTEGER;
    scenes.offAll(this);
    scenes.on("launched", this.refresh, this);
  }

  protected override _preHideAnim(): void {
    scenes.offAll(this);
  }

  #returnToPool(item: Main.UI_view_toast): void {
    item.m_show.stop();
    item.removeFromParent();
    this.#pool.push(item);
  }
}
