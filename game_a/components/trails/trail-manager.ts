import { Component, type Node, registerComponent } from "#engine/node";
import { page } from "#engine/page";
import { holder, LiveShape, type Material, Mesh } from "#engine/space";
import { loop } from "#engine/time";

/** What 16-bit indices can address: the GPU reserves the index 65,535 for restarting a strip. */
const MOST_VERTICES = 65_535;
const VERTEX_BYTES = 20;

/** All trails of one material: one mesh, in which each trail has a slot. */
export interface TrailModelInfo {
  /** Shows the mesh. */
  model: Node;
  subMeshData: LiveShape;
  /** The rows of a trail, from its head to its tail, and the vertices of a row. */
  length: number;
  vertexCount: number;
  /** x, y, z, u and v of each vertex, in the space of the scene. */
  vertxBuffer: Float32Array;
  indexBuffer: Uint16Array;
  faceCount: number;
  /** Bytes of a vertex. */
  vertSize: number;
}

/** Draws the trails of its 3D scene. Put it on a node of its own below the scene's root. */
export class TrailManager extends Component {
  static override executionOrder = -1;
  static override stored = ["maxTrailCount"];

  static #instance: TrailManager | null = null;

  /** Slots in the mesh of each material. They are never given back. */
  maxTrailCount = 500;

  readonly #models = new Map<string, TrailModelInfo>();
  readonly #lastSlots = new Map<string, number>();

  /** The one that loaded last. */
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
    // The manager of the next scene may have loaded already.
    if (TrailManager.#instance === this) TrailManager.#instance = null;
    for (const { model } of this.#models.values()) model.destroy();
    this.#models.clear();
  }

  /** Takes a slot. The first trail of a material lays its mesh out for all that follow. */
  createModel(length: number, vertexCount: number, material: Material): TrailModelInfo {
    const { name } = material;
    const known = this.#models.get(name);
    this.#lastSlots.set(name, known ? this.getBufferIndex(name) + 1 : 0);
    if (known) return known;
    const made = this.#layOut(length, vertexCount, material);
    this.#models.set(name, made);
    return made;
  }

  /** The slot that was taken last. */
  getBufferIndex(materialName: string): number {
    return this.#lastSlots.get(materialName) ?? 0;
  }

  beforeRender(): void {
    for (const { subMeshData } of this.#models.values()) subMeshData.upload();
  }

  #layOut(length: number, vertexCount: number, material: Material): TrailModelInfo {
    const slots = Math.min(this.maxTrailCount, Math.floor(MOST_VERTICES / (length * vertexCount)));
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
