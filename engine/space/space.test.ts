/*
 * Exercises the 3D layer from outside: poses, camera projection, ray and box queries, and the
 * lifetime of scripts, particles, textures and models. The tests build small node trees and read
 * the results back in world or screen coordinates. Where scripts have to run, `show` attaches a
 * view to the current scene, and `loop.step` then advances time by hand. The loop, the current
 * scene and the counters of `Shared` and `Node` outlive a single test, so the leak check compares
 * with counts taken at its own start.
 */
import { describe, expect, test } from "vitest";
import { assets } from "../assets";
import { type Point3, Vec3 } from "../math";
import { Component, clone, Node, scenes } from "../node";
import { loop } from "../time";
import {
  BoxCollider,
  Camera3D,
  Fall,
  group,
  holder,
  Instances,
  MATERIAL,
  Material,
  Mesh,
  MeshCollider,
  MODEL,
  mesh,
  overlapping,
  Particles,
  raycast,
  Scene3D,
  type Setting,
  Shared,
  SpaceView,
  shapes,
  Texture3D,
} from ".";
import { Pose } from "./pose";

const expectNear = (actual: Point3, expected: Point3) =>
  expect(Vec3.from(actual).distanceTo(expected)).toBeLessThan(1e-6);
/**
 * The world matrix is stored by columns, so elements 12 to 14 are its translation: the point where
 * the node's origin is drawn.
 */
const drawnAt = (node: Node) => new Vec3(...Pose.of(node).world.elements.slice(12, 15));
/**
 * The ray starts at height 5 and points straight down, so a hit at height y has the distance 5 -
 * y.
 */
const down = (x: number) => ({ origin: { x, y: 5 }, direction: { x: 0, y: -1 } });

describe("poses", () => {
  test("Z turns first, then X, then Y: a key that points ahead turns about its own length", () => {
    const [tip, bit] = [group("tip", [], { at: [0, 1, 0] }), group("bit", [], { at: [1, 0, 0] })];
    // Z takes `bit` from (1, 0, 0) to (0, -1, 0), which lies on the Y axis and stays there. `tip`
    // goes to (1, 0, 0), and then Y takes it to (0, 0, 1).
    const key = group("key", [tip, bit], { turn: [0, -90, -90] });
    expectNear(drawnAt(bit), { x: 0, y: -1, z: 0 });
    // After the turn about Z, `tip` lies on the X axis, so this turn leaves it alone and only
    // swings `bit` around it. With another order of turns, `tip` would move too.
    key.eulerX = 90;
    for (const where of [drawnAt, (node: Node) => node.worldPosition]) {
      expectNear(where(tip), { x: 0, y: 0, z: 1 });
      expectNear(where(bit), { x: 1, y: 0, z: 0 });
    }
  });

  test("a change of parent keeps the local values, and the picture follows", () => {
    const piece = group("piece", [], { at: [1, 0, 0], turn: [0, -120, 0] });
    const [from, to] = [group("from", [piece], { at: [0, 5, 0] }), group("to", [], { scale: 2 })];
    expectNear(drawnAt(piece), { x: 1, y: 5 });
    // The node leaves its old parent without an explicit removal. Its local x stays 1, so the
    // scale of 2 draws it at x = 2, and without a parent it is drawn at 1.
    to.addChild(piece);
    expect([piece.x, piece.eulerY, from.children.length]).toEqual([1, -120, 0]);
    expectNear(drawnAt(piece), { x: 2, y: 0 });
    piece.removeFromParent();
    expectNear(drawnAt(piece), { x: 1, y: 0 });
  });

  test.each([false, true])("a shifted lens (parallel: %s) sees a ray's points where the ray began", (parallel) => {
    const lens = { focal: 900, shiftX: 0.2, shiftY: -0.25, parallel };
    const camera = holder("eye", Camera3D, lens, { at: [-2, 3, -9], turn: [0, 180, 0] }).getComponent(Camera3D)!;
    const view = { width: 750, height: 1624 };
    const { origin, direction } = camera.rayThrough({ x: 100, y: 300 }, view);
    // Each point on the ray must project to the pixel where it began, so the 7 is arbitrary.
    const point = origin.plus(direction.times(7));
    expectNear(camera.project(point, view), { x: 100, y: 300 });
    const native = camera.present(view);
    // The renderer's camera must agree with `project`. Its result runs from -1 to 1 with y
    // upwards, so half the view, 375 by 812, scales it back and y is flipped.
    const drawn = native.position.clone().copy(point).project(native);
    expectNear({ x: (drawn.x + 1) * 375, y: (1 - drawn.y) * 812 }, { x: 100, y: 300 });
  });
});

