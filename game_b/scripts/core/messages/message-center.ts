import type { COMMAND_TYPE, MESSAGE_TYPE } from "../commands";
import type { CenterMgrBase } from "./center-mgr-base";
import type { DataOf, Message } from "./message";

/** May be left out where the command carries nothing. */
type Rest<Data> = undefined extends Data ? [data?: Data] : [data: Data];

/** Hands every message to the hubs. When a send returns, all receivers have handled it, with all that it set off. */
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
