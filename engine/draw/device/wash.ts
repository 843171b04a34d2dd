import type { InstructionSet, Renderer } from "pixi.js";
import { pen, type Wash } from "./pen";
import { addStep } from "./step";

/** Everything that `collect` adds to the drawing order is drawn grey or white. */
export function collectWashed(order: InstructionSet, renderer: Renderer, wash: Wash | null, collect: () => void): void {
  if (wash) addStep(order, renderer, () => pen.washes[wash]++);
  collect();
  if (wash) addStep(order, renderer, () => pen.washes[wash]--);
}
