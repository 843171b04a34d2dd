import { Mask } from "../draw";
import { TouchArea } from "../input";
import { type Child, type Element, type ElementOptions, element } from "./element";
import { part } from "./part";

/** Shows of its children only what lies inside its rectangle, where alone they can be touched. */
export function mask(name: string, options: ElementOptions, children?: readonly Child[]): Element {
  return element("box", name, options, children, [part(Mask, { shape: "rect" }), part(TouchArea, { clips: true })]);
}
