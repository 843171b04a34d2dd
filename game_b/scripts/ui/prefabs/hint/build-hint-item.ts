import { BUILDING_ID, COMMAND_TYPE, ComponentBase, type Message } from "../../../core";
import { swing } from "./swing";

/** Marks the next destination, either on a building or on a button of the HUD. */
export class BuildHintItem extends ComponentBase<{ buildingId: BUILDING_ID }> {
  override initView(): void {
    const isOnKey = this.data.buildingId === BUILDING_ID.house;
    this.rc.get("icon_1").active = !isOnKey;
    this.rc.get("icon_2").active = isOnKey;
    swing(this.node);
  }

  override receiveMessage({ command }: Message): void {
    if (command === COMMAND_TYPE.refreshBuildingHint) this.node.destroy();
  }

  /** Doesn't call the base class, which would clear a text that is being typed elsewhere. */
  override onDestroy(): void {
    this.removeReceiver(this);
  }
}
