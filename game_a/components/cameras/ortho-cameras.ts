import { Camera } from "#engine/draw";
import { Component, registerComponent } from "#engine/node";

/** Each fixes the height of its node's camera once, when it starts. */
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

/** As high as the camera of the parent node. */
export class EffectCamera extends OrthoCamera {
  protected get halfHeight(): number | undefined {
    return this.node.parent?.getComponent(Camera)?.halfHeight;
  }
}

/** Sees just the height of the parent node. */
export class UITopCam extends OrthoCamera {
  protected get halfHeight(): number | undefined {
    return this.node.parent ? this.node.parent.height / 2 : undefined;
  }
}

registerComponent("FixOrtho", FixOrtho);
registerComponent("EffectCamera", EffectCamera);
registerComponent("UITopCam", UITopCam);
