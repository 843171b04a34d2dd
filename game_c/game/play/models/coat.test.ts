/*
 * Checks that strokes remove the chalk where they should and nowhere else, and that their progress
 * and leftovers are measured correctly. The tests use baked carvings or simple shapes, rub them
 * through `Coat`, and then look at single corners, at the counted share or at what `Remains`
 * finds.
 */
import { readdirSync, readFileSync } from "node:fs";
import { expect, test } from "vitest";
import { Vec3 } from "#engine/math";
import { type Shape, shapeFromBytes, shapes } from "#engine/space";
import { WORK_NAMES } from "../../../assets/main/models/paths";
import { chalked } from "../../../assets/main/models/works/chalk-coat";
import { foremost } from "../../../assets/main/models/works/coverage";
import { Coat } from "./coat";
import { Remains } from "./remains";
import { RubbedShare } from "./rubbed-share";

const BAKED = new URL("../../../assets/main/baked/", import.meta.url);

function carving(name: string): Shape {
  // The "@" ends the name, so a carving whose name merely begins with this one isn't picked.
  const file = readdirSync(BAKED).find((each) => each.startsWith(`d3.shapes.${name}@`))!;
  // Copying into a new Uint8Array gives a buffer that holds just this file, since a Node Buffer
  // may be a view into a larger shared one.
  return chalked(shapeFromBytes(new Uint8Array(readFileSync(new URL(file, BAKED))).buffer));
}

function cornersOf(shape: Shape) {
  const [positions, normals] = [shape.values("position"), shape.values("normal")];
  const read = ([x, y, z]: Float32Array) => new Vec3(x, y, z);
  return Array.from({ length: shape.cornerCount }, (_, corner) => ({
    corner,
    position: read(positions.subarray(corner * 3)),
    normal: read(normals.subarray(corner * 3)),
  }));
}

test.each(WORK_NAMES)("a stroke leaves no splinters where parts of the texture of %s meet", (name) => {
  const shape = carving(name);
  const corners = cornersOf(shape);
  const toFelt = new Vec3(0, 0, -1);
  // Every 40th corner is enough of a sample, as each stroke visits all corners of the shape.
  for (const rubbed of foremost(shape, Math.PI).filter((_, nth) => nth % 40 === 0)) {
    // A new Coat refills the shape's distances with UNTOUCHED, so each stroke starts from full
    // chalk. The positions don't change, which lets `corners` be reused.
    const coat = new Coat(shape);
    const at = corners[rubbed].position;
    coat.rub(at, toFelt);
    const left = corners.filter(
      ({ corner, position, normal }) =>
        position.distanceTo(at) < 0.3 && normal.dot(toFelt) > 0 && coat.isChalky(corner),
    );
    expect(left).toEqual([]);
  }
});

test("a stroke doesn't polish the other side of a thin part", () => {
  const blade = chalked(shapes.box(1, 1, 0.05));
  const coat = new Coat(blade);
  // The opposite corner is only 0.05 away, but it faces backwards, so `rub` adds 0.8 × (1 − 0.25)
  // = 0.6. The resulting 0.65 leaves it chalky.
  coat.rub(new Vec3(0.5, 0.5, 0.025), new Vec3(0, 0, 1));
  const near = cornersOf(blade).filter(({ position: { x, y } }) => x > 0 && y > 0);
  const facing = (z: number) => near.filter(({ normal }) => normal.z === z).map(({ corner }) => coat.isChalky(corner));
  expect([facing(1), facing(-1)]).toEqual([[false], [true]]);
});

test("a stroke counts each pixel of its square once, clipped to the picture", () => {
  const share = new RubbedShare(0.5);
  share.add(0.5, 0.5);
  // This stroke adds nothing to the count. The later one at (0, 0) adds 900, a quarter of 3600,
  // because the rest of its square is clipped.
  share.add(1.5, -0.5);
  expect(share.progress).toBe(3600 / 32768);
  share.add(0, 0);
  expect(share.progress).toBe(4500 / 32768);
});

test("what strokes have missed is found near the felt, and turned towards it", () => {
  const ball = chalked(shapes.ball(1, 24));
  const [coat, share] = [new Coat(ball), new RubbedShare(1)];
  const places = ball.values("uv");
  for (const { corner, position, normal } of cornersOf(ball)) {
    // Leaves the side towards positive x unrubbed. Coat and share must receive the same strokes,
    // since `Remains` is given both.
    if (position.x >= -0.1) continue;
    coat.rub(position, normal);
    share.add(places[corner * 2], places[corner * 2 + 1]);
  }
  const remains = new Remains(ball, coat, share);
  for (let side = 0; side < 12; side++) remains.examine();
  expect(remains.bestTurn(0, new Vec3(0, 0, 1))).toBeCloseTo(270);
  expect(remains.bestTurn(0, new Vec3(1, 0, 0))).toBeCloseTo(330);
  const polished = new Vec3(-1, 0, 0);
  // The point lies on the rubbed side: a limit of 1 finds no chalk, while 2 reaches the part that
  // was skipped.
  expect([remains.nearestMissed(polished, 1), remains.nearestMissed(polished, 2)]).toEqual([null, expect.anything()]);
});
