import { Script } from "./script";
import { stage } from "./stage";

/**
 * Makes its node cover the whole window, which is larger than the stage. Use it for backgrounds, backdrops and 3D
 * scenes.
 */
export class CoversWindow extends Script {
  /** For a picture whose proportions must not change: it is scaled until it covers the window, and centred. */
  proportions: { width: number; height: number } | null = null;

  override onEnable(): void {
    stage.on("resize", this, this.#cover);
    this.#cover();
  }

  override onDisable(): void {
    stage.offAllCaller(this);
  }

  /**
   * Assumes that the parent is at the stage's origin. If it isn't, like a panel that slides in, the background moves
   * with it.
   */
  #cover(): void {
    const { window } = stage;
    const shape = this.proportions ?? window;
    const grown = Math.max(window.width / shape.width, window.height / shape.height);
    this.owner.setPivot(0.5, 0.5, true);
    this.owner.setSize(shape.width * grown, shape.height * grown);
    this.owner.setPosition(window.center.x, window.center.y);
  }
}
