import { part, shape } from "#engine/layout";
import { build, CoversWindow, Script, stage, timer, tweenTo } from "#engine/stage";
import { stopTweens } from "#engine/time";
import { GlobalData } from "../../global";
import { arrive } from "./motion";

/**
 * Animates a panel when it opens and closes: fades its background, and moves its elements in. Its node emits "entered"
 * when it opens.
 */
export class Entrance extends Script {
  /** A file in "sounds/"; empty for none. */
  sound = "panelOpens";
  /** Colour of the background. */
  fill = "";
  /** Milliseconds after which the panel appears when it opens next. A touch makes it appear at once. */
  delay = 0;
  #isDue = false;
  #isIn = false;

  override onBuilt(): void {
    this.owner.at("sheet").on("click", this, () => this.#isDue && this.#appear());
  }

  override onEnable(): void {
    if (this.owner.visible) this.show();
  }

  override onDisable(): void {
    this.#leave();
  }

  show(): void {
    const { owner, delay } = this;
    this.delay = 0;
    owner.visible = true;
    // Until it appears, only its invisible background is there, which blocks touches.
    owner.at("sheet").alpha = 0;
    owner.at("bg").visible = false;
    this.#isDue = true;
    if (delay === 0) this.#appear();
    else timer.after(delay, this, this.#appear);
  }

  /** For panels that aren't removed from the scene when they close. */
  hide(): void {
    this.owner.visible = false;
    this.#leave();
  }

  #appear(): void {
    const { owner } = this;
    const sheet = owner.at("sheet");
    timer.cancel(this);
    this.#isDue = false;
    this.#isIn = true;
    owner.at("bg").visible = true;
    stopTweens(sheet);
    sheet.alpha = 0;
    tweenTo(sheet, { alpha: 1 }, 140);
    arrive(owner.at("bg"));
    if (this.sound) GlobalData.playEffect(this.sound);
    owner.event("entered");
  }

  /** The panel itself disappears at once, while a copy of its background fades out. */
  #leave(): void {
    timer.cancel(this);
    this.#isDue = false;
    if (!this.#isIn) return;
    this.#isIn = false;
    if (this.sound) GlobalData.playEffect("panelCloses");
    const afterimage = build(shape("afterimage", { fill: this.fill, parts: [part(CoversWindow)] }));
    stage.scene?.addChild(afterimage);
    tweenTo(afterimage, { alpha: 0 }, 180, { onComplete: () => afterimage.destroy() });
  }
}
