import {
  AREA_TYPE,
  BUILDING_HINT_TYPE,
  BUILDING_ID,
  ComponentBase,
  Core,
  GameUtil,
  UI_PATH,
  UiMessageMgr,
} from "../../core";

/** For a dialogue to be fetched, on a slow phone. */
const LONGEST_WAIT = 10;

/** The street before the player's home, where dialogues play, and which has no other way out. */
export class DownstairsPage extends ComponentBase {
  override buildingId = BUILDING_ID.downstairs;
  #seconds = 0;

  override onLoad(): void {
    super.onLoad();
    this.bCoverScreen = true;
    this.setUiPath(UI_PATH.DownstairsPage);
    this.setCenterManager(UiMessageMgr.Ins);
  }

  override afterOpenPage(): void {
    this.schedule(() => this.leaveIfAlone(), 1);
  }

  /** When no dialogue opens, the player must not stand here for ever. */
  leaveIfAlone(): void {
    if (this.bOnClose || Core.ui.isExistPage(UI_PATH.DialoguePage2)) return;
    this.#seconds++;
    if (!isAwaited() || this.#seconds > LONGEST_WAIT) this.closePage();
  }
}

function isAwaited(): boolean {
  const { buildingId, buildingHintType } = GameUtil.nextBuilding(AREA_TYPE.house);
  return buildingId === BUILDING_ID.downstairs && buildingHintType === BUILDING_HINT_TYPE.dialogue;
}
