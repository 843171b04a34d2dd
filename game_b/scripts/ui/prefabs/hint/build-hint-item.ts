import { covers } from "#engine/input";
import { Button } from "#engine/widgets";
import { BUILDING_ID, COMMAND_TYPE, ComponentBase, type Message, Util } from "../../../core";
import { swing } from "./swing";

const ARROW = [76, 94] as const;

/** Marks the next destination, either on a building or on a button. A tap on the mark counts as one on these. */
export class BuildHintItem extends ComponentBase<{ buildingId: BUILDING_ID }> {
  override initView(): void {
    const isOnKey = this.data.buildingId === BUILDING_ID.house;
    this.rc.get("icon_1").active = !isOnKey;
    this.rc.get("icon_2").active = isOnKey;
    // Other buttons are close to the arrows of the HUD.
    if (isOnKey) this.node.setSize(...ARROW);
    swing(this.node);
    // Buildings get the touches of their children. Buttons ignore those outside their own area.
    const button = this.node.parent?.getComponent(Button);
    if (!button) return;
    Util.addTouchEvent(this.node, {
      onTouchEnd: ({ location }) => covers(button.node, location) || button.click(),
    });
  }

  override receiveMessage({ command }: Message): void {
    if (command === COMMAND_TYPE.refreshBuildingHint) this.node.destroy();
  }
}
