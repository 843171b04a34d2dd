import { expect, it } from "vitest";
import { type Point3, Quat } from "../math";
import { Box, Node } from ".";

const near = ({ x, y, z = 0 }: Point3) => [x, y, z].map((value) => Math.round(value * 1e6) / 1e6 + 0);

it("turns about Z first, then X, then Y", () => {
  expect(near(Quat.fromEuler({ x: 90, y: 90, z: 90 }).rotate({ x: 1, y: 2, z: 3 }))).toEqual([1, -3, 2]);
});

it.each([
  [10, 20, 30],
  [-80, 170, -120],
  [90, 40, 0],
  [0, 0, 180],
])("reads the angles %i %i %i back from a rotation", (x, y, z) => {
  const read = Quat.fromEuler({ x, y, z }).toEuler();
  expect([read.x, read.y, read.z].map((angle) => Math.round(angle) + 0)).toEqual([x, y, z]);
});

it("keeps the world pose and the mirrored axis through a change of parent, far from the origin", () => {
  const far = Object.assign(new Node(), { position: { x: -810000, y: -110000 }, angle: 30, scale: { x: 2, y: 2 } });
  const node = far.addChild(Object.assign(new Node(), { x: 5, angle: 15, scaleY: -1 }));
  const corner = node.toWorld({ x: 3, y: 4 });
  node.reparent(Object.assign(new Node(), { x: 100, angle: -70 }));
  expect(near(node.toWorld({ x: 3, y: 4 }))).toEqual(near(corner));
  expect([near(node.scale), near(node.euler), node.isFlat]).toEqual([[2, -2, 1], [0, 0, 115], true]);
});

class Plain extends Box<Plain> {}

it("measures boxes from the top left, whatever the pivots, and lets them follow their parent", () => {
  const [parent, child] = [new Plain(), new Plain()];
  parent.setSize(200, 100);
  child.setSize(20, 10);
  child.setPosition(30, 40);
  parent.addChild(child).follow = { y: 1, w: 0.5 };
  parent.setPivot(0.5, 0.5);
  child.setPivot(1, 1);
  parent.setSize(300, 150);
  expect([near(child.toWorld({ x: 0, y: 0 })), child.width]).toEqual([[30, -90, 0], 70]);
  child.rotation = 90;
  expect(near(child.toBox({ x: 70, y: 0 }, parent))).toEqual([110, 100, 0]);
});
