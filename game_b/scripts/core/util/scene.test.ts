/*
 * Checks the node lookup and geometry helpers against small node trees, and picture loading
 * against a bundle declared in memory. The picture maker is replaced by one whose "slow" result is
 * held back, so the test itself decides in which order two requests finish. The spy on
 * console.error silences the log and is shared, so the number of recorded messages depends on what
 * ran before in this file.
 */
import { expect, it, vi } from "vitest";
import { assets } from "#engine/assets";
import { Frame, PICTURE, Sprite, Texture } from "#engine/draw";
import { Node } from "#engine/node";
import {
  convertToNodeSpace,
  findComp,
  findNode,
  getAngle,
  getChildById,
  getNodeId,
  getWorldBoundingBox,
} from "./nodes";
import { loadBundleSpFr } from "./pictures";

const logged = vi.spyOn(console, "error").mockImplementation(() => {});

function tree(...names: string[]): Node {
  const root = new Node("root");
  for (const name of names) root.addChild(new Node(name));
  return root;
}

it("finds nodes by path and by the number in their name, and logs missing ones", () => {
  const root = tree("a_2", "b_2", "role");
  // Both "a_2" and "b_2" carry the id 2 and the later child wins. "role" has no "_", so its id is
  // NaN, which equals no number that is asked for.
  expect([getChildById(root, 2)?.name, getChildById(root, 3), getNodeId(root.children[2])]).toEqual([
    "b_2",
    null,
    Number.NaN,
  ]);
  expect([findNode(root, ""), findNode(root, "a_2/x"), findComp(root, "role", Sprite)]).toEqual([root, null, null]);
  // The empty path found the root itself and logged nothing. An existing node without the
  // component is logged by findComp alone, with the node's own name before the path, hence
  // "role/role".
  expect(logged.mock.calls).toEqual([["findNode fail: [root/a_2/x]"], ["findComp fail: [role/role -> Sprite]"]]);
});

it("measures distances between nodes that are moved, rotated and scaled", () => {
  const root = tree("near", "far");
  const [near, far] = root.children;
  Object.assign(root, { x: 100, scaleX: 2, scaleY: 2 });
  Object.assign(near, { x: 10, width: 20, height: 10, angle: 90 });
  far.y = 5;
  // Relative to near, far lies at (0 - 10, 5 - 0) = (-10, 5) in the root's space. Undoing near's
  // turn of 90 degrees gives (5, 10); the root's scale cancels out.
  expect(convertToNodeSpace(far, near)).toMatchObject({ x: expect.closeTo(5), y: expect.closeTo(10) });
  const gone = Object.assign(new Node(), { x: 70 });
  gone.destroy();
  expect(convertToNodeSpace(gone, near)).toEqual({ x: 0, y: 0, z: 0 });
  // The anchor is at 100 + 2 * 10 = 120 in world space, and half the unscaled width to its left is
  // 110. Neither the scale nor the angle changes the size.
  expect(getWorldBoundingBox(near)).toEqual({ x: 110, y: -5, width: 20, height: 10 });
  expect([getAngle(near, { x: 10, y: 9 }), getAngle(near, near)]).toEqual([90, null]);
});

it("shows the last requested picture, and nothing if it is missing", async () => {
  const frames = ["slow", "quick"].map((name) => new Frame(Texture.fromBytes(new Uint8Array(4), 1, 1), { name }));
  const waiting: (() => void)[] = [];
  vi.spyOn(PICTURE.maker, "make").mockImplementation((_, { path }) => {
    const frame = frames.find(({ name }) => name === path)!;
    // The slow frame arrives only when the test calls the stored function.
    return path === "slow" ? new Promise((done) => waiting.push(() => done(frame))) : frame;
  });
  vi.spyOn(PICTURE.maker, "needs").mockReturnValue([]);
  const entry = { sheet: "", rect: [0, 0, 1, 1] as [number, number, number, number], density: 1 };
  const contents = PICTURE.at({ slow: entry, quick: entry });
  assets.declare({ bundles: { icons: async () => ({ default: [contents] }) }, made: null });

  // Drops the two messages of the first test, because the list is expected to be empty below.
  logged.mockClear();
  const sprite = new Node().addComponent(Sprite);
  const shown: string[] = [];
  const ask = (name: string) => loadBundleSpFr(sprite, `icons/${name}`, () => shown.push(name));
  // Not awaited, so that this request is still open when the quick one replaces it.
  const slow = ask("slow");
  await ask("quick");
  waiting[0]();
  await slow;
  expect([sprite.frame?.name, shown]).toEqual(["quick", ["quick"]]);
  await ask("missing");
  // The bundle's list of contents already rules the path out, so nothing is loaded or logged, and
  // the callback isn't called.
  expect([sprite.frame, shown, logged.mock.calls]).toEqual([null, ["quick"], []]);
  // Deliberately not awaited: a picture that is ready must be in the sprite as soon as the call
  // returns.
  ask("quick");
  expect(sprite.frame?.name).toBe("quick");
});
