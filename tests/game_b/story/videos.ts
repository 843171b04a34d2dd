import { between } from "./chance";

/**
 * How the simulated host plays videos: seconds after the request, closed before their end, not at all with an error, or
 * not at all without an answer.
 */
export const VIDEO_HOSTS = ["late", "refused", "failed", "silent"] as const;
export type VideoHost = (typeof VIDEO_HOSTS)[number];

interface VideoAd {
  show(): Promise<void>;
  load(): Promise<void>;
  onClose(listener: (result: { isEnded: boolean }) => void): void;
  onError(listener: (error: object) => void): void;
}

declare const scriptedHost: { createRewardedVideoAd(): VideoAd };

const NO_AD = { errCode: 1004, errMsg: "no ad" };
/** Seconds from the request to the end of a late video. */
const [SOON, LATE] = [1, 12];

/** Videos that will be shown at some time. */
let awaited: { at: number; play(): void }[] = [];

/** Must be called whenever time has passed. */
export function playVideos(now: number): void {
  const due = awaited.filter(({ at }) => at <= now);
  awaited = awaited.filter((video) => !due.includes(video));
  for (const { play } of due) play();
}

/** Takes over the ads of the simulated host. */
export function setVideoHost(kind: VideoHost, now: () => number): void {
  const listeners: ((result: { isEnded: boolean }) => void)[] = [];
  const close = (isEnded: boolean) => {
    for (const listener of listeners) listener({ isEnded });
  };
  const playIn = (seconds: number, isEnded: boolean) =>
    new Promise<void>((shown) => {
      const play = () => {
        shown();
        close(isEnded);
      };
      awaited.push({ at: now() + seconds, play });
    });
  const answers: Record<VideoHost, () => Promise<void>> = {
    late: () => playIn(between(SOON, LATE), true),
    refused: () => playIn(0, false),
    failed: () => Promise.reject(NO_AD),
    silent: () => new Promise(() => {}),
  };
  const ad: VideoAd = {
    show: answers[kind],
    load: kind === "failed" ? answers.failed : async () => {},
    onClose: (listener) => listeners.push(listener),
    onError() {},
  };
  scriptedHost.createRewardedVideoAd = () => ad;
}
