import { Component, type Node, registerComponent } from "#engine/node";
import { page } from "#engine/page";
import { holder, LiveShape, type Material, Mesh } from "#engine/space";
import { loop } from "#engine/time";

/** Limit of 16-bit indices: the GPU reserves 65,535 for restarting a strip. */
const MAX_VERTICES = 65_535;
const VERTEX_BYTES = 20;

/** The mesh that contains all trails of one material. Each trail has a slot in it. */
export interface TrailModelInfo {
  /** The node that displays the mesh. */
  model: Node;
  subMeshData: LiveShape;
  /** Number of rows in a trail, from head to tail, and of vertices in a row. */
  length: number;
  vertexCount: number;
  /** x, y, z, u and v of each vertex, in world space. */
  vertxBuffer: Float32Array;
  indexBuffer: Uint16Array;
  faceCount: number;
  /** Bytes per vertex. */
  vertSize: number;
}

/** Draws the trails of its 3D scene. Add it to a separate node below the scene's root. */
export class TrailManager extends Component {
  static override executionOrder = -1;
  static override stored = ["maxTrailCount"];

  static #instance: TrailManager | null = null;

  /** Number of slots per material. Slots aren't reused. */
  maxTrailCount = 500;

  readonly #models = new Map<string, TrailModelInfo>();
  readonly #lastSlots = new Map<string, number>();

  /** The most recently loaded manager. */
  static get instance(): TrailManager | null {
    return TrailManager.#instance;
  }

  override onLoad(): void {
    TrailManager.#instance = this;
    page.setGlobal("TrailManager2", this);
    this.node.setPosition(0, 0, 0);
    loop.on("beforeCommit", this.beforeRender, this);
  }

  override onDestroy(): void {
    loop.off("beforeCommit", this.beforeRender, this);
    // The next scene's manager may already have replaced this one.
    if (TrailManager.#instance === this) TrailManager.#instance = null;
    for (const { model } of this.#models.values()) model.destroy();
    this.#models.clear();
  }

  /** Reserves a slot. The first trail of a material determines the mesh's number of rows and columns. */
  createModel(length: number, vertexCount: number, material: Material): TrailModelInfo {
    const { name } = material;
    const known = this.#models.get(name);
    this.#lastSlots.set(name, known ? this.getBufferIndex(name) + 1 : 0);
    if (known) return known;
    const made = this.#layOut(length, vertexCount, material);
    this.#models.set(name, made);
    return made;
  }

  /** The slot that was reserved last. */
  getBufferIndex(materialName: string): number {
    return this.#lastSlots.get(materialName) ?? 0;
  }

  beforeRender(): void {
    for (const { subMeshData } of this.#models.values()) subMeshData.upload();
  }

  #layOut(length: number, vertexCount: number, material: Material): TrailModelInfo {
    const slots = Math.min(this.maxTrailCount, Math.floor(MAX_VERTICES / (length * vertexCount)));
    if (slots < this.maxTrailCount) console.warn(`Only ${slots} trails of "${material.name}" fit into its mesh`);
    const faceCount = (length - 1) * (vertexCount - 1) * 2 * slots;
    const subMeshData = new LiveShape(slots * length * vertexCount, faceCount);
    const model = holder(material.name, Mesh, { shape: subMeshData, material, castsShadow: false, takesShadow: false });
    this.node.addChild(model);
    const { corners: vertxBuffer, list: indexBuffer } = subMeshData;
    return { model, subMeshData, length, vertexCount, vertxBuffer, indexBuffer, faceCount, vertSize: VERTEX_BYTES };
  }
}

registerComponent("TrailManager", TrailManager);
