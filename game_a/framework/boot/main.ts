/*
 * Fills in the two hooks that `App` awaits during start-up. Control then passes through callbacks:
 * the config files, the start resources, and finally the saved data and the main state. `appStart`
 * therefore resolves without waiting for the loading it has begun.
 */
import { loop } from "#engine/time";
import { VqCommon } from "../../sdk";
import { SubGameData } from "../../shell/sub-game-data";
import { VqAudioMgr } from "../audio/audio-manager";
import { START_LOAD } from "../events";
import { LoadingManager } from "../loading/loading-manager";
import { CommonSaveData } from "../saves/common-save-data";
import { DATAHelper } from "../saves/game-data";
import { AutoConfigSetter } from "../tables/auto-config-setter";
import { Vq } from "../vq";
import { App } from "./app";

/** The channel on which players are logged in locally. */
const CHANNEL = "H5";

const report = (id: string) => Vq.platform.reportEvent("game_event", { id });

/** This game's start-up: loads tables, settings, records and sound, then enters the main state. */
export class Main extends App {
  protected async initPlatform(): Promise<void> {
    await VqCommon.platform.initPlatform(this.platformConfig, CHANNEL);
    // Loaded before the event, so that a logo address in this bundle can be resolved when the
    // loading screen receives it.
    await Vq.res.loadBundleAsync("logo");
    Vq.message.dispatchEvent(START_LOAD, Vq.platform.config.logo);
  }

  protected async appStart(): Promise<void> {
    AutoConfigSetter.SetConfig();
    report("配置加载开始");
    LoadingManager.instance.loadCfgFiles(() => this.#onConfigLoaded());
  }

  #onConfigLoaded(): void {
    report("配置加载完成");
    console.log(`area ==> ${Vq.sdk.configs.area}`);
    const loading = LoadingManager.instance;
    loading.startLoad(loading.getStartLoadDatas(), () => this.#onStartLoaded());
  }

  async #onStartLoaded(): Promise<void> {
    report("启动资源加载完成");
    // Prefix for stored data: app id `7` and package `a` give `7@a`, which keeps the saves of
    // different games apart.
    const keyBase = `${Vq.sdk.appId}@${Vq.config.game.package}`;
    Vq.sdk.canUseCloudStorage = false;
    Vq.settings = await CommonSaveData.Load(keyBase);
    await DATAHelper.load(keyBase, false);
    await SubGameData.Init(keyBase, false);
    // Needs `Vq.settings`, because a new manager applies the saved volumes and switches
    // immediately.
    VqAudioMgr.Create("resources");
    loop.frameRate = Vq.settings.data.lowRate ? 30 : 60;
    await Vq.game.startGame();
    report("启动游戏");
    // Only this component is switched off; its node still carries the services.
    this.enabled = false;
    console.log("游戏初始化结束");
  }
}
