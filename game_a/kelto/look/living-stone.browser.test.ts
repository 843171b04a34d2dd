import { expect, test } from "vitest";
import { RenderTexture } from "#engine/draw";
import type { Point } from "#engine/math";
import { sound } from "#engine/sound";
import { advance, edit, openTestBench, stroke } from "../lab/test-bench";
import { readTex2DPixels } from "../mask";
import { type KeltoStone, STONE_SIZE } from "../stone";
import { THRESHOLDS } from "../value/survey";
import { drawCodes } from ".";
import { Contents } from "./contents";

const SIDE = 128;
const FIELD = { width: STONE_SIZE, height: STONE_SIZE };

function bytesOf(texture: RenderTexture): number[][] {
  const { data } = readTex2DPixels(texture)!;
  texture.destroy();
  return Array.from({ length: SIDE * SIDE }, (_, at) => [...data.subarray(at * 4, at * 4 + 4)]);
}

async function photograph({ node }: KeltoStone, angle: number): Promise<number[][]> {
  Object.assign(node, { angle, scale: { x: 1, y: 1 } });
  await advance(0);
  const film = new RenderTexture(SIDE, SIDE);
  film.clear();
  film.draw(node, FIELD);
  return bytesOf(film);
}

const isGreen = ([r, g, , a]: number[]) => a === 255 && g - r > 45;
const placeOf = (at: number): Point => ({ x: (at % SIDE) - SIDE / 2, y: SIDE / 2 - Math.floor(at / SIDE) });

test("green is visible exactly where it counts for the price, and only without skin", async () => {
  const { lay, stock } = await openTestBench();
  const stone = lay(0, { ...stock, seed: "stone 8", quality: 0.95 });
  expect((await photograph(stone, 0)).filter(isGreen)).toHaveLength(0);

  stone.mask!.setSkinned(true);
  const [seen, codes] = [await photograph(stone, 0), bytesOf(drawCodes(stone, FIELD, SIDE, SIDE))];
  const onStone = [...seen.keys()].filter((at) => seen[at][3] === 255);
  // Only checks places whose surroundings are all coloured or all not, since the edges are blurred.
  const around = [-5, 0, 5].flatMap((x) => [-5, 0, 5].map((y) => y * SIDE + x));
  const greenShare = (paid: boolean) => {
    const places = onStone.filter((at) => around.every((step) => codes[at + step]?.[1] > 20 === paid));
    return places.filter((at) => isGreen(seen[at])).length / places.length;
  };
  expect(greenShare(true)).toBeGreaterThan(0.9);
  expect(greenShare(false)).toBeLessThan(0.02);
});

test("every crack that lowers the price is visible", async () => {
  const { lay, stock } = await openTestBench();
  const { sharp } = new Contents(lay(0, { ...stock, seed: "worth 18", quality: 0.49 }), FIELD);
  const { data, width } = readTex2DPixels(sharp)!;
  const priced = [...Array(data.length / 4).keys()].filter((at) => data[4 * at + 2] > THRESHOLDS.crack);
  const around = [-3, 0, 3].flatMap((x) => [-3, 0, 3].map((y) => y * width + x));
  const drawn = priced.filter((at) => around.some((step) => data[4 * (at + step) + 3] > 64));
  expect(drawn.length / priced.length).toBeGreaterThan(0.95);
});

test.each([0, 130, 250])("the light comes from the upper left on a stone turned by %d degrees", async (angle) => {
  const { lay, stock } = await openTestBench();
  const seen = await photograph(lay(0, { ...stock, seed: "stone 5" }), angle);
  const brightness = (side: number) => {
    const reds = seen.filter(([, , , a], at) => a === 255 && side * (placeOf(at).y - placeOf(at).x) > 25);
    return reds.reduce((sum, [red]) => sum + red, 0) / reds.length;
  };
  expect(brightness(1)).toBeGreaterThan(1.2 * brightness(-1));
});

test("the scraping sound plays from the press until the end of the stroke or of the work", async () => {
  const { lay } = await openTestBench();
  const stone = lay();
  const mask = await edit(stone);
  const isHeard = () => sound.playing.some((name) => name.endsWith("kaichuang"));
  mask.paintAtLocal(0, 0);
  expect(isHeard()).toBe(true);
  await stroke(mask, [20, 0]);
  expect(isHeard()).toBe(false);
  mask.paintAtLocal(0, 0);
  stone.node.destroy();
  expect(isHeard()).toBe(false);
});
