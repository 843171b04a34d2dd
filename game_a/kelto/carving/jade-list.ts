import type { Kelto } from "../../ui/bindings";
import { JadeConfig, JadeRes, type JadeRow } from "../jade";
import { KeltoData } from "../record";
import { Guide, GuideStep } from "../screens/guide";
import { refuse } from "../screens/nudge";
import { watchVideo } from "../video";

const isLocked = ({ ad, id }: JadeRow) => ad !== 0 && !KeltoData.inst.unlockedJadeType.includes(id);

/** The tutorial begins with the first type; the others follow once it is chosen. */
const isLater = (index: number) => Guide.step === GuideStep.pickForm && index > 0;
const DIMMED = 0.4;

/** The tray with the types of carvings. Watching a video unlocks a locked type for good. */
export class JadeList {
  constructor(private readonly list: Kelto.UI_jade_list["m_jade_list"]) {
    list.renderItem = (index, item: Kelto.UI_jade_item) => {
      const row = JadeConfig.dataList[index];
      item.m_icon.url = JadeRes.uiUrl(row.type);
      item.m_withAD.selectedBool = isLocked(row);
      item.alpha = isLater(index) ? DIMMED : 1;
    };
  }

  fill(): void {
    const { dataList } = JadeConfig;
    if (dataList.length === 0) console.warn("[EditView:Make] JadeConfig.dataList 为空");
    this.list.count = dataList.length;
  }

  /** Returns the tapped type once it may be used; null if it stays locked. */
  async choose(index: number): Promise<JadeRow | null> {
    const row = JadeConfig.dataList[index];
    if (!row) return null;
    if (isLater(index)) {
      refuse(this.list.children[index]);
      return null;
    }
    if (Guide.step === GuideStep.pickForm) {
      Guide.updateStep(GuideStep.pickForm);
      this.fill();
    }
    console.log(`[EditView:Make] 点击列表项 type=${row.type}`);
    return !isLocked(row) || (await this.#unlock(row)) ? row : null;
  }

  async #unlock({ id }: JadeRow): Promise<boolean> {
    if (!(await watchVideo("广告玉器"))) return false;
    KeltoData.inst.unlockedJadeType.push(id);
    KeltoData.save();
    this.fill();
    return true;
  }
}
