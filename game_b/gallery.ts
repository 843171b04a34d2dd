import type { ComponentClass } from "#engine/node";
import { ComponentBase } from "./scripts/core";

/** Pages are shown without their scripts, which need a save record and an opener. `?page=PATH` shows them whole. */
export default function prepare(): (Class: ComponentClass) => boolean {
  return (Class) => Class.prototype instanceof ComponentBase;
}
