import { Emitter } from "#engine/events";
import { storage } from "#engine/page";
import type { LaunchOptions } from "../Platform/app-platform";
import { StorageMgr } from "../scripts/core/save/storage-mgr";
import { AppConfig } from "./app-config";

interface UserEvents {
  "money-changed": [change: { curr: number; last: number }];
}

interface UserGameData {
  /** Data of the framework's stamina system. */
  physicalData: object;
  levelNum: number;
  moneyNum: number;
}

/** The player data of the framework. The game itself has its own save record and gold. */
export class User {
  static readonly events = new Emitter<UserEvents>();
  /** The login code from the host. */
  static code_vabri = "";
  static token_vabri: string | null = null;
  /** Information from the host about how the game was last opened. */
  static tt_user_data?: LaunchOptions;

  static #saved: UserGameData = { physicalData: {}, levelNum: 1, moneyNum: 0 };

  static get storedName(): string {
    return `data${AppConfig.AppID_vabri}`;
  }

  static get isLogin_vabri(): boolean {
    return Boolean(User.code_vabri || User.token_vabri);
  }

  static restore(): void {
    const { storedName } = User;
    StorageMgr.foreignNames.add(storedName);
    User.initiUser_vabri(storage.getRecord(storedName));
  }

  static save(): boolean {
    return storage.set(User.storedName, User.getSaveData_vabri());
  }

  static getSaveData_vabri(): string {
    return JSON.stringify(User.#saved);
  }

  static initiUser_vabri(stored: Partial<UserGameData> | null): void {
    if (!stored) return;
    const { physicalData = {}, levelNum = 0, moneyNum = 0 } = stored;
    User.#saved = { physicalData, levelNum, moneyNum };
  }

  /** Sets sample values for tests. */
  static testInitUser_vabri(): void {
    Object.assign(User.#saved, { levelNum: 1, moneyNum: 1000 });
  }

  static setLeveNum_vabri(level: number): void {
    User.#saved.levelNum = level;
  }

  static getLeveNum_vabri(): number {
    return User.#saved.levelNum;
  }

  /** Fractions are rounded up. */
  static addMoney_vabri(amount: number): void {
    User.#changeMoney(Math.ceil(amount));
  }

  static subMoney_vabri(amount: number): void {
    User.#changeMoney(-Math.ceil(amount));
  }

  static getMoney_vabri(): number {
    return User.#saved.moneyNum;
  }

  static #changeMoney(change: number): void {
    const last = User.#saved.moneyNum;
    User.#saved.moneyNum = change < 0 ? Math.max(0, last + change) : last + change;
    User.events.emit("money-changed", { curr: User.#saved.moneyNum, last });
  }
}
