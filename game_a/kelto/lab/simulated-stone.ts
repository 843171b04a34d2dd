// A stone that is generated and priced without a page, to simulate the shop's economy in Node.js.
import { lerp, type Point, Vec2 } from "#engine/math";
import { pick, random } from "#engine/time";
import { STONE_PRICES } from "../../assets/kelto/stone/prices";
import { POOLS, RECIPE } from "../../assets/kelto/stone/recipe";
import { type Ground, type Hull, JADE_MIN_GAP_PX, judgePlacement, transformHull } from "../geometry";
import { JADE_ROWS, type JadeRow } from "../jade/jade-rows";
import { findValidCells } from "../mask/cells";
import { generateStoneData } from "../stone/generate";
import { buildRules } from "../stone/rules";
import { getStoneSePricingBySeed } from "../stone/se-colour";
import { hashSeed } from "../stone/seeded";
import { INTERIOR_SIZE } from "../stone/size";
import type { StoneData } from "../stone/stone-data";
import { wholeGold } from "../value/price-value";
import { type Layers, surveyCarving, surveyWindows } from "../value/survey";
import { deepCracksOf, drawLayers, FORMS, outlineOf, UNITS_PER_PIXEL } from "./simulated-pictures";

/** Cells along each side of the grid. */
const N = 96;
const INTERIOR = { width: INTERIOR_SIZE, height: INTERIOR_SIZE };
/**
 * Each type left here needs an entry in `FORMS`, or placing it throws.
 */
const FREE_ROWS = JADE_ROWS.filter(({ ad }) => !ad);
/** Placing another carving is given up after this many failed attempts. */
const MAX_ATTEMPTS = 40;

export interface PaperCarving {
  type: string;
  price: number;
}

interface Attempt {
  row: JadeRow;
  scale: number;
  polygons: Hull[];
}

export class SimulatedStone {
  readonly layers: Layers;
  readonly #data: StoneData;

  constructor(
    { seed, quality }: { seed: string; quality: number },
    private readonly prices = STONE_PRICES,
  ) {
    this.#data = generateStoneData(hashSeed(seed), buildRules({ ...RECIPE, quality }, POOLS, INTERIOR_SIZE / 2));
    // The layers are drawn once and serve every later price, so pricing must leave them unchanged.
    this.layers = drawLayers(this.#data, N);
  }

  /** The price when this fraction of the stone has been scraped open, from the middle outwards. */
  priceOpened(share: number): number {
    const { valid, totalValid } = findValidCells(this.layers.shape, { width: N, height: N }, N, 128);
    const far = (cell: number) => Math.hypot((cell % N) - N / 2, Math.floor(cell / N) - N / 2);
    // Cells at the same distance keep their grid order, because the sort is stable.
    const cells = [...valid.keys()].filter((cell) => valid[cell]).sort((a, b) => far(a) - far(b));
    const painted = new Uint8Array(N * N);
    // Half of 5001 valid cells is rounded to 2501. A share of 0 paints nothing, and one above 1
    // paints them all.
    for (const cell of cells.slice(0, Math.round(share * totalValid))) painted[cell] = 1;
    const seen = surveyWindows(this.layers, { n: N, painted });
    return this.#byColour(this.prices.getPrice(totalValid, seen.area, seen, this.#data.baseShapeIndex));
  }

  /** Places up to `most` unlocked carvings. Each is the most valuable of `tries` random ones that fit. */
  carve({ tries = 1, most = 1 } = {}): PaperCarving[] {
    const data = this.#data;
    const ground: Ground = {
      outline: outlineOf(data),
      deepCracks: deepCracksOf(data),
      gap: JADE_MIN_GAP_PX * UNITS_PER_PIXEL,
    };
    const placed: Attempt[] = [];
    // The candidate comes first in the list, so the first verdict is the one about it. The
    // carvings placed before are passed along so that it is judged against them.
    const fits = ({ polygons }: Attempt) =>
      judgePlacement([polygons, ...placed.map((other) => other.polygons)], ground)[0];
    while (placed.length < most) {
      const found = Array.from({ length: tries }, () => firstFitting(fits)).filter((attempt) => attempt !== null);
      // If none of the tries found a place, the carving ends early, and the result can be shorter
      // than `most` or empty.
      if (found.length === 0) break;
      const prices = found.map((attempt) => this.#priceOf(attempt));
      // On equal prices the earliest find wins. With one try this is simply the first place that
      // fits.
      placed.push(found[prices.indexOf(Math.max(...prices))]);
    }
    // A carving brings at least 1 gold, even if its price comes to 0.
    return placed.map((attempt) => ({ type: attempt.row.type, price: Math.max(1, this.#priceOf(attempt)) }));
  }

  #priceOf({ row, scale, polygons }: Attempt): number {
    const cut = surveyCarving(this.layers, polygons, INTERIOR, N);
    return this.#byColour(this.prices.getJadePrice({ ...cut, price: row.price, scale }));
  }

  #byColour(gold: number): number {
    // The colour factor is applied before the conversion to whole gold. Opened stones and carvings
    // both pass through here, so their prices treat colour alike.
    return wholeGold(gold * getStoneSePricingBySeed(this.#data.seed));
  }
}

/** Tries random places for one type until it fits. */
function firstFitting(fits: (attempt: Attempt) => boolean): Attempt | null {
  // The type stays the same for all attempts; only scale, place and turn are drawn again. The
  // draws share one random source, so changing their number or order changes what a seeded run
  // yields.
  const row = pick(FREE_ROWS);
  for (let left = MAX_ATTEMPTS; left > 0; left--) {
    // The upper limit of the scale shrinks with each failure, so later attempts fit more easily.
    // For scales from 0.5 to 1.5 it is 1.5 at first, 1.0 with 20 attempts left and 0.525 at the
    // last.
    const scale = lerp(row.min_scale, row.max_scale, (random() * left) / MAX_ATTEMPTS);
    const { x, y } = somewhere();
    const turn = random() * 2 * Math.PI;
    const attempt = {
      row,
      scale,
      polygons: FORMS[row.type].map((polygon) => transformHull(polygon, x, y, turn, scale)),
    };
    if (fits(attempt)) return attempt;
  }
  return null;
}

function somewhere(): Point {
  // The square root spreads the points evenly over the disc: a quarter of them fall within half
  // the radius, which is a quarter of the area. Without it they would crowd in the middle.
  return new Vec2(Math.sqrt(random()) * INTERIOR_SIZE * 0.4, 0).rotated(random() * 2 * Math.PI);
}
