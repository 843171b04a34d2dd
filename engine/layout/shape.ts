import { type Blend, Shape } from "../draw";
import { Color } from "../math";
import { type Child, type Element, type ElementOptions, element } from "./element";
import { part } from "./part";

export interface ShapeOptions extends ElementOptions {
  /** "#rrggbb" or "#rrggbbaa". */
  fill: string;
  /** The radius of the corners. `Infinity` results in a pill or a circle. */
  radius?: number;
  blend?: Blend;
}

/** A rectangle with one colour. */
export function shape(name: string, options: ShapeOptions, children?: readonly Child[]): Element {
  const { fill, radius, blend } = options;
  return element("shape", name, options, children, [part(Shape, { color: Color.from(fill), radius, blend })]);
}
