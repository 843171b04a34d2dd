/*
 * Tests the way from pictures to convex hulls, the verdicts on carvings placed on a stone, and
 * poses carried from one node to another. Pictures are drawn as plain alpha patterns and carvings
 * are mostly squares, so the expected numbers can be worked out by hand.
 */
import { describe, expect, test, vi } from "vitest";
import { Frame, Texture } from "#engine/draw";
import { Rect } from "#engine/math";
import { Node } from "#engine/node";
import { JadeRes } from "../jade/jade-res";
import { blankPixels, type Pixels } from "../mask/pixels";
import {
  applyNormalizedStoneLocToJadeHost,
  applySellStoneJadeRelFromMakeWorld,
  sampleMakeWorldRel,
  sampleStoneLocInJadeNormalized,
} from "./carried-poses";
import {
  computeHullFromResource,
  computeHullFromSpriteFrame,
  fallbackRectHull,
  type Hull,
  judgePlacement,
  layOnPicture,
  localLengthBetweenNodes,
  pointInAnyConvex,
  pointInConvex,
  polygonsOverlap,
  sampleJadeLocInStone,
  transformHull,
} from "./index";
import { traceHull, traceRing, traceTiles } from "./trace";

/**
 * Sets only the alpha byte of a pixel, as the shape is all that tracing needs here.
 */
function drawn(side: number, isOpaque: (column: number, row: number) => boolean): Pixels {
  const pixels = blankPixels(side, side);
  for (let at = 0; at < side * side; at++)
    if (isOpaque(at % side, Math.floor(at / side))) pixels.data[4 * at + 3] = 255;
  return pixels;
}

/**
 * The position is the middle of the square, so a side of 10 at 0 reaches from -5 to 5. The turn is
 * in radians.
 */
const square = (x: number, y: number, side: number, turn = 0): Hull =>
  transformHull(fallbackRectHull({ width: side, height: side }), x, y, turn, 1);

