/*
 * Runs watchAd against each way a rewarded video can end, and checks that exactly one of the two
 * callbacks is called. It also checks whether the video was shown, and that the host and the
 * analytics are told only about rewarded ones.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { type VideoResult, videos } from "#engine/videos";
import { type AdHost, watchAd } from "./ads";
import { Core } from "./core";
import { startGame } from "./rules/test-game";
import { DATA_NAME } from "./save/data-name";

/**
 * Shared by all hosts, so it has to be cleared before each test.
 */
const track = vi.fn();
/**
 * Each row of the table makes its own host, so the call counts start at zero without a reset.
 */
const hostWhereVideos = (result: VideoResult): AdHost => ({
  showRewardedVideo: vi.fn(() => {
    // Throws instead of ending the video, to check that an error from the host leads to onFail.
    if (result === "failed") throw new Error("no ad");
    videos.end(result);
  }),
  reportVideo: vi.fn(),
  share() {},
  analytics: { start() {}, track },
});

beforeEach(async () => {
  await startGame();
  track.mockClear();
  vi.spyOn(console, "log").mockImplementation(() => {});
  // Vitest runs the returned function after each test, so no host stays behind for the next one.
  return () => {
    Core.adHost = undefined;
  };
});

// Without a host the reward is given at once. The tester's host would report a closed video, so a
// reward there proves that the video was skipped.
test.each<[where: string, host: AdHost | undefined, bFreeWatchAd: boolean, isShown: boolean, isPaid: boolean]>([
  ["in a browser", undefined, false, false, true],
  ["watched to its end", hostWhereVideos("watched"), false, true, true],
  ["closed early", hostWhereVideos("closed"), false, true, false],
  ["that can't be shown", hostWhereVideos("failed"), false, true, false],
  ["for a tester", hostWhereVideos("closed"), true, false, true],
])("a video %s", (_where, host, bFreeWatchAd, isShown, isPaid) => {
  Core.adHost = host;
  Core.data.get(DATA_NAME.gmData).bFreeWatchAd = bFreeWatchAd;
  const [onSuccess, onFail] = [vi.fn(), vi.fn()];
  watchAd("翻个够", onSuccess, onFail);
  expect([onSuccess, onFail].map(({ mock }) => mock.calls.length)).toEqual(isPaid ? [1, 0] : [0, 1]);
  // Without a host there is nothing to count, and nothing that could have passed on the report.
  if (!host) return;
  expect([host.showRewardedVideo, host.reportVideo].map((call) => vi.mocked(call).mock.calls.length)).toEqual([
    Number(isShown),
    Number(isPaid),
  ]);
  const report = { title2: "翻个够", isNewUser: false, isZtUser: null };
  expect(track.mock.calls).toEqual(isPaid ? [["finishRewardedVideoAd", report]] : []);
});
