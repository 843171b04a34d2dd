import type { UiObject } from "#engine/ui";
import { pagePerfMark, pagePerfWhenVisible } from "../debug";
import { KeltoGame } from "../kelto-game";
import { KeltoData, newInStock } from "../record";
import { rollFreeSpot } from "../screens/free-spot";
import { createStoneSlot, dropIn, flyAway, keepWithin, type StoneSlot, updateStoneSlotDecoration } from "../slot";
import type { StockStoneData } from "../store";
import { glide } from "./glide";
import type { Workshop } from "./workshop";

const TAG = "[EditView:Show]";
/** Left of the screen, where the buyers' hands come from. */
const BUYERS_X = -120;

/** The stones in stock. Creating their slots is slow, so they are kept while another page is shown. */
export class Table {
  readonly #slots = new Map<StockStoneData, StoneSlot>();

  constructor(
    private readonly page: Workshop,
    private readonly onTap: (slot: StoneSlot) => void,
  ) {
    page.m_show_slot.on("size-changed", () => {
      for (const { gcom, data } of this.#slots.values()) if (gcom.parent === page.m_show_slot) this.#place(gcom, data);
    });
  }

  slotOf(stone: StockStoneData | undefined): StoneSlot | null {
    return (stone && this.#slots.get(stone)) ?? null;
  }

  layOut(): void {
    pagePerfMark("syncStockStones 开始");
    this.#followStock();
    pagePerfMark("syncStockStones 完成", `slots=${this.#slots.size}`);
    for (const [index, slot] of [...this.#slots.values()].entries()) {
      this.#put(slot, index);
      updateStoneSlotDecoration(slot);
      pagePerfWhenVisible(`show 石头 seed=${slot.data.seed}`, slot.gcom, slot.stoneNode);
    }
    pagePerfMark("show 装饰刷新完成");
  }

  detach(): void {
    for (const slot of this.#slots.values()) slot.detach();
  }

  clear(): void {
    for (const slot of this.#slots.values()) this.#remove(slot);
  }

  #followStock(): void {
    const prefab = KeltoGame.inst?.stonePrefab;
    if (!prefab) {
      console.warn(`${TAG} KeltoGame.stonePrefab 未绑定，无法实例化石头`);
      return;
    }
    const { stock } = KeltoData.inst;
    for (const slot of this.#slots.values()) if (!stock.includes(slot.data)) this.#handOver(slot);
    const dead = [...this.#slots.values()].filter(({ gcom, stoneNode }) => gcom.isDisposed || !stoneNode.isValid);
    for (const slot of dead) {
      console.warn(`${TAG} 复用 slot 已失效（gcom/stoneNode dispose），重建 seed=${slot.data.seed}`);
      this.#remove(slot);
    }
    const missing = stock.filter((stone) => !this.#slots.has(stone));
    for (const stone of missing) {
      pagePerfMark("新建 stock slot", `seed=${stone.seed}`);
      const options = { onClick: this.onTap, within: this.#middles };
      const slot = createStoneSlot(this.page.m_show_slot, prefab, stone, options)!;
      this.#slots.set(stone, slot);
      dropIn(slot, this.#slots.size - 1);
    }
    const counts = `新建=${missing.length} 复用=${stock.length - missing.length} 重建=${dead.length}`;
    console.log(`${TAG} 同步 ${this.#slots.size} 块库存石头 (${counts})`);
  }

  /** The area in which the middle of a stone may lie. */
  get #middles(): UiObject {
    return this.page.m_table.getChildAt(0);
  }

  /** Shows a stone on the table: moved back from the workbench, dropped as the page opens, or simply where it was. */
  #put(slot: StoneSlot, index: number): void {
    const { gcom, data } = slot;
    const { m_show_slot: container, m_work_slot: workSlot } = this.page;
    const move = () => {
      if (gcom.parent !== container) container.addChild(gcom).setScale(1);
      this.#place(gcom, data);
    };
    const from = gcom.parent;
    if (from === workSlot) glide(gcom, move);
    else move();
    if (!from) dropIn(slot, index);
  }

  /** Keeps the stored position, which may come from a taller screen, and shows the stone as near to it as possible. */
  #place(gcom: UiObject, stone: StockStoneData): void {
    const { m_table: table, m_show_slot: container } = this.page;
    if (newInStock.delete(stone) || stone.x === undefined || stone.y === undefined) {
      stone.x = stone.y = undefined;
      const area = { x: table.x - container.x, y: table.y - container.y, width: table.width, height: table.height };
      Object.assign(stone, rollFreeSpot(area, gcom, KeltoData.inst.stock));
      KeltoData.save();
    }
    gcom.setPosition(stone.x!, stone.y!);
    keepWithin(gcom, this.#middles);
  }

  /** A buyer's hand takes a stone that was sold from the workbench. */
  #handOver(slot: StoneSlot): void {
    const { gcom } = slot;
    const { m_show_slot: container, m_work_slot: workSlot } = this.page;
    if (gcom.parent !== workSlot) {
      this.#remove(slot);
      return;
    }
    const { x, y } = workSlot.toBox(gcom, container);
    this.#slots.delete(slot.data);
    container.addChild(gcom).setPosition(x, y);
    flyAway(slot, { x: BUYERS_X, y: y + gcom.height / 2 });
  }

  #remove(slot: StoneSlot): void {
    this.#slots.delete(slot.data);
    slot.dispose();
  }
}
