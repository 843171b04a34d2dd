import { guard } from "#engine/events";
import { proto } from "./schema";
import type { SocketFrame } from "./socket-frame";

export type MessageListener<Message = never> = (msgId: number, message: Message) => void;

interface Registration {
  listener: MessageListener;
  target: unknown;
  once: boolean;
}

/** Listeners for the server's messages, by message id. */
export class MessageListeners {
  readonly #byId = new Map<number, Set<Registration>>();

  add(msgId: number, listener: MessageListener, target: unknown, once: boolean): void {
    if (!listener) console.warn(`Listener function is null for message ID: ${msgId}`);
    else if (this.#matching(msgId, listener, target).some((other) => other.once === once))
      console.warn(`Duplicate registration for message ID: ${msgId}`);
    else this.#byId.set(msgId, (this.#byId.get(msgId) ?? new Set<Registration>()).add({ listener, target, once }));
  }

  remove(msgId: number, listener: MessageListener, target: unknown): void {
    const [first] = this.#matching(msgId, listener, target);
    if (first) this.#byId.get(msgId)?.delete(first);
    else console.warn(`Listener not found for message ID: ${msgId}`);
  }

  clear(): void {
    this.#byId.clear();
  }

  notify({ msgId, body }: SocketFrame): void {
    const message = decode(msgId, body);
    if (!message) return;
    const all = this.#byId.get(msgId) ?? new Set();
    if (all.size === 0) console.warn(`No listeners registered for message ID: ${msgId}`);
    for (const registration of all) {
      guard(registration.listener, registration.target, msgId, message as never);
      if (registration.once) all.delete(registration);
    }
  }

  #matching(msgId: number, listener: MessageListener, target: unknown): Registration[] {
    return [...(this.#byId.get(msgId) ?? [])].filter((other) => other.listener === listener && other.target === target);
  }
}

function decode(msgId: number, body: Uint8Array): object | undefined {
  const type = proto.getTypeById(msgId);
  if (!type) console.error(`Message type not found for ID: ${msgId}`);
  try {
    return type?.decode(body);
  } catch (error) {
    console.error(`Can't read ${type?.name}: ${error}`);
  }
}
