import { host } from "#engine/page";
import { Core } from "./core";
import { Logger, LogType } from "./logger";
import { KEY_BOOL, KEY_NUM, StorageMgr } from "./save/storage-mgr";
import { formatDate } from "./util/formats";
import { isLocalHost } from "./util/platform";

/** The launch scene of players whom a campaign on the host has brought. */
const CAMPAIGN_SCENE = "025001";

/** Tables and save record, and what stands on them. False if a table can't be had; then it may be called again. */
export async function initData(launchScene?: string): Promise<boolean> {
  if (!host.isBrowser) Logger.setTags(LogType.Net | LogType.Config | LogType.Model);
  isLocalHost();
  Core.audio.init();
  if (!(await Core.config.init())) return false;
  await Core.data.init();
  initRecordUsers();
  initZtData(launchScene);
  return true;
}

/** Also after the record was replaced. */
export function initRecordUsers(): void {
  Core.coin.init();
  Core.calendar.init();
  Core.guide.init();
}

/** Marks of the first start, which are never changed again. */
function initZtData(launchScene?: string): void {
  if (StorageMgr.readNum(KEY_NUM.registerDate) === null) StorageMgr.writeNum(KEY_NUM.registerDate, formatDate());
  if (StorageMgr.readBool(KEY_BOOL.bZtUser) === null)
    StorageMgr.writeBool(KEY_BOOL.bZtUser, launchScene === CAMPAIGN_SCENE);
}
