import { once } from "node:events";
import type { AddressInfo } from "node:net";
import { type WebSocket, WebSocketServer } from "ws";
import { MessageType, proto } from "../../../game_a/sdk/net/schema";
import { readFrame, type SocketFrame, writeFrame } from "../../../game_a/sdk/net/socket-frame";

const { Message } = proto;

/** A fake game server: accepts any token, answers heartbeats and stores saves. */
export class GameServer {
  readonly received: SocketFrame[] = [];
  readonly saves = new Map<string, string>();
  /** If true, it receives messages but doesn't reply. */
  isMute = false;
  /** Seconds. */
  time = 4_000_000_000;

  #server?: WebSocketServer;
  #port = 0;

  get address(): string {
    return `ws://127.0.0.1:${this.#port}`;
  }

  /** Starting it again uses the same port. */
  async start(): Promise<this> {
    this.#server = new WebSocketServer({ host: "127.0.0.1", port: this.#port });
    this.#server.on("connection", (client) => client.on("message", (bytes: Buffer) => this.#hear(client, bytes)));
    await once(this.#server, "listening");
    this.#port = (this.#server.address() as AddressInfo).port;
    return this;
  }

  /** Stops without closing the connections properly. */
  async kill(): Promise<void> {
    for (const client of this.#server?.clients ?? []) client.terminate();
    await new Promise((closed) => this.#server?.close(closed));
  }

  push(message: object): void {
    this.pushBytes(frameOf(message, { isRpc: false, seq: 0 }));
  }

  pushBytes(bytes: Uint8Array): void {
    for (const client of this.#server?.clients ?? []) client.send(bytes);
  }

  #hear(client: WebSocket, bytes: Buffer): void {
    const frame = readFrame(new Uint8Array(bytes))!;
    this.received.push(frame);
    const reply = !this.isMute && this.#replyTo(frame);
    if (reply) client.send(frameOf(reply, frame));
  }

  #replyTo({ msgId, body }: SocketFrame): object | undefined {
    switch (msgId) {
      case Message.C2S_Heart:
        return proto.S2C_Heart.create({ timestamp: this.time });
      case Message.C2S_Login:
        return proto.S2C_Login.create({
          login_result: 1,
          login_info: { openId: `player of ${proto.C2S_Login.decode(body).token}`, totalDays: 3 },
        });
      case Message.C2S_SaveData:
        for (const { unique_id, data } of proto.C2S_SaveData.decode(body).save_datas) this.saves.set(unique_id, data);
        return proto.S2C_SaveData.create();
      case Message.C2S_QueryData: {
        const found = proto.C2S_QueryData.decode(body).query_data.filter(({ unique_id }) => this.saves.has(unique_id));
        const query_datas = found.map((query) => ({ ...query, data: this.saves.get(query.unique_id) }));
        return proto.S2C_QueryData.create({ query_datas });
      }
    }
  }
}

function frameOf(message: object, { isRpc, seq }: Pick<SocketFrame, "isRpc" | "seq">): Uint8Array {
  const type = MessageType.of(message)!;
  return writeFrame({ isRpc, seq, msgId: proto.getMessageIdByType(type)!, body: type.encode(message) });
}
