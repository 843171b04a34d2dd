import { Sprite } from "#engine/draw";
import { Component, registerComponent } from "#engine/node";
import { getSpriteFrameFromUi } from "../../util/loading";

/** Shows a picture of a UI package on the node's sprite, stretched to the node's size. */
export class SpriteUiUrl extends Component {
  static override stored = ["url"];

  url = "";

  set urlStr(url: string) {
    const sprite = this.getComponent(Sprite);
    if (sprite) sprite.enabled = true;
    this.url = url;
    this.#apply();
  }

  override start(): void {
    if (this.url) this.#apply();
  }

  #apply(): void {
    const { width, height } = this.node;
    const sprite = this.getComponent(Sprite);
    if (sprite) sprite.frame = getSpriteFrameFromUi(this.url);
    this.node.setSize(width, height);
  }
}

registerComponent("SpriteUiUrl", SpriteUiUrl);
