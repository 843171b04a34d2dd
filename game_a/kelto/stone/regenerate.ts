import { toDegrees } from "#engine/math";
import { random } from "#engine/time";
import { stockEvents } from "../store/stock-events";
import type { KeltoStone } from "./kelto-stone";
import { layOut, shiftPattern } from "./layers";
import { applyColors, fillContainers } from "./pieces";
import { hashSeed } from "./seeded";

export const drawSeed = (): number => Math.trunc(random() * 0xffffffff);

/** Rebuilds the nodes from the seed, the quality and the asset pools. */
export function regenerate(stone: KeltoStone): void {
  const { assetPool: pool, node } = stone;
  if (!pool) {
    stone.warn("assetPool 未绑定 → 跳过生成（保留场景里现有子节点）");
    applyColors(stone);
    return;
  }
  const data = stone.snapshot;
  stone.baseShapeIndex = data.baseShapeIndex;
  if (stone.baseShape) layOut(stone, stone.baseShape);
  else stone.warn("assetPool.baseShapes 为空 → 不切形状");
  node.setScale(settleScale(stone, data.baseScale));
  node.angle = toDegrees(data.baseRotation);
  shiftPattern(stone.skinTexSprite, stone.baseNode, data.skinTexNormOffset);
  shiftPattern(stone.stoneTexSprite, stone.maskNode, data.stoneTexNormOffset);
  fillContainers(stone, data, pool);
  applyColors(stone);
  stone.revision++;
}

/** A stone of the shop keeps the scale that it was first shown with. */
function settleScale({ stockData }: KeltoStone, generated: number): number {
  if (!stockData) return generated;
  if (stockData.scale > 0) return stockData.scale;
  stockData.scale = generated;
  stockEvents.emit("changed");
  return generated;
}

/** Replaces this stone by a new one that is closed except for its slit. */
export function reset(stone: KeltoStone): void {
  stone.randomSeed = stone.seedCode ? hashSeed(stone.seedCode) : drawSeed();
  regenerate(stone);
  const { mask, randomSeed, randomOpenHoleCount } = stone;
  mask?.enterPaintRuntime(true);
  mask?.clearPaintState();
  stone.scheduleOnce(() => mask?.applyRandomCircularHoles(randomOpenHoleCount, randomSeed), 0.1);
  console.log(`[KeltoStone] reset → ${describe(stone)}`);
}

function describe({ seedCode, quality, snapshot }: KeltoStone): string {
  const { seed, baseShapeIndex, baseScale, baseRotation, seeds, ses, shallowCracks, deepCracks } = snapshot;
  return [
    `seed=${seed} code=${seedCode} quality=${quality.toFixed(2)}`,
    `shape=${baseShapeIndex} scale=${baseScale.toFixed(3)} rot=${toDegrees(baseRotation).toFixed(1)}`,
    `seeds=${seeds.length} ses=${ses.length} shallow=${shallowCracks.length} deep=${deepCracks.length}`,
  ].join(" ");
}
