/*
 * Shows both messages in a tile: one button raises a toast for 1900 ms, the other asks the
 * question that replaces a video and toasts the answer.
 */
import { stage } from "#engine/stage";
import { tile } from "#tools/tile";
import { BasePlatform } from "./base-platform";

export const messages = tile("Toast and question of a page without a host", { bare: true }, ({ button }) => {
  const platform = new BasePlatform();
  stage.setUp({ width: 750, height: 1334 });
  button("Toast", () => platform.msg("金币不足", { time: 1900 }));
  button("Video", () =>
    platform.showRewardedVideoAd({ success: () => platform.msg("success"), fail: () => platform.msg("fail") }),
  );
});
