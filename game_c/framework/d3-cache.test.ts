import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { assets } from "#engine/assets";
import { Vec3 } from "#engine/math";
import { Component } from "#engine/node";
import { group, MATERIAL, Material, MODEL } from "#engine/space";
import { loop } from "#engine/time";
import { D3Cache } from "./d3-cache";

class Spinner extends Component {}

let d3: D3Cache;
let made: string[];
let isLineDown: boolean;

beforeEach(() => {
  [made, isLineDown] = [[], false];
  const model = (name: string) => () => {
    if (isLineDown) throw new Error("offline");
    made.push(name);
    return group(name);
  };
  const contents = [
    MODEL.at({ "saw.model": model("saw"), "stone.model": model("stone"), "work.model": model("work") }),
    MATERIAL.at({ "rock.material": () => new Material() }),
  ];
  assets.declare({ bundles: { main: async () => ({ default: contents }) }, made: null });
  d3 = new D3Cache();
  d3.init({
    sprite3d: {
      saw: { url: "saw.model", pool: true, script: [Spinner] },
      stone: { url: "stone.model" },
      work: { url: "work.model" },
    },
    material: { one: { url: "rock.material", cache: true }, other: { url: "rock.material", cache: true } },
  });
});

afterEach(() => vi.restoreAllMocks());

const load = (...names: string[]) => new Promise((complete) => d3.loadSprite3dCache(names, complete));

test("a sprite from the pool keeps its id and its scripts; others are newly created", async () => {
  await load("saw", "stone");
  const [saw, stone] = [d3.createSprite3d("saw")!, d3.createSprite3d("stone")!];
  group("scene", [saw, stone]);
  d3.clearSprite3d2id([saw.serial, stone.serial, saw.serial]);
  expect([saw.parent, saw.active, stone.isValid, d3.getSprite3dInstance(saw.serial)]).toEqual([
    null,
    false,
    false,
    null,
  ]);

  expect(d3.createSprite3d("saw")).toBe(saw);
  expect(saw.active).toBe(true);
  const second = d3.createSprite3d("saw")!;
  expect(second).not.toBe(saw);
  expect(second.getComponent(Spinner)).not.toBeNull();
  expect(d3.createSprite3d("stone")!.serial).not.toBe(stone.serial);

  d3.clearSprite3d2url("saw.model");
  expect([saw.isValid, second.isValid]).toEqual([false, false]);
});

test("staggered loads start every two frames, and loaded or unknown ones return 0 immediately", async () => {
  const [complete, progress] = [vi.fn(), vi.fn()];
  await assets.loadBundle("main");
  d3.loadSprite3dCache(["saw", "stone", "work"], complete, progress, true);
  await loop.step(3 / 60);
  expect(made).toEqual(["saw", "stone"]);
  await loop.step(2 / 60);
  expect(progress.mock.calls.flat()).toEqual([1 / 3, 2 / 3, 1]);
  d3.loadSprite3dCache(["saw", "nothing"], complete, progress);
  expect(complete.mock.calls.flat()).toEqual([1, 0]);
});

test("a failed load completes too, and can be repeated", async () => {
  const logged = vi.spyOn(console, "error").mockImplementation(() => {});
  isLineDown = true;
  await load("work");
  expect(d3.createSprite3d("work")).toBeNull();
  isLineDown = false;
  await load("work");
  expect(d3.createSprite3d("work")?.name).toBe("work");
  expect(logged).toHaveBeenCalledOnce();
});

test("a material with two names is loaded once; only created ones aren't shared", async () => {
  const progress = vi.fn();
  await new Promise((complete) => d3.loadAllMaterialCache(complete, progress));
  expect(progress.mock.calls).toEqual([[1]]);
  expect(d3.getMaterial("one")).toBe(d3.getMaterial("other"));
  expect(d3.createMaterial("one")).not.toBe(d3.getMaterial("one"));
});

test("if two nodes have the same name, the one nearer to the root is found", () => {
  const near = group("p");
  expect(d3.findChild(group("root", [group("arm", [group("p")]), near]), "p")).toBe(near);
});

test("a tween changes only the given values, linearly, and then calls its handler", async () => {
  const [sprite, handler] = [group("stone", [], { at: [1, 2, 3] }), vi.fn()];
  d3.tween(sprite, { rotationEuler: new Vec3(0, 90, 0) }, 300, handler);
  await loop.step(0.1);
  expect(sprite.eulerY).toBeCloseTo(30);
  expect(handler).not.toHaveBeenCalled();
  await loop.step(0.2);
  expect([sprite.position, sprite.eulerY, handler.mock.calls.length]).toEqual([
    new Vec3(1, 2, 3),
    expect.closeTo(90),
    1,
  ]);
});
