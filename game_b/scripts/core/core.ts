import type { AdHost } from "./ads";
import type { AudioMgr } from "./audio/audio-mgr";
import type { AudioMgr2 } from "./audio/audio-mgr2";
import type { CalendarMgr } from "./calendar-mgr";
import type { CoinMgr } from "./coins/coin-mgr";
import type { GuideMgr } from "./guide/guide-mgr";
import type { Logger } from "./logger";
import type { CenterMgrBase } from "./messages/center-mgr-base";
import type { MessageCenter } from "./messages/message-center";
import type { PoolMgr } from "./pages/pool-mgr";
import type { UiMgr } from "./pages/ui-mgr";
import type { PrinterMgr } from "./printer-mgr";
import type { DataMgr } from "./save/data-mgr";
import type { ConfigMgr } from "./tables/config-mgr";
import type { Util } from "./util";

/**
 * Gives access to all managers. It imports only their types and is filled at start-up (`fill-core.ts`), so that
 * managers can use each other without circular imports.
 */
export class Core {
  /** The tables. */
  static config: ConfigMgr;
  /** The save record. */
  static data: DataMgr;
  /** The player's gold. */
  static coin: CoinMgr;
  /** The main music and the sounds of buttons and rewards. */
  static audio: AudioMgr;
  /** Any sound, by its path. */
  static audio2: AudioMgr2;
  /** The game's own date and time. */
  static calendar: CalendarMgr;
  /** The tutorial. */
  static guide: GuideMgr;
  /** Short messages and the loading sign, above all pages. */
  static dialog: { openToast(text: string): void; showLoading(): void; hideLoading(): void };
  /** Videos and usage statistics; undefined in a browser. */
  static adHost?: AdHost;
  static util: typeof Util;
  static log: typeof Logger;
  /** Pages. */
  static ui: UiMgr;
  /** Messages. */
  static mc: MessageCenter;
  /** Forwards messages to pages and widgets. */
  static hub: CenterMgrBase;
  static pool: typeof PoolMgr;
  /** The typewriter effect for everything that characters say. */
  static printer: PrinterMgr;
}
