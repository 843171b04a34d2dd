/*
 * Combines the last connection event with the number of open RPC calls, and from both picks the
 * one callback to run. Every change goes through `#refresh`, where a lost or closed connection
 * takes precedence over pending calls. The callbacks may be set at any time, since each is looked
 * up when it is needed.
 */
import { clock, type PageTimer } from "#engine/time";
import { NetEvent } from "../enums";
import type { EventDispatcher } from "../event-dispatcher";

enum ENetTipsState {
  None,
  Connecting,
  Connected,
  Closed,
  LogOut,
}

/** Milliseconds after which a pending call is shown to the player as loading. */
const GRACE = 200;

/**
 * Translates events of the connection to what the screen should show, and calls the matching callback after each
 * change.
 */
export class NetWorkTips {
  onConnecting?: () => void;
  onConnected?: () => void;
  onRPCDelay?: () => void;
  onRPCWait?: () => void;
  onClosed?: () => void;
  onLogOut?: () => void;

  #state = ENetTipsState.None;
  #openCalls = 0;
  #showsWait = false;
  #grace?: PageTimer;

  constructor(event: EventDispatcher) {
    event.on(NetEvent.SOCKET_CONNECTING, () => this.#enter(ENetTipsState.Connecting));
    event.on(NetEvent.SOCKET_CONNECTED, () => this.#enter(ENetTipsState.Connected));
    event.on(NetEvent.SOCKET_CLOSE, () => this.#enter(ENetTipsState.Closed));
    event.on(NetEvent.SOCKET_ERROR, () => this.#enter(ENetTipsState.Closed));
    event.on(NetEvent.NET_STATUS_LOGOUT, () => this.#enter(ENetTipsState.LogOut));
    event.on(NetEvent.RPC_CALL_START, this.#onCallStart, this);
    event.on(NetEvent.RPC_CALL_END, this.#onCallEnd, this);
  }

  #enter(state: ENetTipsState): void {
    this.#state = state;
    this.#refresh();
  }

  #onCallStart(): void {
    this.#openCalls++;
    this.#refresh();
    // One timer serves all calls that overlap: with calls starting at 0 and 150 ms, the wait shows
    // at 200 ms, not at 350.
    if (!this.#showsWait) this.#grace ??= clock.after(GRACE, () => this.#showWait(true));
  }

  #onCallEnd(): void {
    // An end without a counted start must not lead to -1, or the next call would bring the count
    // to 0 and go unnoticed.
    this.#openCalls = Math.max(0, this.#openCalls - 1);
    if (this.#openCalls === 0) this.#showWait(false);
  }

  #showWait(shown: boolean): void {
    clock.cancel(this.#grace);
    // Cleared so that `??=` can start a new timer for the next call.
    this.#grace = undefined;
    this.#showsWait = shown;
    this.#refresh();
  }

  #refresh(): void {
    // Before the first connection event there is nothing to show, even if calls are pending.
    if (this.#state === ENetTipsState.None) return;
    if (this.#state === ENetTipsState.Connecting) this.onConnecting?.();
    else if (this.#state === ENetTipsState.Closed) this.onClosed?.();
    else if (this.#state === ENetTipsState.LogOut) this.onLogOut?.();
    else if (this.#showsWait) this.onRPCWait?.();
    else if (this.#openCalls > 0) this.onRPCDelay?.();
    else this.onConnected?.();
  }
}
