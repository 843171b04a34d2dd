import { beforeEach, expect, test, vi } from "vitest";
import { box } from "#engine/layout";
import { Vec2 } from "#engine/math";
import { Node, Scene, scenes } from "#engine/node";
import { loop } from "#engine/time";
import { buildItem, component, timeline, type UiComponent } from "#engine/ui";
import { Animation, positionClip } from "#engine/widgets";
import { BezierCurve } from "./bezier-curve";
import { LinearPath } from "./linear-path";
import { Polyline } from "./polyline";

beforeEach(() => scenes.run(new Scene()));

const bent = () =>
  new LinearPath([
    { x: 0, y: 0 },
    { x: 3, y: 4 },
    { x: 3, y: 10 },
  ]);

test.each([
  [-1, [0, 0]],
  [0, [0, 0]],
  [0.5, [3, 4.5]],
  [8 / 11, [3, 7]],
  [1.5, [3, 10]],
])("the point at %s of the length", (fraction, [x, y]) => {
  expect(bent().getPointAt(fraction)).toEqual({ x, y });
});

test("the caller's vector may be used again, and more points make older answers void", () => {
  const [path, out] = [bent(), new Vec2()];
  expect(path.getPointLoc({ x: 3, y: 7 })).toBeCloseTo(8 / 11);
  path.getPointAt(0.5, out);
  out.x = 99;
  expect(path.getPointAt(0.5)).toEqual({ x: 3, y: 4.5 });
  path.addPoint({ x: 3, y: 21 });
  expect(path.getPointAt(0.5)).toEqual({ x: 3, y: 10 });
});

test("a path from what moves: a curve, an animation, a transition", () => {
  const node = scenes.current.addChild(new Node());
  const ends = [0, 100].map((x) => ({ name: "", position: { x, y: 0, z: 0 }, handleMode: "Balanced" }));
  const curve = node.addComponent(BezierCurve, { _serializedData: { timestamp: 1, nodes: ends } });
  const fromCurve = LinearPath.genFromBeizier(curve, { x: 5, y: 1 });
  expect([fromCurve.points.length, fromCurve.points[1], fromCurve.getLastPoint()]).toEqual([
    51,
    { x: 7, y: 1 },
    { x: 105, y: 1 },
  ]);

  const walk = positionClip("walk", { times: [0, 0.5, 1, 1.5], values: [0, 9, 0, 1, 9, 10, 2, 9, 20, 3, 9, 30] });
  const animation = node.addComponent(Animation, { clips: [walk] });
  expect(LinearPath.genFromAnimation(animation).points).toEqual([
    { x: 0, y: 0 },
    { x: 2, y: 20 },
    { x: 3, y: 30 },
  ]);

  const slide = timeline({
    card: [
      [0, { dx: 0 }],
      [1, { dx: 10 }],
    ],
  });
  const page = buildItem(component("page", { transitions: { slide } }, [box("card", {})])) as UiComponent;
  expect(LinearPath.getPathFromUICom(page).points.map(({ x }) => x)).toEqual([0, 2, 4, 6, 8]);
});

test("steps that would never end are refused", () => {
  const complain = vi.spyOn(console, "error").mockReturnValue();
  expect(LinearPath.genFromUIPath({ length: 10, pointAt: () => new Vec2() }, undefined, 0).points).toEqual([]);
  expect(complain).toHaveBeenCalledOnce();
  complain.mockRestore();
});

test("a polyline follows its points, and keeps two", async () => {
  const line = scenes.current.addChild(new Node()).addComponent(Polyline);
  await loop.step(0.1);
  line.removePoint(0);
  expect(line.getPath().distance).toBe(100);
  line.addPoint({ x: 100, y: 50, z: 7 });
  line.removePoint(3);
  expect(line.getPath().distance).toBe(150);
  line.removePoint(0);
  expect(line.getPath().getFirstPoint()).toEqual({ x: 100, y: 0 });
});
