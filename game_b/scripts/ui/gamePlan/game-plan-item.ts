import { Label, Sprite } from "#engine/draw";
import { ComponentBase, Core, GameUtil, LAYER, type SectionRow, UI_PATH, Util } from "../../core";

export interface Stage {
  /** Starts at 1. */
  id: number;
  /** The last item has no card, only stairs that continue after the last stage. */
  bLast: boolean;
  bCurr: boolean;
  gamePlanConfig?: SectionRow;
}

/** A stage of the roadmap, with the stairs to the next one. */
export class GamePlanItem extends ComponentBase<Stage> {
  bLeftItem = false;
  bUnlock = false;

  get id(): number {
    return this.data.id;
  }

  override initBtnEvent(): void {
    this.onTap("sureBtn", this.sureBtnEvent);
  }

  override initView(): void {
    const { gamePlanConfig: row, bCurr, id } = this.data;
    this.bLeftItem = id % 2 === 1;
    const side = this.bLeftItem ? -1 : 1;
    const [stair, card] = [this.rc.get("stair"), this.rc.get("sureBtn")];
    stair.scaleX = -side;
    for (const node of [stair, card]) node.x = side * Math.abs(node.x);
    card.active = this.rc.get("dotSp").active = row !== undefined;
    this.rc.get("currMark").active = bCurr && row !== undefined;
    if (!row) return;

    this.bUnlock = isReached(row);
    const isOpen = this.bUnlock || bCurr;
    const state = isOpen ? 2 : 1;
    const show = (key: string, path: string) => Util.loadBundleSpFr(this.rc.get(key, Sprite), `gamePlan/img/${path}`);
    show("frameSp", `_frame/icon_${this.bLeftItem ? 1 : 2}_${state}`);
    show("dotSp", `_dot/icon_${state}`);
    show("iconSp", `_icon/${row.Pic}`);
    this.rc.get("titleLb", Label).text = row.Name;
    this.rc.get("finishMark").active = this.bUnlock;
    this.rc.get("lockFrame").active = !isOpen;
  }

  async sureBtnEvent(): Promise<void> {
    if (this.data.bLast) return;
    const page = await Core.ui.openPage(LAYER.DIALOG_LAYER, UI_PATH.GamePlanDetailPage);
    page?.init({ data: this.data });
  }
}

export const isReached = ({ TaskId }: SectionRow): boolean => TaskId === 0 || GameUtil.isFinishTask(TaskId);
