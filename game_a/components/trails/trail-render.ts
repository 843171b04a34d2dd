import type { Point3 } from "#engine/math";
import { Component, registerComponent } from "#engine/node";
import type { Material } from "#engine/space";
import { TrailManager, type TrailModelInfo } from "./trail-manager";

/** Numbers per vertex: x, y, z, u and v. */
const STRIDE = 5;

/** Draws a ribbon behind its node: the first row lies on the node, and each row follows the one before it. */
export class TrailRender extends Component {
  static override stored = ["material", "vertexs", "length", "lerpSpeed", "isAuto"];

  /** Trails whose materials share a name are drawn together, in the material of the first. */
  material: Material | null = null;
  /** The cross-section, in the node's space. */
  vertexs: readonly Point3[] = [
    { x: -0.1, y: 0 },
    { x: 0.1, y: 0 },
  ];
  /** Rows from head to tail. */
  length = 10;
  /** The share of its gap that a row closes in a second. */
  lerpSpeed = 10;
  /** Plays while it is enabled. */
  isAuto = true;

  #mesh: TrailModelInfo | null = null;
  /** Of its slot in the mesh. */
  #firstVertex = 0;
  #isFollowing = false;

  override onEnable(): void {
    if (this.isAuto) this.play();
  }

  override onDisable(): void {
    if (this.isAuto) this.stop();
  }

  override onDestroy(): void {
    this.#mesh = null;
    this.#isFollowing = false;
  }

  override update(dt: number): void {
    if (this.#isFollowing) this.updateRenderData(dt);
  }

  /** From where the node is now. */
  play(): void {
    this.#isFollowing = true;
    if (this.#mesh) this.rest();
    else this.rebuild();
  }

  stop(): void {
    if (!this.#mesh || !this.#isFollowing) return;
    this.#isFollowing = false;
    this.rest();
  }

  /** Takes a slot in the mesh, and fills it. */
  rebuild(): void {
    const { material } = this;
    const manager = TrailManager.instance;
    if (!material || !manager) {
      console.warn(material ? "A trail needs a TrailManager in its scene" : "material is null");
      this.#isFollowing = false;
      return;
    }
    const mesh = manager.createModel(this.length, this.vertexs.length, material);
    const slot = manager.getBufferIndex(material.name);
    this.#mesh = mesh;
    this.#firstVertex = mesh.length * mesh.vertexCount * slot;
    this.rest();
    this.#writeCoordinates(mesh);
    this.#writeIndices(mesh, slot);
  }

  /** Every row lies on the node, so there is nothing to be seen. */
  rest(): void {
    for (let row = 0; row < (this.#mesh?.length ?? 0); row++) this.#writeRow(row);
  }

  updateRenderData(dt: number): void {
    const mesh = this.#mesh;
    if (!mesh) return;
    const { vertxBuffer, vertexCount, length } = mesh;
    const share = dt * this.lerpSpeed;
    this.#writeRow(0);
    const rowSize = STRIDE * vertexCount;
    const start = STRIDE * this.#firstVertex;
    for (let at = start + rowSize; at < start + rowSize * length; at += STRIDE)
      for (let axis = at; axis < at + 3; axis++)
        vertxBuffer[axis] += (vertxBuffer[axis - rowSize] - vertxBuffer[axis]) * share;
  }

  /** Where the mesh has more columns than this cross-section, the last point stands for them. */
  #writeRow(row: number): void {
    const { vertxBuffer, vertexCount } = this.#mesh!;
    const m = this.node.worldMatrix.values;
    for (let column = 0; column < vertexCount; column++) {
      const { x, y, z = 0 } = this.vertexs[Math.min(column, this.vertexs.length - 1)];
      const at = STRIDE * (this.#firstVertex + row * vertexCount + column);
      for (let axis = 0; axis < 3; axis++)
        vertxBuffer[at + axis] = m[axis] * x + m[axis + 4] * y + m[axis + 8] * z + m[axis + 12];
    }
  }

  /** u runs from the head to the tail, v across. */
  #writeCoordinates({ vertxBuffer, length, vertexCount }: TrailModelInfo): void {
    for (let vertex = 0; vertex < length * vertexCount; vertex++) {
      const at = STRIDE * (this.#firstVertex + vertex);
      vertxBuffer[at + 3] = Math.floor(vertex / vertexCount) / (length - 1);
      vertxBuffer[at + 4] = (vertex % vertexCount) / (vertexCount - 1);
    }
  }

  #writeIndices({ indexBuffer, length, vertexCount }: TrailModelInfo, slot: number): void {
    let at = 6 * (length - 1) * (vertexCount - 1) * slot;
    for (let row = 0; row < length - 1; row++)
      for (let column = 0; column < vertexCount - 1; column++) {
        const here = this.#firstVertex + row * vertexCount + column;
        const behind = here + vertexCount;
        for (const index of [here, behind, here + 1, behind, behind + 1, here + 1]) indexBuffer[at++] = index;
      }
  }
}

registerComponent("TrailRender", TrailRender);
