import { AREA_TYPE, BUILDING_HINT_TYPE, BUILDING_ID, ComponentBase, Core, GameUtil, UI_PATH } from "../../core";

/** Maximum number of seconds to wait for a dialogue, besides the time for which it loads. */
const MAX_WAIT = 10;

/** The street in front of the player's home. Dialogues take place here; there is no other way to leave the page. */
export class DownstairsPage extends ComponentBase {
  override buildingId = BUILDING_ID.downstairs;
  #seconds = 0;

  override onLoad(): void {
    super.onLoad();
    this.bCoverScreen = true;
  }

  override afterOpenPage(): void {
    this.schedule(() => this.leaveIfAlone(), 1);
  }

  /** Closes the page if no dialogue has opened, since the player couldn't leave otherwise. */
  leaveIfAlone(): void {
    if (this.bOnClose || Core.ui.isOpening || Core.ui.isExistPage(UI_PATH.DialoguePage2)) return;
    this.#seconds++;
    if (!isAwaited() || this.#seconds > MAX_WAIT) this.closePage();
  }
}

function isAwaited(): boolean {
  const { buildingId, buildingHintType } = GameUtil.nextBuilding(AREA_TYPE.house);
  return buildingId === BUILDING_ID.downstairs && buildingHintType === BUILDING_HINT_TYPE.dialogue;
}
