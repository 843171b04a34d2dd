/*
 * Tests the components that tie one node to another or change its shape, along with the scheduler
 * and the point conversion. Each test builds plain nodes with `put`, steps the loop by whole
 * frames and compares positions in the world. Much of it is about timing: which changes show at
 * once, and which need a frame or two.
 */
import { beforeEach, expect, test } from "vitest";
import { Frame, Sprite, type Texture } from "#engine/draw";
import { type Point3, Vec3 } from "#engine/math";
import { Node, Scene, scenes } from "#engine/node";
import { loop } from "#engine/time";
import { Vq } from "../../framework";
import { ComLength } from "./com-length";
import { noRotation } from "./no-rotation";
import NodeScheduler from "./node-scheduler";
import { RemoteParent } from "./remote-parent";
import { Skew } from "./skew";
import { SyncMatrixCmp } from "./sync-matrix";
import { SyncPositionCmp } from "./sync-position";
import { UniformScaleCmp } from "./uniform-scale";
import { YSort } from "./y-sort";
import "./transform-ext";

const TICK = 1 / 60;

beforeEach(() => scenes.run(new Scene()));

interface Setting {
  at?: [x: number, y: number];
  angle?: number;
  scale?: [x: number, y: number];
}

/**
 * The default parent is looked up at each call, so it is the fresh scene of the current test. The
 * angle is assigned through the node's setter.
 */
function put({ at = [0, 0], angle = 0, scale = [1, 1] }: Setting = {}, parent: Node = scenes.current): Node {
  const node = parent.addChild(new Node());
  node.setPosition(...at);
  node.setScale(...scale);
  return Object.assign(node, { angle });
}

/**
 * Adding 0 turns -0 into 0, which `toEqual` would otherwise treat as different.
 */
const rounded = (...points: Point3[]) =>
  points.flatMap(({ x, y, z = 0 }) => [x, y, z].map((part) => Math.round(part * 1e4) / 1e4 + 0));
/** The world positions of the node's corner (1, 1) and of its anchor. */
const poseOf = (node: Node) => rounded(node.toWorld({ x: 1, y: 1 }), node.worldPosition);

test("a remote child keeps its offset and turns with its target, and ends with it", async () => {
  const target = put({ at: [10, 0], scale: [2, 2] });
  const children = [true, false].map((isBound) => {
    // The parent is turned by 30 degrees, so that local and world values differ and a mix-up would
    // show.
    const node = put({ at: [13, 4], angle: 10 }, put({ angle: 30 }));
    const [world, remote] = [node.worldPosition, node.addComponent(RemoteParent)];
    remote.sync(target, isBound, isBound, isBound);
    return { node, world };
  });
  target.setPosition(110, 0);
  target.angle = 90;
  target.setScale(4, 4);
  await loop.step(TICK);
  const [{ node, world }, unbound] = children;
  // The target moved by 100, and the child moves by just that. Its offset is neither turned nor
  // stretched with the target.
  expect(rounded(node.worldPosition)).toEqual(rounded(world.plus({ x: 100, y: 0 })));
  // The world angle is 30 + 10 from the start plus the target's 90. The scale doubles, as the
  // target's went from 2 to 4.
  expect([node.worldRotation.toEuler().z, node.worldScale.x]).toEqual([expect.closeTo(130), expect.closeTo(2)]);
  // With all three flags off the child stays where it was, yet it still ends with the target
  // below.
  expect(rounded(unbound.node.worldPosition)).toEqual(rounded(unbound.world));
  target.destroy();
  await loop.step(TICK);
  expect(children.map((child) => child.node.isValid)).toEqual([false, false]);

  // Without a target the component removes its node in the first frame.
  const forgotten = put();
  forgotten.addComponent(RemoteParent);
  await loop.step(TICK);
  expect(forgotten.isValid).toBe(false);
});

