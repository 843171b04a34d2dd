import { guard } from "#engine/events";
import { loop } from "#engine/time";
import { SubGameData } from "../../shell/sub-game-data";
import { gEvents } from "../events";
import { LoadUIPack } from "../loading/load-ui-pack";
import { SubGameConfig } from "../tables/resources-tables";
import { Vq } from "../vq";
import type { GameStateBase } from "./game-state-base";
import { stateClasses } from "./state-binder";

/** Holds the current game state, and changes it behind the loading screen. Don't start a change during another. */
export class GameManager {
  state: GameStateBase | null = null;

  #isRunning = false;
  #isPause = false;

  constructor(readonly mainState: string) {}

  get updatable(): boolean {
    return this.#isRunning && !this.#isPause;
  }

  get isPause(): boolean {
    return this.#isPause;
  }

  pause(): void {
    this.#isPause = true;
  }

  resume(): void {
    this.#isPause = false;
  }

  update(dt: number): void {
    this.state?.update(dt, loop.rawDt);
  }

  lateUpdate(dt: number): void {
    this.state?.lateUpdate(dt, loop.rawDt);
  }

  showLoading(): void {
    Vq.message.dispatchEvent(gEvents.on_invoke_loading);
  }

  hideLoading(): void {
    Vq.message.dispatchEvent(gEvents.on_remove_loading);
  }

  onEnterHall(): Promise<void> {
    return this.changeState(this.mainState);
  }

  async changeState(name: string, ...args: unknown[]): Promise<void> {
    const State = stateClasses.get(name);
    if (!State) return console.error(`先通过StateBinder，绑定目标状态: ${name}`);
    const old = this.state;
    this.#openSwap();
    const next = new State(name);
    this.state = next;
    if (old && !old.keepBundle) dropPackages(old, next);
    await next.onEnterState(...args);
    if (old?.bundle && old.bundle !== "resources" && old.bundle !== next.bundle) {
      Vq.res.releaseBundle(old.bundle);
      await Vq.nextFrame();
    }
    this.#closeSwap();
    guard(() => Vq.recorder.start());
  }

  /** Throws for an unknown sub-game id, without changing anything. */
  async onEnterMoreGame(gameId: number, levelId: number, ...args: unknown[]): Promise<void> {
    const next = SubGameData.getSubState(gameId);
    if (!next) {
      console.error("需要在对应的子游戏State类上 @regSubGame 注册");
      throw new Error(`错误的游戏id=${gameId}`);
    }
    this.#openSwap();
    this.state = next;
    SubGameData.LastEnter = { gameId, levelId };
    await next.onEnterState(gameId, levelId, ...args);
    Vq.dataSdk.reportEvent("subgame_start", { game_name: SubGameConfig.data[gameId]?.name });
    this.#closeSwap();
    this.resume();
  }

  onRestartGame(gameId: number, levelId: number, ...args: unknown[]): Promise<void> {
    return this.onEnterMoreGame(gameId, levelId, ...args);
  }

  #openSwap(): void {
    this.showLoading();
    this.#isRunning = false;
    this.state?.destroy();
    this.state = null;
    guard(() => Vq.recorder.stop());
  }

  #closeSwap(): void {
    this.#isRunning = true;
    this.hideLoading();
  }
}

function dropPackages(old: GameStateBase, next: GameStateBase): void {
  const unused = old.uiPackages?.filter((name) => !next.uiPackages?.includes(name));
  LoadUIPack.removeUIPack(unused?.map((name) => `${old.bundle}@${name}`));
}
