/*
 * Tests the trail components through the vertices and indices that they write into the shared
 * mesh. `run` starts a scene with a manager, `trailIn` adds a moving node with a trail, and
 * `loop.step` lets time pass between the checks. Trails find their manager through a static field,
 * so the tests destroy the scenes that have one.
 */
import { expect, test, vi } from "vitest";
import { group, holder, Material, Scene3D } from "#engine/space";
import { loop } from "#engine/time";
import { TrailManager } from "./trail-manager";
import { TrailRender } from "./trail-render";

const gold = () => new Material({ name: "gold", kind: "unlit" });

function run(settings: Partial<TrailManager> = {}): Scene3D {
  const scene = new Scene3D({}, holder("trails", TrailManager, settings));
  scene.running = true;
  return scene;
}

function trailIn(scene: Scene3D, settings: Partial<TrailRender> = {}) {
  return scene.addChild(group("mover")).addComponent(TrailRender, { material: gold(), ...settings });
}

/** The x coordinate of each row's left vertex. */
function rows(slot: number, length = 10): number[] {
  // The mesh for this name exists already, so the sizes of 0 are ignored. The call reserves one
  // more slot but leaves those of the trails alone.
  const { vertxBuffer } = TrailManager.instance!.createModel(0, 0, gold());
  return Array.from({ length }, (_, row) => Number(vertxBuffer[5 * 2 * (slot * length + row)].toFixed(4)));
}

test("trails of one material name share a mesh, each in its slot", () => {
  const scene = run();
  const trails = [0, 1, 2, 3].map(() => trailIn(scene));
  const { vertxBuffer, indexBuffer, faceCount } = TrailManager.instance!.createModel(10, 2, gold());
  // 500 slots of 10 rows with 2 vertices make 10,000 vertices of 5 numbers. Each slot has 9 * 2 =
  // 18 faces, which makes 9000 faces with 3 indices each.
  expect([vertxBuffer.length, indexBuffer.length, faceCount]).toEqual([50_000, 27_000, 9000]);
  // The fourth trail has slot 3: its indices start at 3 * 54 = 162 and its vertices at 3 * 20 =
  // 60.
  expect([...indexBuffer.subarray(162, 168)]).toEqual([60, 62, 61, 62, 63, 61]);
  expect([indexBuffer[215], indexBuffer[216]]).toEqual([77, 0]);
  expect([...vertxBuffer.subarray(5 * 79, 5 * 81)]).toEqual([expect.closeTo(0.1), 0, 0, 1, 1, 0, 0, 0, 0, 0]);
  expect(trails.length).toBe(4);
  scene.destroy();
});

test("the ribbon lags behind its node, shrinks when that rests, and begins anew where it is played", async () => {
  const scene = run();
  const trail = trailIn(scene, { length: 3, lerpSpeed: 30 });
  await loop.step(1 / 60);
  trail.node.x = 8.1;
  await loop.step(1 / 60);
  // The left vertex is 0.1 beside the node, and the share is 30 / 60 = 0.5. Row 1 goes halfway
  // from -0.1 to 8, and row 2 halfway from -0.1 to the new 3.95.
  expect(rows(0, 3)).toEqual([8, 3.95, 1.925]);
  await loop.step(1);
  expect(rows(0, 3)).toEqual([8, 8, 8]);
  trail.enabled = false;
  trail.node.x = 50.1;
  await loop.step(0.1);
  expect(rows(0, 3)).toEqual([8, 8, 8]);
  // Playing again gathers the rows at the node, so no ribbon stretches from 8 to 50.
  trail.enabled = true;
  expect(rows(0, 3)).toEqual([50, 50, 50]);
  scene.destroy();
});

test("without a material, a manager or a slot a trail does no harm", async () => {
  const warn = vi.spyOn(console, "warn").mockReturnValue();
  const scene = run({ maxTrailCount: 40_000 });
  const trail = trailIn(scene, { material: null });
  expect(warn).toHaveBeenLastCalledWith("material is null");
  trail.material = gold();
  trail.play();
  expect(warn).toHaveBeenLastCalledWith('Only 3276 trails of "gold" fit into its mesh');
  scene.destroy();

  // The only slot fills 10 * 2 * 5 = 100 numbers. The second trail would start at index 100, and a
  // typed array ignores writes beyond its end, so the first trail's rows stay at -0.1.
  const few = run({ maxTrailCount: 1 });
  for (const x of [0, 7]) trailIn(few).node.x = x;
  await loop.step(0.1);
  expect(TrailManager.instance!.createModel(10, 2, gold()).vertxBuffer.length).toBe(100);
  expect(rows(0)).toEqual(Array(10).fill(-0.1));

  // The new scene starts before the old one is destroyed, which must not clear the reference to
  // the new manager.
  const next = run();
  few.destroy();
  await loop.step(0.1);
  expect(TrailManager.instance?.node.parent).toBe(next);
  next.destroy();
  await loop.step(0.1);
  const bare = new Scene3D();
  bare.running = true;
  trailIn(bare);
  expect(warn).toHaveBeenLastCalledWith("A trail needs a TrailManager in its scene");
  warn.mockRestore();
});
