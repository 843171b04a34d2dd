import { Rect } from "../../math";
import { Painter } from "./painter";
import type { Scene3D } from "./scene";

let booth: Painter | undefined;

/**
 * Returns a picture of a scene with a transparent background. It uses a separate WebGL context, so it is only meant for
 * baking and tools. The scene shouldn't be shown on the screen as well.
 */
export function portrait(scene: Scene3D, width: number, height = width, density = 1): HTMLCanvasElement {
  booth ??= new Painter({ alpha: true, antialias: true });
  const { renderer } = booth;
  const picture = Object.assign(document.createElement("canvas"), { width: width * density, height: height * density });
  booth.forgetState();
  renderer.setSize(picture.width * 2, picture.height * 2, false);
  renderer.setScissorTest(false);
  renderer.setClearColor(0, 0);
  renderer.clear();
  booth.draw(scene, new Rect(0, 0, picture.width * 2, picture.height * 2), { width, height });
  picture.getContext("2d")!.drawImage(renderer.domElement, 0, 0, picture.width, picture.height);
  return picture;
}
