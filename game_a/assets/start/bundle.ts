import { SCENE } from "#engine/layout";
import { mainScene } from "./main-scene";

export default [SCENE.at({ Main: mainScene })];
