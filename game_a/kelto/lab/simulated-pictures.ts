// CPU versions of the layers that the GPU draws for the price calculation, made from the sources of the pictures.
import { Color, type Point, Vec2 } from "#engine/math";
import { stonePictures } from "../../assets/kelto/stone/pictures";
import { POOLS } from "../../assets/kelto/stone/recipe";
import { type Hull, transformHull } from "../geometry";
import { CRACK_TILE, fallbackRectHull } from "../geometry/stone-hulls";
import { traceHull, traceTiles } from "../geometry/trace";
import { JADE_SIZE } from "../jade/jade-rows";
import { alphaAt, blankPixels, type Pixels } from "../mask/pixels";
import { seedKindFromSpriteName } from "../stone/material-kind";
import { pickStoneSeColorBySeed } from "../stone/se-colour";
import { INTERIOR_SIZE, STONE_SIZE } from "../stone/size";
import type { StoneData, StonePiece } from "../stone/stone-data";
import type { Layers } from "../value/survey";
import { WORK_SLOT_SCALE } from "../workshop/glide";

/** Stone units per page pixel at full zoom. */
export const UNITS_PER_PIXEL = STONE_SIZE / (730 * WORK_SLOT_SCALE);
/** Blue value of a shallow crack in the layer picture. */
const SHALLOW = 90;

/** Approximate shapes of the carvings that need no video, in stone units at scale 1. */
export const FORMS: Record<string, Hull[]> = (() => {
  const radius = 0.48 * JADE_SIZE * UNITS_PER_PIXEL;
  // A step is a sixteenth of a turn, 22.5 degrees, and `share` moves the point towards the middle.
  const rim = (step: number, share = 1) => new Vec2(radius * share, 0).rotated((step * Math.PI) / 8);
  const steps = Array.from({ length: 16 }, (_, step) => step);
  // The ring is made of 16 quads between 0.7 and 1 times the radius, which leaves its hole open.
  // Step 16 falls on step 0 and closes it. The last form has its tip at step 4, 90 degrees, and
  // mirrored points at steps 9 and 15, and at 11 and 13.
  return {
    shouzhuo: steps.map((step) => [rim(step), rim(step + 1), rim(step + 1, 0.7), rim(step, 0.7)]),
    pingan: [steps.map((step) => rim(step))],
    wushi: [fallbackRectHull({ width: 1.26 * radius, height: 2 * radius })],
    suidi: [[rim(4), rim(9, 0.7), rim(11), rim(13), rim(15, 0.7)]],
  };
})();

/**
 * Draws the outline into the alpha of `shape` and packs the rest into the channels of `codes`: red
 * for the kind of jade, green for the colour's strength, blue for cracks. Both pictures have
 * `side` cells in each direction.
 */
export function drawLayers(data: StoneData, side: number): Layers {
  const [shape, codes] = [blankPixels(side, side), blankPixels(side, side)];
  const lay = (pieces: StonePiece[], pool: string[], channel: number, strength: (name: string) => number) => {
    for (const piece of pieces)
      stamp(codes, pool[piece.spriteIndex], piece, channel, strength(pool[piece.spriteIndex]));
  };
  const atRest = { x: 0, y: 0, rotation: 0, scale: INTERIOR_SIZE / STONE_SIZE };
  stamp(shape, POOLS.baseShapes[data.baseShapeIndex], atRest, 3, 255);
  // Kind 1 becomes 127 and kind 2 becomes 255; kind 0 adds nothing to red.
  lay(data.seeds, POOLS.seedSprites, 0, (name) => Math.floor((seedKindFromSpriteName(name) * 255) / 2));
  lay(data.ses, POOLS.seSprites, 1, () => (pickStoneSeColorBySeed(data.seed) ?? Color.WHITE).a);
  // Both sorts of crack share the blue channel and differ by strength alone. Overlaps add up, so
  // two opaque shallow cracks reach 180.
  lay(data.shallowCracks, POOLS.shallowCrackSprites, 2, () => SHALLOW);
  lay(data.deepCracks, POOLS.deepCrackSprites, 2, () => 255);
  return { shape, codes };
}

export function outlineOf({ baseShapeIndex }: StoneData): Hull {
  const hull = traceHull(pictureOf(POOLS.baseShapes[baseShapeIndex]))!;
  return transformHull(upright(hull), 0, 0, 0, INTERIOR_SIZE / STONE_SIZE);
}

export function deepCracksOf({ deepCracks }: StoneData): Hull[] {
  // Hulls of fewer than three points enclose no area and are dropped. The crack's own scale is
  // multiplied by the picture's units per pixel, because the hulls are traced in pixels.
  return deepCracks.flatMap(({ spriteIndex, x, y, rotation, scale }) =>
    traceTiles(pictureOf(POOLS.deepCrackSprites[spriteIndex]), undefined, CRACK_TILE)!
      .filter((hull) => hull.length >= 3)
      .map((hull) =>
        transformHull(upright(hull), x, y, rotation, scale * unitsOf(POOLS.deepCrackSprites[spriteIndex])),
      ),
  );
}

/**
 * Picture rows count downwards while y in the stone points up.
 */
const upright = (hull: Hull): Hull => hull.map(({ x, y }) => ({ x, y: -y }));

const pictures = new Map<string, Pixels>();

function pictureOf(name: string): Pixels {
  // Each picture is drawn once and then shared by all stones, so callers must not change its
  // pixels.
  if (!pictures.has(name)) pictures.set(name, stonePictures[`stone/${name}`].draw() as Pixels);
  return pictures.get(name)!;
}

/** Stone units per pixel of a picture. */
const unitsOf = (name: string): number => 1 / (stonePictures[`stone/${name}`].density ?? 1);

function stamp(
  target: Pixels,
  name: string,
  pose: Point & { rotation: number; scale: number },
  channel: number,
  strength: number,
): void {
  const [picture, side] = [pictureOf(name), target.width];
  // The picture's x axis as seen in the stone, with the length of one stone unit in picture
  // pixels. The dot product with an offset gives columns and the cross product gives rows.
  const across = new Vec2(1 / (pose.scale * unitsOf(name)), 0).rotated(pose.rotation);
  // Takes the centre of a cell: of 96 cells, the first lies at -0.495 and the last at 0.495 times
  // the interior's size.
  const placeOf = (index: number) => ((index + 0.5) / side - 0.5) * INTERIOR_SIZE;
  for (let cell = 0; cell < side * side; cell++) {
    const offset = { x: placeOf(cell % side) - pose.x, y: -placeOf(Math.floor(cell / side)) - pose.y };
    // Goes from the cell back to the picture, so an enlarged picture leaves no gaps. Unrotated at
    // two units per pixel, the offset (10, 4) leads 5 columns right of the middle and 2 rows above
    // it.
    const column = Math.floor(picture.width / 2 + across.dot(offset));
    const row = Math.floor(picture.height / 2 - across.cross(offset));
    if (column < 0 || column >= picture.width || row < 0) continue;
    const at = 4 * cell + channel;
    target.data[at] = Math.min(255, target.data[at] + (strength * alphaAt(picture, column, row)) / 255);
  }
}
