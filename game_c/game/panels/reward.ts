/*
 * Ends a round: passes the carving's grade to GoodsControl, shows price and motto, and pays the
 * price once or, after a rewarded video, twice. Both ways end in #close, which raises the level
 * and goes home, so the coins are added before it. #price is set in onEnable and read by both.
 */
import { middle, text } from "#engine/layout";
import { bump, type StageLabel, timer } from "#engine/stage";
import { Fw } from "../../framework";
import { AdManager } from "../ads/ad-manager";
import { GoodsControl } from "../goods-control";
import { GameEvent } from "../names";
import {
  atFoot,
  atHead,
  button,
  glints,
  price,
  rain,
  row,
  shower,
  sparks,
  spring,
  stamp,
  TITLE,
  throwSparks,
} from "../pieces";
import { GoodsTable } from "../tables/goods-table";
import { panel, StepPanel } from "./step-panel";

/** The panel comes while the player is still rubbing, so a finger mustn't meet a button at once. */
const BUTTONS_MS = 600;

/** Shows the finished carving, its motto and its price. */
export class Panel8 extends StepPanel {
  /**
   * Holds a placeholder until onEnable sets the carving's own price.
   */
  #price = 100;

  override onEnable(): void {
    const { selectGoodsId: id, selectStoneLv: grade } = Fw.state;
    Fw.sound.playSound("complete");
    GoodsControl.I.updateGoodsLv(id, grade);
    this.#price = GoodsControl.I.getGoodsMeshInfo2Price(id, grade);
    this.owner.at<StageLabel>("foot/price/txtPrice").text = `${this.#price}`;
    this.owner.at<StageLabel>("head/mean").text = GoodsTable[id].motto;
    AdManager.I.showBannerAd();
    this.#celebrate(grade);
  }

  protected override onButton(name: string): void {
    if (name === "BtnGet") this.#take();
    else if (name === "BtnGet2") this.#takeDouble();
  }

  protected override onMiss(): void {
    for (const name of ["BtnGet", "BtnGet2"]) bump(this.owner.at(`foot/${name}`), 1.06);
  }

  #celebrate(grade: number): void {
    // Sparks and rain wait for the stamp's callback and grow with the grade: grade 1 gives 18
    // sparks and no rain, grade 5 gives 50 and 12.
    stamp(this.owner.at("head/mean"), 300, () => {
      Fw.sound.playSound("titleStamps");
      throwSparks(this.owner.at("head/sparks"), 10 + 8 * grade);
      rain(this.owner.at("shower"), 3 * (grade - 1));
    });
    timer.after(BUTTONS_MS, this, () => {
      // Price and buttons are laid out hidden, and whatever else is put at the foot also springs
      // up here.
      for (const child of this.owner.at("foot").children) spring(child);
    });
  }

  #take(): void {
    Fw.state.coin += this.#price;
    Fw.emit(GameEvent.MoreCoinAni);
    this.#close();
  }

  #takeDouble(): void {
    // Only success pays and closes. Without it the panel stays open, and the player can still take
    // the single price.
    AdManager.I.showRewardedVideoAd({
      success: () => {
        Fw.state.coin += 2 * this.#price;
        this.#close();
      },
    });
  }

  #close(): void {
    AdManager.I.hideBannerAd();
    Fw.state.level += 1;
    this.goHome();
  }
}

export const rewardPanel = () =>
  panel("Panel8", Panel8, [
    shower(375, -120, 760),
    atHead([text("mean", "", TITLE, middle(375, 184)), glints(375, 184, 520, 110, 2), sparks(375, 184)]),
    atFoot([
      row("price", { x: 375, y: -378, hidden: true }, [price("", 68)]),
      button("BtnGet", "dark", "领取", { ...middle(161, -262, 238, 108), hidden: true }),
      button("BtnGet2", "gold", "双倍领取", { ...middle(509, -262, 398, 108), hidden: true, video: true }),
    ]),
  ]);
