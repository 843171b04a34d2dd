import { host } from "#engine/page";
import { Core } from "./core";
import { Logger, LogType } from "./logger";
import { resumeStory } from "./rules/story/resume";
import { KEY_BOOL, KEY_NUM, StorageMgr } from "./save/storage-mgr";
import { formatDate } from "./util/formats";
import { isLocalHost } from "./util/platform";

/** The host's code for players who come from an ad campaign. */
const CAMPAIGN_SCENE = "025001";

/**
 * Loads the tables and the save record, and starts the managers that need them. If it returns false because a table
 * couldn't be loaded, it may be called again.
 */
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

/** Also called when the record was replaced. */
export function initRecordUsers(): void {
  Core.coin.init();
  Core.calendar.init();
  Core.guide.init();
  resumeStory();
}

/** Stores facts about the player's first start, which are never changed later. */
function initZtData(launchScene?: string): void {
  if (StorageMgr.readNum(KEY_NUM.registerDate) === null) StorageMgr.writeNum(KEY_NUM.registerDate, formatDate());
  if (StorageMgr.readBool(KEY_BOOL.bZtUser) === null)
    StorageMgr.writeBool(KEY_BOOL.bZtUser, launchScene === CAMPAIGN_SCENE);
}
