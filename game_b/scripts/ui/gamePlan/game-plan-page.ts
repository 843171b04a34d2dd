import { clamp } from "#engine/math";
import { AutoLayout, ScrollView } from "#engine/widgets";
import { CONFIG_NAME, ComponentBase, Core, type SectionRow } from "../../core";
import { GamePlanItem, isReached, type Stage } from "./game-plan-item";

const ITEM = "gamePlan/prefab/GamePlanItem";

/** A roadmap of the story, drawn as stairs that lead from the slum down to the golden city. */
export class GamePlanPage extends ComponentBase {
  override bCoverScreen = true;

  override initBtnEvent(): void {
    this.onTap("closeBtn", this.closePage);
  }

  override async initView(): Promise<void> {
    const stages: SectionRow[] = Core.config.get(CONFIG_NAME.gamePlanConfig);
    const current = stages.findLastIndex(isReached) + 2;
    const content = this.rc.get("gamePlanItemSv", ScrollView).content!;
    const data = [...stages, undefined].map((gamePlanConfig, index): Stage => {
      const id = index + 1;
      return { id, gamePlanConfig, bLast: !gamePlanConfig, bCurr: id === current };
    });
    content.destroyAllChildren();
    await Promise.all(
      data.map(async (stage) => (await Core.ui.addUI<GamePlanItem>(content, ITEM)).init({ data: stage })),
    );
    content.getComponent(AutoLayout)!.updateLayout();
    this.scrollToCheckedItem(current);
  }

  /** Scrolls until the stage is at the top, as far as possible. */
  scrollToCheckedItem(id: number): void {
    const view = this.rc.get("gamePlanItemSv", ScrollView);
    const item = view.content!.getComponentsInChildren(GamePlanItem).find((item) => item.id === id);
    if (item) view.scrollTo(Math.min(-item.node.y, view.maxOffset));
  }

  /** Moves the background more slowly than the list (parallax). */
  override lateUpdate(): void {
    const { offset, maxOffset } = this.rc.get("gamePlanItemSv", ScrollView);
    const way = this.rc.get("waySp");
    const { yMax, height } = this.node.localRect;
    const share = maxOffset > 0 ? clamp(offset / maxOffset, 0, 1) : 0;
    way.y = yMax + share * (way.height - height);
  }
}
