import { Camera } from "#engine/draw";
import { Component, registerComponent } from "#engine/node";

/** Base class of components that set the height of their node's orthographic camera once, when they start. */
abstract class OrthoCamera extends Component {
  protected abstract readonly halfHeight: number | undefined;

  override start(): void {
    const camera = this.getComponent(Camera);
    if (camera && this.halfHeight !== undefined) camera.halfHeight = this.halfHeight;
  }
}

export class FixOrtho extends OrthoCamera {
  static override stored = ["ortho_height"];

  ortho_height = 350;

  protected get halfHeight(): number {
    return this.ortho_height;
  }
}

/** Takes over the height of the parent node's camera. */
export class EffectCamera extends OrthoCamera {
  protected get halfHeight(): number | undefined {
    return this.node.parent?.getComponent(Camera)?.halfHeight;
  }
}

/** Shows exactly the height of the parent node. */
export class UITopCam extends OrthoCamera {
  protected get halfHeight(): number | undefined {
    return this.node.parent ? this.node.parent.height / 2 : undefined;
  }
}

registerComponent("FixOrtho", FixOrtho);
registerComponent("EffectCamera", EffectCamera);
registerComponent("UITopCam", UITopCam);
