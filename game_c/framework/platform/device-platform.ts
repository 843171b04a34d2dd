/*
 * Wraps the host's global object so that storage, messages, vibration and life-cycle events work
 * even if the object is empty. Messages are drawn on the game's own stage, in one layer that is
 * created at the first message and then reused. The vibration setting is read from storage once
 * and then kept in memory. Analytics don't go to the host here but are emitted as an event through
 * VmStore.
 */
import { type StageNode, timer } from "#engine/stage";
import { getLocalItem, setLocalItem } from "../local-items";
import { FwEvent } from "../names";
import { VmStore } from "../store/vm-store";
import type { Host, SystemInfo } from "./host";
import { createConfirm, createMessageLayer, createToast } from "./messages";
import type { Callback, ConfirmOptions } from "./requests";

const VIBRATE_KEY = "PL_VIBRATE";

/** The platform functions that need no configuration: storage, messages, vibration. */
export class DevicePlatform {
  vibrateSupportStatus = false;

  /**
   * Undefined until the first read, which lets the getter tell "not read yet" from a stored false.
   */
  #vibrates?: boolean;
  #msgRoot?: StageNode;

  /** Functions that the host object lacks do nothing. */
  constructor(readonly pl: Partial<Host> = {}) {}

  getSystemInfoSync(): SystemInfo {
    return this.pl.getSystemInfoSync?.() ?? {};
  }

  getLaunchOptionsSync(): object {
    return this.pl.getLaunchOptionsSync?.() ?? {};
  }

  /**
   * Arrow functions in fields keep their `this`, so they can be passed on without the platform
   * object.
   */
  readonly onShow = (callback: Callback) => this.pl.onShow?.(callback);
  readonly onHide = (callback: Callback) => this.pl.onHide?.(callback);
  readonly onError = (callback: Callback) => this.pl.onError?.(callback);
  readonly offShow = (callback: Callback) => this.pl.offShow?.(callback);
  readonly offHide = (callback: Callback) => this.pl.offHide?.(callback);
  readonly offError = (callback: Callback) => this.pl.offError?.(callback);

  getStorageItem(key: string, fallback = ""): string {
    return getLocalItem(key, fallback);
  }

  setStorageItem(key: string, text: string): void {
    setLocalItem(key, text);
  }

  /** The player's setting. */
  get vibrateEnableStatus(): boolean {
    // With nothing stored the fallback "1" switches vibration on. Any stored text other than "1"
    // means off.
    this.#vibrates ??= this.getStorageItem(VIBRATE_KEY, "1") === "1";
    return this.#vibrates;
  }

  set vibrateEnableStatus(vibrates: boolean) {
    // Comparing through the getter loads the stored value first, so an unchanged setting causes no
    // write.
    if (vibrates === this.vibrateEnableStatus) return;
    this.#vibrates = vibrates;
    this.setStorageItem(VIBRATE_KEY, vibrates ? "1" : "0");
  }

  vibrateShort(): void {
    if (this.vibrateSupportStatus && this.vibrateEnableStatus) this.pl.vibrateShort?.();
  }

  vibrateLong(): void {
    if (this.vibrateSupportStatus && this.vibrateEnableStatus) this.pl.vibrateLong?.();
  }

  startVibrate(): void {
    this.vibrateShort();
  }

  stopVibrate(): void {}

  get msgRoot(): StageNode {
    this.#msgRoot ??= createMessageLayer();
    return this.#msgRoot;
  }

  msg(text: string, { time, y }: { time?: number; y?: number } = {}, done?: Callback): void {
    const toast = this.msgRoot.addChild(createToast(text, y));
    // A time of 0 also gives 1000 ms. The toast is gone before done runs.
    timer.after(time || 1000, null, () => {
      toast.destroy();
      done?.();
    });
  }

  confirm(text: string, options: ConfirmOptions, yes?: Callback, no?: Callback): void {
    this.msgRoot.addChild(createConfirm(text, options, yes, no));
  }

  showLoading(): void {
    this.pl.showLoading?.({});
  }

  hideLoading(): void {
    this.pl.hideLoading?.({});
  }

  reportAnalytics(name: string, data: unknown = null): void {
    VmStore.I.emit(FwEvent.ReportAnalytics, [name, data]);
  }
}
