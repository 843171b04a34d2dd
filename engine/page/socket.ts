import { guard } from "../events";
import { clock } from "../time";

export interface SocketListeners {
  onOpen(): void;
  onMessage(bytes: Uint8Array): void;
  onError(): void;
  onClose(code: number): void;
}

const BROKEN_OFF = 1006;

/**
 * A WebSocket for binary messages. It never throws an error: an invalid address is treated like a server that doesn't
 * respond.
 */
export class Socket {
  #wire?: WebSocket;

  constructor(address: string, { onOpen, onMessage, onError, onClose }: SocketListeners) {
    try {
      this.#wire = new WebSocket(address);
    } catch {
      clock.after(0, onError);
      clock.after(0, () => onClose(BROKEN_OFF));
      return;
    }
    const wire = this.#wire;
    wire.binaryType = "arraybuffer";
    wire.onopen = () => guard(onOpen);
    wire.onmessage = ({ data }) => typeof data !== "string" && guard(onMessage, undefined, new Uint8Array(data));
    wire.onerror = () => guard(onError);
    wire.onclose = ({ code }) => guard(onClose, undefined, code);
    clock.waitFor(
      new Promise((settled) => {
        wire.addEventListener("open", settled);
        wire.addEventListener("close", settled);
      }),
    );
  }

  get isConnecting(): boolean {
    return this.#wire?.readyState === WebSocket.CONNECTING;
  }

  /** Returns false if the socket is not open. */
  send(bytes: Uint8Array<ArrayBuffer>): boolean {
    if (this.#wire?.readyState !== WebSocket.OPEN) return false;
    this.#wire.send(bytes);
    return true;
  }

  close(): void {
    this.#wire?.close();
  }
}