describe("hulls", () => {
  test("the hull of an asymmetric, trimmed picture matches it at any size", () => {
    // A right triangle with its right angle at the top left. It was trimmed from the top right quarter of a larger
    // picture.
    const { data } = drawn(40, (column, row) => column + row < 40);
    // The middle of the trimmed part lies at (20, -20) from the middle of the whole, y down. Shown
    // at 160 instead of 80, column 39, which is 19 right of its own middle, lands at (19 + 20) × 2
    // = 78.
    const frame = new Frame(Texture.fromBytes(data, 40, 40), { untrimmed: new Rect(40, 0, 80, 80), density: 2 });
    const [hull] = layOnPicture(computeHullFromSpriteFrame(frame)!, { width: 160, height: 160 });
    expect(hull).toEqual(
      expect.arrayContaining([
        { x: 0, y: 80 },
        { x: 78, y: 80 },
        { x: 0, y: 2 },
      ]),
    );
    expect(hull).toHaveLength(3);
  });

  test("an almost empty picture has no hull, and a small spot has a rectangular one", () => {
    const warn = vi.spyOn(console, "warn").mockImplementation(() => {});
    const specks = drawn(16, (column, row) => column === row && row < 2);
    expect(traceHull(specks)).toBeNull();
    expect(warn).toHaveBeenCalledWith("[KeltoConvexHull] alpha 点过少 (2)");
    // The same two pixels that are too few for a hull still give a tile: their box from -8 to -7
    // on both axes.
    expect(traceTiles(specks)).toEqual([square(-7.5, -7.5, 1)]);
    expect(traceTiles(drawn(16, () => false))).toBeNull();
  });

  test("a picture is traced only once per address, unless that failed", async () => {
    const warn = vi.spyOn(console, "warn").mockImplementation(() => {});
    const frame = new Frame(Texture.fromBytes(drawn(8, () => true).data, 8, 8));
    // The first load fails and later ones succeed. A failure isn't kept, so asking again loads
    // again, while the two simultaneous requests share one load and one result. That makes two
    // loads in total.
    const load = vi.spyOn(JadeRes, "loadSpriteFrame").mockResolvedValueOnce(null).mockResolvedValue(frame);
    const ask = () => computeHullFromResource("kelto://disc");
    expect(await ask()).toBeNull();
    expect(warn).toHaveBeenCalledWith("[KeltoConvexHull] 凸包计算失败 path=kelto://disc");
    const [first, second] = await Promise.all([ask(), ask()]);
    expect(first?.points).toHaveLength(4);
    expect(second).toBe(first);
    expect(load).toHaveBeenCalledTimes(2);
  });

  test("tiles follow a bent crack without filling its bend", () => {
    const tiles = traceTiles(
      drawn(64, (column, row) => column < 4 || row < 4),
      undefined,
      16,
    )!;
    // This point is column 52, row 2, on the upper arm. The next is column 22, row 22, which is
    // blank but would lie inside a single hull around both arms.
    expect(pointInAnyConvex({ x: 20, y: -30 }, tiles)).toBe(true);
    expect(pointInAnyConvex({ x: -10, y: -10 }, tiles)).toBe(false);
  });

  test.each([
    ["a ring", 20, 2, 4],
    ["a disc", 0, 2, 3],
    ["most of a ring", 20, 1.2, 3],
    ["a third of a ring", 20, 0.7, undefined],
  ])("%s", (_, hole, halfTurns, corners) => {
    const ring = drawn(64, (column, row) => {
      const [x, y] = [column - 31.5, row - 31.5];
      // The angle runs from 0 to 2 half turns, starting at the left, so 2 keeps the full circle,
      // 1.2 keeps 216 degrees and 0.7 keeps 126.
      return Math.hypot(x, y) >= hole && Math.hypot(x, y) < 30 && Math.atan2(y, x) / Math.PI + 1 <= halfTurns;
    });
    const sectors = traceRing(ring, undefined, 10);
    // When no ring is found, both sides are undefined. Otherwise each of the ten sectors must have
    // the same number of corners.
    expect(sectors?.map(({ length }) => length)).toEqual(corners && Array(10).fill(corners));
  });
});

describe("placing", () => {
  // The turned square at (10, 10) starts at x = 2.93, so its box overlaps the first one. Its
  // slanted side still passes the corner (5, 5), which is 5 + 5 = 10 from its middle along the
  // axes, beyond the reach of 7.07.
  test.each([
    ["apart", square(20, 0, 10), false],
    ["edge to edge", square(10, 0, 10), false],
    ["only their boxes", square(10, 10, 10, Math.PI / 4), false],
    ["a corner", square(9, 9, 10), true],
    ["one inside the other, wound the other way", square(0, 0, 2).toReversed(), true],
    ["a bar across, with no corner inside", fallbackRectHull({ width: 40, height: 2 }), true],
  ])("overlap: %s", (_, other, overlaps) => {
    // Asked both ways round, because the answer must not depend on the order of the arguments.
    expect([polygonsOverlap(square(0, 0, 10), other), polygonsOverlap(other, square(0, 0, 10))]).toEqual([
      overlaps,
      overlaps,
    ]);
  });

  test("points on the edge are inside a polygon, whatever its orientation", () => {
    for (const hull of [square(0, 0, 10), square(0, 0, 10).toReversed()])
      expect([5, 5.1].map((x) => pointInConvex({ x, y: 0 }, hull))).toEqual([true, false]);
  });

  // Carvings are lists of hulls, and each gets one verdict, in order. Squares of 20 at 0 and 24
  // are 4 apart, less than the gap of 10; at 0 and 31 they are 11 apart. A carving that sticks out
  // still blocks its neighbour, one made of two parts leaves the space between them free, and one
  // without hulls fails alone.
  test.each<[string, Hull[][], boolean[]]>([
    ["inside", [[square(0, 0, 20)]], [true]],
    ["over the edge", [[square(0, 95, 20)]], [false]],
    ["on a deep crack", [[square(50, 0, 20)]], [false]],
    ["beside a deep crack, which needs no gap", [[square(47, 0, 20)]], [true]],
    ["too near each other", [[square(0, 0, 20)], [square(24, 0, 20)]], [false, false]],
    ["a gap apart", [[square(0, 0, 20)], [square(31, 0, 20)]], [true, true]],
    ["too near one that sticks out", [[square(0, 71, 20)], [square(0, 95, 20)]], [false, false]],
    ["between the parts of another", [[square(0, 40, 20), square(0, -40, 20)], [square(0, 0, 20)]], [true, true]],
    ["without its picture", [[], [square(0, 0, 20)]], [false, true]],
  ])("a carving %s", (_, carvings, verdicts) => {
    // The outline reaches from -100 to 100 and the crack from 58 to 62 in x. A carving that ends
    // at 57 therefore passes, since the gap applies between carvings only.
    const ground = { outline: square(0, 0, 200), deepCracks: [square(60, 0, 4)], gap: 10 };
    expect(judgePlacement(carvings, ground)).toEqual(verdicts);
  });
});

