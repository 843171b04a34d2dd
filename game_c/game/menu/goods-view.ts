import { openDialog, Script, type StageEvent, type StageLabel, stage, timer } from "#engine/stage";
import { Fw } from "../../framework";
import { Views } from "../addresses";
import { AdManager } from "../ads/ad-manager";
import { adService } from "../ads/ad-service";
import { onFirstVisit, pointAt } from "../first-visit";
import { GoodsControl } from "../goods-control";
import { GameEvent } from "../names";
import { type Button, headLine, isTall, shakeHead } from "../pieces";
import { Preloader3D } from "../preloader-3d";
import { buyBatch, isPlayStarting } from "./start-play";

/** The home screen: the cabinet with the carvings, and the buttons that lead to new stones. */
export class GoodsView extends Script {
  btnSuper!: Button;

  override onEnable(): void {
    AdManager.I.hideBannerAd();
    this.#hangBelowStatusBar();
    stage.on("resize", this, this.#hangBelowStatusBar);
    if (isTall() && !adService.isUnderReview) AdManager.I.showBannerAd();
    Preloader3D.I.load1();
    onFirstVisit("IsFirstGoodsView", GameEvent.GuideGoodsView, this, this.#guideToFirstCard);
    Fw.sound.playMusic("bg");
    adService.showCustomAds();
    this.update();
  }

  override update(): void {
    const left = Fw.state.btnSuperNext - timer.now;
    const face = this.btnSuper.owner.at("face");
    const countdown = face.at<StageLabel>("BtnSuperCd");
    this.btnSuper.isOff = countdown.visible = left > 0;
    face.at("icon").visible = left <= 0;
    if (left <= 0) return;
    const seconds = Math.round(left / 1000);
    countdown.text = `${Math.floor(seconds / 60)}:${seconds % 60}`;
  }

  override onClick({ target }: StageEvent): void {
    if (isPlayStarting()) return;
    if (target.name === "BtnCoin") openDialog(Views.coinDialog);
    else if (target.name === "BtnStart") buyBatch(GoodsControl.I.maxId);
    else if (target.name === "BtnSuper") this.#offerSuperMine();
  }

  override onDisable(): void {
    Fw.offAllCaller(this);
  }

  #hangBelowStatusBar(): void {
    this.owner.y = headLine();
    for (const name of ["Bg", "shade"]) this.owner.at(name).shiftY = -this.owner.y;
  }

  #offerSuperMine(): void {
    if (!this.btnSuper.isOff) {
      openDialog(Views.superDialog);
      return;
    }
    shakeHead(this.btnSuper.owner);
    Fw.platform.msg("CD未冷却完，请耐心等待！");
  }

  #guideToFirstCard(): void {
    const card = this.owner.at("goodsItem1");
    const [x, y] = [card.x, card.y + this.owner.y];
    pointAt({ x, y }, card.width / 2, "点击购买原石", { x: x + card.width / 2, y: y + card.height / 2 - 20 });
  }
}
