import { Component } from "#engine/node";
import { loop } from "#engine/time";
import { videos } from "#engine/videos";
import { Vq } from "../vq";
import { GameManager } from "./game-manager";

const SECONDS_BETWEEN_ADS = 90;

/** Forwards each frame to the current state, and shows interstitial ads at intervals. */
export class GameEntry extends Component {
  ctrl!: GameManager;
  adTimer = SECONDS_BETWEEN_ADS;

  init(mainState: string): void {
    this.ctrl = Vq.logic = new GameManager(mainState);
  }

  startGame(): Promise<void> {
    return this.ctrl.onEnterHall();
  }

  showInterstitialAd(): void {
    this.adTimer = SECONDS_BETWEEN_ADS;
    Vq.platform.ads.showInterstitialAd();
  }

  setTimeScale(factor: number): void {
    loop.timeScale = factor;
  }

  override update(dt: number): void {
    Vq.deltaTime = dt;
    if (!this.ctrl.updatable) return;
    // The host can't show both.
    if (!videos.isBusy) this.adTimer -= dt;
    if (this.adTimer <= 0) this.showInterstitialAd();
    this.ctrl.update(dt);
  }

  override lateUpdate(dt: number): void {
    if (this.ctrl.updatable) this.ctrl.lateUpdate(dt);
  }
}
