import { expect, test } from "vitest";
import { openSdkPage } from "../../../tests/game_a/sdk-page";
import { standInBackend } from "../../../tests/game_a/servers/backend";
import { SdkCrypto } from "./sdk-crypto";

const LOCAL_ID = /^[0-9a-f]{32}$/;
const HOUR = 3_600_000;

async function openWithBackend() {
  const opened = await openSdkPage({ hostId: "WECHAT_GAME", channel: "Hv" });
  return { ...opened, sdk: opened.platform.sdk };
}

test.each<[string, () => unknown, RegExp, boolean]>([
  ["a player", () => ({ code: 1, openid: "p7", token: "hush" }), /^p7$/, true],
  ["no player", () => ({ code: 1, openid: "" }), LOCAL_ID, false],
  ["a refusal", () => ({ code: 0, openid: "p7" }), LOCAL_ID, false],
  ["no JSON", () => "<html>", LOCAL_ID, false],
  ["a server error", () => 500, LOCAL_ID, false],
  ["a broken line", () => Promise.reject(new Error()), LOCAL_ID, false],
  ["silence", () => new Promise(() => {}), LOCAL_ID, false],
])("a login that is answered by %s", async (_, reply, openId, hasCloud) => {
  const requests = standInBackend({ "/api/login": reply });
  const { sdk, loop, logs } = await openWithBackend();
  const login = sdk.login("hush");
  await loop.step(10.1);
  expect(await login).toMatch(openId);
  expect(sdk.canUseCloudStorage).toBe(hasCloud);
  expect(requests[0].query).toEqual({ appid: "WECHAT_GAME", code: "hush", channel: "qmvx", version: "0.0.1" });
  for (const secret of ["hush", sdk.openId]) expect(logs.join()).not.toContain(secret);
});

test("cloud values are sent at most every 10 s per key, and repeated until that succeeds", async () => {
  const cloud: Record<string, string> = { plain: '{"share":"100%"}', escaped: '{"text":"a%20b"}' };
  let isUp = true;
  const requests = standInBackend({
    "/api/property/put3": ({ body }) => (isUp ? Object.assign(cloud, { [body.key]: body.val }) : 503),
    "/api/property/get2": () => ({ data: cloud }),
  });
  const { sdk, loop, clock } = await openWithBackend();
  sdk.fakeLogin();
  const isSent = async (key: string, value: string, force = false) => {
    requests.length = 0;
    sdk.setCloudStorage(key, value, force);
    await loop.step(1);
    return requests.length > 0;
  };
  expect(await isSent("a", '{"玉":1}')).toBe(true);
  expect(await isSent("b", '{"玉":1}')).toBe(true);
  expect(await isSent("a", '{"玉":2}')).toBe(false);
  expect(await isSent("a", '{"玉":1}', true)).toBe(false);
  isUp = false;
  expect(await isSent("a", '{"玉":3}', true)).toBe(true);
  isUp = true;
  await loop.step(9);
  expect(await isSent("a", '{"玉":3}')).toBe(true);
  clock.wallTime -= HOUR;
  expect(await isSent("b", '{"玉":2}')).toBe(true);

  const values = await Promise.all(["a", "b", "plain", "escaped", "none"].map((key) => sdk.getCloudStorage(key)));
  expect(values).toEqual([{ 玉: 3 }, { 玉: 2 }, { share: "100%" }, { text: "a%20b" }, null]);
});

test("a token is reused for 299 s, unless the device's date changes", async () => {
  let count = 0;
  standInBackend({ "/api/get/youxi/token": () => ({ code: 0, data: { token: `t${++count}`, url: "shard" } }) });
  const { sdk, clock } = await openWithBackend();
  const tokenAfter = (milliseconds: number) => {
    clock.wallTime += milliseconds;
    return sdk.getToken(null);
  };
  const tokens = [await tokenAfter(0), await tokenAfter(298_999), await tokenAfter(1), await tokenAfter(-HOUR)];
  expect([tokens, sdk.host]).toEqual([["t1", "t1", "t2", "t3"], "shard"]);
});

test("remote switches and the white list follow the backend, and fall back without it", async () => {
  standInBackend({
    "/api/game/config": () => ({ data: { checkState: "1" } }),
    "/api/white/config/info": () => ({ code: 1 }),
  });
  const { sdk } = await openWithBackend();
  await sdk.getRemoteCfg();
  expect([sdk.isInCheck, sdk.isAdEnable, await sdk.checkWhiteList()]).toEqual([true, false, true]);
  standInBackend({});
  expect([await sdk.getRemoteCfg(), await sdk.checkWhiteList(), await sdk.getRemoteTime()]).toEqual([
    null,
    false,
    null,
  ]);
});

test("the shard backend stores cloud values, and a failed login keeps its player", async () => {
  const cloud: Record<string, string> = {};
  standInBackend({
    "/backend/login": ({ body }) => (body.code === "good" ? { data: { token: "t", url: "shard", openid: "p7" } } : 403),
    "/save": ({ body }) => Object.assign(cloud, { [body.data.id]: body.data.data }),
    "/query": ({ body }) => ({ success: body.token === "t", data: { data: cloud[body.data.id] } }),
  });
  await openSdkPage();
  const { ShardBackendService } = await import("./shard-backend-service");
  const sdk = new ShardBackendService();
  expect(await sdk.login("")).toMatch(LOCAL_ID);
  expect(await sdk.login("good")).toBe("p7");
  sdk.setCloudStorage("a", '{"gold":5}');
  expect(await sdk.getCloudStorage("a")).toEqual({ gold: 5 });

  const next = new ShardBackendService();
  expect([await next.login("bad"), await next.getCloudStorage("a")]).toEqual(["p7", null]);
});

test("an encrypted text can be decrypted", async () => {
  SdkCrypto.initCrypto("01".repeat(16), "02".repeat(16));
  expect(await SdkCrypto.aesDecrypt(await SdkCrypto.aesEncrypt("翡翠"))).toBe("翡翠");
});
