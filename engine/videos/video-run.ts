import { limitAd } from "../page";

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

type Stage = "loading" | "running" | "givenUp" | "over";

const MAX_LOAD_SECONDS = 15;

/** One video, from the request to its end. A host may still show it after the game has given it up. */
export class VideoRun implements VideoReports {
  #stage: Stage = "loading";
  #cancelLimit = () => {};

  constructor(
    private readonly onStage: () => void,
    /** Called when the game gives the video up, and when the host reports its end. */
    private readonly onResult: (result: VideoResult, isTold: boolean) => void,
  ) {
    this.#cancelLimit = limitAd(() => this.#leave("givenUp"), MAX_LOAD_SECONDS);
  }

  get stage(): Stage {
    return this.#stage;
  }

  get isWanted(): boolean {
    return this.#stage === "loading";
  }

  begin(): void {
    if (this.#stage !== "loading" && this.#stage !== "givenUp") return;
    this.#cancelLimit();
    this.#cancelLimit = limitAd(() => this.#leave("givenUp"));
    this.#stage = "running";
    this.onStage();
  }

  end(result: VideoResult, isTold = false): void {
    if (this.#stage !== "over") this.#leave("over", result, isTold);
  }

  #leave(stage: Stage, result: VideoResult = "failed", isTold = false): void {
    this.#cancelLimit();
    this.#stage = stage;
    this.onStage();
    this.onResult(result, isTold);
  }
}
