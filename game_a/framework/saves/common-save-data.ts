import { storage } from "#engine/page";
import { merge } from "./merge";
import { readCopy } from "./stored-text";

export class CommonSaveInfo {
  isMusicOn = true;
  musicVolume = 1;
  isSoundOn = true;
  soundVolume = 1;
  isVibrate = true;
  /** Limits the frame rate to 30 per second. */
  lowRate = false;
  sidebarReward = false;
  shortCutReward = false;
  subscribeReward = false;
  backReward = false;
}

/** The settings of this device. Call `save` after changing one. */
export class CommonSaveData {
  static SAVE_NAME = "";
  static #loaded: CommonSaveData;

  constructor(readonly data = new CommonSaveInfo()) {}

  static async Load(keyBase: string): Promise<CommonSaveData> {
    CommonSaveData.SAVE_NAME = `${keyBase}_common`;
    CommonSaveData.#loaded = new CommonSaveData(merge(new CommonSaveInfo(), readCopy(CommonSaveData.SAVE_NAME) ?? {}));
    return CommonSaveData.#loaded;
  }

  /** The settings record. */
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
