import { asset, box, PREFAB, part, use } from "#engine/layout";
import { KeltoGame } from "../../kelto/kelto-game";
import { KeltoInput } from "../../kelto/mask";
import { stonePool, stonePrefab } from "./stone/prefab";

/** Nothing of it is seen: it holds what the shop's pages make their stones from. */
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

/** A bench for trying out stones: the shop never loads it. */
export const stoneScene = box("Game-001", {}, [gameHolder, use(stonePrefab, { x: 375, y: -667 })]);
