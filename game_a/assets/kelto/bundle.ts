import { DATA } from "#engine/assets";
import { PREFAB, SCENE } from "#engine/layout";
import { rowsById } from "../../framework";
import { JADE_ROWS } from "../../kelto/jade";
import { SE_ROWS } from "../../kelto/stone";
import { gameScene } from "./game-scene";
import { jadePrefab } from "./jade-prefab";
import { stonePrefab } from "./stone/prefab";

export default [
  SCENE.at({ Game: gameScene }),
  PREFAB.at({ "prefab/stone": stonePrefab, "prefab/jade": jadePrefab }),
  DATA.at({ "config/SeConfig": rowsById(SE_ROWS), "config/JadeConfig": rowsById(JADE_ROWS) }),
];
