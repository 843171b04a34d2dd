import type { Node } from "../../node";
import { holder } from "../build";
import type { Triple } from "../triple";
import type { Effect } from "./effect";
import { Particles } from "./particles";

/** Throws some of an effect from a point of `parent`, once. */
export function scatter(parent: Node, effect: Effect, count: number, at: Triple, turn?: Triple): void {
  const emitter = parent.addChild(holder("scatter", Particles, { effect }, { at, turn }));
  emitter.getComponent(Particles)!.emit(count);
  emitter.destroy();
}
