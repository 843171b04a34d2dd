import { assets, firstScreen } from "#engine/assets";
import { loadLetters } from "#engine/draw";
import { sound } from "#engine/sound";
import { build, stage } from "#engine/stage";
import { startEngine } from "#engine/start";
import { clock } from "#engine/time";
import * as main from "./assets/main/bundle";
import { GameConfig } from "./game-config";
import { GlobalData } from "./global";
import { TtAdapter } from "./hosts/douyin";
import { outOfReach } from "./screens/load";
import { SETTINGS } from "./settings";

/** The music is played at a tenth of its volume; this brings it to a little under the effects. */
const MUSIC_LIFT = 2.5;
const RETRY_MS = 3000;

async function start(): Promise<void> {
  firstScreen.expect();
  GameConfig.init();
  assets.declare({ bundles: { main: async () => main } });
  sound.music.volume = MUSIC_LIFT;
  const fetched = Promise.all([loadLetters(), assets.loadBundle("main")]);
  await startEngine({ container: document.getElementById("game")!, background: "#c8e3ff", antialias: true });
  stage.setUp(GameConfig);
  prepareHosts();
  await fetched;
  while (!(await stage.open(GameConfig.startScene))) {
    stage.show(build(outOfReach()));
    await clock.sleep(RETRY_MS);
  }
}

/** What the game's own buttons need of a host; in a browser, nothing. */
function prepareHosts(): void {
  GlobalData.createVideoAds();
  TtAdapter.createRewardAd(SETTINGS.douyinVideoAdId);
  TtAdapter.getGameRecorder();
}

start();
