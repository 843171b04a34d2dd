import { clock } from "#engine/time";
import { readBestCopy, type Shelf, writeCopies } from "./copies";
import { merge } from "./merge";

const SAVE_INTERVAL = 600;

/** Left out at every depth, so nothing inside a record may have one of these names. */
const UNSTORED = ["dataName", "save", "save_duration", "save_interval", "useCloud", "tickSave"];

/** Progress that outlives the page. Its fractions are stored with two decimals. */
export class SaveDataBase {
  /** Of the record's layout. */
  version = "0";
  /** Its slot in the registry. */
  dataIndex = 0;
  /** Its storage key. */
  dataName = "";
  /** Raise it after a change: the registry writes the record and clears it. */
  save = false;
  save_duration = 0;
  save_interval = 0;
  /** The time of the last write. */
  saveTick = 0;
  /** Counts the writes; the copy with the most wins. */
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

/** For the registry. False when the store refused: the record then stays flagged. */
export function save(record: SaveDataBase): boolean {
  record.saveTick = clock.wallTime;
  record.saveVersion++;
  const shelf = { key: record.dataName, index: record.dataIndex, useCloud: record.useCloud };
  const isStored = writeCopies(shelf, JSON.stringify(record, ignoreReplacer), record.save);
  record.save_duration = record.save_interval;
  record.save = !isStored;
  return isStored;
}

/** A fresh record with the old one's key and slot. */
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
