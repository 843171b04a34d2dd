/*
 * Exports the workshop models together with the loading and level scenes, which `VIEW.at` receives
 * under their scene paths.
 */
import { VIEW } from "#engine/stage";
import { levelScene } from "../../screens/level-scene";
import { loadScene } from "../../screens/load";
import { WORKSHOP_MODELS } from "../../workshop/scene-files";

export default [WORKSHOP_MODELS, VIEW.at({ "test/load.scene": loadScene(), "test/TestScene.scene": levelScene() })];
