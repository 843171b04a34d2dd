/*
 * Checks which parts of a blade get a red film, using the film's geometry without rendering it.
 * Each test compares a silhouette with the intended blade, and one helper reduces the films to
 * their visible red corners. It repeats the shader's comparison with `limits`, so the two must
 * change together.
 */
import { expect, test } from "vitest";
import { Mesh } from "#engine/space";
import { MODELS, planOf, type Silhouette, sliceX } from "../../levels";
import { grindByGuide } from "../../levels/guided-hand";
import { blade } from "./blade";
import { flaws } from "./flaws";

/** All red corners that the wood doesn't hide: their x, and how far they are above and below the wood. */
function redCorners(modelIndex: number, made: Silhouette) {
  const honed = blade(modelIndex, () => made).getComponent(Mesh)!.shape!;
  // `flaws` returns null when nothing differs, which becomes an empty list here.
  const films = flaws(modelIndex, made, planOf(modelIndex).blade, honed)?.getComponentsInChildren(Mesh) ?? [];
  return films.flatMap(({ shape }) => {
    const [positions, limits] = [shape!.values("position"), shape!.values("limits")];
    // The film for lost wood has corners for every slice, but only indexed ones are drawn;
    // triangles share them, hence the set.
    return [...new Set(Array.from(shape!.indices))].flatMap((corner) => {
      const [x, y, z] = positions.subarray(3 * corner);
      const k = Math.round(((1 - x) * made.top.length) / 2);
      const [above, below] = [y - made.top[k], made.low[k] - y];
      const isRed = y < limits[2 * corner] || y > limits[2 * corner + 1];
      // Lost wood is drawn at z = 0 and continues inside the blade, so corners there count only
      // outside the silhouette.
      return isRed && (z !== 0 || Math.max(above, below) > 0) ? { x, above, below } : [];
    });
  });
}

test("only real differences from the intended blade are marked, up to its outline", () => {
  expect(MODELS.flatMap((_, index) => redCorners(index, grindByGuide(index).blank.silhouette))).toEqual([]);

  const { top, low } = planOf(0).blade;
  const notched = top.map((height, k) => (k > 60 && k < 70 ? height - 0.1 : height));
  const corners = redCorners(0, { top: notched, low });
  // Slices beside the notch also carry film while the mark fades, but it stays inside the wood.
  expect(corners.map(({ x }) => x)).toEqual(
    [61, 62, 63, 64, 65, 66, 67, 68, 69].map((k) => expect.closeTo(sliceX(k, top.length))),
  );
  for (const { above } of corners) expect(above).toBeCloseTo(0.1);
});

test("a blade that is a little too thick everywhere is marked along its whole edge, although the finger trembled", () => {
  const xs = redCorners(10, grindByGuide(10, { distance: 9, tremble: 3 }).blank.silhouette).map(({ x }) => x);
  // Without any corners this is -Infinity, so a missing mark fails too.
  expect(Math.max(...xs) - Math.min(...xs)).toBeGreaterThan(1);
});

test("a narrow tooth of a key is marked when it is missing", () => {
  const { top, low } = planOf(4).blade;
  // The gap is about 0.04 wide: averaged over a window of 0.12, a depth of 0.1 still gives about
  // 0.033, above the threshold of 0.02.
  const toothless = low.map((height, k) => (Math.abs(sliceX(k, low.length) - 0.195) < 0.02 ? 0.26 : height));
  const depths = redCorners(4, { top, low: toothless }).map(({ below }) => below);
  expect(Math.max(...depths)).toBeGreaterThan(0.1);
});
