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

const greenness = ([r, g]: number[]) => g - r;
const placeOf = (at: number): Point => ({ x: (at % SIDE) - SIDE / 2, y: SIDE / 2 - Math.floor(at / SIDE) });

test("the greener the jade is drawn, the more it is worth", async () => {
  const { lay, stock } = await openTestBench();
  // Plain jade, then green in rock, in nuo and in boli.
  const seenIn: number[][] = [[], [], [], []];
  for (const seed of ["stone 8", "jade 8", "jade 9"]) {
    const stone = lay(0, { ...stock, seed, quality: 0.95 });
    expect((await photograph(stone, 0)).filter((pixel) => greenness(pixel) > 45)).toHaveLength(0);
    stone.mask!.setSkinned(true);
    const [seen, codes] = [await photograph(stone, 0), bytesOf(drawCodes(stone, FIELD, SIDE, SIDE))];
    const kindAt = (at: number) => {
      const [grade = 0, green = 0] = codes[at] ?? [];
      return green > THRESHOLDS.color ? 1 + Math.round((grade / 255) * 2) : 0;
    };
    // Only places whose surroundings are all of one kind, since the edges are blurred.
    const around = [-5, 0, 5].flatMap((x) => [-5, 0, 5].map((y) => y * SIDE + x));
    for (const [at, pixel] of seen.entries())
      if (pixel[3] === 255 && around.every((step) => kindAt(at + step) === kindAt(at)))
        seenIn[kindAt(at)].push(greenness(pixel));
    stone.node.destroy();
  }
  const [plain, ...greens] = seenIn.map((all) => all.reduce((sum, one) => sum + one, 0) / all.length);
  expect(greens[0]).toBeGreaterThan(plain + 10);
  expect(greens[1]).toBeGreaterThan(1.5 * greens[0]);
  expect(greens[2]).toBeGreaterThan(1.3 * greens[1]);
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
