import { assets } from "../assets";
import { Frame, loadPicture, PICTURE, Sprite, showLoaded, Texture } from "../draw";
import { StageNode } from "./stage-node";

/** A picture from a bundle. By default, it has the size of the picture. */
export class StageImage extends StageNode {
  readonly sprite = this.node.addComponent(Sprite, { sizing: "frame" });
  #asked: string | null = null;
  #foreign?: Texture;

  /** The address of the picture that was requested last. */
  get skin(): string {
    return this.#asked ?? this.sprite.frame?.name ?? "";
  }

  set skin(address: string) {
    this.load(address);
  }

  /** A picture that is in memory is shown immediately. Resolves to whether this picture is shown then. */
  load(address: string): Promise<boolean> {
    this.#asked = address;
    return showLoaded(this.sprite, (isAwaited) =>
      address ? (assets.get(PICTURE, address) ?? loadPicture(address, isAwaited)) : null,
    );
  }

  /** Shows a picture that is in no bundle, like that of an ad. It is freed with the node, or when it is replaced. */
  showForeign(picture: Parameters<typeof Texture.fromImage>[0]): void {
    if (!this.#foreign) this.node.once("destroyed", () => this.#foreign?.destroy());
    this.#foreign?.destroy();
    this.#foreign = Texture.fromImage(picture);
    this.sprite.frame = new Frame(this.#foreign);
  }
}
