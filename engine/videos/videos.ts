import { guard } from "../events";
import { input } from "../input";
import { limitAd } from "../page";
import { sound } from "../sound";
import { pauses } from "../time";
import { type LoadingSign, loadingSign } from "./loading-sign";
import type { VideoRequest, VideoResult } from "./video-request";

const MAX_LOAD_SECONDS = 15;

/** A request that was passed to the host. */
interface Run {
  request: VideoRequest;
  /** The host has reported the end of the video. */
  isOver: boolean;
  /** `input.presses` when the request was answered. */
  pressesAtAnswer?: number;
}

/**
 * All rewarded videos are requested here, one at a time. While a video is loading, the game gets no touches, so nothing
 * is bought, sold or left before the answer. While a video runs, the game and its sounds are paused.
 *
 * A host may still show a video after the game has given it up. If the player has requested another one meanwhile, the
 * late video answers that request, because hosts show only one at a time.
 */
class Videos {
  /** Tells the player why there is no reward. */
  tellMissed: (why: "closed" | "failed") => unknown = () => {};

  /** The request that isn't answered yet. */
  #awaited: Run | null = null;
  /** The request whose video the host shows. */
  #running: Run | null = null;
  #cancelLimit = () => {};
  #sign: LoadingSign = loadingSign;
  /** The number of videos that were watched without a reward. */
  #unpaid = 0;

  /** Whether a video is loading or running. */
  get isBusy(): boolean {
    return this.#awaited !== null || this.#running !== null;
  }

  request(request: VideoRequest): void {
    const { play, onEnd } = request;
    if (play && this.isBusy) {
      if (!this.#running) this.#sign.show();
      guard(onEnd, request, "failed");
    } else if (play && this.#unpaid === 0) {
      this.#start({ request, isOver: false }, play);
    } else {
      if (play) this.#unpaid--;
      guard(onEnd, request, "watched");
    }
  }

  #start(run: Run, play: NonNullable<VideoRequest["play"]>): void {
    const isWanted = () => this.#awaited === run && !this.#running;
    const reports = {
      get isWanted() {
        return isWanted();
      },
      begin: () => this.#begin(run),
      end: (result: VideoResult, isTold?: boolean) => this.#end(run, result, isTold),
    };
    this.#awaited = run;
    this.#cancelLimit = limitAd(() => this.#leave(run, "failed"), MAX_LOAD_SECONDS);
    this.#refresh();
    this.#sign = run.request.sign ?? loadingSign;
    this.#sign.show();
    const fail = () => reports.end("failed");
    try {
      Promise.resolve(play.call(run.request, reports)).catch(fail);
    } catch {
      fail();
    }
  }

  #begin(run: Run): void {
    if (run.isOver) return;
    this.#running = run;
    this.#cancelLimit();
    this.#cancelLimit = limitAd(() => this.#leave(run, "failed"));
    this.#refresh();
  }

  #end(run: Run, result: VideoResult, isTold?: boolean): void {
    // A host can refuse one request while it shows the video of another, or long after the game has given it up.
    const isStale = result === "failed" && run !== (this.#running ?? this.#awaited);
    if (run.isOver || isStale) return;
    run.isOver = true;
    this.#leave(run, result, isTold);
  }

  /** Answers the awaited request. If there is none, the video of `run` came too late. */
  #leave(run: Run, result: VideoResult, isTold = false): void {
    const awaited = this.#awaited;
    this.#awaited = this.#running = null;
    this.#cancelLimit();
    this.#refresh();
    if (awaited) {
      awaited.pressesAtAnswer = input.presses;
      if (result !== "watched" && !isTold) guard(this.tellMissed, undefined, result);
      guard(awaited.request.onEnd, awaited.request, result);
    } else if (result === "watched") this.#payLate(run);
  }

  #payLate({ request, pressesAtAnswer }: Run): void {
    if (request.payLate && pressesAtAnswer === input.presses) guard(request.payLate, request);
    else this.#unpaid++;
  }

  #refresh(): void {
    input.isDeaf = this.isBusy;
    if (!this.#awaited || this.#running) this.#sign.hide();
    sound.paused = this.#running !== null;
    if (sound.paused) pauses.begin("video");
    else pauses.end("video");
  }
}

export const videos = new Videos();
