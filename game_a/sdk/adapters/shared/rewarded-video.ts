/** What all hosts' rewarded videos can do. */
export interface RewardedVideo {
  load(): Promise<unknown>;
  show(): Promise<unknown>;
}

export interface VideoAd extends RewardedVideo {
  onLoad(listener: () => void): void;
  onError(listener: (error: unknown) => void): void;
  onClose(listener: (result?: { isEnded?: boolean }) => void): void;
}

export interface HostWithVideos {
  createRewardedVideoAd(request: { adUnitId: string }): VideoAd;
}
