import { Label, Particles, Sprite } from "#engine/draw";
import { Skeleton } from "#engine/figures";
import { ease, scaled, stopTweens, tween } from "#engine/time";
import { Button, ScrollView } from "#engine/widgets";
import {
  BAG_TYPE,
  BUILDING_ID,
  COMMAND_TYPE,
  ComponentBase,
  Core,
  DATA_NAME,
  GameUtil,
  GUIDE_STAGE,
  ITEM_TYPE,
  type ItemData,
  type ItemRow,
  LAYER,
  type Message,
  type OrnamentRow,
  UI_PATH,
  Util,
} from "../../core";
import type { JadeSculptureModelItem } from "./jade-sculpture-model-item";

const CARD = "jadeSculpture/prefab/JadeSculptureModelItem";
const { jadeSculpture } = GUIDE_STAGE;
/** Steps of the tutorial. */
const [CHOOSING, CARVING] = [1, 3];
/** The height of a page on which the model has its full size, and the part of it that other elements need. */
const [TALL, BESIDE] = [1624, 700];

/** The workshop in which cut jades are carved into ornaments. */
export class JadeSculpturePage extends ComponentBase {
  override buildingId = BUILDING_ID.jadeSculpture;
  override bCoverScreen = true;
  /** The jade on the workbench. */
  jadeSlicingData?: { itemData: ItemData; itemConfig: ItemRow };
  /** The selected model. */
  jadeSculptureConfig?: OrnamentRow;
  #pageHeight = 0;

  override initNode(): void {
    this.rc.get("modelLayer").active = true;
  }

  override initBtnEvent(): void {
    this.onTap("hintBtn", this.hintBtnEvent);
    this.onTap("bagBtn", this.addBtnEvent);
    this.onTap("addBtn", this.addBtnEvent);
    this.onTap("sureBtn", this.sureBtnEvent);
    this.onTap("backBtn", this.closePage);
  }

  override initData(): void {
    this.initSlicingResidueNum();
  }

  override initView(): void {
    this.showView1();
    GameUtil.addOrderUi(this.rc.get("orderNd"), this.buildingId);
    GameUtil.initSecretaryItem(this.rc.get("SecretaryItem"), this.buildingId);
    this.refreshGuide();
  }

  override update(dt: number): void {
    super.update(dt);
    this.#fitModel();
  }

  override receiveMessage({ command, data }: Message): void {
    if (command === COMMAND_TYPE.refreshGuideStep) this.refreshGuide();
    if (command === COMMAND_TYPE.sculptureAddItem) this.addItem(data);
    if (command === COMMAND_TYPE.selectedJadeSculptureModel) this.refreshModel(data);
  }

  override afterClosePage(): void {
    Core.guide.setGuideStep(jadeSculpture, 1);
  }

  initSlicingResidueNum(): void {
    GameUtil.getTries(DATA_NAME.sculptureNumData);
    this.refreshSureBtn();
  }

  refreshSureBtn(): void {
    const { currNum, maxNum } = GameUtil.getTries(DATA_NAME.sculptureNumData);
    this.rc.get("sureLb", Label).text = currNum > 0 ? `雕刻(${currNum}/${maxNum})` : "补充次数";
    this.rc.get("adIcon").active = currNum <= 0 && !GameUtil.isFreeForTask(this.buildingId);
  }

  refreshGuide(): void {
    if (this.bOnClose) return;
    const { guideStep } = Core.guide;
    const hasJade = GameUtil.holdsType(ITEM_TYPE.jadeSlicing);
    this.rc.get("sourceNd").active = !hasJade;
    if (guideStep === CHOOSING && hasJade) Core.guide.addFingerClick(jadeSculpture, this.rc.get("addBtn"));
    if (guideStep === CARVING) Core.guide.addFingerClick(jadeSculpture, this.rc.get("sureBtn"));
  }

  /** The view without a jade on the workbench. */
  showView1(): void {
    this.jadeSlicingData = undefined;
    this.#show(["addBtn", "hintLayer1"], ["bagBtn", "hintLayer2", "jadeSp", "sureBtn", "sculptureSkel"]);
    this.#clearModel();
  }

  /** The view with a jade on the workbench. */
  showView2(): void {
    const { itemConfig } = this.jadeSlicingData!;
    this.#show(["bagBtn", "hintLayer2", "sureBtn"], ["addBtn", "hintLayer1"]);
    this.#clearModel();
    const jade = this.rc.get("jadeSp", Sprite);
    Util.loadBundleSpFr(jade, `jadeSculpture/img/_slicingIcon/${itemConfig.Icon}`);
    jade.node.setScale(0.5);
    tween(jade.node).to(0.25, scaled(1), { easing: ease.backOut }).start();
    this.#addCards(itemConfig.ItemId);
  }

  addItem(data: { itemData: ItemData; itemConfig: ItemRow }): void {
    this.jadeSlicingData = data;
    this.showView2();
  }

  refreshModel(row: OrnamentRow): void {
    this.jadeSculptureConfig = row;
    const { Name, Cost, Icon } = Core.config.getItem(row.AccId)!;
    this.#show(["nameBg", "priceLayer", "raysNd"], ["hintLayer2"]);
    this.rc.get("nameLb", Label).text = Name;
    this.rc.get("goldLb", Label).text = Util.formatNumUnit(Cost);
    const model = this.rc.get("modelSp", Sprite);
    Util.loadBundleSpFr(model, `jadeSculpture/img/_modelIcon/${Icon}`);
    stopTweens(model.node);
    Object.assign(model.node, { y: 0, opacity: 255 });
    model.node.setScale(0.8);
    tween(model.node).to(0.3, scaled(1), { easing: ease.backOut }).start();
  }

