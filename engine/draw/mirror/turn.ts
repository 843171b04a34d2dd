import { Container, type InstructionSet, Matrix, type Renderer, type WebGLRenderer } from "pixi.js";
import { placeOf } from "../device/scissor";
import { addStep } from "../device/step";

/** `transform` converts from the view's coordinates to pixels of the surface, from its top left corner. */
type Draw = (renderer: WebGLRenderer, transform: Matrix, alpha: number) => void;

/** A view that is drawn by a function, at its position in the drawing order. */
export class Turn extends Container {
  readonly #transform = new Matrix();

  constructor(private readonly draw: Draw) {
    super();
  }

  override collectRenderablesSimple(order: InstructionSet, renderer: Renderer): void {
    addStep(order, renderer, (renderer) => {
      const alpha = this.groupAlpha * this.parentRenderGroup.worldAlpha;
      this.draw(renderer, placeOf(this, renderer, this.#transform), alpha);
    });
  }
}
