import { expect, test, vi } from "vitest";
import { createCanvas, page } from "#engine/page";
import { build, stage } from "#engine/stage";
import { driver } from "#tools/driver";
import { openGround } from "#tools/tile";
import { GlobalData, NativeSlot } from "../global";
import { nativeAds } from "./native-ads";

const ad = { reportAdShow: vi.fn(), reportAdClick: vi.fn(), destroy: vi.fn(), onError() {}, load() {} };

/** Lets the host answer immediately, with one picture. */
async function deliver(slot: number): Promise<void> {
  const adList = [{ adId: `ad${slot}`, imgUrlList: [createCanvas(8, 8).canvas.toDataURL()] }];
  const onLoad = (listener: (news: object) => void) => listener({ adList });
  page.setGlobal("qg", { createNativeAd: () => ({ ...ad, onLoad }) });
  GlobalData.natives[slot].create();
  await driver.step(0.1);
}

const shown = () => ["_ad", "_finishad", "_insert"].filter((name) => driver.find(name)?.visible);

test("native ads are shown one at a time, and reported to the host", async () => {
  await openGround({ bare: true, owner: "game_d" });
  stage.setUp({ width: 750, height: 1624 });
  stage.show(build(nativeAds()));
  vi.spyOn(console, "log").mockImplementation(() => {});
  GlobalData.loaddata();

  await deliver(NativeSlot.menu);
  expect(shown()).toEqual([]);
  GlobalData.canshowbanner = true;
  await deliver(NativeSlot.levelEnd);
  await deliver(NativeSlot.menu);
  expect([shown(), ad.reportAdShow.mock.calls]).toEqual([["_finishad"], [[{ adId: "ad1" }]]]);

  await driver.tap("_finishad");
  await driver.tap("_finishad/close");
  expect([shown(), ad.reportAdClick.mock.calls, GlobalData.data.bannertime]).toEqual([[], [[{ adId: "ad1" }]], 4]);

  await deliver(NativeSlot.levelEnd);
  await deliver(NativeSlot.fullScreen);
  expect(shown()).toEqual(["_insert"]);
});