describe("contact", () => {
  test("a ray hits the nearest active collider at its current position", () => {
    // The scale doubles the radius to 1, so the ray from height 5 meets the top after about 4. The
    // check allows 0.05, because a mesh only approximates a ball.
    const ball = mesh("ball", shapes.ball(0.5, 40), new Material(), { scale: 2 }).addComponent(MeshCollider).node;
    const carrier = group("carrier", [ball]);
    const floor = holder("floor", BoxCollider, { size: new Vec3(20, 1, 20) }, { at: [0, -3, 0] });
    const scene = new Scene3D({}, floor, carrier);
    expect(raycast(scene, down(0.01))?.distance).toBeCloseTo(4, 1);
    // Only the parent moves, and no frame passes before the next ray, so the query can't rely on
    // poses from the last frame. The ray now reaches the floor, whose top is at -3 + 0.5 = -2.5.
    carrier.x = 3;
    expect(raycast(scene, down(0.01))).toMatchObject({ node: floor, point: { y: -2.5 } });
    expect(raycast(scene, down(3.2))?.node).toBe(ball);
    carrier.active = false;
    expect(raycast(scene, down(3.2))?.node).toBe(floor);
    expect(raycast(scene, down(11))).toBeNull();
  });

  // Touching faces don't count as a meeting. The turned corner reaches 0.707, and 0.707 + 0.5 is
  // more than 1.2. At (0.9, 0.9) the centres are 1.273 apart along the diagonal, more than the
  // 1.207 that both boxes cover there. For "edge across edge", no face normal separates the boxes,
  // only the cross product of two edges, so a test of the faces alone would fail.
  test.each<[string, Setting, boolean]>([
    ["pushed in", { at: [0.99, 0, 0] }, true],
    ["face to face", { at: [1, 0, 0] }, false],
    ["wholly inside", { scale: 0.1 }, true],
    ["a turned corner reaches", { at: [1.2, 0, 0], turn: [0, 0, 45] }, true],
    ["only the upright boxes around them meet", { at: [0.9, 0.9, 0], turn: [0, 0, 45] }, false],
    ["edge across edge", { at: [0.56, 0.56, 0], lookAt: [1.56, -0.44, 1], scale: [0.05, 0.05, 4] }, false],
    ["a flat one, inside", { scale: [0.5, 0, 0.5] }, true],
    ["inactive", { active: false }, false],
  ])("boxes: %s", (_, setting, meets) => {
    const other = holder("other", BoxCollider, {}, setting);
    expect(overlapping(holder("one", BoxCollider), group("all", [other]))).toEqual(meets ? [other] : []);
  });
});

describe("life", () => {
  const show = (scene: Scene3D) => scenes.current.addChild(new Node()).addComponent(SpaceView, { scene });

  test("a clone has its own scripts and instances, which run while the view is active", async () => {
    class Spinner extends Component {
      /**
       * It ignores the time step, so the angle counts the updates: 15 means three of them.
       */
      override update(): void {
        this.node.eulerX += 5;
      }
    }
    const master = holder("head", Instances, { capacity: 2, attributes: { top: 1 } }).addComponent(Spinner).node;
    master.getComponent(Instances)!.values("top").set([1, 2]);
    const copy = clone(master);
    // Clearing the master after cloning shows that the copy has its own array and doesn't read the
    // master's.
    master.getComponent(Instances)!.values("top").fill(0);
    const view = show(new Scene3D({}, copy));
    await loop.step(0.05);
    view.node.active = false;
    await loop.step(0.05);
    expect([master.eulerX, copy.eulerX, ...copy.getComponent(Instances)!.values("top")]).toEqual([0, 15, 1, 2]);
  });

  test("falling things have the right position, and are removed in time", async () => {
    const piece = holder("piece", Fall, { gravity: 10, seconds: 2 });
    show(new Scene3D({}, piece));
    await loop.step(1);
    // This is half of 10 times 1 squared. Adding up the speed in sixty steps would give about
    // -5.08, which is outside the tolerance.
    expect(piece.y).toBeCloseTo(-5);
    await loop.step(1.05);
    expect(piece.isValid).toBe(false);
  });

  test("emitters of the same effect share one mesh, and destroying the view releases everything", async () => {
    const before = [Shared.count, Node.count];
    const effect = { look: "streak", burst: 3, rate: 60, seconds: 0.1, life: 1, size: 1 } as const;
    const material = new Material({ map: new Texture3D(2, 2) });
    const emitters = [1, 2].map(() => holder("sparks", Particles, { effect }));
    const scene = new Scene3D({}, mesh("box", shapes.box(), material), ...emitters);
    const view = show(scene);
    // The material is in use here, so the replaced map must be released and both new textures
    // retained, including the one that is only a uniform.
    material.set({ map: new Texture3D(2, 2), uniforms: { noise: new Texture3D(2, 2) } });
    Particles.play(scene);
    await loop.step(0.5);
    // Each emitter makes 3 at once and 60 * 0.1 = 6 over time. All 18 are still alive after half a
    // second, in a single `Instances`.
    expect(scene.air.getComponentsInChildren(Instances).map(({ count }) => count)).toEqual([18]);
    view.node.destroy();
    await loop.step(0.02);
    expect([Shared.count, Node.count]).toEqual(before);
  });
});

test("a model is created after its dependencies, and its clones survive its release", async () => {
  // `make` reads the material without waiting for it, so it must be listed here to exist by then.
  const needs = [{ kind: MATERIAL, address: "jade" }];
  const make = () => mesh("ring", shapes.ring(1, 0.2), assets.get(MATERIAL, "jade")!);
  const contents = [MATERIAL.at({ jade: () => new Material() }), MODEL.at({ ring: { needs, make } })];
  assets.declare({ bundles: { main: async () => ({ default: contents }) }, made: null });
  const loading = assets.load(MODEL, "ring");
  // The promise is awaited only after the step, because nothing else advances the loop in the
  // meantime.
  await loop.step(0.1);
  const master = (await loading)!;
  const copy = clone(master);
  assets.removeBundle("main");
  await loop.step(0.02);
  expect([master.isValid, copy.getComponent(Mesh)?.material]).toEqual([false, expect.any(Material)]);
});
