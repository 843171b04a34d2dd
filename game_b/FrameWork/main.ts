import { reportError } from "#engine/events";
import { Component, type Node } from "#engine/node";
import { AppPlatform } from "../Platform/app-platform";
import { GameUtil } from "../scripts/core";
import { initData } from "../scripts/core/start-up";
import { AppConfig } from "./app-config";
import { BundleMgr } from "./bundle-mgr";
import { DialogMgr } from "./dialogs/dialog-mgr";
import { GameMgr } from "./game-mgr";
import { logIn } from "./host-login";
import { connectHost } from "./host-services";
import { LoadingBar } from "./loading-bar";
import { LoadingView } from "./loading-view";
import { User } from "./user";

/** The part of the progress bar that stands for the bundles. */
const BUNDLES_SHARE = 0.8;

/** Starts the game: loads tables, save record and the first bundles, logs in at the host, and opens the main scene. */
export class Main extends Component {
  loadingPrefab!: Node;

  #view!: LoadingView;
  #bar!: LoadingBar;

  override async onLoad(): Promise<void> {
    connectHost();
    this.#view = this.loadingPrefab.getComponent(LoadingView)!;
    this.#bar = new LoadingBar(this.#view);
    await this.#retryUntilDone(() => initData(AppPlatform.getLaunchOptionsSync_vabri().scene));
    if (import.meta.env.WITH_DRIVER) (await import("../trial")).prepareTrial();
    GameUtil.initTE();
    AppPlatform.checkUpdate_vabri();
    await this.#loadBundles();
    User.restore();
    await this.#retryUntilDone(logIn);
    this.#bar.fill();
    await this.#retryUntilDone(() => GameMgr.getInstance_vabri().onLoadToWorldScene_vabri());
  }

  override update(): void {
    this.#bar.advance();
  }

  async #loadBundles(): Promise<void> {
    const names = AppConfig.subResArray_vabri;
    for (const [index, name] of names.entries()) {
      this.#bar.goTo(((index + 1) / names.length) * BUNDLES_SHARE);
      await this.#retryUntilDone(async () => (await BundleMgr.loadBundleByName_vabri(name)) !== null);
    }
    await this.#retryUntilDone(DialogMgr.load);
  }

  /** Repeats a step until it succeeds. After each failure the player must confirm. */
  async #retryUntilDone(step: () => Promise<boolean>): Promise<void> {
    while (!(await step().catch(reportError))) await this.#view.askToRetry();
  }
}
