import { expect, test, vi } from "vitest";
import { Texture } from "#engine/draw";
import { Rect } from "#engine/math";
import {
  buildDeepCrackHulls,
  buildStoneContainmentHull,
  fallbackRectHull,
  pointInAnyConvex,
  pointInConvex,
  transformHull,
} from "../geometry";
import { inflateConvexHull } from "../geometry/inflate-hull";
import { SimulatedStone } from "../lab/simulated-stone";
import { newStock } from "../lab/stones";
import { advance, edit, openTestBench, stroke } from "../lab/test-bench";
import { alphaAt, type Pixels } from "../mask";
import { INTERIOR_SIZE } from "../stone";
import { THRESHOLDS } from "./survey";
import { KELTO_VALUE_EVENT_UPDATED } from "./value-cal";

/** A rotated stone with a deep crack, whose green parts are far from the middle. */
const lopsided = () => newStock("jade 7", 0.4);

/** The positions in the interior whose pixel passes a test. */
function placesOf({ width, height }: Pixels, holds: (column: number, row: number) => boolean) {
  const all = Array.from({ length: width * height }, (_, at) => [at % width, Math.floor(at / width)]);
  return all
    .filter(([column, row]) => holds(column, row))
    .map(([column, row]) => ({
      x: ((column + 0.5) / width - 0.5) * INTERIOR_SIZE,
      y: (0.5 - (row + 0.5) / height) * INTERIOR_SIZE,
    }));
}

test("the price changes while scraping, and its event is emitted once at the end", async () => {
  const stone = (await openTestBench()).lay(0, lopsided());
  const [mask, valuer] = [await edit(stone), stone.valueCal!];
  const heard = vi.fn();
  mask.node.on(KELTO_VALUE_EVENT_UPDATED, heard);
  const { codes } = valuer.layers!;
  const green = Rect.around(
    placesOf(codes, (x, y) => codes.data[4 * (y * codes.width + x) + 1] > 200).slice(0, 600),
  ).center;

  mask.paintAtLocal(green.x, green.y);
  await advance(0.12);
  expect(valuer.estimatedValue).toBeGreaterThan(0);

  heard.mockClear();
  await stroke(mask, [green.x + 10, green.y]);
  valuer.recalculateNow();
  await advance(0.5);
  expect(heard).toHaveBeenCalledOnce();

  stone.editable = false;
  mask.markValueDirty();
  await advance(0.5);
  expect(heard).toHaveBeenCalledOnce();
});

test.each(["jade 7", "jade 8", "jade 9"])("%s is worth on the bench what it is worth on paper", async (seed) => {
  const stock = newStock(seed, 0.4);
  const stone = (await openTestBench()).lay(0, stock);
  (await edit(stone)).fillShape();
  stone.valueCal!.recalculateNow();
  expect(stone.valueCal!.estimatedValue / new SimulatedStone(stock).priceOpened(1)).toBeCloseTo(1, 0.7);
  expect(stone.valueCal!.crackArea).toBeGreaterThan(0);
});

test("hulls and carvings match the drawn picture, and the price calculation leaves no textures", async () => {
  const stone = (await openTestBench()).lay(0, lopsided());
  const valuer = stone.valueCal!;
  const textures = Texture.count;
  valuer.scheduleBakeForOverlay(stone.mask!, stone);
  const { shape, codes } = valuer.layers!;
  expect(Texture.count).toBe(textures);
  const code = (channel: number) => (x: number, y: number) => codes.data[4 * (y * codes.width + x) + channel];

  const cracks = buildDeepCrackHulls(stone).flatMap((crack) =>
    crack.maskLocalSubHulls.map((hull) => inflateConvexHull(hull, 2)),
  );
  const deep = placesOf(codes, (x, y) => code(2)(x, y) > THRESHOLDS.deepCrack);
  expect(deep.filter((place) => pointInAnyConvex(place, cracks)).length / deep.length).toBeGreaterThan(0.97);

  const outline = inflateConvexHull(buildStoneContainmentHull(stone.baseShape, stone.outlineNode!)!, 7);
  expect(
    placesOf(shape, (x, y) => alphaAt(shape, x, y) > 128).filter((place) => !pointInConvex(place, outline)),
  ).toEqual([]);

  const priceAt = ({ x, y }: { x: number; y: number }) => {
    const polysMaskLocal = [transformHull(fallbackRectHull({ width: 4, height: 4 }), x, y, 0, 1)];
    return valuer.estimateCraftJadeAreaPriceMaskLocal({ polysMaskLocal, priceMul: 1, scale: 1 });
  };
  const meanPrice = (isGreen: boolean) => {
    const places = placesOf(
      codes,
      (x, y) => (x + y * 7) % 97 === 0 && alphaAt(shape, x, y) > 128 && code(1)(x, y) > THRESHOLDS.color === isGreen,
    );
    return places.reduce((sum, place) => sum + priceAt(place), 0) / places.length;
  };
  expect(meanPrice(true)).toBeGreaterThan(4 * meanPrice(false));
  expect(priceAt({ x: 400, y: 0 })).toBe(0);
});
