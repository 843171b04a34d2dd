import { Container, type InstructionSet, Matrix, type Renderer, type WebGLRenderer } from "pixi.js";
import { placeOf } from "../device/scissor";
import { addStep } from "../device/step";

/** `transform` leads from the view's space to pixels of the surface, from its top left. */
type Draw = (renderer: WebGLRenderer, transform: Matrix, alpha: number) => void;

/** A view that draws by itself when its turn comes in the order of drawing. */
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
