import { Emitter } from "#engine/events";
import { page } from "#engine/page";
import { clock } from "#engine/time";
import { isCrossDay } from "../../util/calendar";
import { Vq } from "../vq";
import * as SaveData from "./save-data";
import { type RecordClass, SaveDataBase } from "./save-data";

const MAIN_SLOT = 0;
const MONDAY = 1;
/** How long a record that the store refused waits for its next try. */
const RETRY_MS = 3000;

/** The main record. */
export class SaveInfo extends SaveDataBase {
  sidebarReward = false;
  lastOpenTick = 0;
  loginDayCount = 0;
  gold = 0;
  diamond = 0;
  energy = 5;
  /** While it isn't 0, energy costs nothing. */
  energy_free_time = 0;
  energy_time = 0;
}

/** Keeps the records and writes those that are flagged, one in a frame. Emits "written" once the store has one. */
export class GameInfo extends Emitter<{ written: [record: SaveDataBase] }> {
  static readonly instance = new GameInfo();

  readonly datas: SaveDataBase[] = [];
  readonly cache = new Map<string, SaveDataBase>();
  saveInfo!: SaveInfo;
  /** This start began a new day. */
  isCrossDay = false;
  isCrossWeek = false;
  /** From the main record's last write to this start. */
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

  /** Loaded once for each name. It is written only after `registData`. */
  async getData<Made extends SaveDataBase>(name: string, cls: RecordClass<Made>, useCloud = true): Promise<Made> {
    const record = this.cache.get(name) ?? (await this.loadData(name, cls, useCloud));
    if (!this.cache.has(name)) this.cache.set(name, record);
    return this.cache.get(name) as Made;
  }

  loadData<Made extends SaveDataBase>(name: string, cls: RecordClass<Made>, useCloud = true): Promise<Made> {
    return SaveData.load({ index: this.datas.length, key: `${this.#keyBase}_gamedata_${name}`, useCloud, cls });
  }

  /** Puts a fresh record wherever the old one was. Flag it to have it written. */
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
    if (!record) return;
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
