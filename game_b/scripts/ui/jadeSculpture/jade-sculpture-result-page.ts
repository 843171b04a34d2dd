import { Label, Particles, Sprite } from "#engine/draw";
import type { Node } from "#engine/node";
import { ease, scaled, tween } from "#engine/time";
import {
  ComponentBase,
  Core,
  GameUtil,
  GUIDE_STAGE,
  type ItemRow,
  type OrnamentRow,
  type OwedReward,
  Util,
} from "../../core";

interface Carved {
  jadeSculptureConfig: OrnamentRow;
  /** Contains the ornament. */
  reward: OwedReward;
}

/** Shows a finished ornament. */
export class JadeSculptureResultPage extends ComponentBase<Carved> {
  productItemConfig!: ItemRow;
  #isHandedOver = false;

  override initBtnEvent(): void {
    this.onTap("sureBtn", this.sureBtnEvent);
  }

  override initData(): void {
    this.productItemConfig = Core.config.getItem(this.data.jadeSculptureConfig.AccId)!;
  }

  override initView(): void {
    const { AccName, Des } = this.data.jadeSculptureConfig;
    const { Icon, Quality = 0, Cost } = this.productItemConfig;
    const show = (key: string, path: string) =>
      Util.loadBundleSpFr(this.rc.get(key, Sprite), `jadeSculpture/img/${path}`);
    show("bgSp", `_itemBg2/icon_${Quality}`);
    show("lightSp", `_lightIcon/icon_${Quality}`);
    show("iconSp", `_itemIcon2/${Icon}`);
    this.rc.get("nameLb", Label).text = AccName;
    this.rc.get("descLb", Label).text = Des;
    this.rc.get("goldLb", Label).text = Util.formatNumUnit(Cost);
    Util.lightTurnAct(this.rc.get("lightSp"));
    this.isShowTaskSign();
    this.#reveal(Quality);
    Core.guide.addFingerClick(GUIDE_STAGE.jadeSculpture, this.rc.get("sureBtn"));
  }

  /** If the page is closed by another one, the ornament is added to the bag without a tap. */
  override onDestroy(): void {
    if (!this.#isHandedOver) GameUtil.payReward(this.data.reward);
    super.onDestroy();
  }

  /** Shows the sign if the player needs it. */
  isShowTaskSign(): void {
    this.rc.get("taskSignNd").active = GameUtil.isLacking(this.productItemConfig.ItemId);
  }

  sureBtnEvent(): void {
    if (this.#isHandedOver) return;
    this.#isHandedOver = true;
    GameUtil.showReward(this.data.reward, { closeCb: () => this.node.isValid && this.closePage() });
  }

  /** The ornament appears out of a bright light, then is put on its stand. */
  #reveal(quality: number): void {
    Core.audio2.playSound(`jadeSculpture/audio/done-${quality}`);
    const flash = this.rc.get("flashNd");
    tween(flash)
      .to(0.5, { opacity: 0 })
      .call(() => flash.destroy())
      .start();
    const work = this.rc.get("workNd");
    const { y } = work;
    work.y = y + 120;
    work.setScale(1.35);
    tween(work)
      .delay(0.25)
      .to(0.3, { y, ...scaled(1) }, { easing: ease.quadIn })
      .call(() => {
        const sparkle = () => this.rc.get("sparksNd", Particles).emit(8 + 14 * quality);
        sparkle();
        for (let burst = 1; burst <= quality; burst++) this.scheduleOnce(sparkle, 0.35 * burst);
      })
      .start();
    const appear = (node: Node, delay: number) => {
      node.opacity = 0;
      node.setScale(1.3);
      tween(node)
        .delay(delay)
        .to(0.24, { opacity: 255, ...scaled(1) }, { easing: ease.backOut })
        .start();
    };
    for (const [index, key] of ["nameNd", "descLb", "priceNd"].entries()) appear(this.rc.get(key), 0.6 + index * 0.12);
  }
}
