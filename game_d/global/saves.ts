import { storage } from "#engine/page";
import { clock } from "#engine/time";
import { damagedFields, migrateGameData, migrateMissionData } from "./migrate";
import { begindata, beginmdata } from "./records";
import { state } from "./state";

export function loaddata(): void {
  const [data, mdata] = [read("GameData", begindata), read("MissionData", beginmdata)];
  console.log(data ? "获取数据成功" : "初始化");
  console.log(mdata ? "获取MissionData数据成功" : "初始化MissionData");
  state.data = migrateGameData(data ?? begindata);
  state.mdata = migrateMissionData(mdata ?? beginmdata);
  savedata();
}

/** Returns whether both records were stored. */
export function savedata(): boolean {
  return storage.set("GameData", JSON.stringify(state.data)) && storage.set("MissionData", JSON.stringify(state.mdata));
}

/** Resets the daily values. The date is written last, so that an incomplete reset is repeated. */
export function loadinserttime(): void {
  const today = AnalysisTimeStamp();
  if (storage.get("Data_Day") === today) {
    console.log("今天已读取数据，无需再次读取");
    return;
  }
  const { inserttime, freechoujinag, bannertime } = begindata;
  Object.assign(state.data, { inserttime, freechoujinag, bannertime });
  state.mdata = migrateMissionData(beginmdata);
  if (savedata()) storage.set("Data_Day", today);
}

/** Today, as "20260102". */
export function AnalysisTimeStamp(): string {
  const date = clock.date();
  return String(date.getFullYear() * 10_000 + (date.getMonth() + 1) * 100 + date.getDate());
}

function read(key: string, model: object): object | null {
  const record = storage.getRecord(key);
  const damaged = record ? damagedFields(record, model) : [];
  if (damaged.length > 0) console.error(`Stored "${key}" has no sound ${damaged.join(", ")}`);
  return record;
}
