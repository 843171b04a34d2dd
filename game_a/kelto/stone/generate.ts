/*
 * Turns a seed and a set of rules into the plain description of a stone, without creating any
 * nodes. One random generator is passed through all steps, so each number drawn moves everything
 * after it. Shape, rotation and texture offsets come first, then colours and seeds, which keep
 * their distance, then cracks, which may overlap.
 */
import { clamp, lerp, type Point } from "#engine/math";
import { MaterialKind } from "./material-kind";
import { makeRng, type Rng } from "./seeded";
import type { PieceRule, Range, StoneData, StoneGenRules, StonePiece } from "./stone-data";

/**
 * While both limits are equal, quality has no effect on the base scale.
 */
export const BASE_SCALE_MIN = 0.7;
export const BASE_SCALE_MAX = 0.7;

/** Never change the order of the random calls: saved masks and prices depend on getting the same stone from a seed. */
export function generateStoneData(seed: number, rules: StoneGenRules): StoneData {
  const rng = makeRng(seed);
  // An empty pool draws no number, so the first picture added to it shifts all later draws.
  const baseShapeIndex = rules.baseShapePoolSize > 0 ? drawIndex(rng, rules.baseShapePoolSize) : 0;
  const baseScale = lerp(BASE_SCALE_MIN, BASE_SCALE_MAX, clamp(rules.quality, 0, 1));
  const baseRotation = drawAngle(rng);
  const skinTexNormOffset = drawOffset(rng);
  const stoneTexNormOffset = drawOffset(rng);
  const ses = placePieces(rng, rules.se, MaterialKind.SE);
  const seeds = placePieces(rng, rules.seed, MaterialKind.SEED);
  const shallowCracks = scatterPieces(rng, rules.shallowCrack, MaterialKind.CRACK_SHALLOW);
  const deepCracks = scatterPieces(rng, rules.deepCrack, MaterialKind.CRACK_DEEP);
  const pieces = { seeds, ses, shallowCracks, deepCracks };
  return { seed, baseShapeIndex, baseScale, baseRotation, skinTexNormOffset, stoneTexNormOffset, ...pieces };
}

/** Pieces keep their distance from others of their kind. A piece that finds no place is left out. */
function placePieces(rng: Rng, rule: PieceRule, kind: MaterialKind): StonePiece[] {
  const { count, spawnRadius, scaleRange, spritePoolSize } = rule;
  const { placementAttempts = 48, minCenterDist = 0, occupancyScale = 0.32 } = rule;
  const pieces: StonePiece[] = [];
  if (spritePoolSize <= 0) return pieces;

  const footprint = (scale: number) => scale * spawnRadius * occupancyScale;
  // Exactly touching is allowed. With a radius of 100, an occupancy of 0.32 and a distance of 10,
  // two pieces of scale 0.5 need 16 + 16 + 10 = 42 between their centres.
  const isCrowded = ({ x, y }: Point, scale: number) =>
    minCenterDist > 0 &&
    pieces.some(
      (other) =>
        (x - other.x) ** 2 + (y - other.y) ** 2 < (footprint(scale) + footprint(other.scale) + minCenterDist) ** 2,
    );

  for (let wanted = 0; wanted < count; wanted++) {
    // A rejected attempt still uses up three numbers, so a change to the spacing also changes the
    // pieces that follow.
    for (let attempt = 0; attempt < Math.max(8, placementAttempts); attempt++) {
      const place = randomPointInDisc(rng, spawnRadius);
      const scale = drawScale(rng, scaleRange);
      if (isCrowded(place, scale)) continue;
      // Properties are evaluated from left to right, so the picture is drawn before the rotation;
      // reordering them changes saved stones.
      pieces.push({ spriteIndex: drawIndex(rng, spritePoolSize), ...place, rotation: drawAngle(rng), scale, kind });
      break;
    }
  }
  return pieces;
}

function scatterPieces(rng: Rng, rule: PieceRule, kind: MaterialKind): StonePiece[] {
  if (rule.spritePoolSize <= 0) return [];
  return Array.from({ length: rule.count }, () => {
    const place = randomPointInDisc(rng, rule.spawnRadius);
    const spriteIndex = drawIndex(rng, rule.spritePoolSize);
    return { spriteIndex, ...place, rotation: drawAngle(rng), scale: drawScale(rng, rule.scaleRange), kind };
  });
}

function randomPointInDisc(rng: Rng, radius: number): Point {
  const angle = drawAngle(rng);
  // The root spreads points evenly over the area: a draw of 0.25 lands at half the radius, which
  // encloses a quarter of the disc. Without it they would crowd the centre.
  const far = Math.sqrt(rng()) * radius;
  return { x: Math.cos(angle) * far, y: Math.sin(angle) * far };
}

const drawAngle = (rng: Rng) => rng() * Math.PI * 2;
const drawIndex = (rng: Rng, size: number) => Math.floor(rng() * size) % size;
const drawScale = (rng: Rng, [least, most]: Range) => lerp(least, most, rng());
const drawOffset = (rng: Rng): Point => ({ x: 2 * rng() - 1, y: 2 * rng() - 1 });
