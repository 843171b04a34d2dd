import {
  ExtensionType,
  extensions,
  type Instruction,
  type InstructionSet,
  type Renderer,
  type WebGLRenderer,
} from "pixi.js";

interface Step extends Instruction {
  run(renderer: WebGLRenderer): void;
}

/**
 * Adds a function to the drawing order. It is called between two batches in each frame, until the drawing order is
 * rebuilt.
 */
export function addStep(order: InstructionSet, renderer: Renderer, run: Step["run"]): void {
  const step: Step = { renderPipeId: "step", canBundle: false, run };
  renderer.renderPipes.batch.break(order);
  order.add(step);
}

class StepPipe {
  static readonly extension = { type: [ExtensionType.WebGLPipes], name: "step" };

  constructor(private readonly renderer: WebGLRenderer) {}

  execute(step: Step): void {
    step.run(this.renderer);
  }

  destroy(): void {}
}

extensions.add(StepPipe);
