import { AssetKind, assets, type Progress } from "../assets";
import { type Node, Scene, scenes } from "../node";
import { buildNodes } from "./build-nodes";
import { type Element, needsOf } from "./element";

/** A layout whose assets are loaded. */
export class Prefab {
  constructor(readonly layout: Element) {}

  get name(): string {
    return this.layout.name;
  }

  /** The node has no parent. Properties can be set before it is added and `onLoad` is called. */
  instantiate(): Node {
    return buildNodes(this.layout);
  }
}

const maker = { needs: needsOf, make: (layout: Element) => new Prefab(layout) };

export const PREFAB = new AssetKind<Prefab, Element>("prefab", maker);
export const SCENE = new AssetKind<Prefab, Element>("scene", maker);

/** Loads a scene and replaces the running one. Returns null if this fails. The running scene stays in this case. */
export async function loadScene(address: string, progress?: Progress): Promise<Scene | null> {
  scenes.emit("loading", assets.split(address).path);
  const loaded = await assets.load(SCENE, address, progress);
  if (!loaded) return null;
  const scene = buildNodes(loaded.layout, new Scene());
  scenes.run(scene);
  return scene;
}
