import type { Asks } from "../shared/answer-of";
import type { HostWithLogin } from "../shared/login-code";
import type { MiniGameApi } from "../shared/mini-game-api";
import type { HostWithVideos } from "../shared/rewarded-video";

/** The parts of the host object `bl` that the game uses. */
export interface Bilibili extends MiniGameApi, HostWithLogin, HostWithVideos {
  getSystemInfoSync(): { SDKVersion?: string };
  /** Old clients lack it. */
  reportEvent?(name: string, properties?: object): void;
  reportScene(request: { sceneId: number }): void;
  shareAppMessage: Asks<{ title: string; imageUrl: string; query: string }, unknown>;
  addShortcut: Asks<object, unknown>;
  checkShortcut: Asks<object, { status?: boolean }>;
  navigateToScene: Asks<{ scene: string }, unknown>;
}
