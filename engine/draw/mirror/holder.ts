import { Container, type InstructionPipe, type InstructionSet, type Renderer, type RenderLayer } from "pixi.js";
import { toRadians } from "../../math";
import type { Node } from "../../node";
import { pen, type Wash } from "../device/pen";
import { addStep } from "../device/step";
import { flatten } from "../device/surface";
import { collectWashed } from "../device/wash";

/** Which children of a holder cut the others out, in place of being seen. */
export interface Stencil {
  shapes: readonly Container[];
  threshold: number;
}

/** Stands for a node in the renderer's tree, where y points down. It reads its pose from the node. */
export class Holder extends Container {
  #moved = true;
  #wash: Wash | null = null;
  #stencil: Stencil | null = null;

  constructor(private readonly node: Node) {
    super();
  }

  move(): void {
    this.#moved = true;
    this._onUpdate();
  }

  setEffects(wash: Wash | null, stencil: Stencil | null): void {
    if (wash === this.#wash && !stencil && !this.#stencil) return;
    this.#wash = wash;
    this.#stencil = stencil;
    const group = this.renderGroup ?? this.parentRenderGroup;
    if (group) group.structureDidChange = true;
  }

  override updateLocalTransform(): void {
    if (!this.#moved) return;
    this.#moved = false;
    const { node, localTransform } = this;
    if (!node.isFlat) {
      flatten(node.localMatrix, localTransform);
      return;
    }
    const { angle, scaleX, scaleY } = node;
    const cos = angle === 0 ? 1 : Math.cos(toRadians(angle));
    const sin = angle === 0 ? 0 : Math.sin(toRadians(angle));
    localTransform.set(cos * scaleX, -sin * scaleX, sin * scaleY, cos * scaleY, node.x, -node.y);
  }

  override collectRenderablesSimple(order: InstructionSet, renderer: Renderer, layer: RenderLayer): void {
    collectWashed(order, renderer, this.#wash, () => {
      if (this.#stencil) this.#collectMasked(this.#stencil, order, renderer, layer);
      else for (const child of this.children) child.collectRenderables(order, renderer, layer);
    });
  }

  #collectMasked({ shapes, threshold }: Stencil, order: InstructionSet, renderer: Renderer, layer: RenderLayer): void {
    addStep(order, renderer, (renderer) => pen.beginMask(renderer, threshold));
    const first = order.instructionSize;
    for (const shape of shapes) shape.collectRenderables(order, renderer, layer);
    addStep(order, renderer, ({ gl }) => pen.clip(gl));
    const shapeOrder = order.instructions.slice(first, order.instructionSize - 1);
    for (const child of this.children) if (!shapes.includes(child)) child.collectRenderables(order, renderer, layer);
    addStep(order, renderer, ({ gl, renderPipes }) => {
      const pipes = renderPipes as unknown as Record<string, Required<InstructionPipe<never>>>;
      if (pen.endMask(gl, threshold)) for (const one of shapeOrder) pipes[one.renderPipeId].execute(one as never);
      pen.clip(gl);
    });
  }
}

/** Touches only the stretch that differs, since the renderer walks all that is added or removed. */
export function setChildren(parent: Container, wanted: readonly Container[]): void {
  const { children } = parent;
  const most = Math.min(children.length, wanted.length);
  let head = 0;
  while (head < most && children[head] === wanted[head]) head++;
  let tail = 0;
  while (head + tail < most && children.at(-1 - tail) === wanted.at(-1 - tail)) tail++;
  if (head + tail < children.length) parent.removeChildren(head, children.length - tail);
  for (let index = head; index < wanted.length - tail; index++) {
    // What was once drawn as a root of its own would break the batch.
    wanted[index].disableRenderGroup();
    parent.addChildAt(wanted[index], index);
  }
}
