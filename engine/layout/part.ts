import type { Component, ComponentClass } from "../node";

/** A component that will be created, with its properties. */
export interface Part {
  Class: ComponentClass;
  stored: object;
}

/** The properties can contain `asset(…)`, `nodeAt(…)` and `partAt(…)`, also inside lists and objects. */
export function part<Kind extends Component>(Class: ComponentClass<Kind>, stored: Partial<Kind> = {}): Part {
  return { Class, stored };
}
