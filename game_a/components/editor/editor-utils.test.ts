import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { Node } from "#engine/node";
import { GraphRect } from "../paths/graph-rect";
import { EditorUtils, setEditor } from "./editor-utils";
import { StandInEditor } from "./stand-in-editor";

const MODEL = {
  uuid: "model",
  subAssets: { a1: { name: "lid.mesh", uuid: "lid" }, b2: { name: "box.mesh", uuid: "box" } },
};

let editor: StandInEditor;
let parent: Node;

beforeEach(() => {
  editor = new StandInEditor({ "db://assets/chest": MODEL, "db://assets/gold.mtl": "gold" });
  setEditor(editor);
  parent = new Node("parent");
  for (const name of ["a", "b", "c"]) parent.addChild(new Node(name));
});
afterEach(() => setEditor(null));

test("a node is made, moved, given a component and saved as a prefab", async () => {
  const node = await EditorUtils.createNode(parent, "plate", { scale: [2, 2, 2], pos: [1, 2, 3] });
  expect([parent.children[3], node.position, node.scaleX]).toEqual([node, { x: 1, y: 2, z: 3 }, 2]);
  const rect = await EditorUtils.createComponent(node, GraphRect);
  await EditorUtils.setComProperty(rect!, "Number", { width: 30, height: 40 });
  expect([node.width, node.height]).toEqual([30, 40]);
  await EditorUtils.savePrefab(node, "plate");
  expect(parent.children.map(({ name }) => name)).toEqual(["a", "b", "c"]);

  const uuid = editor.uuidOf(node);
  expect(editor.requests.map(([, message, first]) => [message, (first as { path?: string }).path ?? first])).toEqual([
    ["create-node", { name: "plate", parent: editor.uuidOf(parent), keepWorldTransform: true }],
    ["set-property", "position"],
    ["set-property", "scale"],
    ["create-component", { uuid, component: "GraphRect" }],
    ["set-property", "__comps__.1.width"],
    ["set-property", "__comps__.1.height"],
    ["create-prefab", uuid],
    ["remove-node", { uuid }],
  ]);
});

test("assets are found by their addresses", async () => {
  const [node] = parent.children;
  node.addComponent(GraphRect);
  expect(await EditorUtils.getUUID("db://assets/chest")).toBe("model");
  expect(await EditorUtils.getUUID("db://assets/chest", true)).toBe("lid");
  expect(await EditorUtils.createAsset("a.json", "{}")).toBe("uuid of db://assets/a.json");
  await EditorUtils.setMesh(node, "db://assets/chest", "box");
  await EditorUtils.setMaterial(node, "gold", 2);
  const written = editor.requests.filter(([, message]) => message === "set-property").map(([, , property]) => property);
  expect(written).toMatchObject([
    { path: "__comps__.0.mesh", dump: { type: "engine.Mesh", value: { uuid: "box" } } },
    { path: "__comps__.0.sharedMaterials.2", dump: { type: "engine.Material", value: { uuid: "gold" } } },
  ]);

  const complain = vi.spyOn(console, "error").mockReturnValue();
  await EditorUtils.setMesh(node, "db://assets/chest", "key");
  expect(complain).toHaveBeenCalledWith("找不到这个mesh: ", "db://assets/chest", "key");
  complain.mockRestore();
});

test("without an editor every operation fails", async () => {
  setEditor(null);
  await expect(EditorUtils.setName(parent, "x")).rejects.toThrow("authoring editor");
  await expect(EditorUtils.createNode(parent, "x", {})).rejects.toThrow("authoring editor");
});
