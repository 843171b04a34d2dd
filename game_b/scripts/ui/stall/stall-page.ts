import { clamp } from "#engine/math";
import { PAGE } from "../../../assets/pieces";
import {
  BUILDING_ID,
  COIN_TYPE,
  COMMAND_TYPE,
  CONSTANT_NAME,
  ComponentBase,
  Core,
  DATA_NAME,
  GameUtil,
  GUIDE_STAGE,
  MESSAGE_TYPE,
  type Message,
  Util,
} from "../../core";
import type { StallItem } from "./stall-item";
import type { StallRole } from "./stall-role";

const SLOTS = 6;
const OPEN_SLOTS = 3;
/** Step of the tutorial: put an item on the stall. */
const SETTING_OUT = 2;
const SLOT_WINDOW = { width: 220, height: 180 };

/** The street stall, on which the player offers items to passers-by. */
export class StallPage extends ComponentBase {
  /** The latest instance. */
  static Ins: StallPage;

  override bCoverScreen = true;
  override buildingId = BUILDING_ID.stall;
  stallRaiseMax = 10;
  /** The factor by which each raise multiplies all prices. */
  raisePriceCoef = 1.5;
  currRaisePriceNum = 0;
  /** Items that were put on the stall since the page was opened. The bag doesn't list them. */
  readonly stallItemIdArr: number[] = [];
  readonly stallItemUuidArr: number[] = [];
  /** In seconds. */
  refreshRoleInterval = 2;
  randomRoleNumArr = [1, 2] as const;
  /** True while the bag is open or opening. */
  bOnChoose = false;

  override onLoad(): void {
    super.onLoad();
    StallPage.Ins = this;
  }

  override initBtnEvent(): void {
    this.onTap("closeBtn", this.closePage);
    this.onTap("raisePriceBtn", this.raisePriceBtnEvent);
    this.onTap("sellAllBtn", this.sellAllBtnEvent);
  }

  override initData(): void {
    this.initStallPosData();
    this.stallRaiseMax = Core.config.getConstantConfig(CONSTANT_NAME.StallRaiseMax) ?? this.stallRaiseMax;
  }

  override initView(): void {
    this.initStallItem();
    this.schedule(this.intervalRefreshRole, this.refreshRoleInterval);
    GameUtil.addOrderUi(this.rc.get("orderNd"), this.buildingId);
    Core.guide.refreshGuideStep(GUIDE_STAGE.stall);
    this.refreshGuide();
  }

  /** Resets the tutorial for the next visit. */
  override afterClosePage(): void {
    Core.guide.setGuideStep(GUIDE_STAGE.stall, 1);
  }

  override receiveMessage({ command }: Message): void {
    if (command === COMMAND_TYPE.refreshGuideStep) this.refreshGuide();
    if (command === COMMAND_TYPE.releaseTask) GameUtil.renewOrderUi(this.rc.get("orderNd"), this.buildingId);
  }

  /** Customers are larger on taller screens. Their speech bubbles must not cover the shelves. */
  get customerScale(): number {
    return 0.72 + 0.2 * clamp((this.node.height - PAGE.h) / 290, 0, 1);
  }

  /** Creates all slots at the first visit, and later those that a damaged save record has lost. */
  initStallPosData(): void {
    const slots = Core.data.get(DATA_NAME.stallPosDataArr);
    for (let id = 1; id <= SLOTS; id++)
      if (!slots.some((slot) => slot.id === id)) slots.push({ id, bUnlock: id <= OPEN_SLOTS });
    Core.data.save();
  }

  initStallItem(): void {
    for (const stallPosData of Core.data.get(DATA_NAME.stallPosDataArr))
      this.#slot(stallPosData.id)?.init({ data: { stallPosData } });
  }

  /** Adds one or two passers-by who are interested in the offered items. */
  readonly intervalRefreshRole = async (): Promise<void> => {
    const count = Util.randomInt(...this.randomRoleNumArr);
    for (let i = 0; i < count; i++) {
      const offers = this.#slots.filter((slot) => (slot.getItemData()?.itemNum ?? 0) > 0);
      const wanted = offers[Util.randomInt(0, offers.length - 1)];
      const role = await Core.ui.addUI<StallRole>(this.rc.get("stallRoleLayer"), "stall/prefab/StallRole");
      const itemData = wanted?.getItemData() ?? null;
      const itemConfig = wanted?.getItemConfig() ?? null;
      role.init({ data: { startDir: Util.randomInt(1, 2), itemData, itemConfig } });
    }
  };

  refreshGuide(): void {
    const slot = this.#slot(1);
    if (!slot) return;
    if (Core.guide.guideStep === SETTING_OUT) Core.guide.openGuidePage(GUIDE_STAGE.stall, slot.node, SLOT_WINDOW);
    const { bMoney, bEnough } = GameUtil.isTaskEnoughMoney();
    // No spotlight where a tap would have no effect, or while the bag is open, since the player couldn't continue.
    if (!bMoney || bEnough || this.bOnChoose || slot.getTotalPrice() > 0) return;
    Core.guide.openGuidePage(GUIDE_STAGE.getMoney1, slot.node);
    Core.guide.addFingerClick(GUIDE_STAGE.getMoney2, slot.node);
  }

  raisePriceBtnEvent(): void {
    if (this.currRaisePriceNum < this.stallRaiseMax) GameUtil.watchAd("提高售价", () => this.#raisePrices());
    else Core.dialog.openToast("已达上限");
  }

  sellAllBtnEvent(): void {
    if (this.#total > 0) GameUtil.watchAd("一键兜售", () => this.#sellAll());
    else Core.dialog.openToast("无上架物品");
  }

  get #slots(): StallItem[] {
    return this.rc.get("stallLayer").children.map((node) => node.getComponent<StallItem>("StallItem")!);
  }

  get #total(): number {
    return this.#slots.reduce((sum, slot) => sum + slot.getTotalPrice(), 0);
  }

  #slot(id: number): StallItem | undefined {
    return this.#slots.find(({ node }) => Util.getNodeId(node) === id);
  }

  #raisePrices(): void {
    this.currRaisePriceNum++;
    for (const slot of this.#slots) slot.showRaise();
    Core.dialog.openToast(`售价提高${Util.convertToPercentage(this.raisePriceCoef)}`);
  }

  #sellAll(): void {
    const [first, ...others] = this.#slots.filter((slot) => slot.getTotalPrice() > 0);
    Core.coin.modify(COIN_TYPE.gold, this.#total, { flyFromNode: first?.node });
    for (const { node } of others) {
      const flight = { coinType: COIN_TYPE.gold, startNd: node };
      Core.mc.sendCustomMessage(MESSAGE_TYPE.ui, COMMAND_TYPE.coinFlyAct, flight);
    }
    Core.data.save();
    for (const slot of this.#slots) slot.subAllItem(false);
  }
}