test.each<[string, boolean, boolean, Setting]>([
  ["all of it", true, true, { at: [5, 6], angle: 90, scale: [-2, 3] }],
  ["no rotation", false, true, { at: [5, 6], angle: 20, scale: [-2, 3] }],
  ["no scale", true, false, { at: [5, 6], angle: 90 }],
])("a node takes over its target's matrix: %s", async (_, syncR, syncS, expected) => {
  const target = put({ at: [5, 6], angle: 90, scale: [-2, 3] });
  // The parent is shifted, and mirrored in the first case, so copying the target's local values
  // would give a wrong pose.
  const node = put({ angle: 20 }, put({ at: [1, 1], scale: [syncR && syncS ? -1 : 1, 1] }));
  const sync = SyncMatrixCmp.AddSync(node, put());
  // A second call on the same node returns the existing component and gives it the new target.
  expect(SyncMatrixCmp.AddSync(node, target, syncR, syncS)).toBe(sync);
  await loop.step(TICK);
  // Nothing has moved after one frame; the matrix is taken over in the second.
  expect(node.x).toBe(0);
  await loop.step(TICK);
  // The corner reveals turn and scale. In the first case (1, 1) is scaled to (-2, 3), turned to
  // (-3, -2) and moved to (2, 4).
  expect(poseOf(node)).toEqual(poseOf(put(expected)));
  sync.unbind();
  target.x = 50;
  await loop.step(2 * TICK);
  expect(node.worldPosition.x).toBeCloseTo(5);
});

test("a node stands beside its target until that is gone, and rests while it is disabled", async () => {
  const target = put({ at: [5, 6] });
  const node = put();
  const sync = SyncPositionCmp.AddSync(node, target, { x: 1, y: 2 });
  await loop.step(2 * TICK);
  expect(rounded(node.position)).toEqual([6, 8, 0]);
  // The new offset replaces the old one: 6 - 1 gives 5, where adding both would give 7.
  sync.fixOffset(0, -1, 3);
  await loop.step(TICK);
  expect(rounded(node.position)).toEqual([5, 5, 3]);
  sync.enabled = false;
  target.x = 50;
  await loop.step(TICK);
  expect(node.x).toBe(5);
  sync.enabled = true;
  // Enabling places the node immediately, without waiting for a frame.
  expect(node.x).toBe(50);
  target.destroy();
  await loop.step(TICK);
  // Unlike a remote child, this node outlives its target and keeps its last place.
  expect([node.isValid, node.x]).toEqual([true, 50]);
});

test.each<[string, Partial<noRotation>, Point3, Point3]>([
  ["none at all", {}, { x: 10, y: 20, z: 30 }, { x: 0, y: 0 }],
  ["the turn about the up axis", { limitY: true }, { x: 0, y: 70 }, { x: 0, y: 0 }],
  ["not the tilt", { limitY: true }, { x: 40, y: 0 }, { x: 40, y: 0 }],
])("rotation that is taken away: %s", async (_, settings, euler, left) => {
  // In the first case the parent's 45 degrees must vanish too, because the rotation is measured in
  // the world.
  const node = put({}, put({ angle: settings.limitY ? 0 : 45 }));
  node.euler = euler;
  node.addComponent(noRotation, settings);
  await loop.step(TICK);
  expect(rounded(node.worldRotation.toEuler())).toEqual(rounded(left));
});

test.each([
  [0, 0, 1],
  [30, 41.2224, 1.32951],
  [45, 51.8273, 1.61803],
  [-45, 51.8273, 1.61803],
])("a slant of %s degrees", (degrees, turn, scale) => {
  const node = put();
  node.addComponent(Skew).skew = degrees;
  // Slants of 45 and -45 degrees share `eulerX` and `scaleZ`, so the direction lies in the sign of
  // `eulerY` alone.
  expect([node.eulerX, Math.abs(node.eulerY), node.scaleZ]).toEqual(
    [turn, turn, scale].map((n) => expect.closeTo(n, 4)),
  );
  const slope = Math.tan((degrees * Math.PI) / 180);
  const [across, up] = [node.toWorld({ x: 1, y: 0 }), node.toWorld({ x: 0, y: 1 })];
  // The slant is made of turns in space, so the depth is dropped to compare what is seen from the
  // front. At 45 degrees (0, 1) lands on (1, 1), while (1, 0) stays in place.
  expect(rounded({ ...across, z: 0 }, { ...up, z: 0 })).toEqual(rounded({ x: 1, y: 0 }, { x: slope, y: 1 }));
});

