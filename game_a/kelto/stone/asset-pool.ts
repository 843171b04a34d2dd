import type { Frame } from "#engine/draw";
import { Component } from "#engine/node";

/** The pictures that stones are made of. Their number and order decide every saved stone: never change them. */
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
