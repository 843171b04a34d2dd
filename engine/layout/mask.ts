import { Mask } from "../draw";
import { TouchArea } from "../input";
import type { Point } from "../math";
import { type Child, type Element, type ElementOptions, element } from "./element";
import { part } from "./part";

/** Shows of its children only what lies inside its rectangle, where alone they can be touched. */
export function mask(name: string, options: ElementOptions, children?: readonly Child[]): Element {
  return element("box", name, options, children, [part(Mask, { shape: "rect" }), part(TouchArea, { clips: true })]);
}

/** Its children are hit everywhere but within its node. */
class Surroundings extends TouchArea {
  static override stored = [];

  override clips = true;
  override contains = (local: Point) => !this.node.localRect.contains(local);
}

/** Leaves its rectangle free: its children are seen and touched only around it. For a spotlight on what lies below. */
export function hole(name: string, options: ElementOptions, children?: readonly Child[]): Element {
  return element("box", name, options, children, [part(Mask, { shape: "hole" }), part(Surroundings)]);
}
