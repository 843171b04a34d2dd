import { expect, test } from "vitest";
import { Vec3 } from "../../math";
import { type Shape, shapeFromBytes, shapes, shapeToBytes } from "..";

/** Only correct for a closed shape whose triangles all face outwards. */
function volume(shape: Shape): number {
  const positions = shape.moved(0.3, 0.7, 1.1).values("position");
  const corners = Array.from(shape.indices, (corner) => new Vec3(...positions.subarray(corner * 3, corner * 3 + 3)));
  let sum = 0;
  for (let at = 0; at < corners.length; at += 3) sum += corners[at].cross(corners[at + 1]).dot(corners[at + 2]) / 6;
  return sum;
}

test.each<[string, Shape]>([
  ["box", shapes.box(1, 2, 3)],
  ["ball, along its seam", shapes.ball(1)],
  ["ring", shapes.ring(1, 0.3)],
  ["mirrored and fused", shapes.fuse([shapes.ball(1).scaled(-1, 1, 1).painted("#f00"), shapes.box().creased(30)])],
])("both halves of a cut %s are closed", (_, shape) => {
  expect(volume(shape)).toBeGreaterThan(1);
  for (const side of [1, -1]) {
    expect(volume(shape.cut({ normal: [side, 0, 0] }, "#fff"))).toBeCloseTo(volume(shape) / 2, 2);
    expect(volume(shape.cut({ normal: [side, side, 0] }, "#fff"))).toBeCloseTo(volume(shape) / 2, 1);
  }
});

test("a baked shape comes back with its own attributes, and a cut-off file is refused", () => {
  const shape = shapes.ball(2, 9).with("stone", 1, ({ position }) => [position.y * 3]);
  const { buffer } = shapeToBytes(shape) as Uint8Array<ArrayBuffer>;
  const read = shapeFromBytes(buffer);
  expect(read.indices).toEqual(shape.indices);
  for (const name of ["position", "normal", "uv", "stone"])
    expect([...read.values(name)]).toEqual([...shape.values(name)].map((value) => expect.closeTo(value, 3)));
  expect(() => shapeFromBytes(buffer.slice(0, -8))).toThrow();
});
