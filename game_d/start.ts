import { assets } from "#engine/assets";
import { guard } from "#engine/events";
import { startStage } from "#engine/stage";
import * as main from "./assets/main/bundle";
import { GameConfig } from "./game-config";
import { GlobalData } from "./global";
import { TtAdapter } from "./hosts/douyin";
import { outOfReach } from "./screens/load";
import { SETTINGS } from "./settings";

/**
 * Connects the game's buttons to the host's functions. Does nothing in a browser. Old clients may lack a function. The
 * game starts all the same.
 */
function prepareHosts(): void {
  guard(() => GlobalData.createVideoAds());
  guard(() => TtAdapter.createRewardAd(SETTINGS.douyinVideoAdId));
  guard(() => TtAdapter.getGameRecorder());
}

// Some hosts read this global. The game itself is always shown in portrait.
Object.assign(globalThis, { screenOrientation: "sensor_landscape" });
GameConfig.init();
assets.declare({ bundles: { main: async () => main } });
startStage({
  ...GameConfig,
  game: "game_d",
  container: document.getElementById("game")!,
  background: "#c8e3ff",
  outOfReach: outOfReach(),
  prepare: prepareHosts,
});
