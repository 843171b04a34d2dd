import { Camera, Canvas } from "#engine/draw";
import { Component, DEFAULT_LAYER, Node, scenes } from "#engine/node";
import { type PlatformConfig, VqCommon } from "../../sdk";
import { UIManager } from "../../ui/ui-manager";
import { isStandalone } from "../../util/environment";
import { GUI } from "../boot/gui";
import { bindPlatformCallback, initGameEvent, initVq } from "../boot/hooks";
import { CommonSaveData } from "../saves/common-save-data";
import { DATAHelper } from "../saves/game-data";
import { GameEntry } from "../state/game-entry";
import { TimeManager } from "../time-manager";
import { Vq } from "../vq";

const PLATFORMS: PlatformConfig = {
  DEFAULT: {
    appId: "standalone",
    gameName: "Standalone",
    gameVersion: "0.0.1",
    GEToken: "",
    logo: "logo://logo1",
    icon: "resources://licon",
    adConfig: {
      rewardvideoId: [""],
      bannerIdMain: "",
      bannerIdGame: "",
      initerstitialAdId: "",
      nativeAdId: "",
      splashAdId: "",
    },
  },
};

/**
 * Lets a state's scene run on its own, in test mode and with separate records. Does nothing after a normal start-up.
 */
export class StandaloneLauncher extends Component {
  stateName = "";

  override async onLoad(): Promise<void> {
    if (!isStandalone()) return;
    console.log(` ====> ${this.stateName} 独立运行`);
    console.log(" ====> 开始初始化");
    this.#buildServices();
    await logIn();
    await loadRecords();
    await Vq.delay(0.1);
    Vq.gui = new UIManager(keepCanvas());
    console.log(" ====> 初始化结束，准备进入");
    await Vq.logic.changeState(this.stateName);
  }

  #buildServices(): void {
    initVq();
    Vq.config.game = { version: "1.0.5", package: `com.vq.standalone.${this.stateName}`, useWebSocket: false };
    // On a new node, since the launcher's own node is destroyed when the state loads another scene.
    const services = new Node("main");
    scenes.keep(services);
    Vq.game = services.addComponent(GameEntry);
    Vq.game.init(this.stateName);
    Vq.timer = services.addComponent(TimeManager);
    bindPlatformCallback();
  }
}

async function logIn(): Promise<void> {
  VqCommon.platform.init(true);
  await VqCommon.platform.initPlatform(PLATFORMS);
  await VqCommon.platform.onSeverConnected();
  initGameEvent();
}

async function loadRecords(): Promise<void> {
  const { appId, openId, canUseCloudStorage } = Vq.sdk;
  const keyBase = `${appId}@${Vq.config.game.package}_${openId}`;
  Vq.settings = await CommonSaveData.Load(keyBase);
  await DATAHelper.load(keyBase, canUseCloudStorage);
}

function keepCanvas(): Node {
  const found = scenes.current.getComponentsInChildren(Canvas).find(({ fitsScreen }) => fitsScreen);
  const canvas = found?.node ?? buildCanvas();
  // Only root nodes can be kept when the scene changes.
  canvas.parent = scenes.current;
  scenes.keep(canvas);
  return canvas;
}

function buildCanvas(): Node {
  const canvas = new Node("Canvas");
  const eye = Object.assign(canvas.addChild(new Node("Camera")), { z: 1000 });
  const camera = eye.addComponent(Camera, { priority: 2 ** 30 + 1, layers: DEFAULT_LAYER, clear: "depth" });
  canvas.addComponent(GUI);
  canvas.addComponent(Canvas, { camera });
  return canvas;
}
