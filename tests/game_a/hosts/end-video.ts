import type { ScriptedHost } from "#tests/hosts";

export type VideoEnd = "watched" | "left" | "failed";

const REPLIES = { watched: "onComplete", left: "onSkip", failed: "onError" };

/** Ends a video with the events of all hosts. Each host's adapter listens to its own. */
export function endVideo(host: ScriptedHost, end: VideoEnd): void {
  const isWatched = end === "watched";
  for (const ad of ["RewardedVideoAd", "RewardedAd"]) {
    if (end === "failed") host.tell(ad, "Error", { errCode: 1004 });
    if (isWatched) host.tell(ad, "Complete");
    if (end !== "failed") host.tell(ad, "Close", { isEnded: isWatched, isCompleted: isWatched });
  }
  host.tell("", "OnRewardVideo", REPLIES[end]);
  (globalThis as { callByNative?: (text: string) => void }).callByNative?.(REPLIES[end]);
}

/** Triggers the load event, for hosts that wait for it. */
export function tellLoaded(host: ScriptedHost): void {
  for (const ad of ["RewardedVideoAd", "RewardedAd"]) host.tell(ad, "Load");
}
