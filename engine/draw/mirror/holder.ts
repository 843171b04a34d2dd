import {
  Container,
  type Instruction,
  type InstructionPipe,
  type InstructionSet,
  type Renderer,
  type RenderLayer,
  type WebGLRenderer,
} from "pixi.js";
import { type Rect, toRadians } from "../../math";
import type { Node } from "../../node";
import { pen, type Wash } from "../device/pen";
import { pixelsOf } from "../device/scissor";
import { addStep } from "../device/step";
import { flatten } from "../device/surface";
import { collectWashed } from "../device/wash";

/** The children of a holder that form the shape of a mask. They are only drawn to the stencil buffer. */
export interface Stencil {
  shapes: readonly Container[];
  threshold: number;
  /** Whether the shape is the node's rectangle. */
  isRect?: boolean;
}

/** The PixiJS container for a node. Its transformation is read from the node, and converted to y down. */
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

  #collectMasked(stencil: Stencil, order: InstructionSet, renderer: Renderer, layer: RenderLayer): void {
    const { shapes, threshold, isRect } = stencil;
    const shapeOrder = takeOrder(order, renderer, () => {
      for (const shape of shapes) shape.collectRenderables(order, renderer, layer);
    });
    const drawShape = ({ renderPipes }: WebGLRenderer) => {
      const pipes = renderPipes as unknown as Record<string, Required<InstructionPipe<never>>>;
      for (const one of shapeOrder) pipes[one.renderPipeId].execute(one as never);
    };
    let area: Rect | null = null;
    addStep(order, renderer, (renderer) => {
      area = isRect ? pixelsOf(this, this.node.localRect, renderer) : null;
      if (area) {
        pen.beginArea(renderer.gl, area);
        return;
      }
      pen.beginMask(renderer, threshold);
      drawShape(renderer);
      pen.clip(renderer.gl);
    });
    for (const child of this.children) if (!shapes.includes(child)) child.collectRenderables(order, renderer, layer);
    addStep(order, renderer, (renderer) => {
      if (area) {
        pen.endArea(renderer.gl);
        return;
      }
      if (pen.endMask(renderer.gl, threshold)) drawShape(renderer);
      pen.clip(renderer.gl);
    });
  }
}

/** Returns the instructions that `collect` would add to the drawing order. */
function takeOrder(order: InstructionSet, renderer: Renderer, collect: () => void): Instruction[] {
  renderer.renderPipes.batch.break(order);
  const first = order.instructionSize;
  collect();
  renderer.renderPipes.batch.break(order);
  const taken = order.instructions.slice(first, order.instructionSize);
  order.instructionSize = first;
  return taken;
}

/** Only changes the part of the list that differs, because PixiJS visits everything that is added or removed. */
export function setChildren(parent: Container, wanted: readonly Container[]): void {
  const { children } = parent;
  const most = Math.min(children.length, wanted.length);
  let head = 0;
  while (head < most && children[head] === wanted[head]) head++;
  let tail = 0;
  while (head + tail < most && children.at(-1 - tail) === wanted.at(-1 - tail)) tail++;
  if (head + tail < children.length) parent.removeChildren(head, children.length - tail);
  for (let index = head; index < wanted.length - tail; index++) {
    // Containers that were rendered as a root before have their own render group, which would interrupt the batch.
    wanted[index].disableRenderGroup();
    parent.addChildAt(wanted[index], index);
  }
}
