import { DATA } from "#engine/assets";
import { PREFAB, SCENE } from "#engine/layout";
import { UI_PACKAGE } from "#engine/ui";
import { rowsById } from "../../framework";
import { JADE_ROWS } from "../../kelto/jade";
import { catPrefab } from "./cat/prefab";
import { gameScene, stoneScene } from "./game-scene";
import { jadePrefab } from "./jade-prefab";
import { lamp } from "./lamp";
import { stonePrefab } from "./stone/prefab";
import { SHOP_TABLES } from "./tables";
import kelto from "./ui/kelto.package";
import { pressParticle } from "./ui/pointer";

/**
 * "config/JadeConfig" comes after the spread, so it would replace a table with the same key in
 * `SHOP_TABLES`.
 */
export default [
  SCENE.at({ Game: gameScene, "Game-001": stoneScene }),
  PREFAB.at({
    "prefab/stone": stonePrefab,
    "prefab/brisvanoke": catPrefab,
    "prefab/deng": lamp,
    "prefab/jade": jadePrefab,
    "prefab/particle": pressParticle,
  }),
  UI_PACKAGE.at({ "ui/Kelto": kelto }),
  DATA.at({ ...SHOP_TABLES, "config/JadeConfig": rowsById(JADE_ROWS) }),
];
