import { part, shape } from "#engine/layout";
import { build, CoversWindow, Script, stage, timer, tweenTo } from "#engine/stage";
import { stopTweens } from "#engine/time";
import { GlobalData } from "../../global";
import { arrive } from "./motion";

/** How a panel comes and goes: its sheet fades, and its things arrive. Its node emits "entered" as they do. */
export class Entrance extends Script {
  /** Under "sounds/"; none if empty. */
  sound = "panelOpens";
  /** The colour of its sheet. */
  fill = "";
  #isIn = false;

  override onBuilt(): void {
    this.owner.at("sheet").on("click", this, () => this.#isIn || this.show());
  }

  override onEnable(): void {
    if (this.owner.visible) this.show();
  }

  override onDisable(): void {
    this.#leave();
  }

  /** While it waits, what lies under it is seen; a tap anywhere ends the wait. */
  show(wait = 0): void {
    const { owner } = this;
    timer.cancel(this);
    stopTweens(owner.at("sheet"));
    this.#isIn = false;
    owner.visible = true;
    owner.at("sheet").alpha = 0;
    owner.at("bg").visible = false;
    if (wait > 0) timer.after(wait, this, this.#enter);
    else this.#enter();
    // Never in the call: a panel may be told to wait right after it was opened.
    if (this.sound) timer.after(wait, this, () => GlobalData.playEffect(this.sound));
  }

  /** For a panel that stays in the scene. */
  hide(): void {
    this.owner.visible = false;
    this.#leave();
  }

  #enter(): void {
    const { owner } = this;
    this.#isIn = true;
    owner.at("bg").visible = true;
    tweenTo(owner.at("sheet"), { alpha: 1 }, 140);
    arrive(owner.at("bg"));
    owner.event("entered");
  }

  /** The panel is gone at once; a copy of its sheet fades in its place. */
  #leave(): void {
    timer.cancel(this);
    if (!this.#isIn) return;
    this.#isIn = false;
    if (this.sound) GlobalData.playEffect("panelCloses");
    const afterimage = build(shape("afterimage", { fill: this.fill, parts: [part(CoversWindow)] }));
    stage.scene?.addChild(afterimage);
    tweenTo(afterimage, { alpha: 0 }, 180, { onComplete: () => afterimage.destroy() });
  }
}
