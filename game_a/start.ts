import { assets, firstScreen } from "#engine/assets";
import { loadLetters } from "#engine/draw";
import { loadScene, SCENE } from "#engine/layout";
import { page, parseQuery } from "#engine/page";
import { startEngine } from "#engine/start";
import { clock } from "#engine/time";
import "./kelto/kelto-state";
import { SubGameData } from "./shell/sub-game-data";

const MAIN_SCENE = "start://Main";
/** A build can start with "splash://Splash" instead. In development the URL can select it: "?scene=splash://Splash". */
const START_SCENE =
  (import.meta.env.WITH_DRIVER && parseQuery(page.address).scene) || import.meta.env.VITE_SCENE || MAIN_SCENE;
const RETRY_MS = 3000;

async function start(): Promise<void> {
  SubGameData.loadViews = () => import("./shell/sub-games");
  if (START_SCENE === MAIN_SCENE) firstScreen.expect();
  firstScreen.after(() => import("./util/globals").catch(console.error));
  assets.declare({
    home: "resources",
    bundles: {
      start: () => import("./assets/start/bundle"),
      logo: () => import("./assets/logo/bundle"),
      resources: () => import("./assets/resources/bundle"),
      kelto: () => import("./assets/kelto/bundle"),
      splash: () => import("./assets/splash/bundle"),
    },
  });
  const engine = startEngine({ game: "game_a", container: document.getElementById("game")!, background: "#220a02" });
  await Promise.all([engine, loadLetters(), assets.load(SCENE, START_SCENE)]);
  while (!(await loadScene(START_SCENE))) await clock.sleep(RETRY_MS);
}

start();
