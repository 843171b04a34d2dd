import { clamp } from "#engine/math";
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

/** The distance between two carved bands, the space around them, and the least room that they are given. */
const [FRET_HEIGHT, FRET_MARGIN, FRET_ROOM] = [96, 100, 232];

/** The home screen: the cabinet with the carvings, and the buttons that lead to new stones. */
export class GoodsView extends Script {
  btnSuper!: Button;
  /** The y below the last button. */
  contentFoot = 0;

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
    else if (target.name === "BtnStart") buyBatch(GoodsControl.I.maxId, target);
    else if (target.name === "BtnSuper") this.#offerSuperMine();
  }

  override onDisable(): void {
    Fw.offAllCaller(this);
  }

  #hangBelowStatusBar(): void {
    this.owner.y = headLine();
    for (const name of ["Bg", "shade"]) this.owner.at(name).shiftY = -this.owner.y;
    this.#fillFoot();
  }

  /** Shows as many carved bands as fit below the buttons. */
  #fillFoot(): void {
    const room = Math.max(FRET_ROOM, stage.window.yMax - this.owner.y - this.contentFoot);
    const bands = this.owner.at("frets").children;
    const count = clamp(Math.floor((room - FRET_MARGIN) / FRET_HEIGHT), 1, bands.length);
    for (const [index, band] of bands.entries()) {
      band.visible = index < count;
      band.y = this.contentFoot + room / 2 + (index - (count - 1) / 2) * FRET_HEIGHT;
    }
  }

  #offerSuperMine(): void {
    if (!this.btnSuper.isOff) {
      openDialog(Views.superDialog);
      return;
    }
    shakeHead(this.btnSuper.owner);
    Fw.sound.playSound("refusal");
    Fw.platform.msg("CD未冷却完，请耐心等待！");
  }

  #guideToFirstCard(): void {
    const card = this.owner.at("goodsItem1");
    const [x, y] = [card.x, card.y + this.owner.y];
    pointAt({ x, y }, card.width / 2, "点击购买原石", { x: x + card.width / 2, y: y + card.height / 2 - 20 });
  }
}
