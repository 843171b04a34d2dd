import { Script } from "./script";
import { stage } from "./stage";

/** Stretches its node over the whole window, beyond the stage: for backgrounds, dim sheets and 3D scenes. */
export class CoversWindow extends Script {
  /** For a picture that must keep its proportions: it grows until it covers the window, about the stage's middle. */
  proportions: { width: number; height: number } | null = null;

  override onEnable(): void {
    stage.on("resize", this, this.#cover);
    this.#cover();
  }

  override onDisable(): void {
    stage.offAllCaller(this);
  }

  /** Its parent is taken to stand at the stage's corner, so that it slides along with a panel that does. */
  #cover(): void {
    const { window } = stage;
    const shape = this.proportions ?? window;
    const grown = Math.max(window.width / shape.width, window.height / shape.height);
    this.owner.setPivot(0.5, 0.5, true);
    this.owner.setSize(shape.width * grown, shape.height * grown);
    this.owner.setPosition(window.center.x, window.center.y);
  }
}
