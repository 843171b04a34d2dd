import {
  AREA_TYPE,
  BUILDING_ID,
  COMMAND_TYPE,
  ComponentBase,
  GameUtil,
  type Message,
  UI_PATH,
  UiMessageMgr,
} from "../../core";

export class HousePage extends ComponentBase {
  override buildingId = BUILDING_ID.house;
  override bCoverScreen = true;

  override onLoad(): void {
    super.onLoad();
    this.setUiPath(UI_PATH.HousePage);
    this.setCenterManager(UiMessageMgr.Ins);
    GameUtil.addMenu(this.node, AREA_TYPE.house);
  }

  override start(): void {
    super.start();
    GameUtil.initDialogueData();
    GameUtil.showDialogue();
    this.schedule(() => GameUtil.refreshBuildEarningTime(), 1);
  }

  override receiveMessage({ command }: Message): void {
    if (command !== COMMAND_TYPE.backToHouse) return;
    GameUtil.isFinishGoSomeBuildTask(BUILDING_ID.house);
    GameUtil.showDialogue();
  }
}
