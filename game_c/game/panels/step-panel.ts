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
import { endPlay } from "../unfinished-play";

export const SCRAP_PRICE = 10;
/** A finger that moves less than this many pixels has only tapped. */
export const TAP = 12;

/** The UI above the play screen during one step. The screen slides it in and out. */
export class StepPanel extends Script {
  /** Set when its step is over: taps are then ignored while it slides away or the menu opens. */
  #isDone = false;

  /** Called when a button was clicked. */
  protected onButton?(name: string): void;

  /** Called after a tap that hit no button. Shows the player where to tap or drag instead. */
  protected onMiss?(): void;

  override onClick(event: StageEvent): void {
    if (this.#isDone) return;
    if (event.target.name.startsWith("Btn")) this.onButton?.(event.target.name);
    else if (isTap(event)) this.onMiss?.();
  }

  /** Fades with its distance, so that it isn't visible beside the stage in a wide window. */
  override lateUpdate(): void {
    const { owner } = this;
    const alpha = Math.max(0, 1 - Math.abs(owner.x) / stage.width);
    owner.visible = alpha > 0;
    if (alpha === owner.alpha) return;
    owner.alpha = alpha;
    // Hidden panels are kept until the screen closes, so their animations are stopped.
    if (alpha === 0 && owner.x < 0) for (const { node } of owner.children) node.active = false;
  }

  override onDisable(): void {
    Fw.offAllCaller(this);
  }

  protected goTo(panel: number): void {
    this.#end();
    Fw.emit(GameEvent.TabPanel, panel);
  }

  protected sell(): void {
    Fw.state.coin += SCRAP_PRICE;
    Fw.emit(GameEvent.MoreCoinAni);
    this.goHome();
  }

  protected goHome(): void {
    this.#end();
    endPlay();
    adService.exportAfterReward(() => openScreen(Views.goods));
  }

  /** The panel stays until the screen closes, so it mustn't react to what happens in later steps. */
  #end(): void {
    this.#isDone = true;
    Fw.offAllCaller(this);
  }
}

/** Whether the finger has hardly moved since it was pressed beside the buttons. */
function isTap({ stageX, stageY }: StageEvent): boolean {
  const { mouseDownPointX: x, mouseDownPointY: y } = Fw.state;
  return Math.hypot(stageX - x, stageY - y) < TAP;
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

/** The whole window counts as part of the panel for touches. */
export const panel = (name: string, script: ComponentClass, children: Child[]): Element =>
  box(name, { ...STAGE, parts: [part(script), part(TouchArea, { contains: () => true })] }, children);

export const sellButton = (x: number, y: number, w: number): Element =>
  button("BtnSell", "dark", "出售", { ...middle(x, y, w, 108), after: price(`${SCRAP_PRICE}`, 34) });