  addBtnEvent(): void {
    this.#openBag();
  }

  hintBtnEvent(): void {
    Core.ui.openPage(LAYER.DIALOG_LAYER, UI_PATH.jadeSculptureHintPage);
  }

  sureBtnEvent(): void {
    const { currNum } = GameUtil.getTries(DATA_NAME.sculptureNumData);
    if (this.rc.get("adIcon").active) GameUtil.watchAd("补充雕刻次数", () => this.#refill());
    else if (currNum <= 0) this.#refill();
    else if (!this.jadeSculptureConfig || !this.jadeSlicingData) Core.dialog.openToast("请先选择模具");
    else this.#carve(this.jadeSculptureConfig, this.jadeSlicingData.itemData);
  }

  #refill(): void {
    GameUtil.refillTries(DATA_NAME.sculptureNumData);
    this.refreshSureBtn();
  }

  async #openBag(): Promise<void> {
    const bag = await Core.ui.openPage(LAYER.WINDOW_LAYER, UI_PATH.BagPage2);
    bag?.init({ data: { bagType: BAG_TYPE.jadeSlicing }, closeCb: () => this.node.isValid && this.refreshGuide() });
  }

  /** Starts carving. Jade and model can't be changed any more. */
  #carve(row: OrnamentRow, jade: ItemData): void {
    this.rc.get("sureBtn", Button).interactable = false;
    for (const key of ["lockNd", "sculptureSkel"]) this.rc.get(key).active = true;
    GameUtil.getTries(DATA_NAME.sculptureNumData).currNum--;
    Core.data.save();
    this.refreshSureBtn();
    Core.guide.removeFingerClick(jadeSculpture);
    const tools = this.rc.get("sculptureSkel", Skeleton);
    let blows = 0;
    tools.onEvent = () => this.#strike(++blows);
    Util.playSkel(tools, 0, "play", false, () => this.#finish(row, jade));
  }

  /** With each blow, chips fly and the model becomes part of the jade. */
  #strike(blow: number): void {
    Core.audio2.playSound(`jadeSculpture/audio/blow-${blow}`);
    for (const key of ["chipsNd", "sparksNd"]) this.rc.get(key, Particles).emit(5 + 3 * blow);
    const [jade, model] = [this.rc.get("jadeSp"), this.rc.get("modelSp")];
    jade.setScale(1.1, 0.9);
    tween(jade).to(0.16, scaled(1), { easing: ease.backOut }).start();
    stopTweens(model);
    tween(model)
      .to(0.16, { y: -62 * blow, opacity: 255 - 34 * blow, ...scaled(1 - 0.13 * blow) }, { easing: ease.quadOut })
      .start();
  }

  /**
   * Replaces the jade by the ornament in a single write, so that neither can be lost or duplicated if the game is
   * closed.
   */
  async #finish(row: OrnamentRow, { itemId, itemUUID }: ItemData): Promise<void> {
    if (this.bOnClose) return;
    this.rc.get("sculptureSkel").active = false;
    const reward = Core.data.owe([{ itemId: row.AccId, itemNum: 1 }]);
    Core.data.subItem(itemId, { itemUUID, bHint: false });
    const page = await Core.ui.openPage(LAYER.DIALOG_LAYER, UI_PATH.JadeSculptureResultPage);
    const closeCb = () => this.node.isValid && this.#unlock();
    if (page) return page.init({ data: { jadeSculptureConfig: row, reward }, closeCb });
    GameUtil.payReward(reward);
    closeCb();
  }

  #unlock(): void {
    this.showView1();
    this.rc.get("lockNd").active = false;
    this.rc.get("sureBtn", Button).interactable = true;
    this.refreshSureBtn();
    this.refreshGuide();
  }

  #show(shown: readonly string[], hidden: readonly string[]): void {
    for (const key of shown) this.rc.get(key).active = true;
    for (const key of hidden) this.rc.get(key).active = false;
  }

  #clearModel(): void {
    this.jadeSculptureConfig = undefined;
    this.#show([], ["nameBg", "priceLayer", "modelSp", "raysNd"]);
    this.rc.get("modelSp", Sprite).frame = null;
    for (const card of [...this.#list.children]) card.destroy();
  }

  get #list() {
    return this.rc.get("modelSv", ScrollView).content!;
  }

  /** Selects the first unlocked model. */
  async #addCards(jadeId: number): Promise<void> {
    const jade = this.jadeSlicingData;
    if (!(await this.wait())) return;
    const rows = Core.config.getJadeSculptureConfig(jadeId);
    const models = rows.map((row) => ({ row, modelData: Core.data.getJadeSculptureModel(row.Id) }));
    const first = models.find(({ modelData }) => modelData.bUnlock)?.row;
    for (const [index, { row, modelData }] of models.entries()) {
      if (jade !== this.jadeSlicingData) return;
      if (row === first) this.refreshModel(row);
      const card = await Core.ui.addUI<JadeSculptureModelItem>(this.#list, CARD);
      if (jade !== this.jadeSlicingData) return card.node.destroy();
      const bChecked = this.jadeSculptureConfig === row;
      card.init({ data: { jadeSculptureConfig: row, modelData, bChecked, posId: index + 1 } });
    }
  }

  /** The model is smaller on short phones. */
  #fitModel(): void {
    const { height } = this.node;
    if (height === this.#pageHeight) return;
    this.#pageHeight = height;
    this.rc.get("standNd").setScale(Math.min(1, (height - BESIDE) / (TALL - BESIDE)));
  }
}
