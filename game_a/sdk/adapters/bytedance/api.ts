import type { UserInfo } from "../../host/platform-adapter";
import type { Asks } from "../shared/answer-of";
import type { MiniGameAdsApi } from "../shared/mini-game-ads";
import type { MiniGameApi } from "../shared/mini-game-api";

export interface GridPanel {
  show(): unknown;
  hide(): unknown;
}

export interface GameRecorder {
  start(options: { duration: number }): void;
  stop(): void;
  pause(): void;
  resume(): void;
  onStart(listener: (event: unknown) => void): void;
  onStop(listener: (event: { videoPath: string }) => void): void;
  onError(listener: (event: unknown) => void): void;
  onPause(listener: (event: unknown) => void): void;
  onResume(listener: (event: unknown) => void): void;
}

interface FeedQuery {
  type: "play";
  allScene: boolean;
}

/** The parts of the host object `tt` that the game uses. */
export interface ByteDance extends MiniGameApi, MiniGameAdsApi {
  getSystemInfoSync(): { appName?: string };
  login: Asks<{ force: boolean }, { code?: string }>;
  getSetting: Asks<object, unknown>;
  authorize: Asks<{ scope: string }, unknown>;
  getUserInfo: Asks<object, { userInfo: UserInfo }>;
  getImRankData: Asks<object, unknown>;
  getImRankList: Asks<object, unknown>;
  setImRankData: Asks<object, unknown>;
  checkShortcut: Asks<object, { status?: { exist?: boolean } }>;
  addShortcut: Asks<object, unknown>;
  navigateToScene: Asks<{ scene: string }, unknown>;
  onShareAppMessage(content: (request: { channel?: string }) => object): void;
  shareAppMessage: Asks<object, { videoId?: string }>;
  checkFeedSubscribeStatus: Asks<FeedQuery, { status?: boolean }>;
  requestFeedSubscribe: Asks<FeedQuery, { success?: boolean }>;
  reportScene: Asks<object, unknown>;
  getFeedData: Asks<object, { status?: unknown; extra?: unknown }>;
  storeFeedData: Asks<object, unknown>;
  onFeedStatusChange(listener: (event: { type?: string }) => void): void;
  createGridGamePanel?(request: { size: "large"; gridCount: "four" | "nine" }): GridPanel | undefined;
  getGameRecorderManager?(): GameRecorder | undefined;
}
