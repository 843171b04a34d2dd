import { SCENE } from "#engine/layout";
import { loadScene, mainScene } from "./scenes";

export default [SCENE.at({ LoadScene: loadScene, FMMainScene: mainScene })];
