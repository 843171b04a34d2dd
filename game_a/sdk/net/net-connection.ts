/*
 * Keeps one socket to the game server alive and carries two kinds of traffic over it: plain
 * messages, and RPC calls that are matched to their replies. `connect` works only from status
 * Default; `#handleOpen` then starts the heartbeat and empties the outbox, and `#handleClose`
 * plans new attempts until their number is used up. Each attempt passes through Default again to
 * reach `connect`, whereas Closed is final. Status and timer are shared by all these steps, and
 * listeners may call `close` in the middle of one, so the status is checked again after events.
 */
import { reportError } from "#engine/events";
import { clock, type PageTimer } from "#engine/time";
import { ENetStatus, ENetStatusTips, NetEvent } from "../enums";
import type { EventDispatcher } from "../event-dispatcher";
import { type MessageListener, MessageListeners } from "./message-listeners";
import { Outbox } from "./outbox";
import { ReLogin } from "./re-login";
import { ReplySlots } from "./reply-slots";
import { MessageType, NO_REPLY, proto, type ReplyCallback, TYPE_PREFIX } from "./schema";
import { ServerTicker } from "./server-ticker";
import type { SocketFrame } from "./socket-frame";
import { WebSocketChannel } from "./websocket-channel";

/**
 * In milliseconds, like the two below.
 */
const HEARTBEAT = 10_000;
const BETWEEN_ATTEMPTS = 10_000;
const BETWEEN_LOOKS = 100;

/** The connection to the game server. If it is lost, it is retried a few times. After `close` it isn't reopened. */
export class NetConnection {
  readonly ticker = new ServerTicker();
  statusChanged?: (status: ENetStatus) => void;

