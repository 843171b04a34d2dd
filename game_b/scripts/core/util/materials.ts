import { Sprite } from "#engine/draw";
import { Node } from "#engine/node";

const GREY = "gray-sprite";

/** "gray-sprite" shows the picture in grey, any other name in colour. */
export function setMaterial(of: Sprite | Node, name: string): void {
  const sprite = of instanceof Node ? of.getComponent(Sprite) : of;
  if (sprite) sprite.grey = name === GREY;
}

export function setGrayMaterial(of: Sprite | Node): void {
  setMaterial(of, GREY);
}

export function setNormalMaterial(of: Sprite | Node): void {
  setMaterial(of, "normal-sprite");
}
