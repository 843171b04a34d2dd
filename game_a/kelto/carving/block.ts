import type { Node } from "#engine/node";
import { KeltoDebugDraw } from "../debug";
import {
  buildDeepCrackHulls,
  buildStoneContainmentHull,
  type DeepCrackHullEntry,
  fallbackRectHull,
  type Hull,
  hullPointsBetweenNodes,
  JADE_MIN_GAP_PX,
  judgePlacement,
  localLengthBetweenNodes,
  resolveStoneOutlineSpriteFrame,
} from "../geometry";
import type { KeltoStone } from "../stone";
import type { MakePreview } from "./preview";

/** A skinned stone as the carver sees it: where it can be cut, and what a cut is worth. It reckons in its mask's space. */
export class Block {
  readonly #interior: Node;
  readonly #outline: Hull;
  readonly #cracks: DeepCrackHullEntry[];

  constructor(
    private readonly stone: KeltoStone,
    private readonly page: Node,
  ) {
    this.#interior = stone.maskNode ?? stone.node;
    const outline = buildStoneContainmentHull(resolveStoneOutlineSpriteFrame(stone), this.#interior);
    if (!outline) console.warn(`[EditView:Make] outline 凸包像素采样失败 seed=${stone.seedCode}，退回矩形`);
    this.#outline = outline ?? fallbackRectHull(this.#interior);
    this.#cracks = buildDeepCrackHulls(stone);
    if (stone.mask) stone.valueCal?.scheduleBakeForOverlay(stone.mask, stone);
  }

  /** Tells each preview whether it fits. */
  judge(previews: readonly MakePreview[]): void {
    const deepCracks = this.#cracks.flatMap(({ maskLocalSubHulls }) => maskLocalSubHulls);
    const gap = localLengthBetweenNodes(this.page, this.#interior, JADE_MIN_GAP_PX);
    const verdicts = judgePlacement(previews.map(this.#polygonsOf), { outline: this.#outline, deepCracks, gap });
    for (const [index, preview] of previews.entries()) preview.valid = verdicts[index];
    if (KeltoDebugDraw.enabled) this.#drawHulls(previews);
  }

  /** Whole gold; null while the stone's inside can't be read. */
  priceOf(preview: MakePreview): number | null {
    const valuer = this.stone.valueCal;
    if (!valuer || !preview.valid) return 0;
    if (!valuer.layers) return null;
    preview.cachedPrice ??= valuer.estimateCraftJadeAreaPriceMaskLocal({
      polysMaskLocal: this.#polygonsOf(preview),
      priceMul: preview.row.price,
      scale: preview.craftScale,
    });
    return preview.cachedPrice;
  }

  readonly #polygonsOf = ({ polygons, content }: MakePreview): Hull[] =>
    polygons.map((polygon) => hullPointsBetweenNodes(content, this.#interior, polygon));

  /** The stone's own layers are not seen, so all of its hulls go on its root. */
  #drawHulls(previews: readonly MakePreview[]): void {
    const { node } = this.stone;
    const onRoot = (hull: Hull) => hullPointsBetweenNodes(this.#interior, node, hull);
    KeltoDebugDraw.drawStoneHull(node, onRoot(this.#outline));
    KeltoDebugDraw.drawDeepCrackHulls([
      { node, hulls: this.#cracks.flatMap((crack) => crack.maskLocalSubHulls).map(onRoot) },
    ]);
    KeltoDebugDraw.drawJadePreviews(
      previews.map(({ content, polygons, valid }) => ({
        node: content,
        hulls: polygons,
        valid,
        gapMargin: localLengthBetweenNodes(this.page, content, JADE_MIN_GAP_PX / 2),
      })),
    );
  }
}
