import type { Point3 } from "#engine/math";
import { Component, registerComponent } from "#engine/node";
import type { Material } from "#engine/space";
import { TrailManager, type TrailModelInfo } from "./trail-manager";

/** Numbers per vertex: x, y, z, u and v. */
const STRIDE = 5;

/** Draws a ribbon behind its node. Its first row is at the node, and each other row follows the previous one. */
export class TrailRender extends Component {
  static override stored = ["material", "vertexs", "length", "lerpSpeed", "isAuto"];

  /** Trails with the same material name share a mesh, which uses the material of the first. */
  material: Material | null = null;
  /** The points of the cross-section, in the node's space. */
  vertexs: readonly Point3[] = [
    { x: -0.1, y: 0 },
    { x: 0.1, y: 0 },
  ];
  /** Number of rows from head to tail. */
  length = 10;
  /** How fast a row follows the previous one: the fraction of the distance per second. */
  lerpSpeed = 10;
  /** Starts and stops the trail when the component is enabled and disabled. */
  isAuto = true;

  #mesh: TrailModelInfo | null = null;
  /** Index of the first vertex of its slot. */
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

  /** Starts a new trail at the node's current position. */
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

  /** Reserves a slot in the mesh, and initialises its vertices. */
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

  /** Moves all rows to the node, which makes the trail invisible. */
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

  /** If the mesh has more columns than this trail's cross-section, the last point is repeated. */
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

  /** u increases from head to tail, v across the ribbon. */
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
