import { guard } from "#engine/events";
import { MESSAGE_TYPE } from "../commands";
import { ComponentBase } from "../pages/component-base";
import type { Message } from "./message";
import { MessageCenter } from "./message-center";

/**
 * A message hub: forwards messages of its type to its receivers, in the order in which they registered. Receivers that
 * were destroyed in this tick are skipped.
 */
export class CenterMgrBase extends ComponentBase {
  messageType?: MESSAGE_TYPE;
  // The list is replaced and never modified: receivers that register during a delivery only get the next message.
  receiveList: readonly ComponentBase[] = [];

  override onLoad(): void {
    this.messageType = this.setMessageType();
    MessageCenter.Ins.managers.push(this);
  }

  setMessageType(): MESSAGE_TYPE {
    return MESSAGE_TYPE.ui;
  }

  registerReceiver(receiver: ComponentBase): void {
    this.receiveList = [...this.receiveList, receiver];
  }

  override removeReceiver(receiver: ComponentBase): void {
    const index = this.receiveList.indexOf(receiver);
    if (index >= 0) this.receiveList = this.receiveList.toSpliced(index, 1);
  }

  override receiveMessage(message: Message): void {
    if (message.type !== this.messageType) return;
    for (const receiver of this.receiveList)
      if (receiver.node.isValid) guard(receiver.receiveMessage, receiver, message);
  }
}
