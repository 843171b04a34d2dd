import { storage } from "#engine/page";
import { clock } from "#engine/time";
import { LAST_FIXED_LEVEL } from "../levels/level-rule";
import { damagedFields, migrateGameData, migrateMissionData } from "./migrate";
import { begindata, beginmdata, type GameData, type MissionData, SKIN_COUNT } from "./records";

/** The player's two records. Whoever changes one calls `savedata` right after. */
export class Saves {
  readonly Maxskinnum = SKIN_COUNT;
  readonly maxlevel = LAST_FIXED_LEVEL;

  /** Empty until `loaddata`. */
  data = {} as GameData;
  mdata = {} as MissionData;

  loaddata(): void {
    const [data, mdata] = [read("GameData", begindata), read("MissionData", beginmdata)];
    console.log(data ? "获取数据成功" : "初始化");
    console.log(mdata ? "获取MissionData数据成功" : "初始化MissionData");
    this.data = migrateGameData(data ?? begindata);
    this.mdata = migrateMissionData(mdata ?? beginmdata);
    this.savedata();
  }

  /** Returns whether the store took both. */
  savedata(): boolean {
    return storage.set("GameData", JSON.stringify(this.data)) && storage.set("MissionData", JSON.stringify(this.mdata));
  }

  /** The daily reset. The day is noted last, so that a reset which wasn't stored is made again. */
  loadinserttime(): void {
    const today = this.AnalysisTimeStamp();
    if (storage.get("Data_Day") === today) {
      console.log("今天已读取数据，无需再次读取");
      return;
    }
    const { inserttime, freechoujinag, bannertime } = begindata;
    Object.assign(this.data, { inserttime, freechoujinag, bannertime });
    this.mdata = structuredClone(beginmdata);
    if (this.savedata()) storage.set("Data_Day", today);
  }

  /** Today, as "20260102". */
  AnalysisTimeStamp(): string {
    const date = clock.date();
    return String(date.getFullYear() * 10_000 + (date.getMonth() + 1) * 100 + date.getDate());
  }
}

function read(key: string, model: object): object | null {
  const record = storage.getRecord(key);
  const damaged = record ? damagedFields(record, model) : [];
  if (damaged.length > 0) console.error(`Stored "${key}" has no sound ${damaged.join(", ")}`);
  return record;
}
