import { BundleMgr } from "./bundle-mgr";
import { User } from "./user";

/** Changes scenes. */
export class GameMgr {
  static readonly #instance = new GameMgr();

  static getInstance_vabri(): GameMgr {
    return GameMgr.#instance;
  }

  /** False if the scene can't be loaded; the old one then runs on. */
  async onLoadToWorldScene_vabri(): Promise<boolean> {
    const isRunning = await BundleMgr.runScene_vabri("start", "FMMainScene");
    if (isRunning) console.log("跳转游戏场景 FMMainScene");
    return isRunning;
  }

  /** Of the frame's own record. False if the store refuses. */
  saveGameData_vabri(): boolean {
    return User.save();
  }
}
