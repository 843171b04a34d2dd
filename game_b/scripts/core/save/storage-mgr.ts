import { storage } from "#engine/page";
import { Dao } from "../dao";
import { clone } from "../util/values";
import type { DataKey } from "./data-name";

export const KEY_JSON = { localData: { k: "localData", v: {} } } as const;

export const KEY_NUM = {
  /** The date of the first start, as yyyymmdd. */
  registerDate: { k: "registerDate", v: null } as DataKey<number | null>,
};

export const KEY_BOOL = {
  /** Whether the game was first started from an ad campaign on the host. */
  bZtUser: { k: "bZtUser", v: null } as DataKey<boolean | null>,
};

/** The game's entries in local storage. Each call reads or writes immediately. */
export class StorageMgr {
  /** Keys that other parts of the game use without the prefix. */
  static readonly foreignNames = new Set(["jq_request_token"]);

  static modifyItemName(name: string): string {
    return `${Dao.gameNameEn}_${name}`;
  }

  static readNum<Default extends number | null>(key: DataKey<Default>, asInt = true): number | Default {
    const text = StorageMgr.#numeric(key);
    if (text === null) return key.v;
    return asInt ? Math.trunc(Number(text)) : Number(text);
  }

  static writeNum(key: DataKey<number | null>, value: number): void {
    StorageMgr.#write(key, String(value));
  }

  static readBool<Default extends boolean | null>(key: DataKey<Default>): boolean | Default {
    const text = StorageMgr.#numeric(key);
    return text === null ? key.v : Number(text) === 1;
  }

  static writeBool(key: DataKey<boolean | null>, value: boolean): void {
    StorageMgr.#write(key, value ? "1" : "0");
  }

  /** Invalid JSON returns nothing, and is backed up. */
  static readJSON(key: DataKey<unknown>): unknown {
    const text = StorageMgr.#read(key);
    if (!text || text === "undefined") return clone(key.v);
    try {
      return JSON.parse(text);
    } catch {
      StorageMgr.setAside(key);
      return clone(key.v);
    }
  }

  static writeJSON(key: DataKey<unknown>, value: unknown): void {
    StorageMgr.#write(key, JSON.stringify(value));
  }

  /** Saves a damaged text under a second key, since the next write overwrites it. `where` is only logged. */
  static setAside(key: DataKey<unknown>, where = "format"): void {
    const name = StorageMgr.modifyItemName(key.k);
    console.error(`Stored "${name}" is damaged (${where})`);
    storage.setAside(name);
  }

  /** Keeps the entries of other games. */
  static clear(): void {
    const prefix = StorageMgr.modifyItemName("");
    storage.clear((name) => name.startsWith(prefix) || StorageMgr.foreignNames.has(name));
  }

  static #numeric(key: DataKey<unknown>): string | null {
    const text = StorageMgr.#read(key)?.trim();
    return text && !Number.isNaN(Number(text)) ? text : null;
  }

  static #read(key: DataKey<unknown>): string | null {
    return storage.get(StorageMgr.modifyItemName(key.k));
  }

  static #write(key: DataKey<unknown>, text: string): void {
    storage.set(StorageMgr.modifyItemName(key.k), text);
  }
}
