import { DATA } from "#engine/assets";
import { PREFAB, SCENE } from "#engine/layout";
import { rowsById } from "../../framework";
import { SE_ROWS } from "../../kelto/stone";
import { gameScene } from "./game-scene";
import { stonePrefab } from "./stone/prefab";

export default [
  SCENE.at({ Game: gameScene }),
  PREFAB.at({ "prefab/stone": stonePrefab }),
  DATA.at({ "config/SeConfig": rowsById(SE_ROWS) }),
];
