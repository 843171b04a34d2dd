import { page } from "#engine/page";
import type { Answers, HostError, Listen } from "../answers";

export interface SystemInfo {
  platform: string;
  appName: string;
  version: string;
  windowWidth: number;
  windowHeight: number;
  screenWidth: number;
  screenHeight: number;
}

type TimeRange = [before: number, after: number];

export interface Recorder {
  start(limit: { duration: number }): void;
  stop(): void;
  pause?(): void;
  resume?(): void;
  recordClip?(clip: { timeRange: TimeRange } & Answers): void;
  clipVideo(clip: { path: string; timeRange: TimeRange } & Answers<{ videoPath: string }>): void;
  onStart: Listen;
  onPause: Listen;
  onResume: Listen;
  onStop: Listen<{ videoPath: string }>;
}

export interface HostAudio {
  src: string;
  loop: boolean;
  autoplay: boolean;
  play(): void;
  pause(): void;
  stop(): void;
}

export interface Banner {
  style: { left: number; top: number; width: number };
  show(): void;
  hide(): void;
  destroy?(): void;
  onLoad: Listen;
  onError: Listen<HostError>;
  onResize: Listen<{ width: number }>;
}

export interface RewardAd {
  load(): Promise<unknown>;
  show(): Promise<unknown>;
  onLoad: Listen;
  onError: Listen<HostError>;
  onClose: Listen<{ isEnded: boolean } | undefined>;
}

export interface MoreGamesButton {
  show(): void;
  hide(): void;
  onTap: Listen;
}

interface Share {
  channel?: string;
  title: string;
  imageUrl: string;
  query: string;
  extra?: object;
}

interface DouyinHost {
  getSystemInfoSync(): SystemInfo;
  login?(answers: Answers): void;
  getUserInfo?(answers: Answers): void;
  loadFont?(path: string): string;
  setPreferredFramesPerSecond?(fps: number): void;
  onShow?: Listen;
  onHide?: Listen;
  getNetworkType?(answers: Answers<{ networkType: string }>): void;
  onNetworkStatusChange?: Listen<{ isConnected: boolean; networkType: string }>;
  showToast?(toast: { title: string; icon: string; duration: number; image?: string; mask?: boolean }): void;
  showShareMenu?(menu: { withShareTicket: boolean } & Answers): void;
  onShareAppMessage?(share: () => Share): void;
  shareAppMessage?(share: Share & Answers): void;
  getGameRecorderManager?(): Recorder;
  vibrateShort?(answers: Answers): void;
  vibrateLong?(answers: Answers): void;
  createInnerAudioContext?(): HostAudio;
  createBannerAd?(banner: { adUnitId: string; style: Banner["style"] }): Banner;
  createRewardedVideoAd?(unit: { adUnitId: string }): RewardAd;
  showMoreGamesModal?(dialog: { appLaunchOptions: { appId: string }[] } & Answers): void;
  createMoreGamesButton?(button: object): MoreGamesButton;
}

export const douyin = () => page.global<DouyinHost>("tt");
