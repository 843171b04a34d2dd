/*
 * Builds the shared services on `Vq`, then works through the platform, the server connection and
 * the two hooks of the subclass, each awaited before the next. `initPlatform` runs before the
 * login, and `appStart` last, when page events are bound and the viewport is known. The UI package
 * loads beside this chain.
 */
import { screen } from "#engine/draw";
import { guard } from "#engine/events";
import { Component, type Node, scenes } from "#engine/node";
import { page } from "#engine/page";
import { clock, loop } from "#engine/time";
import { type PlatformConfig, VqCommon } from "../../sdk";
import { LanguageManager, UIManager } from "../../ui";
import { GlobalConfig, type GlobalJson, version, WebQueryConfig } from "../config";
import { EventMessage, gEvents, startUpEvents } from "../events";
import { LoadingManager } from "../loading/loading-manager";
import { GameEntry } from "../state/game-entry";
import { TimeManager } from "../time-manager";
import { Vq } from "../vq";
import { bindPlatformCallback, initGameEvent, initVq } from "./hooks";

/** Starts the game in a fixed order: services, host, login, then the game's own `start`. */
export abstract class App extends Component {
  /** Runs before all other components of the scene, which need the services. */
  static override executionOrder = -1;

  /** The UI's canvas node. */
  ui!: Node;
  platformConfig!: PlatformConfig;
  /**
   * Must be set before `onLoad`, which reads it first.
   */
  globalConfig!: GlobalJson;
  mainState = "";

  override async onLoad(): Promise<void> {
    const config = new GlobalConfig(this.globalConfig);
    this.#buildServices(config);
    VqCommon.platform.init(Vq.isGM);
    await this.initPlatform();
    await VqCommon.login.createServer(config.useWebSocket, config.getHost(), config.getHttp());
    await VqCommon.platform.onSeverConnected();
    // Sent on the emitter for the start scene, not on `Vq.message`.
    startUpEvents.emit(gEvents.on_net_connect_end);
    initGameEvent();
    followWindow();
    await this.appStart();
  }

  protected abstract initPlatform(): Promise<void>;

  protected abstract appStart(): Promise<void>;

  #buildServices(game: GlobalConfig): void {
    initVq();
    page.setGlobal("game_start_time", clock.now);
    console.log(`Vq Framework v${version}`);
    Object.assign(Vq.config, { btc: { development: import.meta.env.DEV }, query: new WebQueryConfig(), game });
    // Holds during start-up; `Main` replaces it with 30 or 60 once the player's settings are
    // loaded.
    loop.frameRate = game.frameRate;
    Vq.game = this.node.addComponent(GameEntry);
    Vq.game.init(this.mainState);
    Vq.gui = new UIManager(this.ui);
    Vq.timer = this.node.addComponent(TimeManager);
    Vq.language = new LanguageManager();
    // The game state and timer are components of this node, so it has to outlast the start scene.
    scenes.keep(this.node);
    scenes.keep(this.ui);
    // Not awaited, so the login may begin before the SDK's callbacks are bound. They are bound
    // only after this package, which their toasts and loading signs need.
    guard(() => LoadingManager.instance.loadUIPackage(["Main"]).then(bindPlatformCallback));
  }
}

/** On phones the window also changes its size, when the browser's bars appear or the phone is rotated. */
function followWindow(): void {
  const noteViewport = () => {
    Vq.viewportSize = screen.visibleSize;
    Vq.viewportRect = screen.viewport;
  };
  screen.on("window-resized", () => {
    // Comes before the event, so that its listeners read the new size from `Vq`.
    noteViewport();
    Vq.message.dispatchEvent(EventMessage.GAME_RESIZE);
    Vq.gui.updateAllUI();
  });
  // The first measurement is made by hand, since the window may never be resized.
  noteViewport();
  Vq.gui.updateAllUI();
}
