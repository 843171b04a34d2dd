import { Dao } from "../dao";
import { Logger } from "../logger";
import { clone, verifyNumber } from "../util/values";
import { compareVersion } from "../util/versions";
import { DATA_NAME, type DataKey, OWED_REWARDS } from "./data-name";
import { isDamaged, repair } from "./repair";
import { KEY_JSON, StorageMgr } from "./storage-mgr";

/** The save record. `get` returns a reference: modify the value in place, then call `save`. */
export class SaveRecord {
  #record: Record<string, unknown> | null = null;
  #isWritePending = false;
  /** Fields that were missing in the stored record, or damaged. */
  #lost: readonly DataKey<unknown>[] = [];

  async init(): Promise<true> {
    const stored = StorageMgr.readJSON(KEY_JSON.localData);
    const isRecord = stored === null || stored?.constructor === Object;
    if (!isRecord) StorageMgr.setAside(KEY_JSON.localData);
    this.initData(isRecord ? (stored as Record<string, unknown> | null) : null);
    return true;
  }

  initData(stored: Record<string, unknown> | null): void {
    const record = stored ?? {};
    const keys: DataKey<unknown>[] = Object.values(DATA_NAME);
    if (OWED_REWARDS.k in record) keys.push(OWED_REWARDS);
    const damaged = keys.filter((key) => isDamaged(key, record[key.k]));
    if (damaged.length > 0) StorageMgr.setAside(KEY_JSON.localData, damaged.map(({ k }) => k).join(", "));
    this.#lost = keys.filter((key) => damaged.includes(key) || (record[key.k] ?? null) === null);
    for (const key of keys) record[key.k] = repair(key, record[key.k]);
    this.#record = record;
    this.refreshGameVersion();
    const { openId, ...shown } = this.#record;
    Logger.logModel(shown, "游戏数据");
  }

  get<Value>(key: DataKey<Value>): Value {
    return this.#record?.[key.k] as Value;
  }

  /** Whether a part of this field, or all of it, was missing when the record was loaded. */
  wasLost(key: DataKey<unknown>): boolean {
    return this.#lost.includes(key);
  }

  /** Sets a value, or adds `delta` to a number. Null can't be stored. */
  set<Value>(
    key: DataKey<Value>,
    { value, delta, bSave = true }: { value?: Value; delta?: number; bSave?: boolean },
  ): void {
    if (!this.#record) return;
    const before = this.#record[key.k] ?? 0;
    if (value !== undefined && value !== null) this.#record[key.k] = value;
    else if (typeof before === "number") this.#record[key.k] = before + verifyNumber(delta);
    if (bSave) this.save();
  }

  /**
   * The record is written once, after the current tick, event or callback. So changes that belong together are saved
   * together.
   */
  save(): void {
    if (!this.#record) return;
    this.set(DATA_NAME.dataVersion, { delta: 1, bSave: false });
    if (this.#isWritePending) return;
    this.#isWritePending = true;
    queueMicrotask(() => this.#write());
  }

  clearData(key: DataKey<unknown>): void {
    if (this.#record) this.#record[key.k] = clone(key.v);
    this.save();
  }

  /** The record can't be used until `init` is called again. */
  async clearAllData(): Promise<void> {
    this.#record = null;
    StorageMgr.writeJSON(KEY_JSON.localData, null);
    StorageMgr.clear();
  }

  refreshGameVersion(): void {
    const last = this.get(DATA_NAME.gameVersion);
    const selfGreaterThanCb = () => this.set(DATA_NAME.gameVersion, { value: Dao.gameVersion });
    compareVersion(Dao.gameVersion, last, { selfGreaterThanCb });
    this.isClearUserData(last);
  }

  /** Deletes a record that was last used by a version that is too old for this game. */
  isClearUserData(last: string | null): void {
    const limit = Dao.gameVersionOfClearUserData;
    if (!last || !limit || compareVersion(last, limit) >= 0) return;
    this.clearAllData();
    this.initData(null);
  }

  #write(): void {
    this.#isWritePending = false;
    if (this.#record) StorageMgr.writeJSON(KEY_JSON.localData, this.#record);
  }
}
