import { storage } from "#engine/page";
import { merge } from "./merge";
import { readCopy } from "./stored-text";

export class CommonSaveInfo {
  isMusicOn = true;
  musicVolume = 1;
  isSoundOn = true;
  soundVolume = 1;
  isVibrate = true;
  /** 30 frames a second. */
  lowRate = false;
  sidebarReward = false;
  shortCutReward = false;
  subscribeReward = false;
  backReward = false;
}

/** The settings of this device. Whoever changes one calls `save`. */
export class CommonSaveData {
  static SAVE_NAME = "";
  static #loaded: CommonSaveData;

  constructor(readonly data = new CommonSaveInfo()) {}

  static async Load(keyBase: string): Promise<CommonSaveData> {
    CommonSaveData.SAVE_NAME = `${keyBase}_common`;
    CommonSaveData.#loaded = new CommonSaveData(merge(new CommonSaveInfo(), readCopy(CommonSaveData.SAVE_NAME) ?? {}));
    return CommonSaveData.#loaded;
  }

  /** The record itself. */
  static get instance(): CommonSaveInfo {
    return CommonSaveData.#loaded.data;
  }

  static save(): void {
    CommonSaveData.#loaded.save();
  }

  get isVibrate(): boolean {
    return this.data.isVibrate;
  }

  set isVibrate(isVibrate: boolean) {
    this.data.isVibrate = isVibrate;
  }

  save(): void {
    storage.set(CommonSaveData.SAVE_NAME, JSON.stringify(this.data));
  }
}
