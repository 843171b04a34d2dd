import { expect, test, vi } from "vitest";
import { MemoryStore } from "#engine/page";
import { scriptedHost } from "#tests/hosts";
import { openSdkPage, type SdkPageOptions } from "../../tests/game_a/sdk-page";
import { standInBackend } from "../../tests/game_a/servers/backend";

const ks = scriptedHost({ answers: { login: { code: "7" } } });
const [LOCAL, BACKEND] = ["H5LocalService", "GameApiService"];

test.each<[SdkPageOptions, block: string, service: string, asksForCode: boolean, isGM: boolean]>([
  [{ hostId: "MOBILE_BROWSER" }, "MOBILE_BROWSER", LOCAL, true, true],
  [{ hostId: "MOBILE_BROWSER", channel: "Hv" }, "MOBILE_BROWSER", BACKEND, true, true],
  [{ hostId: "DESKTOP_BROWSER" }, "DEFAULT", LOCAL, true, true],
  [{ hostId: "WECHAT_GAME", channel: "Hv" }, "WECHAT_GAME", BACKEND, true, false],
  [{ hostId: "WECHAT_GAME", channel: "Hv", isGM: true }, "WECHAT_GAME", LOCAL, true, true],
  [{ hostId: "WECHAT_GAME", globals: { ks } }, "KS_MINI_GAME", LOCAL, true, false],
  [{ hostId: "WECHAT_GAME", globals: { ks, bl: {} } }, "BILI_MINI_GAME", LOCAL, true, false],
  [{ hostId: "WECHAT_GAME", globals: { jd: scriptedHost() } }, "WECHAT_GAME", LOCAL, false, false],
  [{ hostId: "BYTEDANCE_MINI_GAME" }, "BYTEDANCE_MINI_GAME", LOCAL, true, false],
  [{ hostId: "VIVO_MINI_GAME" }, "VIVO_MINI_GAME", LOCAL, true, false],
  [{ hostId: "ALIPAY_MINI_GAME" }, "ALIPAY_MINI_GAME", LOCAL, true, false],
  [{ hostId: "TAOBAO_MINI_GAME" }, "TAOBAO_MINI_GAME", LOCAL, false, false],
  [{ hostId: "OPPO_MINI_GAME" }, "OPPO_MINI_GAME", LOCAL, false, false],
  [{ hostId: "ANDROID" }, "DEFAULT", LOCAL, false, false],
  [{ hostId: "IOS", globals: { custom_plat: "KS_MINI_GAME" } }, "KS_MINI_GAME", LOCAL, false, false],
  [{ hostId: "IOS", globals: { custom_plat: "NONE" } }, "DEFAULT", LOCAL, false, false],
])("%j takes the block %s and %s", async (options, block, service, asksForCode, isGM) => {
  const { platform, logs } = await openSdkPage(options);
  expect([platform.sdk.appId, platform.sdk.constructor.name, platform.isGM]).toEqual([block, service, isGM]);
  const { AdapterFactory } = await import("./host/adapter-factory");
  expect(Boolean(AdapterFactory.code)).toBe(asksForCode);
  expect(logs.some((line) => line.startsWith("error: 未配置平台参数"))).toBe(block === "DEFAULT");
});

test("in a browser the player is logged in without a request, and keeps the same id", async () => {
  const requests = standInBackend({});
  const store = new MemoryStore();
  const start = async (hardwareConcurrency: number) => {
    const { platform, login } = await openSdkPage({ store, globals: { navigator: { hardwareConcurrency } } });
    const code = await platform.getLoginCode();
    expect(platform.getCurrentTime).toBeUndefined();
    expect([await login.createServer(false, "ws://unused", ""), login.net]).toEqual([true, null]);
    await platform.onSeverConnected();
    platform.platform.setCloudStorage("key", "{}", true);
    expect(await platform.platform.getCloudStorage("key")).toBeNull();
    expect(await platform.getLoginCode()).toBe(platform.sdk.openId);
    expect(platform.getCurrentTimeSec()).toBe(Date.UTC(2040, 0, 1) / 1000);
    return `${code} ${platform.sdk.openId}`;
  };
  const first = await start(4);
  expect(first).toMatch(/^[A-Za-z0-9]{16} [0-9a-f]{32}$/);
  expect(await start(8)).toBe(first);
  expect(requests).toEqual([]);
});

test.each([
  ["a=1&account=x%20y&account=z", /^x y$/],
  ["account=a+b", /^a\+b$/],
  ["account=%E0", /^\w{16}$/],
])("the address %s gives the account %s", async (query, account) => {
  expect((await openSdkPage({ query })).platform.platform.account).toMatch(account);
});

test.each([
  [true, false],
  [false, true],
])("?gm=0 counts only with the driver (%s)", async (withDriver, isGM) => {
  vi.stubEnv("WITH_DRIVER", withDriver ? "1" : "");
  expect((await openSdkPage({ query: "gm=0" })).platform.isGM).toBe(isGM);
});

test.each<[SdkPageOptions["hostId"], string[]]>([
  ["WECHAT_GAME", ["event", "user/set", "user/add", "ad-show"]],
  ["BYTEDANCE_MINI_GAME", ["event", "user/set", "user/add"]],
  ["ALIPAY_MINI_GAME", ["ad-show"]],
  ["MOBILE_BROWSER", []],
])("analytics on %s send %j, register once, and log no secret", async (hostId, sent) => {
  let registration: unknown = 500;
  const requests = standInBackend({ "/usage/player": () => registration });
  const store = new MemoryStore();
  const start = async () => {
    const opened = await openSdkPage({ hostId, store, block: { GEToken: "hush", secret: "hush" } });
    await opened.platform.onSeverConnected();
    await opened.loop.step(0.1);
    return opened;
  };
  await start();
  registration = "welcome";
  await start();
  const { platform, logs } = await start();
  expect(requests.filter(({ path }) => path === "/usage/player")).toHaveLength(2);

  requests.length = 0;
  const properties = {};
  platform.dataSdk.reportEvent("feedback", properties);
  platform.dataSdk.userSet({ level: 1 });
  platform.dataSdk.userAdd({ gold: 1 });
  platform.dataSdk.reportAdshow("unit");
  expect(requests.map(({ path }) => path.replace("/usage/", ""))).toEqual(sent);
  expect(properties).toEqual({ user_id: platform.sdk.openId });
  for (const secret of ["hush", platform.sdk.openId]) expect(logs.join()).not.toContain(secret);
});
