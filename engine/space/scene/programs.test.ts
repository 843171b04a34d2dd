import type { Camera, Material, Scene, WebGLRenderer } from "three";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { loop } from "../../time";
import { Programs } from "./programs";
import { Scene3D } from "./scene";

let isLinked = false;
const material = {} as Material;
const renderer = {
  debug: {},
  extensions: { has: () => true },
  compile: () => new Set([material]),
  properties: { get: () => ({ currentProgram: { isReady: () => isLinked } }) },
} as unknown as WebGLRenderer;

let scene: Scene3D;
let canDraw: () => boolean;

beforeEach(() => {
  isLinked = false;
  scene = new Scene3D();
  const programs = new Programs(renderer);
  canDraw = () => programs.canDraw(scene, {} as Scene, {} as Camera);
});

afterEach(() => vi.restoreAllMocks());

test.each([
  ["its shaders are linked", 0.1, true],
  ["the compiler has taken 5 seconds", 5.1, false],
])("a new scene is frozen and isn't drawn until %s", async (_, seconds, isReady) => {
  vi.spyOn(loop, "isRunning", "get").mockReturnValue(true);
  expect([canDraw(), canDraw(), scene.isFrozen]).toEqual([false, false, true]);
  await loop.step(seconds);
  isLinked = isReady;
  expect([canDraw(), scene.isFrozen]).toEqual([true, false]);
  isLinked = false;
  expect(canDraw()).toBe(true);
});

test("simulated time doesn't wait for the compiler", () => {
  expect([canDraw(), scene.isFrozen]).toEqual([true, false]);
});
