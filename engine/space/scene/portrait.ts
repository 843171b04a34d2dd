import { Rect } from "../../math";
import { Painter } from "./painter";
import type { Scene3D } from "./scene";

let booth: Painter | undefined;

/**
 * A scene as its camera sees it, clear where it has nothing. It draws on a context of its own, so it is for baking
 * and for tools, and the scene shouldn't be one that the screen shows.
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
