import type { COMMAND_TYPE, MESSAGE_TYPE } from "../commands";
import type { CenterMgrBase } from "./center-mgr-base";
import type { DataOf, Message } from "./message";

/** The data may be omitted if the command has none. */
type Rest<Data> = undefined extends Data ? [data?: Data] : [data: Data];

/** Sends each message to all hubs. It is synchronous: when `send` returns, all receivers have handled the message. */
export class MessageCenter {
  static readonly Ins = new MessageCenter();

  readonly managers: CenterMgrBase[] = [];
  readonly #counts = new Map<COMMAND_TYPE, number>();

  /** How often a command has been sent. */
  countOf(command: COMMAND_TYPE): number {
    return this.#counts.get(command) ?? 0;
  }

  sendMessage(message: Message): void {
    this.#counts.set(message.command, this.countOf(message.command) + 1);
    for (const manager of [...this.managers]) manager.receiveMessage(message);
  }

  sendCustomMessage<Command extends COMMAND_TYPE>(
    type: MESSAGE_TYPE,
    command: Command,
    ...[data]: Rest<DataOf<Command>>
  ): void {
    this.sendMessage({ type, command, data } as Message);
  }
}
