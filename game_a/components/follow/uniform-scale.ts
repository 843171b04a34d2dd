import { Sprite } from "#engine/draw";
import { Component, registerComponent } from "#engine/node";
import { Vq } from "../../framework/vq";

/** Scales its node once, so that the sprite is as wide as the screen. */
export class UniformScaleCmp extends Component {
  static override requires = [Sprite];

  override onLoad(): void {
    const frame = this.getComponent(Sprite)?.frame;
    if (!frame) return;
    const scale = Vq.viewportSize.width / frame.width;
    this.node.setScale(scale, scale, scale);
  }
}

registerComponent("UniformScaleCmp", UniformScaleCmp);
