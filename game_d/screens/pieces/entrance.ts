import { part, shape } from "#engine/layout";
import { build, CoversWindow, Script, stage, tweenTo } from "#engine/stage";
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

  override onEnable(): void {
    if (this.owner.visible) this.show();
  }

  override onDisable(): void {
    this.#leave();
  }

  show(): void {
    const { owner } = this;
    const sheet = owner.at("sheet");
    this.#isIn = owner.visible = true;
    stopTweens(sheet);
    sheet.alpha = 0;
    tweenTo(sheet, { alpha: 1 }, 140);
    arrive(owner.at("bg"));
    if (this.sound) GlobalData.playEffect(this.sound);
    owner.event("entered");
  }

  /** For a panel that stays in the scene. */
  hide(): void {
    this.owner.visible = false;
    this.#leave();
  }

  /** The panel is gone at once; a copy of its sheet fades in its place. */
  #leave(): void {
    if (!this.#isIn) return;
    this.#isIn = false;
    if (this.sound) GlobalData.playEffect("panelCloses");
    const afterimage = build(shape("afterimage", { fill: this.fill, parts: [part(CoversWindow)] }));
    stage.scene?.addChild(afterimage);
    tweenTo(afterimage, { alpha: 0 }, 180, { onComplete: () => afterimage.destroy() });
  }
}
