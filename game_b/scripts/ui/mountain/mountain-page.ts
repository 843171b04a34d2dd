import { Skeleton } from "#engine/figures";
import type { Touch } from "#engine/input";
import { clone, type Node } from "#engine/node";
import { ease, tween } from "#engine/time";
import {
  BUILDING_ID,
  COMMAND_TYPE,
  ComponentBase,
  Core,
  GameUtil,
  GUIDE_STAGE,
  ITEM_ID,
  type Message,
  Util,
} from "../../core";

/** The path up the mountain, where the player collects boards. */
export class MountainPage extends ComponentBase {
  override buildingId = BUILDING_ID.mountain;
  override bCoverScreen = true;

  override initBtnEvent(): void {
    this.onTap("backBtn", this.closePage);
  }

  override initTouchEvent(): void {
    for (const board of this.rc.get("boardLayer").children)
      Util.addTouchEvent(board, { onTouchEnd: this.boardTouchEnd }, this);
  }

  override initView(): void {
    GameUtil.addOrderUi(this.rc.get("orderNd"), BUILDING_ID.mountain);
    this.addFingerClick();
  }

  override receiveMessage({ command }: Message): void {
    if (command === COMMAND_TYPE.refreshGuideStep) this.refreshGuide();
    if (command === COMMAND_TYPE.releaseTask) GameUtil.renewOrderUi(this.rc.get("orderNd"), this.buildingId);
  }

  refreshGuide(): void {
    Core.guide.openGuidePage(GUIDE_STAGE.finishMountainBackHouse, this.rc.get("backBtn"));
  }

  /** The tutorial's finger points at any of the remaining boards. */
  addFingerClick(): void {
    const boards = this.rc.get("boardLayer").children.filter(({ active }) => active);
    const board = boards[Util.randomInt(0, boards.length - 1)];
    if (board) Core.guide.addFingerClick(GUIDE_STAGE.mountain, board);
    else Core.guide.removeFingerClick(GUIDE_STAGE.mountain);
  }

  boardTouchEnd({ currentTarget }: Touch): void {
    if (this.isForbidBtnClick()) return;
    for (const { itemId, currItemNum, needItemNum } of GameUtil.getTaskItemProgressArr()) {
      if (itemId !== ITEM_ID.board) continue;
      if (currItemNum >= needItemNum) {
        Core.dialog.openToast("已拾取到足够的木板");
        continue;
      }
      if (currItemNum === needItemNum - 1) Core.guide.finishGuide(GUIDE_STAGE.mountain);
      this.#carryOff(currentTarget);
      Core.data.addItem(ITEM_ID.board);
      currentTarget.active = false;
    }
    this.addFingerClick();
  }

  /** A copy of the board flies into the hero's arms. */
  #carryOff(board: Node): void {
    Core.audio2.playSound("mountain/audio/board");
    const hero = this.rc.get("hero", Skeleton);
    const seconds = hero.play("take");
    this.scheduleOnce(() => hero.play("idle", true), seconds);
    const flying = clone(board.getChildByName("picture")!);
    const ground = this.rc.get("flyLayer");
    ground.addChild(flying);
    const from = ground.toLocal({ x: 0, y: 0 }, board);
    const to = ground.toLocal({ x: 0, y: 170 }, hero.node);
    flying.setPosition(from.x, from.y);
    tween(flying)
      .to(0.16, { y: from.y + 60, scaleX: 1.1, scaleY: 1.1 }, { easing: ease.quadOut })
      .to(0.3, { x: to.x, y: to.y, angle: -30, scaleX: 0.4, scaleY: 0.4 }, { easing: ease.quadIn })
      .call(() => flying.destroy())
      .start();
  }
}
