/*
 * Fills the slots through which the game reaches its host: videos, sharing, statistics and the
 * notice about a missed video. The TTAPI functions are used on every host, KS included.
 */
import { host } from "#engine/page";
import { videos } from "#engine/videos";
import { AppPlatform } from "../Platform/app-platform";
import { KSAPI } from "../Platform/ks-api";
import { TTAPI } from "../Platform/tt-api";
import type { AdHost } from "../scripts/core/ads";
import { Core } from "../scripts/core/core";
import { JqHttp } from "../scripts/core/jq-http";
import { UsageClient } from "./usage-client";

/** Connects the game's videos, sharing and usage statistics with its host. Does nothing in a browser. */
export function connectHost(): void {
  if (host.isBrowser) return;
  if (AppPlatform.is_KS_vabri()) KSAPI.init_vabri();
  const services: AdHost = {
    showRewardedVideo: TTAPI.showRewardedVideoAd_vabri,
    loadingSign: TTAPI.loadingSign,
    reportVideo: () => JqHttp.Ins.videoReport(),
    share: TTAPI.share_vabri,
  };
  // Elsewhere `analytics` stays unset, so code that uses it must allow for that.
  if (AppPlatform.is_TT_GAME_vabri()) services.analytics = new UsageClient();
  Core.adHost = services;
  // The toast appears only for "failed", and only if `tellOldClient` hasn't already reported that
  // it told the player.
  videos.tellMissed = (why) => why === "failed" && !TTAPI.tellOldClient() && Core.dialog.openToast("观看视频失败");
}
