import { Label, Particles, Sprite } from "#engine/draw";
import { Color } from "#engine/math";
import type { Node } from "#engine/node";
import { ease, scaled, tween } from "#engine/time";
import { GAIN, LOSS, widthOf } from "../../../assets/pieces";
import {
  ComponentBase,
  Core,
  GameUtil,
  GUIDE_STAGE,
  type ItemData,
  type ItemRow,
  type OwedReward,
  type SlicingRow,
  Util,
} from "../../core";
import { type Cut, drawCut } from "./draw-jade";

export interface CutStone {
  itemData: ItemData;
  itemConfig: ItemRow;
}

/** Shows the jade that was found in a stone, and its value. */
export class JadeSlicingResultPage extends ComponentBase<{ jadeData: CutStone }> {
  jadeSlicingConfig!: SlicingRow;
  jadeSlicingItemConfig!: ItemRow;
  price = 0;
  #cut!: Cut;
  #reward!: OwedReward;
  #isHandedOver = false;

  override initBtnEvent(): void {
    this.onTap("sureBtn", this.sureBtnEvent);
  }

  override initData(): void {
    this.initItemData();
  }

  override initView(): void {
    this.initItemView();
    this.isShowTaskSign();
    this.#reveal();
    Core.guide.addFingerClick(GUIDE_STAGE.jadeSlicing, this.rc.get("sureBtn"));
  }

  /** If the page is closed by another one, the jade is added to the bag without a tap. */
  override onDestroy(): void {
    if (!this.#isHandedOver) GameUtil.payReward(this.#reward);
    super.onDestroy();
  }

  /**
   * Replaces the stone by the jade in a single write, so that neither can be lost or duplicated if the game is closed.
   */
  initItemData(): void {
    const { itemId, itemUUID } = this.data.jadeData.itemData;
    this.#cut = drawCut(itemId);
    this.jadeSlicingConfig = this.#cut.jade;
    this.jadeSlicingItemConfig = Core.config.getItem(this.#cut.jade.ItemId)!;
    this.price = this.#cost + this.#change;
    this.#reward = Core.data.owe([{ itemId: this.#cut.jade.ItemId, itemNum: 1, itemPrice: this.price }]);
    Core.data.subItem(itemId, { itemUUID, bHint: false });
  }

  initItemView(): void {
    const { Variety, Colour, Des, Evaluate } = this.jadeSlicingConfig;
    const { Quality = 0, Icon } = this.jadeSlicingItemConfig;
    const show = (key: string, path: string) =>
      Util.loadBundleSpFr(this.rc.get(key, Sprite), `jadeSlicing/img/${path}`);
    show("lightSp", `_light/light_${Quality}`);
    show("descSp", `_level/level_${Evaluate}`);
    show("iconSp", `_icon/${Icon}`);
    Util.lightTurnAct(this.rc.get("lightSp"));
    this.#showBadge("kind", Variety);
    this.#showBadge("color", Colour);
    this.rc.get("descLb", Label).text = Des;
    this.rc.get("costGoldLb", Label).text = Util.formatNumUnit(this.#cost);
    for (const [index, row] of this.rc.get("affixLayer").children.entries()) {
      const affix = this.#cut.affixes[index];
      row.active = affix !== undefined;
      if (!affix) continue;
      this.findComp(row, "layout/descLb", Label)!.text = `${affix.Name}:`;
      this.#showChange(this.findComp(row, "layout/goldLayer/goldLb", Label)!, this.#changeOf(affix.rise));
    }
    this.#showChange(this.rc.get("earningGoldLb", Label), this.#change);
  }

  /** Shows the sign if the player needs it. */
  isShowTaskSign(): void {
    this.rc.get("taskSignNd").active = GameUtil.isLacking(this.jadeSlicingConfig.ItemId);
  }

  sureBtnEvent(): void {
    if (this.#isHandedOver) return;
    this.#isHandedOver = true;
    Core.guide.removeFingerClick(GUIDE_STAGE.jadeSlicing);
    GameUtil.showReward(this.#reward, { closeCb: () => this.node.isValid && this.closePage() });
  }

  get #cost(): number {
    return this.data.jadeData.itemData.itemPrice ?? 0;
  }

  get #change(): number {
    return this.#cut.affixes.reduce((sum, { rise }) => sum + this.#changeOf(rise), 0);
  }

  #changeOf(rise: number): number {
    return (this.#cost * rise) / 100;
  }

  #showChange(label: Label, change: number): void {
    label.text = Util.formatNumUnit(change, { bShowPlusSign: true });
    label.color = Color.from(change > 0 ? GAIN : LOSS);
  }

  #showBadge(name: "kind" | "color", words: string): void {
    const [badge, label] = [this.rc.get(`${name}Bg`), this.rc.get(`${name}Lb`, Label)];
    badge.active = Boolean(words);
    badge.width = widthOf(words, label.style.size) + 44;
    label.text = words;
  }

  /** Reveals the jade, then its grade, then its value. */
  #reveal(): void {
    const quality = this.jadeSlicingItemConfig.Quality ?? 0;
    Core.audio2.playSound(`jadeSlicing/audio/shine-${quality}`);
    const appear = (node: Node, delay: number, from: number, seconds = 0.26) => {
      node.setScale(from);
      node.opacity = 0;
      tween(node)
        .delay(delay)
        .to(0.05, { opacity: 255 })
        .to(seconds, { scaleX: 1, scaleY: 1 }, { easing: ease.backOut })
        .start();
    };
    const flash = this.rc.get("flashNd");
    tween(flash)
      .to(0.45, { opacity: 0 })
      .call(() => flash.destroy())
      .start();
    appear(this.rc.get("jadeNd"), 0, 0.3, 0.4);
    // Rare jades have a larger light and sparkle longer.
    const light = this.rc.get("lightSp");
    light.setScale(0.2);
    tween(light)
      .to(0.5, scaled(0.7 + 0.16 * quality), { easing: ease.backOut })
      .start();
    for (let burst = 0; burst <= quality; burst++)
      this.scheduleOnce(() => this.rc.get("sparksNd", Particles).emit(8 + 14 * quality), 0.15 + 0.35 * burst);
    const grade = this.rc.get("descSp", Sprite);
    grade.fillRange = 0;
    tween(grade)
      .delay(0.35)
      .to(0.1 * this.jadeSlicingConfig.Evaluate, { fillRange: 1 })
      .start();
    appear(this.rc.get("kindBg"), 0.4, 1.8);
    appear(this.rc.get("colorBg"), 0.5, 1.8);
    const rows = this.rc.get("affixLayer").children.filter(({ active }) => active);
    appear(this.rc.get("panelNd"), 0.45, 0.8);
    for (const [index, row] of rows.entries()) appear(row, 0.7 + index * 0.14, 1.2);
    appear(this.rc.get("earningNd"), 0.75 + rows.length * 0.14, 1.6);
  }
}
