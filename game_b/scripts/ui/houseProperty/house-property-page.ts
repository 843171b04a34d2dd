import { ScrollView } from "#engine/widgets";
import { CONFIG_NAME, ComponentBase, Core } from "../../core";
import type { HousePropertyItem } from "./house-property-item";

const ITEM = "houseProperty/prefab/HousePropertyItem";

/** The homes that can be bought. */
export class HousePropertyPage extends ComponentBase {
  /** The open instance, which is closed by its rows. */
  static Ins: HousePropertyPage | null = null;

  override onLoad(): void {
    super.onLoad();
    HousePropertyPage.Ins = this;
  }

  override initBtnEvent(): void {
    this.onTap("closeBtn", this.closePage);
  }

  override initView(): void {
    const rows = this.rc.get("housePropertySv", ScrollView).content!;
    for (const housePropertyConfig of Core.config.get(CONFIG_NAME.housePropertyConfig))
      Core.ui.addUI<HousePropertyItem>(rows, ITEM).then((item) => item.init({ data: { housePropertyConfig } }));
  }

  override onDestroy(): void {
    if (HousePropertyPage.Ins === this) HousePropertyPage.Ins = null;
    super.onDestroy();
  }
}
