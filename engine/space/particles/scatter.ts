import type { Node } from "../../node";
import { holder } from "../build";
import type { Triple } from "../triple";
import type { Effect } from "./effect";
import { Particles } from "./particles";

/** Emits particles once, at a point in the coordinates of `parent`. */
export function scatter(parent: Node, effect: Effect, count: number, at: Triple, turn?: Triple): void {
  const emitter = parent.addChild(holder("scatter", Particles, { effect }, { at, turn }));
  emitter.getComponent(Particles)!.emit(count);
  emitter.destroy();
}
