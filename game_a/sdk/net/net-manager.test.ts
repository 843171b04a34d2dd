/*
 * Runs the SDK's network client against a local game server, over real sockets but with a clock
 * that the tests step. `open` starts the client without waiting for the connection, and
 * `openConnected` waits for it and records the calls to the overlay. Because socket traffic takes
 * real time, tests combine `loop.step` for timers with `vi.waitUntil` for whatever arrives from
 * outside. The expected times follow from the limits in the code: 10 seconds between attempts, 10
 * for a call to wait for a connection, and 30 for a reply.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { WebSocket } from "ws";
import { openSdkPage } from "../../../tests/game_a/sdk-page";
import { standInBackend } from "../../../tests/game_a/servers/backend";
import { GameServer } from "../../../tests/game_a/servers/game-server";
import { ENetStatus, ENetStatusTips, NetEvent } from "../enums";
import { proto as serverProto } from "./schema";

const QUERY = { query_data: [{ type: 1, unique_id: "key" }] };
let server: GameServer;
/**
 * Set by `open`, which every test must therefore call before `afterEach` runs.
 */
let closeClient: () => void;

beforeEach(async () => {
  server = await new GameServer().start();
  standInBackend({ "/backend/login": () => ({ data: { token: "ticket", url: "shard" } }) });
});
// The client closes first; otherwise the loss of the server would start its reconnection attempts.
afterEach(() => {
  closeClient();
  return server.kill();
});

/** Connects to a real local server. Time only advances when the test steps it. */
async function open(address = server.address) {
  const opened = await openSdkPage({ globals: { WebSocket } });
  // `MessageType.of` knows only messages made by its own module instance, so messages for the
  // client are created with the `proto` imported here, once the page is open.
  const { proto } = await import(".");
  // Not awaited, because some tests must step the clock before this promise can settle.
  const connected = opened.login.createServer(true, address, "gm");
  const net = await vi.waitUntil(() => opened.login.net);
  closeClient = () => net.close();
  return { ...opened, proto, connected, net, rpc: opened.login.rpc! };
}

async function openConnected() {
  const opened = await open();
  expect(await opened.connected).toBe(true);
  const { net, clock, loop, logs } = opened;
  /** The calls to the connection's overlay, each with its time in seconds. */
  const tips: string[] = [];
  for (const name of ["onConnecting", "onConnected", "onRPCDelay", "onRPCWait", "onClosed", "onLogOut"] as const)
    net.netTips![name] = () => tips.push(`${name} ${(clock.now / 1000).toFixed(1)}`);
  const killServer = async () => {
    // An earlier close line in the logs would end the wait below too soon.
    logs.length = 0;
    await server.kill();
    await vi.waitUntil(() => logs.some((line) => line.includes("socket close!!!")));
    await loop.step(0);
  };
  return { ...opened, tips, killServer };
}

const heardIds = () => server.received.map(({ msgId }) => msgId);

test("each call gets its own reply, and a heartbeat sets the server time", async () => {
  const { rpc, platform, loop, tips } = await openConnected();
  await platform.onSeverConnected();
  // The first query precedes the save and finds nothing; the third follows it and finds the data.
  const [none, , found] = await Promise.all([
    rpc.queryData(QUERY),
    rpc.saveData({ save_datas: [{ type: 1, unique_id: "key", data: '{"玉":1}' }] }),
    rpc.queryData(QUERY),
  ]);
  expect(none).toEqual({ query_datas: [] });
  expect(found.query_datas[0].data).toBe('{"玉":1}');
  // Each start reports a delay, but only the end of the last call reports the connected state. No
  // time passes, so the grace period of 200 ms never ends.
  expect(tips).toEqual([...Array(3).fill("onRPCDelay 0.0"), "onConnected 0.0"]);
  // Encoding refuses a number in a text field, so the call fails before anything is sent.
  await expect(rpc.login({ token: 7 as never })).rejects.toThrow();

  await loop.step(10);
  await vi.waitUntil(() => platform.getCurrentTimeSec() === server.time);
  // The server time advances in whole seconds, so 3.5 seconds count as 3.
  await loop.step(3.5);
  expect(platform.getCurrentTime()).toBe((server.time + 3) * 1000);
});

