import { guard } from "../events";
import { input } from "../input";
import { limitAd } from "../page";
import { sound } from "../sound";
import { clock, pauses } from "../time";
import { type LoadingSign, loadingSign } from "./loading-sign";
import type { VideoRequest, VideoResult } from "./video-request";

const MAX_LOAD_SECONDS = 15;
/** Hosts may report that they show a video some time before it covers the page. */
const COVER_MS = 3000;
/** When the player is back on the page, the host may still need this time to report the end of the video. */
const MAX_REPORT_SECONDS = 1;

/**
 * All rewarded videos are requested here, one at a time. While a video is loading, the game gets no touches, so nothing
 * is bought, sold or left before the answer. While a video runs, the game and its sounds are paused.
 *
 * A host may still show a video after the game has given it up, and refuse the requests that follow. But it shows only
 * one at a time, so the end that it reports is that of the running video, and answers whichever request is waiting.
 */
class Videos {
  /** Tells the player why there is no reward. */
  tellMissed: (why: "closed" | "failed") => unknown = () => {};

  /** The request that isn't answered yet. */
  #awaited: VideoRequest | null = null;
  /** The request whose video the host shows. */
  #running: VideoRequest | null = null;
  /** The requests whose video the host may still show, or hasn't reported the end of. */
  readonly #open = new Set<VideoRequest>();
  /** The last request that brought no reward, and `input.presses` at that time. */
  #missed: { request: VideoRequest; presses: number } | null = null;
  /** The number of videos that were watched without a reward. */
  #unpaid = 0;
  /** When the running video covers the page at the latest. */
  #coveredAt = 0;
  #askedAt = 0;
  #cancelLimit = () => {};
  #sign: LoadingSign = loadingSign;

  constructor() {
    input.onTouched = (since) => this.#onTouched(since);
  }

  /** Whether a video is loading or running. */
  get isBusy(): boolean {
    return this.#awaited !== null || this.#running !== null;
  }

  request(request: VideoRequest): void {
    const { play, onEnd } = request;
    if (play && this.isBusy) {
      if (!this.#running) guard(this.#sign.show, this.#sign);
      guard(onEnd, request, "failed");
    } else if (play && this.#unpaid === 0) {
      this.#start(request, play);
    } else {
      if (play) this.#unpaid--;
      guard(onEnd, request, "watched");
    }
  }

  /** The adapters of hosts report here that a video is over, whichever request it was shown for. */
  end(result: VideoResult): void {
    const [oldest] = this.#open;
    const ended = this.#running ?? this.#awaited ?? oldest;
    // Hosts may report the same end twice.
    if (!ended) return;
    this.#open.delete(ended);
    this.#answer(result);
  }

  /**
   * The adapters of hosts report here errors of which the host doesn't say what they concern. If the player watches a
   * video nevertheless, he still gets the reward.
   */
  refuse(): void {
    // While a host shows a late video, it refuses the next one.
    if (this.#awaited && (!this.#running || this.#running === this.#awaited)) this.#answer("failed");
  }

  async #start(request: VideoRequest, play: NonNullable<VideoRequest["play"]>): Promise<void> {
    this.#awaited = request;
    this.#askedAt = clock.now;
    this.#open.add(request);
    this.#limit(MAX_LOAD_SECONDS);
    this.#refresh();
    this.#sign = request.sign ?? loadingSign;
    guard(this.#sign.show, this.#sign);
    try {
      await play.call(request, () => this.#awaited === request && !this.#running);
      this.#begin(request);
    } catch {
      this.#open.delete(request);
      if (this.#awaited === request && !this.#running) this.#answer("failed");
    }
  }

  #begin(request: VideoRequest): void {
    // Some hosts report the end first.
    if (!this.#open.has(request)) return;
    this.#running = request;
    // Apps and old hosts don't say when they begin, so the video may still be loading.
    this.#coveredAt = Math.max(clock.now + COVER_MS, this.#askedAt + MAX_LOAD_SECONDS * 1000);
    this.#limit();
    this.#refresh();
  }

  /** Whoever can touch the page isn't watching a video, even if the host hasn't reported its end. */
  #onTouched(since: number): void {
    if (!this.#running || since < this.#coveredAt) return;
    this.#coveredAt = Infinity;
    this.#limit(MAX_REPORT_SECONDS);
  }

  #limit(seconds?: number): void {
    this.#cancelLimit();
    this.#cancelLimit = limitAd(() => this.#answer("failed"), seconds);
  }

  /** Answers the awaited request. If there is none, the video came too late. */
  #answer(result: VideoResult): void {
    const awaited = this.#awaited;
    this.#awaited = this.#running = null;
    this.#cancelLimit();
    this.#refresh();
    if (result === "closed" || (awaited && result === "failed")) guard(this.tellMissed, undefined, result);
    if (awaited) {
      this.#missed = result === "watched" ? null : { request: awaited, presses: input.presses };
      guard(awaited.onEnd, awaited, result);
    } else if (result === "watched") this.#payLate();
  }

  #payLate(): void {
    const missed = this.#missed;
    this.#missed = null;
    if (missed?.request.payLate && missed.presses === input.presses) guard(missed.request.payLate, missed.request);
    else this.#unpaid++;
  }

  #refresh(): void {
    input.isDeaf = this.isBusy;
    if (!this.#awaited || this.#running) guard(this.#sign.hide, this.#sign);
    sound.paused = this.#running !== null;
    if (sound.paused) pauses.begin("video");
    else pauses.end("video");
  }
}

export const videos = new Videos();
