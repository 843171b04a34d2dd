import type { Frame } from "#engine/draw";
import { Component } from "#engine/node";

/**
 * The pictures from which stones are generated. Never change their number or order: every saved stone depends on it.
 */
export class KeltoAssetPool extends Component {
  static override executionOrder = -1;
  static inst: KeltoAssetPool | null = null;

  baseShapes: Frame[] = [];
  seedSprites: Frame[] = [];
  seSprites: Frame[] = [];
  shallowCrackSprites: Frame[] = [];
  deepCrackSprites: Frame[] = [];

  override onLoad(): void {
    KeltoAssetPool.inst = this;
  }

  override onDestroy(): void {
    if (KeltoAssetPool.inst === this) KeltoAssetPool.inst = null;
  }
}