test("the shard service logs in through the game server", async () => {
  const { login, logs } = await openConnected();
  const sdk = new (await import("../account/shard-backend-service")).ShardBackendService();
  expect(await sdk.login(await sdk.getToken("code"))).toBe("player of ticket");
  expect(login.loginData).toMatchObject({ account: "player of ticket", loginDayCnt: 3, isLogin: true });
  expect(logs.join()).not.toContain("player of ticket");
});

test("after three failed attempts the connection is closed, and all calls are answered", async () => {
  const { rpc, net, loop, clock, tips, killServer } = await openConnected();
  const signs: string[] = [];
  net.event.on(NetEvent.NET_TIPS_STATUS_CHANGED, (tip: ENetStatusTips) => signs.push(ENetStatusTips[tip]));
  const attempts: number[] = [];
  net.connection.statusChanged = (status) => status === ENetStatus.Default && attempts.push(Math.round(clock.now));
  const answers: unknown[] = [];
  const call = (name: string) =>
    rpc.queryData(QUERY, (_, reply) => answers.push([name, Math.floor(clock.now / 1000), reply]));

  // The server no longer replies, so the call in flight can end only by its time limit.
  server.isMute = true;
  call("in flight");
  await loop.step(1);
  await killServer();
  call("while down");
  await loop.step(40);
  call("when closed");
  await loop.step(0);

  const empty = { query_datas: [], unanswered: true };
  // The first attempt follows the loss at second 1 immediately, and the others come 10 seconds
  // apart.
  expect(attempts).toEqual([1000, 11_000, 21_000]);
  // The call made at second 1 gives up waiting for a connection after 10 seconds, the one sent at
  // 0 ends after 30, and the one made at 41 is answered at once because the connection is closed.
  expect(answers).toEqual([
    ["while down", 11, empty],
    ["in flight", 30, empty],
    ["when closed", 41, empty],
  ]);
  // The last `onClosed` comes from the end of the call in flight, which refreshes the overlay
  // while its state is still closed.
  expect([...new Set(tips)].join(", ")).toBe(
    "onRPCDelay 0.0, onRPCWait 0.2, onConnecting 1.0, onConnecting 11.0, onConnecting 21.0, onClosed 21.0, onClosed 30.0",
  );
  // Each attempt announces itself twice, when it is planned and when it connects, so three
  // attempts give six.
  expect(signs).toEqual([...Array(6).fill("ReConnecting"), "Closed"]);
  expect(await net.connect(server.address)).toBe(false);
});

test("after a reconnection the server gets a login and all queued messages, also the second time", async () => {
  const { net, rpc, proto, loop, killServer } = await openConnected();
  const names = () =>
    server.received
      .filter(({ msgId }) => msgId === proto.Message.C2S_CheckName)
      .map(({ body }) => proto.C2S_CheckName.decode(body).name);
  await killServer();
  for (const name of "abc") expect(net.connection.sendMsg(proto.C2S_CheckName.create({ name }))).toBe(false);
  // Heartbeats aren't queued, so this one must never reach the server, as checked below.
  net.send(proto.C2S_Heart.create());
  // The attempts at seconds 0 and 10 fail. The server is back at 15, in time for the third and
  // last one at 20.
  await loop.step(15);
  const waiting = rpc.queryData(QUERY);
  await server.start();
  await loop.step(5);
  await vi.waitUntil(() => heardIds().includes(proto.Message.C2S_Login));
  // The queue is sent newest first, and the pause of 100 ms before "b" hasn't passed yet.
  expect(names()).toEqual(["c"]);
  expect(proto.C2S_Login.decode(server.received.find(({ msgId }) => msgId === 101)!.body).token).toBe("ticket");

  await killServer();
  await loop.step(1);
  await server.start();
  await loop.step(9.5);
  await vi.waitUntil(() => names().length === 3);
  // "b" and "a" stayed queued through the second interruption and follow in the same order.
  expect(names()).toEqual(["c", "b", "a"]);
  expect(heardIds()).not.toContain(proto.Message.C2S_Heart);
  // However far the waiting call got, its 30 seconds for a reply have then passed, so awaiting it
  // can't hang.
  await loop.step(31);
  await waiting;
});

