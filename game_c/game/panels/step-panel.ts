import { TouchArea } from "#engine/input";
import { box, type Child, type Element, middle, part } from "#engine/layout";
import type { ComponentClass } from "#engine/node";
import { Script, type StageEvent, stage } from "#engine/stage";
import { Fw } from "../../framework";
import { Views } from "../addresses";
import { AdManager } from "../ads/ad-manager";
import { adService } from "../ads/ad-service";
import { GameEvent } from "../names";
import { openScreen } from "../open-screen";
import { button, price, STAGE } from "../pieces";

const SCRAP_PRICE = 10;

/** What lies over the play screen during one step. The screen slides it in and out. */
export class StepPanel extends Script {
  /** Its step is over: a further tap, while it slides away or the menu opens, does nothing. */
  #isDone = false;

  /** A button was clicked. */
  protected onButton?(name: string): void;

  override onClick({ target }: StageEvent): void {
    if (!this.#isDone) this.onButton?.(target.name);
  }

  /** It fades as it slides, so that a wide window never shows it beside the stage. */
  override lateUpdate(): void {
    const { owner } = this;
    const alpha = Math.max(0, 1 - Math.abs(owner.x) / stage.width);
    owner.visible = alpha > 0;
    if (alpha === owner.alpha) return;
    owner.alpha = alpha;
    // It waits beside the stage until the screen closes; its sparkles and buttons needn't run there.
    if (alpha === 0 && owner.x < 0) for (const { node } of owner.children) node.active = false;
  }

  override onDisable(): void {
    Fw.offAllCaller(this);
  }

  protected goTo(panel: number): void {
    this.#isDone = true;
    Fw.emit(GameEvent.TabPanel, panel);
  }

  protected sell(): void {
    Fw.state.coin += SCRAP_PRICE;
    Fw.emit(GameEvent.MoreCoinAni);
    this.goHome();
  }

  protected goHome(): void {
    this.#isDone = true;
    adService.exportAfterReward(() => openScreen(Views.goods));
  }
}

export class BannerPanel extends StepPanel {
  override onEnable(): void {
    AdManager.I.showBannerAd();
  }

  override onDisable(): void {
    super.onDisable();
    AdManager.I.hideBannerAd();
  }
}

/** A press anywhere in the window is a press on the panel. */
export const panel = (name: string, script: ComponentClass, children: Child[]): Element =>
  box(name, { ...STAGE, parts: [part(script), part(TouchArea, { contains: () => true })] }, children);

export const sellButton = (x: number, y: number, w: number): Element =>
  button("BtnSell", "dark", "出售", { ...middle(x, y, w, 108), after: price(`${SCRAP_PRICE}`, 34) });
