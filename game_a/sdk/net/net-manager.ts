/*
 * Gives the rest of the SDK one object for talking to the game server, and passes most calls on to
 * a `NetConnection`. `create` must run before messages are sent or listeners added; `connect`
 * makes up for it if it was forgotten. The connection reports through the shared `event`
 * dispatcher, to which the overlay logic in `netTips` listens as well. RPC services sit on top:
 * each gets a transport that turns a method name into a message id and a callback into a promise.
 * `httpRequest` is independent of the socket.
 */
import { type HttpOptions, http } from "#engine/page";
import { TIME_LIMIT } from "../account/requests";
import { type ENetStatus, NetEvent } from "../enums";
import { EventDispatcher } from "../event-dispatcher";
import type { MessageListener } from "./message-listeners";
import { NetConnection } from "./net-connection";
import { NetWorkTips } from "./network-tips";
import type { ReplyCallback, Transport } from "./schema";

/** The game server's client: the connection, its services, and the events that it emits. */
export class NetManager {
  readonly event = new EventDispatcher();
  /** Set when the socket first opens. */
  netTips?: NetWorkTips;
  gmHost?: string;
  gmRpc?: object;

  #connection?: NetConnection;
  readonly #services = new Map<string, object>();

  constructor(
    readonly reconnectCnt = 3,
    readonly autoLogin = true,
  ) {}

  /** Set by `create`. */
  get connection(): NetConnection {
    return this.#connection!;
  }

  get Connect(): NetConnection {
    return this.connection;
  }

  create(statusChanged?: (status: ENetStatus) => void): void {
    // A second call changes nothing, and its callback is ignored.
    if (this.#connection) return;
    this.#connection = new NetConnection(this.event, this.reconnectCnt, this.autoLogin);
    this.#connection.statusChanged = statusChanged;
  }

  /**
   * Resolves to true when a socket has opened, and to false when the connection refuses or all attempts have failed.
   */
  connect(url: string): Promise<boolean> {
    if (!this.#connection) console.error("连接时，连接还未创建");
    this.create();
    return new Promise((answer) => {
      const hasBegun = this.connection.connect(url, () => {
        // Created before `SOCKET_CONNECTED` is dispatched, so the tips begin with the connected
        // state.
        this.netTips = new NetWorkTips(this.event);
        answer(true);
      });
      // This event comes from `close`, not from a single failed attempt, so false means that no
      // more attempts follow. After a success it has no effect, as a promise settles once.
      if (hasBegun) this.event.once(NetEvent.SOCKET_CLOSE, () => answer(false));
      else answer(false);
    });
  }

  close(): void {
    this.#connection?.close();
  }

  send(message: object): void {
    this.connection.sendMsg(message);
  }

  sendRpc(msgId: number, body: Uint8Array, callback: ReplyCallback): void {
    this.connection.sendRpc(msgId, body, callback);
  }

  addMsgCallback<Message>(msgId: number, listener: MessageListener<Message>, target?: unknown): void {
    this.connection.on(msgId, listener, target);
  }

  onceMsgCallback<Message>(msgId: number, listener: MessageListener<Message>, target?: unknown): void {
    this.connection.once(msgId, listener, target);
  }

  removeMsgCallback(msgId: number, listener: MessageListener, target?: unknown): void {
    this.connection.off(msgId, listener, target);
  }

  createRpcService<Service extends object>(
    name: string,
    Service: new (transport: Transport) => Service,
    requestIds: Record<string, number>,
  ): Service {
    // A call without a reply doesn't reject: the promise resolves to `NO_REPLY`, which the service
    // has to recognize.
    const transport: Transport = (method, request) =>
      new Promise((answer, fail) =>
        this.sendRpc(requestIds[method], request, (error, body) => (error ? fail(error) : answer(body))),
      );
    // The first service under a name stays; later calls get it whatever class or ids they pass.
    if (!this.#services.has(name)) this.#services.set(name, new Service(transport));
    return this.#services.get(name) as Service;
  }

  getRpcService<Service extends object>(name: string): Service | undefined {
    return this.#services.get(name) as Service | undefined;
  }

  getGmRpc<Gm extends object>(Gm: new (net: NetManager) => Gm): Gm {
    // Only the first call creates the object, even if a later one passes another class.
    this.gmRpc ??= new Gm(this);
    return this.gmRpc as Gm;
  }

  /** Without a response it fails with status 0. */
  async httpRequest(
    url: string | undefined,
    params: HttpOptions["query"],
    onSuccess?: (text: string) => void,
    onFailure?: (status: number) => void,
    method = "GET",
  ): Promise<void> {
    // A missing address is reported like a page that wasn't found, without a request.
    if (!url) return onFailure?.(404);
    // The backend expects JSON, but with the content type of a form.
    const headers = { "Content-Type": "application/x-www-form-urlencoded" };
    const answer = await (method === "POST"
      ? http.post(url, params, { headers, timeLimit: TIME_LIMIT })
      : http.request(method, url, { query: params, timeLimit: TIME_LIMIT }));
    const { status, text } = answer.outcome === "answered" ? answer : { status: 0, text: "" };
    // Redirects count as success, so 302 calls `onSuccess`, while 404 and the 0 of a missing
    // response call `onFailure`.
    if (status >= 200 && status < 400) return onSuccess?.(text);
    console.log("xhr.status", status);
    onFailure?.(status);
  }
}
