import type { AdHost } from "./ads";
import type { AudioMgr } from "./audio/audio-mgr";
import type { AudioMgr2 } from "./audio/audio-mgr2";
import type { CalendarMgr } from "./calendar-mgr";
import type { CoinMgr } from "./coins/coin-mgr";
import type { GuideMgr } from "./guide/guide-mgr";
import type { Logger } from "./logger";
import type { MessageCenter } from "./messages/message-center";
import type { PoolMgr } from "./pages/pool-mgr";
import type { UiMgr } from "./pages/ui-mgr";
import type { PrinterMgr } from "./printer-mgr";
import type { DataMgr } from "./save/data-mgr";
import type { ConfigMgr } from "./tables/config-mgr";
import type { Util } from "./util";

/**
 * The way to every manager. It knows them by their types alone and is filled at the start (`fill-core.ts`), so that
 * they can use each other without importing each other.
 */
export class Core {
  /** Tables. */
  static config: ConfigMgr;
  /** The save record. */
  static data: DataMgr;
  /** Gold. */
  static coin: CoinMgr;
  /** The main music and feedback sounds. */
  static audio: AudioMgr;
  /** Any clip, by its path. */
  static audio2: AudioMgr2;
  /** The clock of the game's days. */
  static calendar: CalendarMgr;
  /** The tutorial. */
  static guide: GuideMgr;
  /** Short texts above every page. */
  static dialog: { openToast(text: string): void };
  /** Videos and usage reports; none in a browser. */
  static adHost?: AdHost;
  static util: typeof Util;
  static log: typeof Logger;
  /** Pages. */
  static ui: UiMgr;
  /** Messages. */
  static mc: MessageCenter;
  static pool: typeof PoolMgr;
  /** Types the lines of all speakers. */
  static printer: PrinterMgr;
}
