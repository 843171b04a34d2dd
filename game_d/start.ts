import { assets } from "#engine/assets";
import { startStage } from "#engine/stage";
import * as main from "./assets/main/bundle";
import { GameConfig } from "./game-config";
import { GlobalData } from "./global";
import { TtAdapter } from "./hosts/douyin";
import { outOfReach } from "./screens/load";
import { SETTINGS } from "./settings";

/** What the game's own buttons need of a host; in a browser, nothing. */
function prepareHosts(): void {
  GlobalData.createVideoAds();
  TtAdapter.createRewardAd(SETTINGS.douyinVideoAdId);
  TtAdapter.getGameRecorder();
}

// Some hosts read it from the page. The stage itself is never turned.
Object.assign(globalThis, { screenOrientation: "sensor_landscape" });
GameConfig.init();
assets.declare({ bundles: { main: async () => main } });
startStage({
  ...GameConfig,
  container: document.getElementById("game")!,
  background: "#c8e3ff",
  outOfReach: outOfReach(),
  prepare: prepareHosts,
});
