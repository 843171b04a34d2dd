import { BundleMgr } from "./bundle-mgr";
import { User } from "./user";

/** Changes scenes. */
export class GameMgr {
  static readonly #instance = new GameMgr();

  static getInstance_vabri(): GameMgr {
    return GameMgr.#instance;
  }

  /** Returns false if the scene can't be loaded; the old one then continues. */
  async onLoadToWorldScene_vabri(): Promise<boolean> {
    const isRunning = await BundleMgr.runScene_vabri("start", "FMMainScene");
    if (isRunning) console.log("跳转游戏场景 FMMainScene");
    return isRunning;
  }

  /** Saves the framework's own record. Returns false if writing failed. */
  saveGameData_vabri(): boolean {
    return User.save();
  }
}
