export interface VideoEvents {
  onLoad(): void;
  onError(error: unknown): void;
  onClose(isEarned: boolean): void;
}

/** A common interface to the rewarded videos of all hosts. */
export interface RewardedVideo {
  load(): Promise<unknown>;
  show(): Promise<unknown>;
  /** Returns a function that removes the listeners. */
  listen(events: VideoEvents): () => void;
}

interface VideoAd {
  onLoad(listener: () => void): void;
  offLoad(listener: () => void): void;
  onError(listener: (error: unknown) => void): void;
  offError(listener: (error: unknown) => void): void;
  onClose(listener: (result?: { isEnded?: boolean }) => void): void;
  offClose(listener: (result?: { isEnded?: boolean }) => void): void;
  load(): Promise<unknown>;
  show(): Promise<unknown>;
}

export interface HostWithVideos {
  createRewardedVideoAd(request: { adUnitId: string }): VideoAd;
}

/** Creates a video with the API that most hosts share. */
export function createVideo(base: HostWithVideos, adUnitId: string): RewardedVideo {
  const ad = base.createRewardedVideoAd({ adUnitId });
  return {
    load: () => ad.load(),
    show: () => ad.show(),
    listen({ onLoad, onError, onClose }) {
      const close = (result?: { isEnded?: boolean }) => onClose(result?.isEnded === true);
      ad.onLoad(onLoad);
      ad.onError(onError);
      ad.onClose(close);
      return () => {
        ad.offLoad(onLoad);
        ad.offError(onError);
        ad.offClose(close);
      };
    },
  };
}
