import type { Asks } from "../shared/answer-of";
import type { MiniGameApi } from "../shared/mini-game-api";

interface Place {
  left: number;
  top: number;
  width: number;
  height?: number;
}

export interface BannerAd {
  style: { left: number; top: number; realWidth: number; realHeight: number };
  onLoad(listener: () => void): void;
  onError(listener: (error: unknown) => void): void;
  onResize(listener: (size: { height: number }) => void): void;
  show(): unknown;
  hide(): unknown;
}

export interface CustomAd {
  onLoad(listener: () => void): void;
  onError(listener: (error: unknown) => void): void;
  show(): unknown;
  hide(): unknown;
  destroy(): void;
}

interface ShareContent {
  title?: string;
  imageUrl: string;
}

/** The object `wx`, as far as the game uses it. */
export interface WeChat extends MiniGameApi {
  getSystemInfoSync(): { windowWidth: number; windowHeight: number };
  login: Asks<object, { code?: string; errMsg?: string }>;
  showShareMenu(request: { withShareTicket: boolean; menus: string[] }): void;
  onShareAppMessage(content: () => ShareContent): void;
  onShareTimeline(content: () => ShareContent): void;
  shareAppMessage: Asks<ShareContent & { query: string }, unknown>;
  reportEvent(name: string, properties?: object): void;
  createGameClubButton(request: {
    icon: "green";
    style: Place;
  }): { show(): void; onTap(listener: () => void): void } | undefined;
  createPageManager(): { load(request: { openlink: string }): Promise<unknown>; show(): void };
  createBannerAd(request: { adUnitId: string; adIntervals: number; style: Place }): BannerAd;
  createCustomAd(request: { adUnitId?: string; style: Place }): CustomAd;
}
