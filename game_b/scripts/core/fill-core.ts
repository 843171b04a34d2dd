import { AudioMgr } from "./audio/audio-mgr";
import { AudioMgr2 } from "./audio/audio-mgr2";
import { CalendarMgr } from "./calendar-mgr";
import { CoinMgr } from "./coins/coin-mgr";
import { Core } from "./core";
import { GuideMgr } from "./guide/guide-mgr";
import { Logger } from "./logger";
import { MessageCenter } from "./messages/message-center";
import { UiMessageMgr } from "./messages/ui-message-mgr";
import { PoolMgr } from "./pages/pool-mgr";
import { UiMgr } from "./pages/ui-mgr";
import { PrinterMgr } from "./printer-mgr";
import { DataMgr } from "./save/data-mgr";
import { ConfigMgr } from "./tables/config-mgr";
import { Util } from "./util";

Object.assign(Core, {
  audio: AudioMgr.Ins,
  audio2: AudioMgr2.Ins,
  coin: CoinMgr.Ins,
  calendar: CalendarMgr.Ins,
  guide: GuideMgr.Ins,
  printer: PrinterMgr.Ins,
  config: ConfigMgr.Ins,
  data: DataMgr.Ins,
  ui: UiMgr.Ins,
  mc: MessageCenter.Ins,
  hub: UiMessageMgr.Ins,
  pool: PoolMgr,
  util: Util,
  log: Logger,
} satisfies Partial<typeof Core>);
