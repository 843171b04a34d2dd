import { BUILDING_ID, COMMAND_TYPE, ComponentBase, type Message, UiMessageMgr } from "../../../core";
import { swing } from "./swing";

/** Where to go next: the icon on a building, or the one on a key of the district's frame, which stands for the house. */
export class BuildHintItem extends ComponentBase<{ buildingId: BUILDING_ID }> {
  override onLoad(): void {
    super.onLoad();
    this.setCenterManager(UiMessageMgr.Ins);
  }

  override initView(): void {
    const isOnKey = this.data.buildingId === BUILDING_ID.house;
    this.rc.get("icon_1").active = !isOnKey;
    this.rc.get("icon_2").active = isOnKey;
    swing(this.node);
  }

  override receiveMessage({ command }: Message): void {
    if (command === COMMAND_TYPE.refreshBuildingHint) this.node.destroy();
  }

  /** Hints go while somebody speaks, and must not end the line. */
  override onDestroy(): void {
    this.removeReceiver(this);
  }
}
