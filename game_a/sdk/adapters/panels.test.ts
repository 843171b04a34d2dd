import { expect, test } from "vitest";
import { type HostName, openHost } from "../../../tests/game_a/hosts/open-host";

const open = (name: HostName, windowHeight = 1624) =>
  openHost(
    name,
    { answers: { getSystemInfoSync: { windowWidth: 750, windowHeight } } },
    { units: { bannerIdMain: "banner" } },
  );

test.each<[HostName, height: number, banners: number]>([
  ["wx", 1334, 0],
  ["wx", 1624, 1],
  ["alipay", 1334, 0],
  ["alipay", 1624, 1],
])("%s: a screen of 750 x %i has %i banners", async (name, height, count) => {
  const { adapter, asked } = await open(name, height);
  adapter.ads.showBannerAd();
  adapter.ads.hideBannerAd();
  adapter.ads.showBannerAd();
  expect([asked("createBannerAd").length, asked("BannerAd.show").length]).toEqual([count, 2 * count]);
});

test.each<HostName>(["wx", "alipay"])(
  "%s: the strip of other games is made anew after hiding, their panel stays",
  async (name) => {
    const { adapter, asked } = await open(name);
    for (const _ of [1, 2]) {
      adapter.ads.showGameboxBanner();
      adapter.ads.hideGameboxBanner();
    }
    expect([asked("createCustomAd").length, asked("CustomAd.destroy").length]).toEqual([2, 2]);
    adapter.ads.showGamebox();
    adapter.ads.hideGamebox();
    adapter.ads.showGamebox();
    expect([asked("createCustomAd").length, asked("CustomAd.hide").length]).toEqual([3, 1]);
  },
);
