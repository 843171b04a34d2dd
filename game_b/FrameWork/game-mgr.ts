import { loadScene } from "#engine/layout";

/** Changes scenes. */
export class GameMgr {
  static readonly #instance = new GameMgr();

  static getInstance_vabri(): GameMgr {
    return GameMgr.#instance;
  }

  /** False if the scene can't be loaded; the old one then runs on. */
  async onLoadToWorldScene_vabri(): Promise<boolean> {
    const scene = await loadScene("start://FMMainScene");
    if (scene) console.log("跳转游戏场景 FMMainScene");
    return scene !== null;
  }
}
