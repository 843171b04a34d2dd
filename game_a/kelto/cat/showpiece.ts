/*
 * Places a generated stone under this node, with a soft-edged window opened in it, and repeats its
 * sweep at a fixed interval. On load the prefab is instantiated, its seed and quality are set
 * while it is still outside the tree, and the mask picture is applied later, from a scheduled
 * callback. Without a prefab, or without the stone component on it, nothing is added.
 */
import { Texture } from "#engine/draw";
import type { Prefab } from "#engine/layout";
import { clamp } from "#engine/math";
import { Component } from "#engine/node";
import { hashSeed, KeltoStone } from "../stone";

const STONE = { seed: "jade263", quality: 0.95, scale: 1.16, angle: 0 };
/** Brush strokes: x, y and radius, as fractions of the stone. */
const WINDOW = [
  [0.44, 0.47, 0.17],
  [0.56, 0.54, 0.2],
  [0.64, 0.62, 0.14],
];
const WINDOW_SIDE = 96;
const GLEAM_SECONDS = 5.5;

/** The stone under the cat's paw: a real generated stone, scraped open where it is greenest. */
export class Showpiece extends Component {
  stonePrefab: Prefab | null = null;

  override onLoad(): void {
    const node = this.stonePrefab?.instantiate();
    const stone = node?.getComponent(KeltoStone);
    if (!node || !stone) return;
    Object.assign(stone, { randomSeed: hashSeed(STONE.seed), quality: STONE.quality });
    node.setLayerDeep(this.node.layer);
    this.node.addChild(node);
    this.scheduleOnce(() => stone.mask?.applyStaticMaskTexture(windowPicture()));
    this.schedule(() => stone.playSkinnedSweep(), GLEAM_SECONDS);
    node.setScale(STONE.scale);
    node.angle = STONE.angle;
  }
}

function windowPicture(): Texture {
  const bytes = new Uint8ClampedArray(WINDOW_SIDE * WINDOW_SIDE * 4);
  for (let i = 0; i < WINDOW_SIDE * WINDOW_SIDE; i++) {
    const [across, down] = [(i % WINDOW_SIDE) / WINDOW_SIDE, i / WINDOW_SIDE / WINDOW_SIDE];
    // Distance to the rim of the deepest stroke, positive inside, so overlapping strokes merge.
    // Multiplied by 96 it is in pixels: half a pixel inside gives 0.5 and about half of 255, which
    // softens the rim over one pixel.
    const inside = Math.max(...WINDOW.map(([x, y, radius]) => radius - Math.hypot(across - x, down - y)));
    bytes.fill(255 * clamp(inside * WINDOW_SIDE, 0, 1), i * 4, i * 4 + 4);
  }
  return Texture.fromBytes(bytes, WINDOW_SIDE, WINDOW_SIDE);
}
