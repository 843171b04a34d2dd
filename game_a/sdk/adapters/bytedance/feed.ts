// @unseen: these texts are for the log.
import { page } from "#engine/page";
import { clock } from "#engine/time";
import { platform } from "../../facades";
import { succeeds } from "../shared/answer-of";
import type { ByteDance } from "./api";

const FEED_SCENE = 3;
const EIGHT_HOURS_MS = 28_800_000;

/** The host's feed, from which players open the game and to which they return. */
export class Feed {
  #isFirstEntry = true;

  constructor(
    readonly base: ByteDance,
    readonly contentID: string,
  ) {}

  /** Tells the host when it may show the game in its feed again. */
  store(): void {
    const record = {
      scene: FEED_SCENE,
      contentID: this.contentID,
      leftValue: "timeStampMs",
      operator: ">=",
      status: 1,
      rightValue: `${clock.wallTime + EIGHT_HOURS_MS}`,
    };
    succeeds("storeFeedData", (on) => this.base.storeFeedData({ ...record, ...on }));
  }

  report(sceneId: number): void {
    const costTime = clock.now - (page.global<number>("game_start_time") ?? 0);
    const report = { sceneId, costTime, dimension: {}, metric: {} };
    succeeds("reportScene", (on) => this.base.reportScene({ ...report, ...on }));
    const query = { scene: FEED_SCENE, contentID: this.contentID };
    succeeds("getFeedData", (on) => this.base.getFeedData({ ...query, ...on }));
  }

  follow(): void {
    const isFirstEntry = this.#isFirstEntry;
    this.base.onFeedStatusChange(({ type }) => {
      if (type === "feedExit") {
        console.log("触发从小游戏退回到Feed流事件回调");
        this.store();
      }
      if (type !== "feedEnter" || !isFirstEntry) return;
      console.log("触发从Feed流进入小游戏事件回调");
      this.#isFirstEntry = false;
      platform.event.dispatchEvent("feedEnter");
    });
  }
}
