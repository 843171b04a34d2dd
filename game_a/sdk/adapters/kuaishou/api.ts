import type { Asks } from "../shared/answer-of";
import type { HostWithLogin } from "../shared/login-code";
import type { MiniGameAdsApi } from "../shared/mini-game-ads";
import type { HostWithShows } from "../shared/mini-game-api";

export interface GameRecorder {
  on(event: string, listener: (event?: { videoPath?: string; videoID?: string }) => void): void;
  start(): void;
  stop(): void;
  pause(): void;
  resume(): void;
  publishVideo(request: { video: string; callback(error?: unknown): void }): void;
}

/** The parts of the host object `ks` that the game uses. */
export interface Kuaishou extends MiniGameAdsApi, HostWithShows, HostWithLogin {
  vibrateLong(): void;
  vibrateShort(request: { type: "light"; success(): void }): void;
  checkShortcut: Asks<object, { installed?: boolean }>;
  addShortcut: Asks<object, unknown>;
  getGameRecorder?(): GameRecorder | undefined;
}
