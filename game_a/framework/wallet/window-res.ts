import { Main } from "../../ui/bindings";
import { WindowBase } from "../../ui/window-base";
import { type E_res, ResConfig, type ResRow } from "../tables/resources-tables";
import { Vq } from "../vq";

interface Offer {
  res: E_res;
  cnt: number;
  /** Called when the video was watched. */
  grant(): void;
}

/** Offers missing gold, diamonds or energy for a video. */
export class WindowRes extends WindowBase<Main.UI_WindowRes, Offer> {
  static override cls = Main.UI_WindowRes;

  override anyClose = true;

  get cfg(): ResRow | undefined {
    return ResConfig.dataList.find(({ res }) => res === this.arg.res);
  }

  override onConstruct(): void {
    this.view.m_ad.onClick(this.#watchVideo, this);
  }

  protected override beforeShow(): void {
    this.view.m_icon.url = this.cfg?.icon ?? "";
    this.view.m_count.text = `+${this.arg.cnt}`;
  }

  async #watchVideo(): Promise<void> {
    const offer = this.arg;
    if (!(await Vq.watchAD(this.cfg?.name))) return;
    offer.grant();
    this.hide();
  }
}
