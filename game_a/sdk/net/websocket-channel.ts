import { Socket } from "#engine/page";
import { readFrame, type SocketFrame, writeFrame } from "./socket-frame";

interface ChannelOwner {
  onOpen(): void;
  onFrame(frame: SocketFrame): void;
  onClose(code: number): void;
}

/** The socket to the game server, which transmits frames. */
export class WebSocketChannel {
  #socket?: Socket;

  constructor(private readonly owner: ChannelOwner) {}

  connect(url: string): boolean {
    if (this.#socket?.isConnecting) {
      console.warn("websocket connecting, wait for a moment...");
      return false;
    }
    console.log(`连接${url}`);
    this.#socket = new Socket(url, {
      onOpen: this.owner.onOpen,
      onClose: this.owner.onClose,
      onMessage: (bytes) => this.#receive(bytes),
      // Not handled here, since a close event follows, which starts the reconnection.
      onError: () => console.error("socket error!!!"),
    });
    return true;
  }

  /** Returns whether the frame was sent. */
  send(frame: SocketFrame): boolean {
    return this.#socket?.send(writeFrame(frame)) ?? false;
  }

  close(): void {
    this.#socket?.close();
  }

  #receive(bytes: Uint8Array): void {
    const frame = readFrame(bytes);
    if (frame) {
      console.log(`接收到 ${frame.msgId}`);
      this.owner.onFrame(frame);
    } else console.error(`A frame of ${bytes.length} bytes has no header`);
  }
}
