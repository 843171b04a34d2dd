import type { Component, ComponentClass } from "../node";

/** A component to be made, with its stored properties. */
export interface Part {
  Class: ComponentClass;
  stored: object;
}

/** Among the properties, at any depth, may stand `asset(…)`, `nodeAt(…)` and `partAt(…)`. */
export function part<Kind extends Component>(Class: ComponentClass<Kind>, stored: Partial<Kind> = {}): Part {
  return { Class, stored };
}