describe("poses", () => {
  const posed = (parent: Node, x: number, y: number, angle: number, scale: number) =>
    Object.assign(parent.addChild(new Node()), { x, y, angle, scaleX: scale, scaleY: scale, width: 100, height: 100 });
  // Compares to two decimals, the default of closeTo, because the poses pass through rotations and
  // leave rounding errors.
  const near = (x: number, y: number, rot: number, scale: number) =>
    Object.fromEntries(Object.entries({ x, y, rot, scale }).map(([key, value]) => [key, expect.closeTo(value)]));

  test("are relative to another node, independent of their parents", () => {
    const stone = posed(new Node(), 7, -3, 100, 0.5);
    const jade = posed(stone, 10, 20, 150, 2);
    // The jade is a child of the stone, so the result is its own local pose, with 150 degrees
    // given as 5π/6. The stone's turn and scale drop out.
    expect(sampleJadeLocInStone(stone, jade)).toEqual(near(10, 20, (5 * Math.PI) / 6, 2));
    // The jade is scaled by 2, so its length of 10 measures 20 in the stone.
    expect(localLengthBetweenNodes(jade, stone, 10)).toBeCloseTo(20);
    jade.destroy();
    expect(sampleJadeLocInStone(stone, jade)).toBeNull();
  });

  test("a stone keeps its position relative to a jade that is moved", () => {
    const world = new Node();
    const [preview, stone] = [posed(world, 30, 40, 25, 0.5), posed(world, -10, 5, 80, 1.5)];
    // The first argument is the node to measure in, so here the stone's pose is taken relative to
    // the preview.
    const { x, y, rot, scale } = sampleJadeLocInStone(preview, stone)!;

    const twiceAsLarge = Object.assign(posed(world, 500, 0, 0, 1), { width: 200, height: 200 });
    const twin = twiceAsLarge.addChild(new Node());
    // Position and scale are stored as fractions of a size of 100. Applied to a size of 200 they
    // double, while the rotation stays.
    applyNormalizedStoneLocToJadeHost(twiceAsLarge, twin, sampleStoneLocInJadeNormalized(preview, stone)!);
    expect(sampleJadeLocInStone(twiceAsLarge, twin)).toEqual(near(2 * x, 2 * y, rot, 2 * scale));

    const jade = posed(world, -300, 0, 0, 1);
    // Must be sampled before the next call, which moves the stone under another parent.
    const rel = sampleMakeWorldRel(stone, preview, preview)!;
    applySellStoneJadeRelFromMakeWorld({ jade, jadeAnchor: jade, stone, stoneParent: jade }, rel, jade);
    expect(sampleJadeLocInStone(jade, stone)).toEqual(near(x, y, rot, scale));
    // Preview and outline have the same size, so the ratio is 1 and the jade takes over the
    // preview's world scale of 0.5.
    expect(jade.scaleX).toBeCloseTo(0.5);
  });
});