test("a failed login code doesn't prevent the login after the next interruption", async () => {
  const { platform, loop, logs, killServer } = await openConnected();
  const comeBack = async () => {
    await killServer();
    await server.start();
    // The attempt made at the loss has failed, and the next one starts 10 seconds later.
    await loop.step(10.1);
  };
  vi.spyOn(platform, "getLoginCode").mockRejectedValueOnce(new Error("no code"));
  await comeBack();
  expect(logs).toContain("error: 获取登录code失败，无法自动登录");
  await comeBack();
  await vi.waitUntil(() => heardIds().includes(101));
});

// An undefined address selects the default of `open`, the address of the local server.
test.each([
  ["a server that never comes", false, undefined],
  ["a malformed address", false, "wss://"],
  ["a server that comes late", true, undefined],
])("the first connect answers: %s", async (_, comes, address) => {
  await server.kill();
  const { connected, net, loop } = await open(address);
  await loop.step(5);
  if (comes) await server.start();
  // This reaches second 21, past the attempts at 10 and 20. The late server is found by the first
  // of these, and without a server the second is the last to fail.
  await loop.step(16);
  expect([await connected, Boolean(net.netTips)]).toEqual([comes, comes]);
});

test("broken frames are dropped, and a logout closes for good", async () => {
  const { net, loop, logs, tips } = await openConnected();
  const heard = vi.fn();
  net.onceMsgCallback(202, heard);
  logs.length = 0;
  // The first byte tells the kind of frame and the last one holds the message id, which suffices
  // for ids below 256.
  const header = (isRpc: number, msgId: number) => [isRpc, 0, 0, 0, 9, 0, 0, 0, msgId];
  // In turn: a frame too short for a header, an unknown kind, an id that isn't in the message
  // table, and a heartbeat whose body ends in the middle of a field.
  for (const bytes of [[1, 2], header(2, 201), header(0, 203), [...header(0, 202), 8]])
    server.pushBytes(Uint8Array.from(bytes));
  for (const timestamp of [1, 2]) server.push(serverProto.S2C_Heart.create({ timestamp }));
  server.push(serverProto.S2C_Logout.create());
  await vi.waitUntil(() => logs.some((line) => line.includes("socket close!!!")));
  // Attempts at seconds 0, 10 and 20 would show up as `onConnecting` in this time.
  await loop.step(25);
  // Four dropped frames and the close itself, which is also logged as an error.
  expect(logs.filter((line) => line.startsWith("error"))).toHaveLength(5);
  expect(heard.mock.calls).toEqual([[202, { timestamp: 1 }]]);
  expect(tips).toEqual(["onLogOut 0.0", "onClosed 0.0"]);
});

test("an HTTP request encodes its query, and treats a redirect as success", async () => {
  const requests = standInBackend({ "/moved": () => 302, "/gone": () => 404 });
  const { net } = await openConnected();
  const outcomes: unknown[] = [];
  for (const url of ["/moved", "/gone", "/unreachable", ""])
    await net.httpRequest(url, { a: "1&b=2" }, () => outcomes.push("ok"), outcomes.push.bind(outcomes));
  // The empty address fails with 404 without a request, and the unreachable one has no response
  // and so status 0.
  expect(outcomes).toEqual(["ok", 404, 0, 404]);
  expect(requests[0].query).toEqual({ a: "1&b=2" });
});
