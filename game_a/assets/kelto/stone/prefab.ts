/*
 * Assembles the stone as a tree of named nodes and attaches the parts that hold its rules and its
 * look. The parts find each other by node name through `partAt` and `nodeAt`, so renaming a node
 * in `stonePrefab` means changing these references too. The root carries `KeltoStone`, "mask"
 * carries the mask and the valuer, and "look" carries the drawing and the scraping effects.
 * Picture names from the recipe become addresses here.
 */
import { Particles, PICTURE, Sprite } from "#engine/draw";
import { asset, box, middle, nodeAt, part, partAt, particles, picture } from "#engine/layout";
import { Color } from "#engine/math";
import { SOUND } from "#engine/sound";
import { BLOOM, CHIPS, DUST, GLINTS, HALO, LivingStone, Scraping, STONE_SOUNDS } from "../../../kelto/look";
import { KeltoMask } from "../../../kelto/mask";
import { KeltoAssetPool, KeltoStone } from "../../../kelto/stone";
import { INTERIOR_SIZE, OUTLINE_WIDTH, SKIN_WIDTH, STONE_SIZE } from "../../../kelto/stone/size";
import { KeltoValueCal } from "../../../kelto/value";
import { STONE_PRICES } from "./prices";
import { POOLS, RECIPE } from "./recipe";

const at = (name: string) => `kelto://stone/${name}`;
const frame = (name: string) => asset(PICTURE, at(name));
/**
 * Counts from 0, so "relief" gives relief_0 to relief_3, numbered like the base shapes shape_0 to
 * shape_3. The helper of the same name in recipe.ts starts at 1 unless told otherwise.
 */
const four = (name: string) => [0, 1, 2, 3].map((index) => frame(`${name}_${index}`));

/** Centres a square in its square parent. */
const inside = (parentSide: number, side?: number) => middle(parentSide / 2, parentSide / 2, side, side);
/**
 * The outline takes its width on both sides, hence twice: a stone of 400 with an outline of 5
 * would leave 390.
 */
const SKIN_SIZE = STONE_SIZE - 2 * OUTLINE_WIDTH;

/**
 * Keeps the pool keys and the order of the names. Saved stones depend on the recipe's values, so
 * the lists must not be sorted or filtered on the way.
 */
export const stonePool = part(
  KeltoAssetPool,
  Object.fromEntries(Object.entries(POOLS).map(([pool, names]) => [pool, names.map(frame)])),
);

/**
 * `quality` is left out of the recipe's type, so it isn't set here. The widths are the constants
 * that also size the boxes below, which keeps rules and layout in step.
 */
const stone = part(KeltoStone, {
  ...RECIPE,
  outlineWidth: OUTLINE_WIDTH,
  skinWidth: SKIN_WIDTH,
  skinColor: Color.WHITE,
});

/**
 * Sits on the "mask" node and works on that node's own sprite. Touches go to "look" instead,
 * because the layers themselves are invisible.
 */
const mask = part(KeltoMask, {
  maskSprite: partAt("mask", Sprite),
  shapeRef: partAt("outline", Sprite),
  touchTarget: nodeAt("look"),
  brushSize: 10,
});

const valuer = part(KeltoValueCal, { stone: partAt("", KeltoStone), jadePricer: STONE_PRICES });

const look = part(LivingStone, {
  stone: partAt("", KeltoStone),
  reliefs: four("relief"),
  forms: four("form"),
  grains: { sand: frame("sand"), pitted: frame("pitted"), wax: frame("wax") },
  standsFor: ["outline", "base", "mask"].map((name) => nodeAt(name)),
});

/**
 * The clips keep the order of `STONE_SOUNDS`, so a position in that list is also the position of
 * its clip.
 */
const scraping = part(Scraping, {
  mask: partAt("mask", KeltoMask),
  look: partAt("look", LivingStone),
  dust: partAt("dust", Particles),
  chips: partAt("chips", Particles),
  glints: partAt("glints", Particles),
  bloom: partAt("bloom", Particles),
  halo: partAt("halo", Particles),
  clips: STONE_SOUNDS.map((address) => asset(SOUND, address)),
});

/** The three layers are the input of the rules, and invisible. "look" draws the stone from them. */
export const stonePrefab = box("stone", { ...middle(0, 0, STONE_SIZE, STONE_SIZE), parts: [stone] }, [
  picture("outline", null, inside(STONE_SIZE, STONE_SIZE)),
  box("base", inside(STONE_SIZE, SKIN_SIZE), [picture("skin_tex", at("sand"), inside(SKIN_SIZE))]),
  picture("mask", null, { ...inside(STONE_SIZE, INTERIOR_SIZE), parts: [mask, valuer] }, [
    picture("stone_tex", at("clouds"), inside(INTERIOR_SIZE)),
    box("base_container", inside(INTERIOR_SIZE)),
    box("jade", inside(INTERIOR_SIZE)),
    box("crack", inside(INTERIOR_SIZE)),
    picture("flow", null, { ...inside(INTERIOR_SIZE), hidden: true }),
  ]),
  particles("halo", HALO, { ...inside(STONE_SIZE), idle: true, pictures: [at("beams")] }),
  box("look", { ...inside(STONE_SIZE, STONE_SIZE), parts: [look, scraping] }),
  particles("bloom", BLOOM, { idle: true, pictures: [at("beams")] }),
  particles("dust", DUST, { idle: true, pictures: [at("dust")] }),
  particles("chips", CHIPS, { idle: true, pictures: [1, 2, 3, 4].map((index) => at(`chip_${index}`)) }),
  particles("glints", GLINTS, { idle: true, pictures: [at("glint")] }),
]);
