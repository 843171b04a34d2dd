import { assets } from "../assets";
import { Frame, PICTURE, Sprite, showLoaded, Texture } from "../draw";
import { StageNode } from "./stage-node";

/** A picture by path. Unless it was given a size, it has the picture's own. */
export class StageImage extends StageNode {
  readonly sprite = this.node.addComponent(Sprite, { sizing: "frame" });
  #asked: string | null = null;
  #foreign?: Texture;

  /** Of two that are asked for, the last wins. */
  get skin(): string {
    return this.#asked ?? this.sprite.frame?.name ?? "";
  }

  set skin(address: string) {
    this.load(address);
  }

  /** A picture in memory is shown synchronously. Returns whether this one is shown now. */
  load(address: string): Promise<boolean> {
    this.#asked = address;
    return showLoaded(this.sprite, () =>
      address ? (assets.get(PICTURE, address) ?? assets.load(PICTURE, address)) : null,
    );
  }

  /** A picture from outside the bundles, like an ad's. It goes with the node, or when the next takes its place. */
  showForeign(picture: Parameters<typeof Texture.fromImage>[0]): void {
    if (!this.#foreign) this.node.once("destroyed", () => this.#foreign?.destroy());
    this.#foreign?.destroy();
    this.#foreign = Texture.fromImage(picture);
    this.sprite.frame = new Frame(this.#foreign);
  }
}
