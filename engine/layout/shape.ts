import { type Blend, Shape } from "../draw";
import { Color } from "../math";
import { type Child, type Element, type ElementOptions, element } from "./element";
import { part } from "./part";

export interface ShapeOptions extends ElementOptions {
  /** "#rrggbb" or "#rrggbbaa". */
  fill: string;
  /** Of the corners; `Infinity` makes a pill or a circle. */
  radius?: number;
  blend?: Blend;
}

/** A rectangle of one colour that follows its node's size. */
export function shape(name: string, options: ShapeOptions, children?: readonly Child[]): Element {
  const { fill, radius, blend } = options;
  return element("shape", name, options, children, [part(Shape, { color: Color.from(fill), radius, blend })]);
}
