import { type Button, ScrollView, Toggle } from "#engine/widgets";
import { BAG_ITEM_TYPE, ComponentBase } from "../../core";
import { CellList } from "./cell-list";
import { listKind } from "./listing";

/** In the order of the tabs. */
const KINDS = [BAG_ITEM_TYPE.all, BAG_ITEM_TYPE.item, BAG_ITEM_TYPE.prop, BAG_ITEM_TYPE.other];

/** All items that the player has, except gold. */
export class BagPage extends ComponentBase {
  override bCoverScreen = true;
  #list!: CellList;
  #kind = BAG_ITEM_TYPE.all;

  override initNode(): void {
    this.#list = new CellList(this.rc.get("bagSv", ScrollView), this.rc.get("emptyNd"));
  }

  override initBtnEvent(): void {
    this.onTap("closeBtn", this.closePage);
    for (const tab of this.#tabs) this.onTap(tab.node, this.typeBtnEvent);
  }

  override initView(): void {
    this.refreshTypeBtn();
    this.refreshBagSv();
  }

  typeBtnEvent(button: Button): void {
    const kind = KINDS[this.#tabs.indexOf(button as Toggle)];
    const isRefused = kind === this.#kind;
    if (!isRefused) this.#kind = kind;
    // A tab that was tapped has already changed its state.
    this.refreshTypeBtn();
    if (!isRefused) this.refreshBagSv();
  }

  refreshTypeBtn(): void {
    for (const [index, tab] of this.#tabs.entries()) tab.isChecked = KINDS[index] === this.#kind;
  }

  /** If the tab is changed quickly, only the last change fills the list. */
  refreshBagSv(): void {
    this.#list.clear();
    this.unschedule(this.#fill);
    this.scheduleOnce(this.#fill);
  }

  readonly #fill = () => this.#list.fill(listKind(this.#kind));

  get #tabs(): Toggle[] {
    return this.rc.get("typeBtnLayer").getComponentsInChildren(Toggle);
  }
}