test("lengths and widths", () => {
  const scalarTarget = put({ scale: [1, 3] });
  put().addComponent(ComLength, { baseLength: 40, scalarTarget }).setLength(100);
  // 100 / 40 gives 2.5 along the length, and the thickness of 3 is left alone.
  expect([scalarTarget.scaleX, scalarTarget.scaleY]).toEqual([2.5, 3]);

  Vq.viewportSize = { width: 750, height: 1334 };
  const node = put();
  node.addComponent(Sprite, { frame: new Frame({ width: 250, height: 100, isValid: true } as Texture) });
  node.addComponent(UniformScaleCmp);
  // The width decides: 750 / 250 = 3 on all axes. The height would have given 13.34.
  expect(node.scale).toEqual({ x: 3, y: 3, z: 3 });
});

test("children lower on the screen are drawn later", async () => {
  const layer = put();
  const [a, b, c] = [3, 0, 3].map((y) => put({ at: [0, y] }, layer));
  layer.addComponent(YSort);
  await loop.step(TICK);
  const order = () => layer.children.map((child) => [a, b, c].indexOf(child));
  // `b` is the lowest from the start but keeps its place after the first frame, and also after a
  // move of 0.01. The move to 2 is what brings it to the end.
  expect(order()).toEqual([0, 1, 2]);
  b.y = 0.01;
  await loop.step(TICK);
  expect(order()).toEqual([0, 1, 2]);
  b.y = 2;
  await loop.step(TICK);
  // `a` and `c` have the same height and keep their order.
  expect(order()).toEqual([0, 2, 1]);
  put({ at: [0, 9] }, layer);
  await loop.step(TICK);
  // A new child also causes sorting. It isn't in the list, hence the -1, and being the highest it
  // comes first.
  expect(order()).toEqual([-1, 0, 2, 1]);
});

test("a scheduler calls back with the time that has gathered, and what it cancels never completes", async () => {
  const node = put();
  const [scheduler, other] = [NodeScheduler.create(node), NodeScheduler.create(node)];
  const [seen, done]: [number[], string[]] = [[], []];
  const watch = (name: string, wait: Promise<void>) => void wait.then(() => done.push(name));
  // `push` returns the new length, so the third call returns true and ends the updates.
  watch(
    "update",
    scheduler.update((seconds) => seen.push(Math.round(seconds * 60)) === 3, 2.5 * TICK),
  );
  watch(
    "at once",
    scheduler.update(() => true),
  );
  watch("delay", scheduler.delay(3 * TICK));
  watch("cancelled", other.delay(TICK));
  watch("next", scheduler.nextFrame());
  other.cancel();
  // Promise callbacks run after the current code, so even the update that ended in its first call
  // isn't listed yet.
  expect(done).toEqual([]);
  await loop.step(10 * TICK);
  // The first call comes at once with no time gathered. After that, 2.5 frames are reached in the
  // third frame, and the callback gets the full 3 that have passed, not the interval.
  expect(seen).toEqual([0, 3, 3]);
  // They complete at once, after one frame, after three and after six. Cancelling `other` leaves
  // the first scheduler running although both belong to the same node.
  expect(done).toEqual(["at once", "next", "delay", "update"]);
});

test("a point of one node in another", () => {
  const parent = put({ at: [100, 0], scale: [2, 2] });
  const child = put({ at: [7, 8], angle: 90 }, parent);
  // Without a point the child's own origin is used.
  expect(rounded(child.getRelativePos(parent))).toEqual([7, 8, 0]);
  const out = new Vec3();
  expect(child.getRelativePos(scenes.current, { x: 1, y: 0 }, out)).toBe(out);
  // (1, 0) turns to (0, 1), which is (7, 9) in the parent. Doubled and moved by 100 this becomes
  // (114, 18).
  expect(rounded(out)).toEqual([114, 18, 0]);
});
