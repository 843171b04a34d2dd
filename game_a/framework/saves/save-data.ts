import { clock } from "#engine/time";
import { readBestCopy, type Shelf, writeCopies } from "./copies";
import { merge } from "./merge";

const SAVE_INTERVAL = 600;

/** Properties that are never stored, at any depth. So don't use these names inside a record. */
const UNSTORED = ["dataName", "save", "save_duration", "save_interval", "useCloud", "tickSave"];

/** Base of records that are saved across sessions. Fractions are stored with two decimals. */
export class SaveDataBase {
  /** Version of the record's format. */
  version = "0";
  /** Its index among the registered records. */
  dataIndex = 0;
  /** Its storage key. */
  dataName = "";
  /** Set it after a change: the record is then written, and the flag cleared. */
  save = false;
  save_duration = 0;
  save_interval = 0;
  /** Time of the last write. */
  saveTick = 0;
  /** Number of writes. Of several stored copies, the one with the highest number is used. */
  saveVersion = 0;
  useCloud = true;
  tickSave = false;
}

export type RecordClass<Made extends SaveDataBase = SaveDataBase> = new () => Made;

export async function load<Made extends SaveDataBase>(request: Shelf & { cls: RecordClass<Made> }): Promise<Made> {
  const { index, key, useCloud, cls } = request;
  const record = merge(new cls(), (await readBestCopy(request)) ?? {});
  return Object.assign(record, {
    dataIndex: index,
    dataName: key,
    useCloud,
    save: false,
    save_interval: index + SAVE_INTERVAL,
  });
}

/** Used by the registry. Returns false if writing failed; the `save` flag then stays set. */
export function save(record: SaveDataBase): boolean {
  record.saveTick = clock.wallTime;
  record.saveVersion++;
  const shelf = { key: record.dataName, index: record.dataIndex, useCloud: record.useCloud };
  const isStored = writeCopies(shelf, JSON.stringify(record, ignoreReplacer), record.save);
  record.save_duration = record.save_interval;
  record.save = !isStored;
  return isStored;
}

/** Creates a new record with the old one's key and index. */
export function renewByData<Made extends SaveDataBase>(old: SaveDataBase, cls: RecordClass<Made>): Made {
  const { dataName, dataIndex, useCloud, save_interval } = old;
  return Object.assign(new cls(), { dataName, dataIndex, useCloud, save_interval });
}

export function ignoreReplacerWithoutVersion(name: string, value: unknown): unknown {
  return name === "saveVersion" ? undefined : ignoreReplacer(name, value);
}

function ignoreReplacer(name: string, value: unknown): unknown {
  if (UNSTORED.includes(name)) return undefined;
  return typeof value === "number" && !Number.isInteger(value) ? Math.round(value * 100) / 100 : value;
}
