import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { type HostId, host, page } from "#engine/page";
import { sound } from "#engine/sound";
import { loop } from "#engine/time";
import type { VideoResult } from "#engine/videos";
import { type HostScript, scriptedHost } from "#tests/hosts";
import { logIn } from "../FrameWork/host-login";
import { connectHost } from "../FrameWork/host-services";
import { User } from "../FrameWork/user";
import { Core, DATA_NAME, GameUtil } from "../scripts/core";
import { JqHttp } from "../scripts/core/jq-http";
import { startGame } from "../scripts/core/rules/test-game";
import { KSAPI } from "./ks-api";
import { SETTINGS } from "./settings";

const BACKEND = { backend: "https://backend.test/", backendUser: "game", backendPassword: "secret" };
const browser = { id: host.id, object: undefined };
const pass = (seconds = 0.1) => loop.step(seconds);

/** Replaces the backend: it gives these answers one after the other, and repeats the last. Returns the requests. */
function playBackend(...answers: unknown[]): [path: string, body: unknown, token: string | undefined][] {
  const asked: ReturnType<typeof playBackend> = [];
  vi.stubGlobal("fetch", async (url: string, { body, headers }: RequestInit) => {
    asked.push([url.replace(BACKEND.backend, ""), JSON.parse(`${body}`), Reflect.get(headers!, "Authorization")]);
    const answer = answers.length > 1 ? answers.shift() : answers[0];
    return new Response(typeof answer === "string" ? answer : JSON.stringify(answer));
  });
  return asked;
}

function open(id: HostId, name: string, script?: HostScript) {
  const object = scriptedHost(script);
  Object.assign(host, { id, object: name });
  page.setGlobal(name, object);
  connectHost();
  return object;
}

const openByteDance = (script?: HostScript) => open("BYTEDANCE_MINI_GAME", "tt", script);

beforeEach(async () => {
  await startGame();
  Object.assign(SETTINGS, BACKEND);
  playBackend({ code: 200 });
  vi.spyOn(console, "log").mockImplementation(() => {});
  vi.spyOn(console, "warn").mockImplementation(() => {});
});

afterEach(() => {
  Object.assign(host, browser);
  loop.frameRate = 60;
  Core.adHost = undefined;
  vi.restoreAllMocks();
  vi.unstubAllGlobals();
});

test("ByteDance: the player is logged in at the host and at the backend", async () => {
  const launch = { scene: "021036", query: { clickid: "7", other: "x" } };
  const tt = openByteDance({ answers: { login: { code: "code-1" }, getLaunchOptionsSync: launch } });
  const asked = playBackend(
    { code: 200, data: { access_token: "token-1" } },
    { code: 401 },
    { code: 200, data: { access_token: "token-2" } },
    { code: 200, user: { openId: "player-1" } },
  );
  expect(await logIn()).toBe(true);
  await pass();
  const login = { clickid: "7", code: "code-1", mp_id: "" };
  expect(asked).toEqual([
    ["auth/asynLogin", { username: "game", password: "secret" }, undefined],
    ["ruoyi-ticktok/ticktok/Login", login, "token-1"],
    ["auth/asynLogin", { username: "game", password: "secret" }, undefined],
    ["ruoyi-ticktok/ticktok/Login", login, "token-2"],
  ]);
  expect(Core.data.get(DATA_NAME.openId)).toBe("player-1");
  tt.tell("", "Show", { scene: "021001" });
  expect([User.isLogin_vabri, User.tt_user_data?.scene]).toEqual([true, "021001"]);
});

test.each<[what: string, HostScript, mayPlay: boolean]>([
  ["refuses must be tried again", { failures: { login: { errMsg: "offline" } } }, false],
  ["never answers keeps nobody out", { silent: ["login"] }, true],
])("a login that the host %s", async (_what, script, mayPlay) => {
  loop.frameRate = 1;
  openByteDance(script);
  const login = logIn();
  await pass(11);
  expect(await login).toBe(mayPlay);
});

test.each([
  ["ks", "init"],
  ["wx", "showShareMenu"],
])("%s: the game also starts on a client without %s", async (name, lacking) => {
  open("WECHAT_GAME", name, { lacks: [lacking] });
  expect(await logIn()).toBe(true);
});

const noAd = { errCode: 1004, errMsg: "no ad" };
const VIDEO_CALLS = [
  "showLoading",
  "hideLoading",
  "createRewardedVideoAd",
  "RewardedVideoAd.onClose",
  "RewardedVideoAd.show",
];

