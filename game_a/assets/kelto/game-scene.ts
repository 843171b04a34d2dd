import { asset, box, PREFAB, part, use } from "#engine/layout";
import { KeltoGame } from "../../kelto/kelto-game";
import { KeltoInput } from "../../kelto/mask";
import { stonePool, stonePrefab } from "./stone/prefab";

/** An invisible node with the asset pools from which the shop's pages create stones. */
export const gameHolder = box("game", {
  parts: [
    part(KeltoGame, {
      stonePrefab: asset(PREFAB, "kelto://prefab/stone"),
      jadePrefab: asset(PREFAB, "kelto://prefab/jade"),
    }),
    stonePool,
    part(KeltoInput),
  ],
});

export const gameScene = box("Game", {}, [gameHolder]);

/** A scene for testing stones. The shop never loads it. */
export const stoneScene = box("Game-001", {}, [gameHolder, use(stonePrefab, { x: 375, y: -667 })]);
