import { Label } from "#engine/draw";
import { Color } from "#engine/math";
import { clone, type Node } from "#engine/node";
import { ease, scaled, tween } from "#engine/time";
import { AutoLayout } from "#engine/widgets";
import { type BUILDING_ID, COMMAND_TYPE, ComponentBase, Dao, type Message } from "../../../core";
import { type OrderRow, orderRows } from "./order-rows";

/** Free space below the panel. */
const ROOM_BELOW = 50;

/** Lists the items that the player still needs from a building. It removes itself when there are none left. */
export class OrderItem extends ComponentBase<{ buildingId: BUILDING_ID }> {
  /** Difference between the height of the panel and that of its rows. */
  #heightDelta = 0;
  #shown = new Map<string, number>();

  override onLoad(): void {
    super.onLoad();
    this.#heightDelta = this.rc.get("orderBg").height - this.rc.get("itemLayer").height;
  }

  override initView(): void {
    if (this.data) this.#draw();
  }

  override receiveMessage({ command }: Message): void {
    if (command !== COMMAND_TYPE.refreshOrder) return;
    // Combines several updates into one, since several items may be obtained at once.
    this.unschedule(this.#draw);
    this.scheduleOnce(this.#draw);
  }

  readonly #draw = () => {
    const rows = orderRows(this.data.buildingId);
    if (rows.length === 0) return this.node.destroy();
    const [list, model, background] = ["itemLayer", "item", "orderBg"].map((key) => this.rc.get(key));
    for (const old of list.children.filter((child) => child !== model)) old.destroy();
    for (const row of rows) this.#fill(list.addChild(Object.assign(clone(model), { active: true })), row);
    list.getComponent(AutoLayout)!.updateLayout();
    background.height = list.height + this.#heightDelta;
    this.node.height = background.height + ROOM_BELOW;
  };

  #fill(node: Node, { name, held, needed }: OrderRow): void {
    const count = this.findComp(node, "numLb", Label)!;
    this.findComp(node, "nameLb", Label)!.text = name;
    count.text = `${Math.floor(held)}/${needed}`;
    count.color = Color.from(held >= needed ? Dao.color.greed : Dao.color.red);
    if (held > (this.#shown.get(name) ?? held)) {
      count.node.setScale(1.5);
      tween(count.node).to(0.3, scaled(1), { easing: ease.backOut }).start();
    }
    this.#shown.set(name, held);
  }
}
