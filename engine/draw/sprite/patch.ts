import {
  type Batch,
  type Batcher,
  Container,
  type DefaultBatchableMeshElement,
  ExtensionType,
  extensions,
  Texture as FlatTexture,
  type InstructionSet,
  type Matrix,
  type Renderer,
} from "pixi.js";
import type { Wash } from "../device/pen";
import { collectWashed } from "../device/wash";

export interface Triangles {
  /** x, y, x, y … */
  positions: number[] | Float32Array;
  /** Texture coordinates from 0 to 1, from the top left corner. */
  uvs: number[] | Float32Array;
  indices: number[];
}

/** Textured triangles in the batches of PixiJS. All sprites are drawn with it, also sliced and filled ones. */
export class Patch extends Container {
  override readonly renderPipeId = "patch";
  readonly element = new PatchElement(this);

  #wash: Wash | null = null;

  constructor() {
    super();
    this.visible = false;
  }

  /** It requires a separate draw call, unlike tints. */
  set wash(wash: Wash | null) {
    if (wash === this.#wash) return;
    this.#wash = wash;
    if (this.parentRenderGroup) this.parentRenderGroup.structureDidChange = true;
  }

  /** Without a mesh, nothing is drawn. */
  show(texture: FlatTexture, mesh: Triangles | null): void {
    this.visible = mesh !== null;
    const { element, parentRenderGroup: group } = this;
    const keepsItsPlace = mesh?.indices === element.indices && texture === element.texture;
    element.texture = mesh ? texture : FlatTexture.EMPTY;
    if (!mesh) return;
    element.take(mesh);
    if (group && !keepsItsPlace) group.structureDidChange = true;
    this._onUpdate();
  }

  override collectRenderablesSimple(order: InstructionSet, renderer: Renderer): void {
    collectWashed(order, renderer, this.#wash, () => renderer.renderPipes.batch.addToBatch(this.element, order));
  }
}

class PatchElement implements DefaultBatchableMeshElement {
  readonly batcherName = "default";
  readonly topology = "triangle-list";
  readonly packAsQuad = false;
  readonly roundPixels = 0;
  readonly attributeOffset = 0;
  readonly indexOffset = 0;
  readonly transform: Matrix;
  texture = FlatTexture.EMPTY;
  positions: number[] = [];
  uvs: number[] = [];
  indices: number[] = [];
  attributeSize = 0;
  indexSize = 0;

  // Written by PixiJS's batcher.
  _textureId = 0;
  _attributeStart = 0;
  _indexStart = 0;
  _batcher = null as unknown as Batcher;
  _batch = null as unknown as Batch;

  constructor(private readonly patch: Container) {
    this.transform = patch.groupTransform;
  }

  get color(): number {
    return this.patch.groupColorAlpha;
  }

  get blendMode() {
    return this.patch.groupBlendMode;
  }

  take({ positions, uvs, indices }: Triangles): void {
    // The batcher only reads them by index.
    this.positions = positions as number[];
    this.uvs = uvs as number[];
    this.indices = indices;
    this.attributeSize = positions.length / 2;
    this.indexSize = indices.length;
  }
}

class PatchPipe {
  static readonly extension = { type: [ExtensionType.WebGLPipes], name: "patch" };

  updateRenderable({ element }: Patch): void {
    element._batcher.updateElement(element);
  }

  destroy(): void {}
}

extensions.add(PatchPipe);
