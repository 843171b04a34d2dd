import type { Asks } from "../shared/answer-of";
import type { HostWithLogin } from "../shared/login-code";
import type { MiniGameApi } from "../shared/mini-game-api";
import type { HostWithPanels } from "../shared/panel-ads";
import type { HostWithVideos } from "../shared/rewarded-video";

interface ShareContent {
  title?: string;
  imageUrl: string;
}

/** The parts of the host object `wx` that the game uses. */
export interface WeChat extends MiniGameApi, HostWithLogin, HostWithPanels, HostWithVideos {
  showShareMenu(request: { withShareTicket: boolean; menus: string[] }): void;
  onShareAppMessage(content: () => ShareContent): void;
  onShareTimeline(content: () => ShareContent): void;
  shareAppMessage: Asks<ShareContent & { query: string }, unknown>;
  /** Old clients lack it. */
  reportEvent?(name: string, properties?: object): void;
  createGameClubButton(request: {
    icon: "green";
    style: { left: number; top: number; width: number; height: number };
  }): { show(): void; onTap(listener: () => void): void } | undefined;
  createPageManager(): { load(request: { openlink: string }): Promise<unknown>; show(): void };
}
