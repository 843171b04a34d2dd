import { Core } from "./core";
import { interim } from "./interim";
import { Logger } from "./logger";
import { MessageCenter } from "./messages/message-center";
import { PoolMgr } from "./pages/pool-mgr";
import { UiMgr } from "./pages/ui-mgr";
import { DataMgr } from "./save/data-mgr";
import { ConfigMgr } from "./tables/config-mgr";
import { Util } from "./util";

Object.assign(Core, {
  ...interim,
  config: ConfigMgr.Ins,
  data: DataMgr.Ins,
  ui: UiMgr.Ins,
  mc: MessageCenter.Ins,
  pool: PoolMgr,
  util: Util,
  log: Logger,
} satisfies Partial<typeof Core>);
