import type { Component, ComponentClass, Node } from "#engine/node";

/** The parts of the authoring editor's API that scripts need to build scenes and assets. */
export interface Editor {
  /** The prefix of type names in property dumps. */
  readonly namespace: string;
  uuidOf(node: Node): string;
  request(channel: "scene" | "asset-db", message: string, ...args: unknown[]): Promise<unknown>;
}

type Triple = readonly [x: number, y: number, z: number];

export interface TransformRecord {
  pos?: Triple;
  rot?: Triple;
  scale?: Triple;
}

interface AssetInfo {
  uuid: string;
  subAssets: Record<string, { name: string; uuid: string }>;
}

interface Dump {
  type: string;
  value: unknown;
}

const ASSETS = "db://assets/";
const TRANSFORM = { pos: "position", rot: "rotation", scale: "scale" } as const;

let current: Editor | null = null;

/** Pass null if no editor is running: all operations then throw. */
export function setEditor(editor: Editor | null): void {
  current = editor;
}

function editor(): Editor {
  if (!current) throw new Error("This works only inside the authoring editor");
  return current;
}

const typeTag = (name: string) => `${editor().namespace}.${name}`;
const infoOf = async (url: string) => (await editor().request("asset-db", "query-asset-info", url)) as AssetInfo;

/** Sends requests to the editor, one after the other. An operation rejects if one of its requests fails. */
export const EditorUtils = {
  async _setProperty(uuid: string, path: string, dump: Dump): Promise<void> {
    await editor().request("scene", "set-property", { uuid, path, dump });
  },

  /** Relies on the editor appending the new node to the parent's children. */
  async createNode(parent: Node, name: string, transform: TransformRecord): Promise<Node> {
    const index = parent.children.length;
    const wanted = { name, parent: editor().uuidOf(parent), keepWorldTransform: true };
    await editor().request("scene", "create-node", wanted);
    const node = parent.children[index];
    await EditorUtils.setTransform(node, transform);
    return node;
  },

  async createComponent<Kind extends Component>(
    node: Node,
    Class: ComponentClass<Kind> | string,
  ): Promise<Kind | null> {
    const component = typeof Class === "string" ? Class : Class.name;
    await editor().request("scene", "create-component", { uuid: editor().uuidOf(node), component });
    return node.getComponent<Kind>(component);
  },

  /** Overwrites an existing asset. Returns the UUID. */
  async createAsset(path: string, content: unknown): Promise<string> {
    const made = await editor().request("asset-db", "create-asset", ASSETS + path, content, { overwrite: true });
    return (made as AssetInfo).uuid;
  },

  /** Returns the UUID of the asset, or with `isSubAsset` of its first sub-asset. */
  async getUUID(url: string, isSubAsset = false): Promise<string> {
    const { uuid, subAssets } = await infoOf(url);
    return isSubAsset ? Object.values(subAssets)[0].uuid : uuid;
  },

  async setComProperty(component: Component, type: string, values: Record<string, unknown>): Promise<void> {
    const { node } = component;
    const start = `__comps__.${node.components.indexOf(component)}`;
    for (const [key, value] of Object.entries(values))
      await EditorUtils._setProperty(editor().uuidOf(node), `${start}.${key}`, { type, value });
  },

  async setTransform(node: Node, transform: TransformRecord): Promise<void> {
    for (const key of ["pos", "rot", "scale"] as const) {
      const triple = transform[key];
      if (!triple) continue;
      const [x, y, z] = triple;
      const dump = { type: typeTag("Vec3"), value: { x, y, z } };
      await EditorUtils._setProperty(editor().uuidOf(node), TRANSFORM[key], dump);
    }
  },

  async setMesh(node: Node, url: string, name: string): Promise<void> {
    const { subAssets } = await infoOf(url);
    const mesh = Object.values(subAssets).find((asset) => asset.name === `${name}.mesh`);
    if (!mesh) {
      console.error("找不到这个mesh: ", url, name);
      return;
    }
    const dump = { type: typeTag("Mesh"), value: { uuid: mesh.uuid } };
    await EditorUtils._setProperty(editor().uuidOf(node), "__comps__.0.mesh", dump);
  },

  async setMaterial(node: Node, path: string, slot: number): Promise<void> {
    const uuid = await editor().request("asset-db", "query-uuid", `${ASSETS}${path}.mtl`);
    const dump = { type: typeTag("Material"), value: { uuid } };
    await EditorUtils._setProperty(editor().uuidOf(node), `__comps__.0.sharedMaterials.${slot}`, dump);
  },

  async setName(node: Node, name: string): Promise<void> {
    await EditorUtils._setProperty(editor().uuidOf(node), "name", { type: "string", value: name });
  },

  /** Saves the node as a prefab and removes it from the scene. The editor may have replaced the node while saving. */
  async savePrefab(node: Node, path: string): Promise<void> {
    const { parent, siblingIndex } = node;
    await editor().request("scene", "create-prefab", editor().uuidOf(node), `${ASSETS}${path}.prefab`);
    const saved = parent!.children[siblingIndex];
    await editor().request("scene", "remove-node", { uuid: editor().uuidOf(saved) });
  },
};
