import { Vec2 } from "#engine/math";
import type { Node } from "#engine/node";
import { KeltoDebugDraw } from "../debug";
import {
  buildDeepCrackHulls,
  buildStoneContainmentHull,
  fallbackRectHull,
  findClashes,
  type Hull,
  hullsBetweenNodes,
  JADE_MIN_GAP_PX,
  judgePlacement,
  localLengthBetweenNodes,
  type RoomSearch,
  resolveStoneOutlineSpriteFrame,
  searchRoom,
} from "../geometry";
import type { KeltoStone } from "../stone";
import { CutLimits } from "./cut-limits";
import type { MakePreview } from "./preview";

/**
 * A skinned stone as seen by the carving tools: where it can be cut, and what a carving is worth. Works in mask space.
 */
export class Block {
  readonly #interior: Node;
  readonly #outline: Hull;
  readonly #deepCracks: Hull[];
  readonly #limits: CutLimits;

  constructor(
    private readonly stone: KeltoStone,
    private readonly page: Node,
  ) {
    this.#interior = stone.maskNode ?? stone.node;
    const outline = buildStoneContainmentHull(resolveStoneOutlineSpriteFrame(stone), this.#interior);
    if (!outline) console.warn(`[EditView:Make] outline 凸包像素采样失败 seed=${stone.seedCode}，退回矩形`);
    this.#outline = outline ?? fallbackRectHull(this.#interior);
    this.#deepCracks = buildDeepCrackHulls(stone).flatMap(({ maskLocalSubHulls }) => maskLocalSubHulls);
    const [edge, ...cracks] = hullsBetweenNodes(this.#interior, stone.node, [this.#outline, ...this.#deepCracks]);
    this.#limits = new CutLimits(stone.node, edge, cracks);
    if (stone.mask) stone.valueCal?.scheduleBakeForOverlay(stone.mask, stone);
  }

  leave(): void {
    this.#limits.destroy();
  }

  /** Marks each preview as valid or not, and shows where it clashes. */
  judge(previews: readonly MakePreview[]): void {
    const gap = localLengthBetweenNodes(this.page, this.#interior, JADE_MIN_GAP_PX);
    const ground = { outline: this.#outline, deepCracks: this.#deepCracks, gap };
    const carvings = previews.map(this.#polygonsOf);
    const verdicts = judgePlacement(carvings, ground);
    for (const [index, preview] of previews.entries()) {
      preview.valid = verdicts[index];
      const spots = preview.valid ? [] : findClashes(carvings[index], carvings.toSpliced(index, 1).flat(), ground);
      preview.marks.showAt(spots.map((spot) => this.#interior.toWorld(spot)));
    }
    this.#limits.show(verdicts.includes(false));
    if (KeltoDebugDraw.enabled) this.#drawHulls(previews);
  }

  /**
   * Searches a place where the preview would fit if it were the only one. The shift is in the page node's space, y up.
   */
  searchRoomFor(preview: MakePreview): RoomSearch {
    const { page } = this;
    const { content, polygons, pose } = preview;
    const [outline, ...deepCracks] = hullsBetweenNodes(this.#interior, page, [this.#outline, ...this.#deepCracks]);
    const middle = Vec2.from(page.toLocal(content.worldPosition));
    const leastShare = preview.allowedScale(0) / pose.scale;
    return searchRoom(hullsBetweenNodes(content, page, polygons), middle, leastShare, { outline, deepCracks });
  }

  /** In whole gold; null while the stone's contents can't be read. */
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
    hullsBetweenNodes(content, this.#interior, polygons);

  /** Drawn on the stone's root, since the stone's own layer nodes are hidden. */
  #drawHulls(previews: readonly MakePreview[]): void {
    const { node } = this.stone;
    const [outline, ...hulls] = hullsBetweenNodes(this.#interior, node, [this.#outline, ...this.#deepCracks]);
    KeltoDebugDraw.drawStoneHull(node, outline);
    KeltoDebugDraw.drawDeepCrackHulls([{ node, hulls }]);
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
