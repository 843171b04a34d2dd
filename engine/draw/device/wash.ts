import type { InstructionSet, Renderer } from "pixi.js";
import { pen, type Wash } from "./pen";
import { addStep } from "./step";

/** What `collect` adds to the order of drawing is drawn without its colour, or white. */
export function collectWashed(order: InstructionSet, renderer: Renderer, wash: Wash | null, collect: () => void): void {
  if (wash) addStep(order, renderer, () => pen.washes[wash]++);
  collect();
  if (wash) addStep(order, renderer, () => pen.washes[wash]--);
}
