import { guard } from "#engine/events";
import { MESSAGE_TYPE } from "../commands";
import { ComponentBase } from "../pages/component-base";
import type { Message } from "./message";
import { MessageCenter } from "./message-center";

/**
 * A hub: it passes the messages of its type on to its receivers, in the order in which they came. One that was destroyed
 * in this tick hears no more.
 */
export class CenterMgrBase extends ComponentBase {
  messageType?: MESSAGE_TYPE;
  // Replaced, never changed: who joins during a delivery hears only the next message.
  receiveList: readonly ComponentBase[] = [];

  override onLoad(): void {
    super.onLoad();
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
