import type { LoadingSign } from "./loading-sign";

/** Watched to its end, closed early, or not to be had. */
export type VideoResult = "watched" | "closed" | "failed";

/** A host's adapter reports with these functions what becomes of a video. They may be called several times. */
export interface VideoReports {
  /** False after the game has given the video up. If it has only loaded now, keep it for the next request. */
  readonly isWanted: boolean;
  /** The host shows the video now. */
  begin(): void;
  /** `isTold`: the player already knows why there is no reward. */
  end(result: VideoResult, isTold?: boolean): void;
}

export interface VideoRequest {
  /** Makes the host load and show a video. Without a host, for example in a browser, the video counts as watched. */
  play?(reports: VideoReports): unknown;
  /** The answer to the request. Called exactly once. */
  onEnd(result: VideoResult): unknown;
  /**
   * Pays for a video that was watched although the request had already failed, because the host began too late. It's
   * only called if the player has touched nothing since then. Otherwise the next request needs no video.
   */
  payLate?(): unknown;
  /** The host's own sign that a video is loading, instead of the engine's. */
  sign?: LoadingSign;
}
