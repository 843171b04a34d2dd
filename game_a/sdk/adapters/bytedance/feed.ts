import { page } from "#engine/page";
import { clock } from "#engine/time";
import { platform } from "../../facades";
import { answerOf } from "../shared/answer-of";
import type { ByteDance } from "./api";

const FEED_SCENE = 3;
const EIGHT_HOURS_MS = 28_800_000;

/** The host's feed, from which players enter the game and to which they go back. */
export class Feed {
  #isFirstEntry = true;

  constructor(
    readonly base: ByteDance,
    readonly contentID: string,
  ) {}

  /** When the host may show the game in its feed again. */
  store(): void {
    const record = {
      scene: FEED_SCENE,
      contentID: this.contentID,
      leftValue: "timeStampMs",
      operator: ">=",
      status: 1,
      rightValue: `${clock.wallTime + EIGHT_HOURS_MS}`,
    };
    logOutcome(
      "storeFeedData",
      answerOf((handlers) => this.base.storeFeedData({ ...record, ...handlers })),
    );
  }

  report(sceneId: number): void {
    const costTime = clock.now - (page.global<number>("game_start_time") ?? 0);
    const report = { sceneId, costTime, dimension: {}, metric: {} };
    logOutcome(
      "reportScene",
      answerOf((handlers) => this.base.reportScene({ ...report, ...handlers })),
    );
    const query = { scene: FEED_SCENE, contentID: this.contentID };
    logOutcome(
      "getFeedData",
      answerOf((handlers) => this.base.getFeedData({ ...query, ...handlers })),
    );
  }

  follow(): void {
    const isFirstEntry = this.#isFirstEntry;
    this.base.onFeedStatusChange(({ type }) => {
      if (type === "feedExit") this.store();
      if (type !== "feedEnter" || !isFirstEntry) return;
      this.#isFirstEntry = false;
      platform.event.dispatchEvent("feedEnter");
    });
  }
}

function logOutcome(name: string, outcome: Promise<unknown>): void {
  outcome.then(
    (answer) => console.log(`${name} success`, answer),
    (error) => console.log(`${name} fail`, error),
  );
}