  readonly #channel = new WebSocketChannel({
    onOpen: () => this.#handleOpen(),
    // An RPC reply finds its caller by sequence number, while other frames go to whoever listens
    // for their message id.
    onFrame: (frame) => (frame.isRpc ? this.#replies.answer(frame.seq, frame.body) : this.#listeners.notify(frame)),
    onClose: (code) => this.#handleClose(code),
  });
  readonly #listeners = new MessageListeners();
  readonly #outbox = new Outbox((frame) => this.#channel.send(frame));
  readonly #reLogin = new ReLogin((message) => this.sendMsg(message));
  readonly #replies: ReplySlots;
  #status = ENetStatus.Default;
  #url = "";
  #onConnected?: () => unknown;
  #attemptsMade = 0;
  /**
   * Messages and calls share this counter, so the numbers of successive calls may have gaps but
   * don't repeat.
   */
  #nextSeq = 1;
  /** While the socket is open the heartbeat, otherwise the next connection attempt. */
  #timer?: PageTimer;

  constructor(
    readonly event: EventDispatcher,
    private readonly attempts: number,
    private readonly autoLogin = true,
  ) {
    this.#replies = new ReplySlots(event);
    this.on<{ timestamp: number }>(proto.Message.S2C_Heart, (_, { timestamp }) => this.ticker.onSyncTime(timestamp));
    this.on(proto.Message.S2C_Logout, () => {
      // Announced before closing, so that listeners learn of the logout before `SOCKET_CLOSE`
      // reaches them.
      event.dispatchEvent(NetEvent.NET_STATUS_LOGOUT);
      this.close();
    });
  }

  get status(): ENetStatus {
    return this.#status;
  }

  /**
   * Returns whether an attempt has started. `onConnected` is called when the socket next opens, even if that takes
   * several attempts.
   */
  connect(url: string, onConnected?: () => unknown, isReconnect = false): boolean {
    // Rejects a second call while a connection exists or is being made, and every call after
    // `close`.
    if (this.#status !== ENetStatus.Default) return false;
    this.#url = url;
    this.#onConnected = onConnected;
    if (isReconnect) this.#enter(ENetStatus.ReConnecting, ENetStatusTips.ReConnecting, NetEvent.SOCKET_CONNECTING);
    else this.#enter(ENetStatus.Connecting, ENetStatusTips.Connecting, NetEvent.SOCKET_CONNECTING);
    // A listener that `#enter` has just notified may have called `close`; then no socket may be
    // opened.
    return this.status !== ENetStatus.Closed && this.#channel.connect(url);
  }

  /** Pending calls end by their timeouts. */
  close(): void {
    clock.cancel(this.#timer);
    // This also drops the heartbeat and logout listeners of the constructor, which is acceptable
    // because a closed connection isn't used again.
    this.#listeners.clear();
    this.#outbox.clear();
    this.#channel.close();
    this.#enter(ENetStatus.Closed, ENetStatusTips.Closed, NetEvent.SOCKET_CLOSE);
  }

  /** Returns whether the message was sent. If not, it is queued until the socket is open. */
  sendMsg(message: object): boolean {
    // The type is known only for objects made by `create` or `decode` of a `MessageType`. Any
    // other object is reported and dropped, not queued.
    const type = MessageType.of(message);
    const msgId = type && proto.getMessageIdByType(type);
    if (!type || !msgId) {
      console.error(`Message ID not found for type: ${type?.getTypeUrl(TYPE_PREFIX)}`);
      return false;
    }
    const frame = this.#frame(msgId, type.encode(message), false);
    const hasLeft = this.#channel.send(frame);
    if (!hasLeft) this.#outbox.keep(frame);
    return hasLeft;
  }

  /**
   * Without a connection the call waits up to 10 seconds, then gets `NO_REPLY` without an error.
   * Such a call never opens a slot, so it emits no start or end event either.
   */
  async sendRpc(msgId: number, body: Uint8Array, callback: ReplyCallback): Promise<void> {
    if (this.#status !== ENetStatus.Connected && !(await this.waitForConnection())) {
      console.warn("网络未连接");
      return callback(null, NO_REPLY);
    }
    const frame = this.#frame(msgId, body, true);
    // The slot must exist before the frame leaves, so that the reply finds it. If the socket
    // refuses the frame, the slot's time limit ends the call.
    this.#replies.open(frame.seq, callback);
    this.#channel.send(frame);
  }

  async waitForConnection(timeLimit = 10_000): Promise<boolean> {
    // Default counts as undecided too, because each new attempt passes through it. Closed is
    // final, so waiting longer would be pointless.
    const isOpenEnded = () => this.#status !== ENetStatus.Connected && this.#status !== ENetStatus.Closed;
    for (const end = clock.now + timeLimit; isOpenEnded() && clock.now < end; ) await clock.sleep(BETWEEN_LOOKS);
    return this.#status === ENetStatus.Connected;
  }

  on<Message>(msgId: number, listener: MessageListener<Message>, target?: unknown): void {
    this.#listeners.add(msgId, listener, target, false);
  }

  once<Message>(msgId: number, listener: MessageListener<Message>, target?: unknown): void {
    this.#listeners.add(msgId, listener, target, true);
  }

  off(msgId: number, listener: MessageListener, target?: unknown): void {
    this.#listeners.remove(msgId, listener, target);
  }

  #frame(msgId: number, body: Uint8Array, isRpc: boolean): SocketFrame {
    console.log(`发送 ${msgId}`);
    return { isRpc, seq: this.#nextSeq++, msgId, body };
  }

  #handleOpen(): void {
    console.log("网络连接成功");
    // The next interruption thus gets the full number of attempts again, the first of them without
    // delay.
    this.#attemptsMade = 0;
    this.#status = ENetStatus.Connected;
    this.#timer = clock.every(HEARTBEAT, () => this.sendMsg(proto.C2S_Heart.create()));
    // Runs up to its first `await` at once, so `onConnected` is called before the events below.
    // Listeners that it adds, such as those of `NetWorkTips`, therefore still hear
    // `SOCKET_CONNECTED`.
    this.#completeLogin().catch(reportError);
    this.event.dispatchEvent(NetEvent.NET_TIPS_STATUS_CHANGED, ENetStatusTips.Connecting, false);
    this.event.dispatchEvent(NetEvent.NET_TIPS_STATUS_CHANGED, ENetStatusTips.Requesting, false);
    this.event.dispatchEvent(NetEvent.SOCKET_CONNECTED);
    this.#outbox.drain();
  }

  /** The new status is announced only after the player is logged in again. */
  async #completeLogin(): Promise<void> {
    const onConnected = this.#onConnected;
    // Cleared before waiting, so that a later reopening doesn't call it a second time.
    this.#onConnected = undefined;
    await Promise.all([onConnected?.(), this.#reLogin.run()]);
    this.#notifyStatus(ENetStatus.Connected);
  }

  #handleClose(code: number): void {
    console.error(`socket close!!! code = ${code}`);
    // After a deliberate `close`, the socket's own close event must not plan another attempt.
    if (this.#status === ENetStatus.Closed) return;
    clock.cancel(this.#timer);
    if (this.#attemptsMade >= this.attempts) this.close();
    else this.#planAttempt();
  }

  #planAttempt(): void {
    this.#enter(ENetStatus.ReConnecting, ENetStatusTips.ReConnecting, NetEvent.SOCKET_CONNECTING);
    // With three attempts and a loss at second 1, they start at seconds 1, 11 and 21. If the third
    // fails too, the connection closes.
    if (this.#attemptsMade === 0) this.#attempt();
    else this.#timer = clock.after(BETWEEN_ATTEMPTS, () => this.#attempt());
  }

  #attempt(): void {
    // A listener may have closed the connection in the meantime.
    if (this.#status === ENetStatus.Closed) return;
    this.#attemptsMade++;
    this.#reLogin.isNeeded = this.autoLogin;
    // `connect` accepts no other status. If a listener closes the connection during the
    // notification below, `connect` sees Closed and refuses.
    this.#status = ENetStatus.Default;
    this.#notifyStatus(ENetStatus.Default);
    this.connect(this.#url, this.#onConnected, true);
  }

  #enter(status: ENetStatus, tip: ENetStatusTips, event: string): void {
    this.#status = status;
    this.#notifyStatus(status);
    this.event.dispatchEvent(NetEvent.NET_TIPS_STATUS_CHANGED, tip, true);
    this.event.dispatchEvent(event);
  }

  #notifyStatus(status: ENetStatus): void {
    this.statusChanged?.(this.#status);
    this.event.dispatchEvent(NetEvent.NET_STATUS_CHANGED, status);
  }
}
