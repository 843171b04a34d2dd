import { Frame, Sprite, Texture } from "../draw";
import { Component } from "../node";

/** Its sprite shows a canvas that other code draws on, for example the host. The texture is updated in each tick. */
export class CanvasView extends Component {
  static override requires = [Sprite];

  readonly #sprite = this.node.getComponent(Sprite)!;
  #texture: Texture | null = null;

  get canvas(): HTMLCanvasElement | null {
    return (this.#texture?.image as HTMLCanvasElement | undefined) ?? null;
  }

  set canvas(canvas: HTMLCanvasElement | null) {
    if (canvas === this.canvas) return;
    this.#texture?.destroy();
    this.#texture = canvas && Texture.fromImage(canvas);
    this.#sprite.sizing = "node";
    this.#sprite.frame = this.#texture && new Frame(this.#texture);
  }

  override onEnable(): void {
    this.#sprite.enabled = true;
  }

  override onDisable(): void {
    this.#sprite.enabled = false;
  }

  override update(): void {
    this.#texture?.update();
  }

  override onDestroy(): void {
    this.canvas = null;
  }
}
