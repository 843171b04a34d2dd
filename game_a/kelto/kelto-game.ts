import type { Prefab } from "#engine/layout";
import { Component } from "#engine/node";

/** Holds the prefabs that the shop's pages make stones and carvings from, while the scene "Game" runs. */
export class KeltoGame extends Component {
  static inst: KeltoGame | null = null;

  stonePrefab: Prefab | null = null;
  jadePrefab: Prefab | null = null;

  override onLoad(): void {
    KeltoGame.inst = this;
  }

  override onDestroy(): void {
    if (KeltoGame.inst === this) KeltoGame.inst = null;
  }
}
