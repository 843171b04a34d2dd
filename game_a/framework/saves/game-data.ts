import { Emitter } from "#engine/events";
import { page } from "#engine/page";
import { clock } from "#engine/time";
import { isCrossDay } from "../../util/calendar";
import { Vq } from "../vq";
import * as SaveData from "./save-data";
import { type RecordClass, SaveDataBase } from "./save-data";

const MAIN_SLOT = 0;
const MONDAY = 1;
/** Time until a failed write is tried again. */
const RETRY_MS = 3000;

/** The main saved record. */
export class SaveInfo extends SaveDataBase {
  sidebarReward = false;
  lastOpenTick = 0;
  loginDayCount = 0;
  gold = 0;
  diamond = 0;
  energy = 5;
  /** Energy is free while this isn't 0. */
  energy_free_time = 0;
  energy_time = 0;
}

/**
 * Holds all records, and writes those whose `save` flag is set, one per frame. Emits "written" when a record was
 * stored.
 */
export class GameInfo extends Emitter<{ written: [record: SaveDataBase] }> {
  static readonly instance = new GameInfo();

  readonly datas: SaveDataBase[] = [];
  readonly cache = new Map<string, SaveDataBase>();
  saveInfo!: SaveInfo;
  /** Whether this is the first start of the day. */
  isCrossDay = false;
  isCrossWeek = false;
  /** Seconds between the main record's last write and this start. */
  offlineSec = 0;

  #keyBase = "";
  readonly #lastTexts = new Map<string, string>();
  readonly #retryAt = new WeakMap<SaveDataBase, number>();

  static get SaveInfo(): SaveInfo {
    return GameInfo.instance.datas[MAIN_SLOT] as SaveInfo;
  }

  async load(keyBase: string, useCloud: boolean): Promise<void> {
    this.#keyBase = keyBase;
    this.saveInfo = await SaveData.load({ index: MAIN_SLOT, key: `${keyBase}_main`, useCloud, cls: SaveInfo });
    this.datas[MAIN_SLOT] = this.saveInfo;
    this.#noteStart(clock.wallTime);
    Vq.timer.addUpdate(this.#writeOne, this);
    page.setGlobal("DATAHelper", this);
  }

  /** Cached by name. The record is only saved automatically after `registData`. */
  async getData<Made extends SaveDataBase>(name: string, cls: RecordClass<Made>, useCloud = true): Promise<Made> {
    const record = this.cache.get(name) ?? (await this.loadData(name, cls, useCloud));
    if (!this.cache.has(name)) this.cache.set(name, record);
    return this.cache.get(name) as Made;
  }

  loadData<Made extends SaveDataBase>(name: string, cls: RecordClass<Made>, useCloud = true): Promise<Made> {
    return SaveData.load({ index: this.datas.length, key: `${this.#keyBase}_gamedata_${name}`, useCloud, cls });
  }

  /** Replaces a record by a new one everywhere. Set its `save` flag to store it. */
  renew<Made extends SaveDataBase>(old: SaveDataBase, cls: RecordClass<Made>): Made {
    const fresh = SaveData.renewByData(old, cls);
    for (const [name, record] of this.cache) if (record === old) this.cache.set(name, fresh);
    if (this.datas.includes(old)) this.datas[this.datas.indexOf(old)] = fresh;
    return fresh;
  }

  registData(record: SaveDataBase | null): void {
    if (record && !this.datas.includes(record)) this.datas.push(record);
  }

  unRegistData(record: SaveDataBase | null): void {
    const slot = record ? this.datas.indexOf(record) : -1;
    if (slot < 0) return;
    this.datas[slot] = this.datas.at(-1)!;
    this.datas.pop();
  }

  /** Writes all changed records at once. A hidden page gets no more frames, and may be closed at any moment. */
  writeAll(): void {
    for (const record of this.datas) if (record.save && this.#hasChanged(record)) this.#write(record);
  }

  #noteStart(now: number): void {
    const { saveInfo } = this;
    if (saveInfo.saveTick > 0) this.offlineSec = Math.floor((now - saveInfo.saveTick) / 1000);
    this.isCrossDay = isCrossDay(saveInfo.lastOpenTick, now);
    this.isCrossWeek = this.isCrossDay && new Date(now).getDay() === MONDAY;
    saveInfo.lastOpenTick = now;
    if (!this.isCrossDay) return;
    saveInfo.sidebarReward = false;
    saveInfo.loginDayCount++;
  }

  #writeOne(): void {
    const record = this.datas.find(this.#isDue, this);
    if (record) this.#write(record);
  }

  #write(record: SaveDataBase): void {
    if (SaveData.save(record)) this.emit("written", record);
    else this.#retryAt.set(record, clock.now + RETRY_MS);
  }

  #isDue(record: SaveDataBase): boolean {
    return record.save && clock.now >= (this.#retryAt.get(record) ?? 0) && this.#hasChanged(record);
  }

  #hasChanged(record: SaveDataBase): boolean {
    const text = JSON.stringify(record, SaveData.ignoreReplacerWithoutVersion);
    const hasChanged = text !== this.#lastTexts.get(record.dataName);
    if (!hasChanged) console.log("data 未发生变化");
    this.#lastTexts.set(record.dataName, text);
    return hasChanged;
  }
}

export const DATAHelper = GameInfo.instance;
