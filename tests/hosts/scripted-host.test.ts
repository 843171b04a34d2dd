import { expect, test, vi } from "vitest";
import { scriptedHost } from ".";

const later = () => new Promise((done) => setTimeout(done));

test("answers by callback, by promise and directly, and fails where it is told to", async () => {
  const host = scriptedHost({
    answers: { login: { code: "7" }, getSystemInfoSync: { platform: "ios" } },
    failures: { "RewardedVideoAd.show": { errCode: 1004 } },
    lacks: ["createBannerAd"],
  });
  const [success, fail] = [vi.fn(), vi.fn()];
  host.login({ success });
  expect(host.getSystemInfoSync()).toEqual({ platform: "ios" });
  const ad = host.createRewardedVideoAd({ adUnitId: "a" });
  await ad.load();
  await expect(ad.show({ fail })).rejects.toEqual({ errCode: 1004 });
  await later();
  expect(success).toHaveBeenCalledWith({ code: "7" });
  expect(fail).toHaveBeenCalledOnce();
  expect(host.createBannerAd).toBeUndefined();
  expect(host.calls.map(([operation]) => operation)).toEqual([
    "login",
    "getSystemInfoSync",
    "createRewardedVideoAd",
    "RewardedVideoAd.load",
    "RewardedVideoAd.show",
  ]);
});

test("speaks for the newest thing of a kind, and for itself", () => {
  const host = scriptedHost();
  const heard: unknown[] = [];
  for (const name of ["old", "new"])
    host.createRewardedVideoAd().onClose((value: object) => heard.push({ name, ...value }));
  host.onHide(() => heard.push("hidden"));
  host.tell("RewardedVideoAd", "Close", { isEnded: true });
  host.tell("", "Hide");
  expect(heard).toEqual([{ name: "new", isEnded: true }, "hidden"]);
});
