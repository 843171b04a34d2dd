import {
  type Batch,
  type BatchableQuadElement,
  type Batcher,
  type BLEND_MODES,
  ExtensionType,
  extensions,
  type InstructionSet,
  Matrix,
  type Renderer,
  type RenderPipe,
  Texture,
  ViewContainer,
} from "pixi.js";

/** The number of quads is a multiple of this, so that PixiJS needn't rebuild its batches after each small change. */
const LOT = 8;

/** A tinted rectangle of a texture. */
class Quad implements BatchableQuadElement {
  readonly bounds = { minX: 0, minY: 0, maxX: 0, maxY: 0 };
  texture = Texture.EMPTY;
  rgb = 0xffffff;
  alpha = 1;
  /** An additional transformation of the rectangle. */
  pose: Matrix | null = null;

  readonly batcherName = "default";
  readonly topology = "triangle-list";
  readonly packAsQuad = true;
  readonly attributeSize = 4;
  readonly indexSize = 6;
  readonly roundPixels = 0;
  _textureId = 0;
  _attributeStart = 0;
  _indexStart = 0;
  _batcher!: Batcher;
  _batch!: Batch;

  constructor(readonly owner: Quads) {}

  get blendMode(): BLEND_MODES {
    return this.owner.groupBlendMode;
  }

  get transform(): Matrix {
    const { groupTransform } = this.owner;
    return this.pose ? posed.appendFrom(this.pose, groupTransform) : groupTransform;
  }

  /** In the format of PixiJS: 0xaabbggrr. */
  get color(): number {
    const { groupColor, groupAlpha } = this.owner;
    const red = ((this.rgb >> 16) * (groupColor & 255)) / 255;
    const green = (((this.rgb >> 8) & 255) * ((groupColor >> 8) & 255)) / 255;
    const blue = ((this.rgb & 255) * (groupColor >> 16)) / 255;
    return ((this.alpha * groupAlpha * 255) << 24) | (blue << 16) | (green << 8) | red;
  }

  place(x: number, y: number, width: number, height: number): void {
    const { bounds } = this;
    bounds.minX = x;
    bounds.minY = y;
    bounds.maxX = x + width;
    bounds.maxY = y + height;
  }
}

const posed = new Matrix();

/** Many small pictures in one view, like letters or particles. They are batched with other sprites. */
export class Quads extends ViewContainer {
  override readonly renderPipeId = "quads";
  batched = true;
  readonly all: Quad[] = [];
  /** The number of quads in the current batches. */
  known = 0;

  #used = 0;

  constructor() {
    super({});
  }

  /** Replaces all quads by those that `fill` adds. */
  refill(fill: () => void): void {
    this.#used = 0;
    fill();
    const texture = this.all[this.#used - 1]?.texture ?? Texture.EMPTY;
    if (this.#used === 0) this.all.length = 0;
    for (let index = this.#used; index < this.all.length; index++) {
      this.all[index].texture = texture;
      this.all[index].place(0, 0, 0, 0);
    }
    this.onViewUpdate();
  }

  /** The caller must set its position. */
  add(texture: Texture, rgb: number, alpha: number): Quad {
    if (this.#used === this.all.length)
      for (let more = Math.max(LOT, this.#used / 2); more > 0; more--) this.all.push(new Quad(this));
    const quad = this.all[this.#used++];
    quad.texture = texture;
    quad.rgb = rgb;
    quad.alpha = alpha;
    return quad;
  }

  protected updateBounds(): void {
    this._bounds.clear();
    for (const { bounds, pose } of this.all.slice(0, this.#used))
      this._bounds.addFrame(bounds.minX, bounds.minY, bounds.maxX, bounds.maxY, pose ?? undefined);
    if (this.#used === 0) this._bounds.set(0, 0, 0, 0);
  }
}

class QuadsPipe implements RenderPipe<Quads> {
  static extension = { type: [ExtensionType.WebGLPipes], name: "quads" } as const;

  constructor(readonly renderer: Renderer) {}

  addRenderable(quads: Quads, instructions: InstructionSet): void {
    for (const quad of quads.all) this.renderer.renderPipes.batch.addToBatch(quad, instructions);
    quads.known = quads.all.length;
  }

  updateRenderable(quads: Quads): void {
    for (const quad of quads.all) quad._batcher.updateElement(quad);
  }

  /** Returns true if the batches must be rebuilt. */
  validateRenderable({ all, known }: Quads): boolean {
    return all.length !== known || !all.every((quad) => quad._batcher?.checkAndUpdateTexture(quad, quad.texture));
  }

  destroy(): void {}
}

extensions.add(QuadsPipe);
