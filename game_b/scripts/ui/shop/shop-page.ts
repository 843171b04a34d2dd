import { Skeleton } from "#engine/figures";
import type { Node } from "#engine/node";
import {
  BUILDING_ID,
  COMMAND_TYPE,
  ComponentBase,
  Core,
  DATA_NAME,
  Dao,
  GameUtil,
  type Message,
  Util,
} from "../../core";
import { TaskPromise } from "../prefabs/order/task-promise";
import type { ShopItem } from "./shop-item";
import { goodsOnOffer, lacksNeeded, openStock, restock } from "./stock";

/** The general store, which offers nine kinds of goods. They are replaced all at once. */
export class ShopPage extends ComponentBase {
  override bCoverScreen = true;
  override buildingId = BUILDING_ID.shop;

  override initBtnEvent(): void {
    this.onTap("closeBtn", this.closePage);
    this.onTap("refreshShopBtn", this.refreshShopBtnEvent);
  }

  override initData(): void {
    openStock();
  }

  override initView(): void {
    this.refreshShopView();
    GameUtil.addOrderUi(this.rc.get("orderNd"), this.buildingId);
    this.#react("talk");
  }

  override receiveMessage({ command }: Message): void {
    if (command === COMMAND_TYPE.releaseTask) {
      GameUtil.renewOrderUi(this.rc.get("orderNd"), this.buildingId);
      this.rc.get("words").active = lacksNeeded();
    }
    if (command === COMMAND_TYPE.refreshCoin) this.#react("laugh");
    if (command === COMMAND_TYPE.finishTask) this.#leadOut();
  }

  async refreshShopView(): Promise<Node[]> {
    this.rc.get("words").active = lacksNeeded();
    this.node.getComponentInChildren(TaskPromise)?.initView();
    const layer = this.rc.get("shopLayer");
    for (const cell of layer.children) cell.active = false;
    const free = [...layer.children];
    const cells = goodsOnOffer().map(async (itemData, index) => {
      const cell = free.shift()?.getComponent<ShopItem>("ShopItem") ?? (await this.#addCell());
      cell.node.active = true;
      cell.init({ data: { itemData, posId: index + 1 } });
      return cell.node;
    });
    return Promise.all(cells);
  }

  /** The video counts for the task's draws even if it isn't watched to its end. */
  refreshShopBtnEvent(): void {
    GameUtil.addTaskItemAdNum();
    GameUtil.watchAd("重新进货", () => this.refreshShop());
  }

  async refreshShop(): Promise<void> {
    restock();
    Core.audio2.playSound("shop/audio/restock");
    this.#react("give");
    Util.popAct(await this.refreshShopView(), { delay: 0 });
  }

  /** Shows the player of the tutorial how to leave, since the bought item is needed elsewhere. */
  #leadOut(): void {
    const isLearnt = Core.data.get(DATA_NAME.lastTaskId) === Dao.shopGuideTaskId;
    if (isLearnt) GameUtil.showFingerClick(this.rc.get("closeBtn"), { pos: { x: 10, y: -10 } });
  }

  #addCell(): Promise<ShopItem> {
    return Core.ui.addUI<ShopItem>(this.rc.get("shopLayer"), "shop/prefab/ShopItem");
  }

  /** The shopkeeper plays this animation once. */
  #react(motion: string): void {
    const keeper = this.rc.get("keeper", Skeleton);
    keeper.play(motion);
    keeper.onComplete = () => keeper.play("idle", true);
  }
}
