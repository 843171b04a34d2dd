import { guard } from "../events";
import { input } from "../input";
import { sound } from "../sound";
import { pauses } from "../time";
import { type LoadingSign, loadingSign } from "./loading-sign";
import { type VideoReports, type VideoResult, VideoRun } from "./video-run";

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

/**
 * All rewarded videos are requested here, one at a time. While a video is loading, the game gets no touches, so nothing
 * is bought, sold or left before the answer. While a video runs, the game and its sounds are paused.
 */
class Videos {
  /** Tells the player why there is no reward. */
  tellMissed: (why: "closed" | "failed") => unknown = () => {};

  readonly #runs = new Set<VideoRun>();
  #isRunning = false;
  #sign: LoadingSign = loadingSign;
  /** The number of videos that were watched without a reward. */
  #unpaid = 0;

  /** Whether a video is loading or running. */
  get isBusy(): boolean {
    return this.#has("loading") || this.#has("running");
  }

  request(request: VideoRequest): void {
    const { play, onEnd } = request;
    if (play && this.isBusy) {
      if (this.#has("loading")) this.#sign.show();
      guard(onEnd, request, "failed");
    } else if (play && this.#unpaid === 0) {
      this.#start(request, play);
    } else {
      if (play) this.#unpaid--;
      guard(onEnd, request, "watched");
    }
  }

  #start(request: VideoRequest, play: NonNullable<VideoRequest["play"]>): void {
    let pressesAtEnd: number | undefined;
    const run = new VideoRun(
      () => this.#refresh(),
      (result, isTold) => {
        if (run.stage === "over") this.#runs.delete(run);
        if (pressesAtEnd === undefined) {
          pressesAtEnd = input.presses;
          if (result !== "watched" && !isTold) guard(this.tellMissed, undefined, result);
          guard(request.onEnd, request, result);
        } else if (result === "watched") {
          if (request.payLate && pressesAtEnd === input.presses) guard(request.payLate, request);
          else this.#unpaid++;
        }
      },
    );
    this.#runs.add(run);
    this.#refresh();
    this.#sign = request.sign ?? loadingSign;
    this.#sign.show();
    try {
      Promise.resolve(play.call(request, run)).catch(() => run.end("failed"));
    } catch {
      run.end("failed");
    }
  }

  #refresh(): void {
    input.isDeaf = this.isBusy;
    if (!this.#has("loading")) this.#sign.hide();
    const isRunning = this.#has("running");
    if (isRunning === this.#isRunning) return;
    this.#isRunning = sound.paused = isRunning;
    if (isRunning) pauses.begin("video");
    else pauses.end("video");
  }

  #has(stage: VideoRun["stage"]): boolean {
    return [...this.#runs].some((run) => run.stage === stage);
  }
}

export const videos = new Videos();
