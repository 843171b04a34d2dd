import type { Asks } from "../shared/answer-of";
import type { HostWithInterstitials, HostWithShows, HostWithTexts, HostWithVibration } from "../shared/mini-game-api";
import type { HostWithVideos } from "../shared/rewarded-video";

export interface BannerAd {
  onLoad(listener: () => void): void;
  onError(listener: (error: unknown) => void): void;
  onResize(listener: (size: { width: number; height: number }) => void): void;
  show(): unknown;
  destroy(): void;
}

export interface NativeAd {
  onError(listener: (error: unknown) => void): void;
  show(): unknown;
  hide(): unknown;
  destroy(): void;
}

/** The parts of the host object `qg` that the game uses on all hosts that have one. */
export interface QuickGame
  extends HostWithShows,
    HostWithTexts,
    HostWithVibration,
    HostWithInterstitials,
    HostWithVideos {
  exitApplication(request: object): void;
  hasShortcutInstalled: Asks<object, unknown>;
  installShortcut: Asks<object, unknown>;
}
