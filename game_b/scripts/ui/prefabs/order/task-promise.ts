import { COMMAND_TYPE, ComponentBase, GameUtil, type Message } from "../../../core";

const CHANGES = [COMMAND_TYPE.refreshOrder, COMMAND_TYPE.releaseTask, COMMAND_TYPE.finishTask];

/** Shows its node only while a video at the building is sure to bring an item that the player needs. */
export class TaskPromise extends ComponentBase {
  static override stored = ["buildingId"];

  override initView(): void {
    this.node.opacity = this.buildingId && GameUtil.isNeedDrawn(this.buildingId) ? 255 : 0;
  }

  override receiveMessage({ command }: Message): void {
    if (CHANGES.includes(command)) this.initView();
  }
}