test.each<[video: string, script: HostScript, closes: ({ isEnded: boolean } | undefined)[], result: VideoResult]>([
  ["watched to its end", {}, [{ isEnded: true }], "watched"],
  ["closed without a result", {}, [undefined], "watched"],
  ["closed early", {}, [{ isEnded: false }], "closed"],
  ["that doesn't exist", { failures: { "RewardedVideoAd.show": noAd } }, [], "failed"],
  ["on an old client", { lacks: ["createRewardedVideoAd"] }, [], "failed"],
  ["on a host that throws an exception", { lacks: ["RewardedVideoAd.onClose"] }, [], "failed"],
  ["whose report fails", { knows: VIDEO_CALLS }, [{ isEnded: true }], "watched"],
])("ByteDance: a video %s gets one result, and the next can be watched", async (_video, script, closes, result) => {
  loop.frameRate = 1;
  const tt = openByteDance(script);
  const results: VideoResult[] = [];
  const watch = () =>
    GameUtil.watchAd(
      "双倍领取物品",
      () => results.push("watched"),
      (reason) => results.push(reason),
    );
  watch();
  await pass(1);
  for (const close of closes) tt.tell("RewardedVideoAd", "Close", close);
  await pass(1);
  expect(results).toEqual([result]);
  expect(tt.calls.map(([operation]) => operation).findLast((name) => name.endsWith("Loading"))).toBe("hideLoading");
  const next = openByteDance();
  watch();
  await pass(1);
  next.tell("RewardedVideoAd", "Close", { isEnded: true });
  await pass(1);
  expect(results).toEqual([result, "watched"]);
});

test("ByteDance: a video that can't be shown is loaded once more, then the player is told", async () => {
  const toast = vi.spyOn(Core.dialog, "openToast");
  const tt = openByteDance({ failures: { "RewardedVideoAd.show": noAd } });
  GameUtil.watchAd("复活", vi.fn());
  await pass();
  const calls = tt.calls.map(([operation]) => operation).filter((name) => name.startsWith("RewardedVideoAd."));
  expect(calls).toEqual(["RewardedVideoAd.show", "RewardedVideoAd.load", "RewardedVideoAd.show"]);
  expect(toast).toHaveBeenCalledWith("观看视频失败");
});

test("ByteDance: while a video is requested others fail immediately; time in the background doesn't count", async () => {
  loop.frameRate = 1;
  const tt = openByteDance();
  const [paid, missed] = [vi.fn(), vi.fn()];
  GameUtil.watchAd("复活", paid);
  GameUtil.watchAd("翻个够", paid, missed);
  expect(missed.mock.calls).toEqual([["failed"]]);
  await pass(1);
  expect(sound.paused).toBe(true);
  page.emit("hidden");
  await pass(600);
  page.emit("shown");
  tt.tell("RewardedVideoAd", "Close", { isEnded: true });
  await pass(1);
  expect(paid).toHaveBeenCalledOnce();
  expect(sound.paused).toBe(false);
  expect(tt.calls.filter(([operation]) => operation === "RewardedVideoAd.show")).toHaveLength(1);
});

test("requests to the backend are tried three times, and omitted in builds without it", async () => {
  openByteDance();
  const client = new JqHttp();
  const asked = playBackend("<html>");
  expect(await client.videoReport()).toBeUndefined();
  expect(asked).toEqual([]);
  client.init("app");
  expect(await client.openIdLogin("player-1")).toBeNull();
  expect(asked.filter(([path]) => path === "ruoyi-ticktok/ticktok/Obtain")).toHaveLength(3);
});

test("Kuaishou: the reward callback gets whether the video was played", async () => {
  const ks = open("WECHAT_GAME", "ks");
  const [closed, failed, rewarded] = [vi.fn(), vi.fn(), vi.fn()];
  KSAPI.showRewardedVideoAd_vabri(closed, failed, rewarded);
  await pass();
  ks.tell("RewardedVideoAd", "Reward");
  ks.tell("RewardedVideoAd", "Close");
  expect(rewarded).toHaveBeenCalledWith(true);
  expect(closed).toHaveBeenCalledWith(false);
  expect(failed).not.toHaveBeenCalled();
});

test("Kuaishou: a recording is stopped by the next one, and published", async () => {
  const ks = open("WECHAT_GAME", "ks", { failures: { "MediaRecorder.publishVideo": "refused" } });
  const [shared, refused] = [vi.fn(), vi.fn()];
  KSAPI.shareRecord_vabri(shared, refused);
  KSAPI.startRecord_vabri();
  KSAPI.startRecord_vabri();
  ks.tell("MediaRecorder", "Stop", { videoID: "first" });
  KSAPI.shareRecord_vabri(shared, refused);
  await pass();
  expect(ks.calls.slice(1).map(([operation, request]) => [operation, request])).toEqual([
    ["createMediaRecorder", undefined],
    ["MediaRecorder.start", undefined],
    ["MediaRecorder.stop", undefined],
    ["MediaRecorder.start", undefined],
    ["MediaRecorder.publishVideo", { video: "first", mouldId: null }],
  ]);
  expect([shared.mock.calls.length, refused.mock.calls.length]).toEqual([0, 1]);
});
