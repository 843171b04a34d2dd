import { Mask } from "../draw";
import { TouchArea } from "../input";
import type { Point } from "../math";
import { type Child, type Element, type ElementOptions, element } from "./element";
import { part } from "./part";

/** Its children are only visible and touchable inside its rectangle. */
export function mask(name: string, options: ElementOptions, children?: readonly Child[]): Element {
  return element("box", name, options, children, [part(Mask, { shape: "rect" }), part(TouchArea, { clips: true })]);
}

/** Children can be touched everywhere except inside the node. */
class Surroundings extends TouchArea {
  static override stored = [];

  override clips = true;
  override contains = (local: Point) => !this.node.localRect.contains(local);
}

/** Its children are only visible and touchable outside its rectangle. Use it to highlight something behind it. */
export function hole(name: string, options: ElementOptions, children?: readonly Child[]): Element {
  return element("box", name, options, children, [part(Mask, { shape: "hole" }), part(Surroundings)]);
}
