import type { LoadingSign } from "./loading-sign";

/** Watched to its end, closed early, or not to be had. */
export type VideoResult = "watched" | "closed" | "failed";

export interface VideoRequest {
  /**
   * Makes the host load and show a video. Resolves when the host shows it, and fails if the host refuses. What becomes of
   * the video is reported to `videos`. If `isWanted` returns false after the video has loaded, the game has given it
   * up: keep it for the next request, and fail. Without a host, for example in a browser, the video counts as watched.
   */
  play?(isWanted: () => boolean): unknown;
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
