/*
 * Pins the exact results of stone generation, so that a change which would alter stones already
 * saved fails here. Fixed seeds run through the hash, the generator and the rule builder, and the
 * outcome is compared with recorded numbers and with the raw random sequence. The remaining tests
 * cover spacing, the effect of quality, tolerant parsing and the weighted choice of colour.
 */
import { describe, expect, test } from "vitest";
import { generateStoneData } from "./generate";
import { kindFromNodeName, MaterialKind, seedKindFromSpriteName } from "./material-kind";
import { buildRules, parseRange, type Recipe } from "./rules";
import { getStoneSePricingBySeed, parseStoneColorHex, pickSeConfigBySeed, SE_ROWS } from "./se-colour";
import { hashSeed, makeRng } from "./seeded";

const four = [0, 1, 2, 3];
/**
 * Plain numbers can fill the pools because generation needs only their sizes; it yields indices,
 * not pictures.
 */
const POOLS = {
  baseShapes: four,
  seedSprites: four,
  seSprites: four,
  shallowCrackSprites: four,
  deepCrackSprites: four,
};
const RECIPE: Recipe = {
  quality: 0.5,
  seedCount: 6,
  seCount: 2,
  shallowCrackCount: 3,
  deepCrackCount: 1,
  seedScaleRange: [0.5, 0.9],
  seScaleRange: [0.4, 0.8],
  crackScaleRange: [0.3, 0.7],
};
const rulesAt = (quality: number) => buildRules({ ...RECIPE, quality }, POOLS, 180);
/**
 * The generator is made once and called for each element, so this lists its consecutive numbers.
 */
const draws = (seed: number, count: number) => Array.from({ length: count }, makeRng(seed));

describe("the numbers that saved stones depend on", () => {
  test("hash and generator", () => {
    expect(["abc", "", 4294967295, 3.7].map(hashSeed)).toEqual([440920331, 2166136261, -1, 3]);
    expect(draws(440920331, 3)).toEqual([0.5166419988963753, 0.6596221292857081, 0.0018796597141772509]);
    // Both seeds have the same lowest 32 bits, so they must start the same sequence.
    expect(draws(-1, 2)).toEqual(draws(4294967295, 2));
  });

  test("the shape, rotation and offsets are drawn first", () => {
    // These follow from the three numbers above: floor(0.5166 * 4) = 2, 0.6596 * 2π = 4.1445 and 2
    // * 0.00188 - 1 = -0.9962.
    expect(generateStoneData(hashSeed("abc"), rulesAt(0.5))).toMatchObject({
      baseShapeIndex: 2,
      baseScale: 0.7,
      baseRotation: 4.144528071018474,
      skinTexNormOffset: { x: -0.9962406805716455, y: 0.798699947539717 },
      stoneTexNormOffset: { x: 0.4410699256695807, y: -0.05226645665243268 },
    });
  });

  test("colours are placed before seeds; the scale is drawn first, but last for cracks", () => {
    // With a scale range of 0 to 1 a piece's scale is the drawn number itself, which reveals its
    // position in the sequence.
    const rule = { count: 1, spawnRadius: 1, scaleRange: [0, 1], spritePoolSize: 100 } as const;
    const rules = { baseShapePoolSize: 0, quality: 1, seed: rule, se: rule, shallowCrack: rule, deepCrack: rule };
    const { ses, seeds, shallowCracks, deepCracks } = generateStoneData(7, rules);
    const drawn = draws(7, 25);
    const pieces = [ses, seeds, shallowCracks, deepCracks].flat();
    // The empty shape pool draws nothing, so rotation and offsets take numbers 0 to 4 and each
    // piece takes five. The colour has its point at 5 and 6, scale at 7 and picture at 8; the
    // shallow crack starts at 15 and draws its scale last, at 19.
    expect(pieces.map(({ scale }) => scale)).toEqual([7, 12, 19, 24].map((at) => drawn[at]));
    expect(pieces.map(({ spriteIndex }) => spriteIndex)).toEqual(
      [8, 13, 17, 22].map((at) => Math.floor(drawn[at] * 100)),
    );
  });
});

test("pieces without enough space are omitted", () => {
  const rules = rulesAt(0.5);
  rules.seed.minCenterDist = 1000;
  // The first piece has no neighbour to be compared with, so it is placed whatever the distance.
  expect(generateStoneData(1, rules).seeds).toHaveLength(1);
  // A distance of zero or less turns the spacing check off, so all six fit.
  rules.seed.minCenterDist = -5;
  expect(generateStoneData(1, rules).seeds).toHaveLength(6);
});

// Counts are in the order seed, colour, shallow crack, deep crack. Qualities outside 0 to 1 give
// the results of the nearest end.
test.each([
  [-0.2, [6, 1, 3, 1], [0.4, 0.6]],
  [0.5, [6, 1, 2, 1], [0.48, 0.7]],
  [0.75, [6, 2, 1, 0], [0.52, 0.75]],
  [1.7, [6, 2, 0, 0], [0.56, 0.8]],
])("quality %d trades cracks for colour", (quality, counts, colourScales) => {
  const { seed, se, shallowCrack, deepCrack } = rulesAt(quality);
  expect([seed, se, shallowCrack, deepCrack].map(({ count }) => count)).toEqual(counts);
  expect(se.scaleRange).toEqual(colourScales.map((scale) => expect.closeTo(scale)));
});

test("invalid names and texts are tolerated", () => {
  const { SEED, SE, CRACK_SHALLOW, CRACK_DEEP } = MaterialKind;
  const names = ["seed_0", "SE_0", "crack_shallow_4", "My_Crack_Deep", "blob"];
  expect(names.map(kindFromNodeName)).toEqual([SEED, SE, CRACK_SHALLOW, CRACK_DEEP, SEED]);
  expect(["BoLi_1", "Nuo_3", "Se_4"].map(seedKindFromSpriteName)).toEqual([2, 1, 0]);
  expect(["0.9, 0.1x", "1,2,3", "none"].flatMap(parseRange)).toEqual([0.9, 0.1, 0.5, 1, 0.5, 1]);
  expect(["#429300D9", "08B900", null].map(parseStoneColorHex)).toEqual([
    { r: 66, g: 147, b: 0, a: 217 },
    { r: 8, g: 185, b: 0, a: 255 },
    { r: 0, g: 0, b: 0, a: 255 },
  ]);
});

test("the colour is drawn by weight, from a separate random stream", () => {
  // These seeds cancel out the mixing constant, so the generator returns its known first numbers: 0.517 and 0.627.
  expect([440920331, 1].map((seed) => pickSeConfigBySeed(seed ^ 1397048143)?.id)).toEqual([3, 4]);
  // Only row 2 keeps a positive weight, so the draw has to end there.
  const onlySecond = SE_ROWS.map((row) => ({ ...row, weight: row.id === 2 ? 1 : -1 }));
  expect(getStoneSePricingBySeed(5, onlySecond)).toBe(1.1);
  expect(getStoneSePricingBySeed(5, [])).toBe(1);
});
